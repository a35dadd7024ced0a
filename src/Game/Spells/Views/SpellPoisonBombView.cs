namespace Wickward.Game;

/// <summary>Lobs a jar; what was in it bursts out and stays a while.</summary>
public sealed class SpellPoisonBombView : SpellLobView
{
    Template m_poisonCloudObject = null!;

    /// <summary>Bad air sinks, also from whoever was struck by the jar.</summary>
    public override void OnBulletHit(SpellBulletView bullet) =>
        Send(m_poisonCloudObject, GroundBelow(bullet.Object.Position, 0, 3)).Need<SpellCloudView>().Init(this, values[0], values[1]);
}
