using System.Collections;

namespace Wickward.Game;

/// <summary>How it strikes and shoots: a clip warns at its glint, hurts at its event, and what takes the clip away ends it.</summary>
public abstract partial class STObjectMonster
{
    const float Felt = 10;

    /// <summary>All that hurts about it beside its body. Out of an attack they are put away.</summary>
    [Live] readonly List<STObjectDealDamage> m_weapons = [];
    [Live] readonly List<EnemyProjectile> m_shots = [];
    [Live] readonly List<Routine> m_plans = [];
    /// <summary>The clip that goes on when a single one is over.</summary>
    [Live] string m_lasting = "idle";

    /// <summary>Areas that are drawn around a part of the figure get their shape, and follow it.</summary>
    void FindWeapons()
    {
        var drawn = new List<BodyBoundingBox>();
        Object.GetAllInChildren(drawn, inactive: true);
        foreach (var area in drawn) area.SetupCollider();
        Object.GetAllInChildren(m_weapons, inactive: true);
        m_weapons.Remove(m_bodyDamageDealer!);
        PutAway();
    }

    protected override string RestClip => m_lasting;

    /// <summary>A blow is seen to the end before it goes on.</summary>
    protected override void Show(string clip)
    {
        m_lasting = clip;
        if (skeleton!.Current() is not { IsComplete: false } now || Array.IndexOf(hitAnimations, now.Clip) < 0) base.Show(clip);
    }

    /// <summary>What a clip leads to comes, whatever strikes it meanwhile.</summary>
    protected override void HitAnimation()
    {
        if (skeleton!.Current() is not { Loop: false, IsComplete: false } now || Array.IndexOf(hitAnimations, now.Clip) >= 0) base.HitAnimation();
    }

    void OnClipEvent(TrackEntry entry, string name)
    {
        if (name == "glint")
        {
            Spark();
            if (Sounds.Exists($"mon-{Kind}-ready")) SoundManager.PlaySoundAt(SoundOf("ready"), Object.Position);
        }
        else if (name == "shake") ShakeNear();
        OnAnimEvent(entry.Clip, name);
    }

    /// <summary>A moment of a clip: "attack" is when it strikes or shoots.</summary>
    protected virtual void OnAnimEvent(string clip, string name) { }
    /// <summary>A clip is over, or begins anew.</summary>
    protected virtual void OnAnimComplete(string clip) { }

    /// <summary>Whoever is far away does not feel it.</summary>
    protected void ShakeNear()
    {
        if (Vector2.Distance(HeroPlace, Object.Position) < Felt) GameController.ShakeCameraWeak();
    }

    protected virtual void Attack() => bodyState = State.Attacking;

    protected virtual void AttackComplete()
    {
        if (isDead) return;
        bodyState = State.Normal;
        m_blows = 0;
        PutAway();
        Rest();
    }

    /// <summary>Only a blow that came makes up for those that it took.</summary>
    protected override void BreakOffAttacks()
    {
        if (bodyState != State.Attacking) return;
        var blows = m_blows;
        AttackComplete();
        m_blows = blows;
    }

    /// <summary>The weapon hurts from now on, until the attack is over or so many seconds have passed.</summary>
    protected void Strike(STObjectDealDamage weapon, float seconds = float.PositiveInfinity)
    {
        weapon.Object.SetActive(true);
        if (float.IsFinite(seconds)) Plan(ISheathe(weapon, seconds));
    }

    IEnumerator ISheathe(STObjectDealDamage weapon, float seconds)
    {
        yield return IWait(seconds);
        weapon.Object.SetActive(false);
    }

    void PutAway()
    {
        foreach (var weapon in m_weapons) weapon.Object.SetActive(false);
    }

    /// <summary>Something that hurts by itself, in the floor and not on its maker.</summary>
    protected SceneObject Make(Template template, Vector2 at, int damage)
    {
        var made = Scene.Instantiate(template, Object.Parent, at);
        Arm(made.GetInChildren<STObjectDealDamage>(inactive: true), damage);
        return made;
    }

    /// <summary>It flies by itself, and bursts when its shooter dies.</summary>
    protected EnemyProjectile Shoot(Template template, Vector2 from, Vector2 way, float speed, int damage)
    {
        // Whoever stands at a door does not reach through it.
        if (Physics.Line(Middle, from, GameLayer.Opaque).Hit) from = Middle;
        var made = Make(template, from, damage);
        var shot = made.Need<EnemyProjectile>();
        shot.Target = player?.Object;
        shot.Init(way, speed);
        m_shots.RemoveAll(static shot => !shot.IsAlive());
        m_shots.Add(shot);
        GameController.OnProjectileSpawned(made.Need<Body>());
        return shot;
    }

    /// <summary>Thrown, so that it comes down at a place and rises to this height above it. It falls by itself.</summary>
    protected EnemyProjectile Lob(Template template, Vector2 from, Vector2 to, float height, int damage)
    {
        var shot = Shoot(template, from, Vector2.Zero, 0, damage);
        var body = shot.Object.Need<Body>();
        body.Velocity = Aim.Throw(from, to, height, body.GravityScale);
        return shot;
    }

    /// <summary>What comes later. It ends with <see cref="DropPlans"/>, and with its death.</summary>
    protected void Plan(IEnumerator steps)
    {
        m_plans.RemoveAll(static plan => !plan.IsRunning);
        m_plans.Add(StartRoutine(steps));
    }

    protected void DropPlans()
    {
        foreach (var plan in m_plans) plan.Stop();
        m_plans.Clear();
    }

    /// <summary>Seconds in which it acts: what a hit or ice holds waits with it.</summary>
    protected IEnumerator IWait(float seconds)
    {
        for (var passed = 0f; passed < seconds - Time.Step / 2;)
        {
            yield return Wait.NextStep;
            if (startBehaviour) passed += Time.Step;
        }
    }
}
