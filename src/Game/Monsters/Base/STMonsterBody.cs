namespace Wickward.Game;

/// <summary>A further place where a monster can be struck.</summary>
public sealed class STMonsterBody : Component
{
    public void OnHit(DamageDealerInfo info) => Object.Parent!.SendMessage("OnHit", info);
}
