namespace Wickward.Game;

/// <summary>Makes the hero stronger from a hit until he can be hurt again.</summary>
public sealed class RelicVengefulShade : RelicObject
{
    protected override void Begin()
    {
        GameController.hitPlayerEvent += OnHitPlayer;
        WorkWhile(false);
    }

    void OnHitPlayer(DamageDealerInfo hit) => WorkWhile(true);

    protected override void Update()
    {
        if (IsReady && !GameModel.immortal) WorkWhile(false);
    }
}
