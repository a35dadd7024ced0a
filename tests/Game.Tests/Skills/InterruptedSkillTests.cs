namespace Wickward.Game.Tests;

/// <summary>Spells and talents interrupted in the middle, by whatever happens, end, and the hero goes on.</summary>
public sealed class InterruptedSkillTests : WeaponRoom
{
    [Theory]
    [InlineData("hit")]
    [InlineData("swap")]
    [InlineData("death")]
    [InlineData("next floor")]
    public void AllComeToTheirEnd(string what)
    {
        foreach (var talent in new[] { 0, 2, 3, 4 }) Try(what, GameAction.Talent, () => TalentController.UpdateCurrentTalentId(talent), $"talent {talent}");
        for (var spell = 0; spell < 10; spell++) Try(what, GameAction.Spell, () => SpellController.UpdateCurrentSpellId(spell), $"spell {spell}");
    }

    void Try(string what, GameAction button, Action take, string name)
    {
        EnterWithoutLuck();
        take();
        Frames(2);
        Input.Press(button);
        Frames(12);
        switch (what)
        {
            case "hit": GameController.HitPlayer(new() { physicalDamage = 5, attacker = Hero.Object }); break;
            case "swap":
                SpellController.UpdateCurrentSpellId(1);
                TalentController.UpdateCurrentTalentId(3);
                break;
            case "death": GameController.HitPlayer(new() { physicalDamage = 100000 }); break;
            default: EnterHall(); break;
        }
        Frames(20);
        Input.Release(button);
        // The ring is put out by a second press, if it still burns.
        if (button == GameAction.Spell && Scene.First<SpellFlameBarrierView>() != null) Tap(button);
        Assert.True(FramesUntil(() => Scene.First<SkillView>() == null && ModuleBridge.playerHp > 0), $"{name}, {what}: it never ends");
        Frames(120);
        var place = Place.X;
        Input.Press(GameAction.Right);
        Frames(60);
        Input.Release(GameAction.Right);
        Assert.True(Place.X > place + 5, $"{name}, {what}: he cannot run any more");
    }
}
