namespace Wickward.Game;

/// <summary>
/// Finding a target, and turning the arms and the line towards it. Directions are kept as for a hero who looks right, so that one who turns with a
/// drawn bow still points up or down.
/// </summary>
public partial class WeaponBowView
{
    const string AIM_BONE_NAME = "aim_spell", HAND_BOW_BONE_NAME = "bone16";
    /// <summary>Share of the way that the arms make in a sixtieth of a second: to far targets, to near ones.</summary>
    const float m_normalClampDuration = 0.3f, m_nearClampDuration = 0.6f;
    const float m_nearValueToUseNearClamp = 4;
    /// <summary>No arrow leaves while the arms point further past the target than this.</summary>
    const float m_limitValidDistance = 5;
    /// <summary>Seconds in which the arms leave the clip for the target, or come back.</summary>
    const float Raise = 0.12f;
    const float Nearest = 2.5f;
    /// <summary>Length of the line in the air. It ends where the arrow would.</summary>
    const float Line = 6;
    static readonly Vector2 s_chest = new(0, 1.25f), s_ahead = new(10, 1.25f);

    /// <summary>Fan before his chest in which he finds targets: degrees, reach, height at the bow.</summary>
    float m_aimingAngle = 90, m_aimingDistance = 25, m_aimingWidthStart = 3;
    /// <summary>How far outside the picture a target may be.</summary>
    float m_cameraAimingZoneOffsetValue = 2;
    SceneObject m_aimingLine = null!;

    /// <summary>Bones that aim: of the hero's arms, and of the trail that his weapon leaves in the air.</summary>
    [Live] AimBone m_arms = null!, m_trail = null!;
    [Live] Bone m_aimBone = null!, m_trailAimBone = null!, m_bowHand = null!;
    [Live] bool m_isAiming;
    [Live] Vector2 m_aim, m_target, m_way = Vector2.UnitX;

    float Side => player.Object.LocalScale.X < 0 ? -1 : 1;
    Vector2 Chest => player.Object.ToWorld(s_chest);
    bool IsAimed => Vector2.Distance(m_aim, m_target) <= m_limitValidDistance;

    void InitAiming()
    {
        (m_arms, m_trail) = (skeleton.Object.Need<AimBone>(), weaponSkeleton.Object.Need<AimBone>());
        (m_aimBone, m_trailAimBone) = (skeleton.Bone(AIM_BONE_NAME), weaponSkeleton.Bone(AIM_BONE_NAME));
        m_bowHand = skeleton.Bone(HAND_BOW_BONE_NAME);
        DropAim();
    }

    void StartAiming()
    {
        m_isAiming = true;
        m_aim = s_ahead;
    }

    void EndAiming()
    {
        m_isAiming = false;
        m_aimingLine.SetActive(false);
    }

    /// <summary>Gives the arms back to the clips, for another weapon.</summary>
    void DropAim()
    {
        m_isAiming = false;
        if (m_arms != null) m_arms.Share = m_trail.Share = 0;
    }

    void Point()
    {
        m_arms.Share = m_trail.Share = Math.Clamp(m_arms.Share + (m_isAiming ? 1 : -1) * Time.Delta / Raise, 0, 1);
        if (m_arms.Share <= 0) return;
        if (m_isAiming) FindWay();
        m_aimBone.WorldPosition = m_trailAimBone.WorldPosition = player.Object.ToWorld(m_aim);
        m_startPerfectEffect.Object.LocalPosition = player.Object.ToLocal(m_bowHand.WorldPosition) + m_way * 0.5f;
        if (!m_isAiming) return;
        m_aimingLine.SetActive(m_isDrawn && m_drawnFor > 2 * Raise && IsAimed);
        m_aimingLine.LocalPosition = m_startPerfectEffect.Object.LocalPosition;
        m_aimingLine.LocalRotation = Aim.Angle(m_way);
        var wall = Physics.Ray(m_aimingLine.Position, new(m_way.X * Side, m_way.Y), Line, GameLayer.Solid);
        m_aimingLine.LocalScale = new(wall.Hit ? wall.Distance / Line : 1, 1);
    }

    void FindWay()
    {
        var (hero, bow) = (player.Object, m_bowHand.WorldPosition);
        m_target = FindTarget(bow) is { } target ? hero.ToLocal(target) : s_ahead;
        // A target this near is met by any arrow, so he does not aim at his own feet.
        m_target.X = MathF.Max(m_target.X, MathF.Max(Nearest, MathF.Abs(m_target.Y - s_chest.Y)));
        var share = m_target.Length() < m_nearValueToUseNearClamp ? m_nearClampDuration : m_normalClampDuration;
        m_aim = Vector2.Lerp(m_target, m_aim, MathF.Pow(1 - share, Time.Delta * 60));
        m_way = m_target == s_ahead ? Vector2.UnitX : Aim.Unit(m_target - hero.ToLocal(bow));
    }

    /// <summary>Place of the nearest target that he sees, can reach and has reason to shoot.</summary>
    Vector2? FindTarget(Vector2 bow)
    {
        var hero = player.Object;
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(m_aimingAngle / 2));
        var (up, far) = (new Vector2(0, m_aimingWidthStart / 2), m_aimingDistance * new Vector2(cos, sin));
        var found = Scratch<Collider>.Take();
        Physics.OverlapPolygon([hero.ToWorld(s_chest - up), hero.ToWorld(s_chest + new Vector2(far.X, -far.Y) - up), hero.ToWorld(s_chest + far + up), hero.ToWorld(s_chest + up)],
            AttackHitbox.Enemies, found);
        Vector2? nearest = null;
        var least = float.PositiveInfinity;
        foreach (var collider in found)
        {
            if (Wanted(collider) is not { } place || !IsInPicture(place)) continue;
            var distance = Vector2.Distance(bow, place);
            if (distance >= least || IsBehindObstacle(bow, place) || IsBehindObstacle(Chest, place)) continue;
            (nearest, least) = (place, distance);
        }
        Scratch<Collider>.Give(found);
        return nearest;
    }

    /// <summary>Where to aim at a target; null when it is not worth an arrow.</summary>
    static Vector2? Wanted(Collider collider)
    {
        if (Struck.Owner(collider) is { } target)
            return target is MonsterOrb || target.isDead || !(Struck.IsKillable(target) || target is ObjectProximityTurret { isSleep: false }) ? null : target.Middle;
        if (collider.Object.GetInParents<ObjectAttackTriggerDoor>() is not { isOpened: false }) return null;
        var (min, max) = collider.Bounds;
        return (min + max) / 2;
    }

    bool IsInPicture(Vector2 place)
    {
        var away = Vector2.Abs(place - Camera.Position) - Camera.View / 2;
        return MathF.Max(away.X, away.Y) <= m_cameraAimingZoneOffsetValue;
    }

    /// <summary>Whether a wall is between. The last half unit does not count: doors are solid themselves, and portholes sit in walls.</summary>
    static bool IsBehindObstacle(Vector2 from, Vector2 place) => Physics.Line(from, place - Aim.Unit(place - from) * 0.5f, GameLayer.Solid).Hit;
}
