namespace Wickward.Game;

/// <summary>Who answers for the bodies that an attack of the hero meets.</summary>
public static class Struck
{
    /// <summary>Something on the body itself, or the one to whom it belongs; null when nobody can be hurt there.</summary>
    public static STObjectInteractive? Owner(Collider collider)
    {
        if (!collider.IsAlive()) return null;
        var components = collider.Object.Components;
        var any = false;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is not STObjectInteractive target || !target.IsAlive()) continue;
            if (target.Enabled) return target;
            any = true;
        }
        return !any && collider.Object.GetInParents<STObjectInteractive>() is { Enabled: true } owner ? owner : null;
    }

    /// <summary>Hurts each owner once, however many of his parts are among them, also the hero where the attack asked for him. Gives back how many.</summary>
    public static int Hit(List<Collider> found, DamageDealerInfo hit)
    {
        var struck = Scratch<SceneObject>.Take();
        foreach (var collider in found)
        {
            var target = Owner(collider);
            var owner = target?.Object ?? (collider.IsHero() ? collider.Object : null);
            if (owner == null || target is { isDead: true } || struck.Contains(owner)) continue;
            struck.Add(owner);
            if (target != null) target.OnHit(hit);
            else GameController.HitPlayer(hit);
        }
        var count = struck.Count;
        Scratch<SceneObject>.Give(struck);
        return count;
    }

    /// <summary>Life and mana come back only from where there is something to kill.</summary>
    public static bool IsKillable(STObjectInteractive target) => target is IMonsterStatusEffect { IsKillable: true };
}
