namespace Wickward.Game;

/// <summary>Lobs a jar; what was in it bursts out and stays a while.</summary>
public sealed class SpellPoisonBombView : SpellLobView
{
    Template m_poisonCloudObject = null!;

    public override void OnBulletHit(SpellBulletView bullet) => Send(m_poisonCloudObject, bullet.Object.Position).Need<SpellCloudView>().Init(this, values[0], values[1]);
}
