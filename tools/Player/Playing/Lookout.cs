namespace Wickward.Player;

/// <summary>
/// What somebody knows who has seen a fight before. Whatever flies or burns, he sees where it is going. A movement that ended in a red spark
/// he knows again as soon as it begins: what came of it the last time will come again, at the same place as seen from his foe, and so he
/// is gone by then.
/// </summary>
sealed class Lookout(float skill, Dictionary<string, List<Lookout.Danger>> memory, int seed = 7)
{
    /// <summary>A box that hurts, from one second on until another. What somebody sends out begins where he is then.</summary>
    public readonly record struct Danger(Vector2 Min, Vector2 Max, Vector2 Velocity, float From, float Until, bool Sent = false, float Weight = 0);

    /// <summary>A movement of a foe, and what came of it.</summary>
    sealed class Movement(EnemyBehaviour foe, string name, HashSet<DamageByTouch> before)
    {
        public readonly EnemyBehaviour Foe = foe;
        public readonly string Name = name;
        public readonly Vector2 Place = foe.Object.Position;
        public readonly int Side = MathF.Sign(foe.Object.WorldScale.X);
        public readonly double Start = Time.Now;
        public readonly HashSet<DamageByTouch> Before = before;
        public readonly List<Danger> Seen = [];
        public bool Sparked;
    }

    const float Ahead = 1.1f, Beat = 0.05f, Remembered = 2.5f, Reaction = 0.2f, Attention = 0.8f, Searching = 0.25f, Fuse = 2, Flight = 0.2f;
    const float Never = 99, Patience = 0.2f, Guess = 0.7f;
    const int Later = 4;
    const float RunSpeed = 8, JumpSpeed = 27, JumpHold = 0.14f, Gravity = 100, WorldGravity = 20, ShotSpeed = 8, HalfWidth = 0.6f, Height = 2;

    readonly Random m_random = new(seed);
    readonly List<DamageByTouch> m_hurting = [];
    /// <summary>Traps go by their own clock, and not by that of a foe.</summary>
    readonly HashSet<DamageByTouch> m_scenery = [];
    readonly List<LineRenderer> m_lines = [];
    readonly List<WaitingProjectile> m_hanging = [];
    readonly List<VerticalAttackObject> m_marked = [];
    readonly List<ObjectFlamethrower> m_rings = [];
    readonly List<Skeleton> m_marks = [];
    readonly List<CommanderBuffObject> m_circles = [];
    readonly List<ObjectSpearTrap> m_railings = [];
    readonly List<VerticalAttackObject> m_stakes = [];
    readonly List<Danger> m_dangers = [];
    readonly List<Movement> m_movements = [];
    readonly Dictionary<EnemyBehaviour, TrackEntry> m_clips = [];
    double m_attentionUntil, m_lit, m_jumped;
    string m_last = "";
    bool m_heeds, m_jumpedTwice;

    /// <summary>How often each attack was announced, and how often it has struck him.</summary>
    public Dictionary<string, Vector2> Attacks { get; } = [];

    /// <summary>He minds what he sees at this moment.</summary>
    public bool Heeds => m_heeds;

    public void Struck() => Attacks[m_last] = Attacks.GetValueOrDefault(m_last) + Vector2.UnitY;

    public void Look(List<EnemyBehaviour> foes)
    {
        m_hurting.Clear();
        Scene.All(m_hurting);
        if (m_scenery.Count == 0) m_scenery.UnionWith(Traps());
        m_hurting.RemoveAll(static thing => !thing.IsActiveAndEnabled || Shape(thing) == null);
        foreach (var foe in foes)
            if (!foe.isDead && foe.Object.GetInChildren<Skeleton>()?.Current() is { } clip && m_clips.GetValueOrDefault(foe) != clip)
            {
                m_clips[foe] = clip;
                if (clip.Loop) continue;
                var movement = new Movement(foe, $"{foe.Object.Name} {clip.Clip}", [.. m_hurting]);
                // Whoever crouches is about to jump.
                movement.Sparked = clip.Clip is "jump-ready" or "hold-ready";
                m_movements.Add(movement);
                clip.Event += (_, name) =>
                {
                    if (name != "glint") return;
                    movement.Sparked = true;
                    m_last = clip.Clip;
                    Attacks[m_last] = Attacks.GetValueOrDefault(m_last) + Vector2.UnitX;
                };
            }
        Learn();
        Foresee();
        if (Time.Now < m_attentionUntil) return;
        m_attentionUntil = Time.Now + Attention;
        m_heeds = m_random.NextSingle() < skill;
    }

    static List<DamageByTouch> Traps()
    {
        var all = new List<DamageByTouch>();
        Scene.First<FloorView>()!.Object.GetAllInChildren(all, inactive: true);
        all.RemoveAll(static thing => thing.Object.GetInParents<STObjectInteractive>(inactive: true) != null);
        return all;
    }

    /// <summary>What comes after it belongs to it. Of shots he remembers where they begin; the rest is seen.</summary>
    void Learn()
    {
        for (var i = m_movements.Count - 1; i >= 0; i--)
        {
            var movement = m_movements[i];
            var time = (float)(Time.Now - movement.Start);
            foreach (var thing in m_hurting)
            {
                if (movement.Before.Contains(thing) || m_scenery.Contains(thing) || thing.Object.GetInParents<VerticalAttackObject>() != null) continue;
                var (min, max) = Box(thing);
                var owner = thing.Object.GetInParents<EnemyBehaviour>();
                if (owner != null && owner != movement.Foe && m_clips.ContainsKey(owner)) continue;
                var sent = owner != movement.Foe;
                var shot = sent ? thing.Object.GetInParents<Body>() : null;
                // And which way they go: whoever stands right before it has no time to look.
                if (shot != null) (min, max) = (Vector2.Min(min, min + shot.Velocity * Flight), Vector2.Max(max, max + shot.Velocity * Flight));
                var place = sent ? movement.Foe.Object.Position : movement.Place;
                movement.Seen.Add(Turned(new(min - place, max - place, Vector2.Zero, time, time + (shot != null ? Flight : Beat), sent), movement.Side));
                if (shot != null) movement.Before.Add(thing);
            }
            if (time < Remembered && !movement.Foe.isDead) continue;
            if (movement.Sparked && movement.Seen.Count > 0) memory[movement.Name] = movement.Seen;
            m_movements.RemoveAt(i);
        }
    }

    static (Vector2 Min, Vector2 Max) Box(Component thing) => Shape(thing)!.Bounds;

    /// <summary>The one that hurts, where it has several.</summary>
    static Collider? Shape(Component thing)
    {
        var shapes = Scratch<Collider>.Take();
        thing.Object.GetAllInChildren(shapes);
        var shape = shapes.Find(shape => shape.Object == thing.Object && shape.Enabled);
        Scratch<Collider>.Give(shapes);
        return shape;
    }

    static Danger Turned(Danger seen, int side) => side > 0 ? seen : seen with { Min = new(-seen.Max.X, seen.Min.Y), Max = new(-seen.Min.X, seen.Max.Y) };

    void Foresee()
    {
        m_dangers.Clear();
        m_lines.Clear();
        Scene.All(m_lines);
        m_lines.RemoveAll(static line => line.Points.Count < 2 || line.Width < Searching || line.Object.GetInParents<EnemyBehaviour>() == null && line.Object.GetInParents<EnemyProjectile>() == null);
        foreach (var thing in m_hurting)
        {
            var (min, max) = Box(thing);
            var body = thing.Object.GetInParents<Body>();
            if (Course(thing.Object.GetInParents<EnemyBehaviour>()) is { } course)
            {
                Follow(course, (max - min) / 2, body!.Velocity.Length(), 0);
                continue;
            }
            m_dangers.Add(new(min, max, body?.Velocity ?? Vector2.Zero, 0, Ahead, Weight: body?.GravityScale * WorldGravity ?? 0));
        }
        // What hangs in the air points to where it will go.
        m_hanging.Clear();
        Scene.All(m_hanging);
        foreach (var shot in m_hanging)
            if (shot.Object.Get<STObjectDealDamage>() is { Enabled: false } dealer && shot.Object.GetInChildren<LineRenderer>() == null && Shape(dealer)?.Bounds is var (least, most))
                m_dangers.Add(new(least, most, Aim.Clockwise(Vector2.UnitX, -shot.Object.Rotation) * ShotSpeed, 0, Ahead));
        // Where something will come out of the ground, and gas that has been lit but does not burn yet.
        m_marked.Clear();
        Scene.All(m_marked);
        foreach (var spot in m_marked)
            if (spot.Object.GetInChildren<DamageByTouch>() == null) m_dangers.Add(new(spot.Object.Position - new Vector2(0.8f, 0), spot.Object.Position + new Vector2(0.8f, 3), Vector2.Zero, 0, Ahead));
        m_rings.Clear();
        Scene.All(m_rings);
        foreach (var ring in m_rings)
            if (ring.Object.Find("gas-ring")?.Find("flame") is { ActiveSelf: true } && ring.Object.Find("fire")?.Get<BoxCollider>()?.Bounds is var (from, to)) m_dangers.Add(new(from, to, Vector2.Zero, 0, Ahead));
        // Somebody heavy comes down where the ground glows.
        foreach (var foe in m_clips.Keys)
            if (foe.Object.Alive && foe.Object.Parent?.Find("landing") is { } mark) m_dangers.Add(new(mark.Position - new Vector2(2, 0), mark.Position + new Vector2(2, 3), Vector2.Zero, 0, Ahead));
        // A railing that rattles thrusts at once.
        m_railings.Clear();
        Scene.All(m_railings);
        foreach (var railing in m_railings)
            if (railing.Object.GetInChildren<Skeleton>()?.Current() is { Clip: not "idle" }) m_dangers.Add(new(railing.Object.Need<BoxCollider>().Bounds.Min, railing.Object.Need<BoxCollider>().Bounds.Max, Vector2.Zero, 0.2f, Ahead));
        // Whoever knows a blow knows its moment, too.
        foreach (var (foe, clip) in m_clips)
            if (foe.Object.Alive && !(memory.TryGetValue($"{foe.Object.Name} {clip.Clip}", out var blow) && blow.TrueForAll(static danger => !danger.Sent)) && Circle(foe) is var (low, high)) m_dangers.Add(new(low, high, Vector2.Zero, 0, Ahead));
        // A fuse burns, always as long: the circle tells how far it reaches. Out of other circles shots come at once.
        m_circles.Clear();
        Scene.All(m_circles);
        foreach (var circle in m_circles)
        {
            var fuse = circle is CommanderBuffExplosive;
            if (Circle(circle) is not var (min, max)) m_lit = fuse ? Time.Now : m_lit;
            else if (!fuse) m_dangers.Add(new(min, max, Vector2.Zero, 0, Ahead));
            else m_dangers.Add(new(min, max, Vector2.Zero, Fuse - (float)(Time.Now - m_lit), Fuse + 0.2f - (float)(Time.Now - m_lit)));
        }
        foreach (var movement in m_movements)
        {
            var passed = (float)(Time.Now - movement.Start);
            if (passed < Reaction) continue;
            var known = memory.TryGetValue(movement.Name, out var seen);
            // Of a charge whose way is drawn he remembers when it comes, and how fast; or he can guess.
            if (Course(movement.Foe) is { } course)
            {
                var own = known ? seen!.FindAll(static danger => !danger.Sent) : [];
                if (own.Count < 3) Follow(course, new(course.Width / 2), ShotSpeed, Math.Max(Guess - passed, 0));
                else if (passed < own[0].From) Follow(course, (own[0].Max - own[0].Min) / 2, Vector2.Distance(own[2].Min, own[1].Min) / (own[2].From - own[1].From), own[0].From - passed);
                continue;
            }
            if (!known) continue;
            foreach (var danger in seen!)
                if (danger.Until > passed && danger.From < passed + Ahead && Turned(danger, movement.Side) is var here)
                {
                    var place = danger.Sent ? movement.Foe.Object.Position : movement.Place;
                    m_dangers.Add(new(here.Min + place, here.Max + place, Vector2.Zero, danger.From - passed, danger.Until - passed));
                }
        }
        // Where the Landlord's hand will come down.
        m_marks.Clear();
        Scene.All(m_marks);
        foreach (var mark in m_marks)
            if (mark.Object.Name == "mark") m_dangers.Add(new(mark.Object.Position - new Vector2(1.2f, 0), mark.Object.Position + new Vector2(1.2f, 9), Vector2.Zero, 0, Ahead));
    }

    LineRenderer? Course(EnemyBehaviour? foe) => foe == null ? null : m_lines.Find(line => IsCourse(line) && line.Object.GetInParents<EnemyBehaviour>() == foe);

    static bool IsCourse(LineRenderer line) => line.Object.Name == "course";

    /// <summary>Something so large comes along this line, from so many seconds on.</summary>
    void Follow(LineRenderer course, Vector2 half, float speed, float from)
    {
        for (var time = from; time < Ahead; time += Beat)
        {
            var far = (time - from) * speed;
            var place = course.Points[0];
            for (var i = 1; i < course.Points.Count && far > 0; i++)
            {
                var leg = course.Points[i] - course.Points[i - 1];
                place = Vector2.Lerp(course.Points[i - 1], course.Points[i], Math.Min(far / Math.Max(leg.Length(), 0.01f), 1));
                far -= leg.Length();
            }
            m_dangers.Add(new(place - half, place + half, Vector2.Zero, time, time + Beat));
        }
    }

    /// <summary>Around somebody who is about to strike on all sides.</summary>
    static (Vector2 Min, Vector2 Max)? Circle(Component foe) => foe.Object.Find("range") is { ActiveSelf: true } range ? range.Get<SpriteRenderer>()?.Bounds : null;

    /// <summary>Where to go, and whether to jump, so that nothing hits him; null = where he is going nothing will.</summary>
    public (int Side, bool Jump)? Escape(Vector2 place, Vector2 velocity, bool grounded, int wanted)
    {
        m_jumpedTwice &= !grounded;
        if (!m_heeds || Risk(place, velocity, grounded, wanted, Never) == 0) return null;
        var (best, least) = ((0, false), float.MaxValue);
        // In the air he can jump once more.
        var canJump = grounded || !m_jumpedTwice && Time.Now > m_jumped + 2 * JumpHold;
        // Not at all, at once, or when it comes nearer.
        for (var jump = -1; jump < (canJump ? Later : 0); jump++)
            for (var side = -1; side <= 1; side++)
            {
                // Of two ways he takes the one that leaves him near.
                var risk = Risk(place, velocity, grounded, side, jump < 0 ? Never : jump * Patience) + (jump < 0 ? 0 : 0.2f) + (side == wanted ? 0 : 0.1f);
                if (risk < least) (best, least) = ((side, jump == 0), risk);
            }
        m_jumpedTwice |= best.Item2 && !grounded;
        if (best.Item2) m_jumped = Time.Now;
        return best;
    }

    /// <summary>Whoever jumps now jumps into something.</summary>
    public bool Awaits(Vector2 place, int side) => m_heeds && Risk(place, Vector2.Zero, true, side, 0) > 0;

    /// <summary>Moments in which something hits him on this way.</summary>
    int Risk(Vector2 place, Vector2 velocity, bool grounded, int side, float jump)
    {
        // A low stone stops nobody who jumps.
        var free = side == 0 ? 0 : Physics.Ray(place + new Vector2(0, jump < Never ? 2.2f : 1), new(side, 0), RunSpeed * Ahead + 1, GameLayer.Solid) is { Hit: true } wall ? Math.Max(wall.Distance - HalfWidth, 0) : 99;
        var ground = Physics.Ray(place + new Vector2(0, 0.5f), -Vector2.UnitY, 20, GameLayer.HeroGround) is { Hit: true } below ? below.Point.Y : place.Y;
        var (at, rise, hits) = (place, grounded ? 0 : velocity.Y, 0);
        for (var time = 0f; time < Ahead; time += Beat)
        {
            at.X = place.X + side * Math.Min(RunSpeed * time, free);
            if (IsHit(at, time)) hits++;
            if (time >= jump && time < jump + JumpHold) rise = JumpSpeed;
            at.Y = Math.Max(at.Y + rise * Beat, ground);
            if (time >= jump && time < jump + JumpHold) rise = time + Beat < jump + JumpHold ? rise : 0;
            else rise -= Gravity * Beat;
            if (at.Y == ground) rise = Math.Max(rise, 0);
        }
        return hits;
    }

    bool IsHit(Vector2 at, float time)
    {
        Vector2 min = at - new Vector2(HalfWidth, 0), max = at + new Vector2(HalfWidth, Height);
        foreach (var danger in m_dangers)
        {
            if (time < danger.From - Beat || time > danger.Until + Beat) continue;
            var way = danger.Velocity * time - new Vector2(0, danger.Weight * time * time / 2);
            if (danger.Min.X + way.X < max.X && danger.Max.X + way.X > min.X && danger.Min.Y + way.Y < max.Y && danger.Max.Y + way.Y > min.Y) return true;
        }
        foreach (var line in m_lines)
        {
            if (IsCourse(line)) continue;
            var (from, to, middle) = (line.Points[0], line.Points[^1], at + Vector2.UnitY);
            var share = Math.Clamp(Vector2.Dot(middle - from, to - from) / Math.Max((to - from).LengthSquared(), 0.01f), 0, 1);
            var off = Vector2.Abs(Vector2.Lerp(from, to, share) - middle);
            if (off.X < HalfWidth + 0.8f && off.Y < 1.4f) return true;
        }
        return false;
    }
}
