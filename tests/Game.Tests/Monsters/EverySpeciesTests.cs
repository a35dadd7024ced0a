namespace Wickward.Game.Tests;

/// <summary>What has to hold for every monster, whoever adds it.</summary>
public class EverySpeciesTests : HeroRoom
{
    /// <summary>Struck, frozen and thrown up it goes on fighting; killed in the middle of an attack it leaves nothing that hurts.</summary>
    [Fact]
    public void EverybodyAttacksWhateverHappensAndEndsWithItsAttack()
    {
        Room("#       @             #");
        var faults = new List<string>();
        foreach (var species in EnemyBridge.GetSpecies().ToArray())
        {
            if (species == "w0-bag") continue;
            Room("#       @             #");
            var monster = Put(species, new(11, 3), species.Length % 3);
            // Some sleep until they are struck.
            monster.OnHit(new() { physicalDamage = 1, attacker = Hero.Object });
            Frames(90);
            monster.OnHit(new() { physicalDamage = 1, attacker = Hero.Object, knockbackStrength = 16, statusEffects = [(StatusEffectBridge.STATUS_EFFECT_MONSTER_FROZEN, 0.5f)] });
            monster.Object.SendMessage("OnBounce", new Vector2(0, 15));
            Frames(60);
            if (!FramesUntil(() => Hurts(), 900)) faults.Add($"{species} never attacks");
            monster.Perish();
            Frames(300);
            if (monster.IsAlive()) faults.Add($"{species} does not go when it is dead");
            if (Hurts()) faults.Add($"{species} leaves something that hurts");
        }
        Assert.Empty(faults);
    }

    [Fact]
    public void SteelAloneEndsEveryClosedFight()
    {
        Room("#       @             #");
        foreach (var species in new[] { "w3-wisp", "w4-slug" })
        {
            var monster = Put(species, new(12, 3));
            monster.IsInClosedFight = true;
            for (var blow = 0; blow < 12; blow++) monster.OnHit(new() { physicalDamage = 50, attacker = Hero.Object });
            Assert.True(monster.isDead, species);
        }
    }

    /// <summary>A blow or a shot is out.</summary>
    static bool Hurts()
    {
        var dealers = new List<STObjectDealDamage>();
        Scene.All(dealers);
        return dealers.Exists(dealer => dealer.Object.ActiveInTree);
    }
}
