namespace Wickward.Game;

/// <summary>A spell that lobs a jar, whose poison bursts out and stays a while.</summary>
public sealed class SpellPoisonBombView : SpellLobView
{
    Template m_poisonCloudObject = null!;

    /// <summary>Leaves the cloud on the ground below the place where the jar broke.</summary>
    public override void OnBulletHit(SpellBulletView bullet) =>
        Send(m_poisonCloudObject, GroundBelow(bullet.Object.Position, 0, 3)).Need<SpellCloudView>().Init(this, values[0], values[1]);
}
