using System.Numerics;
using System.Text.RegularExpressions;
using Wickward.Engine;
using Wickward.Game;

namespace Wickward.ContentBuilder;

/// <summary>What a thing means for the check of a floor, read from its template: colliders, their layers and a few components.</summary>
sealed partial record ThingKind
{
    /// <summary>Kind of a thing that has no template yet.</summary>
    public static readonly ThingKind Unknown = new();

    public bool Known { get; private init; }
    /// <summary>The thing's place is the middle of its body, not its feet.</summary>
    public bool Floats { get; private init; }
    /// <summary>The thing can be seen and touched, so it needs room; scenery and mere areas do not.</summary>
    public bool HasBody { get; private init; }
    public bool Fights { get; private init; }
    public bool IsBoss { get; private init; }
    /// <summary>A monster that walks, turns at ledges and strikes from near, so it needs ground to walk on.</summary>
    public bool Walks { get; private init; }
    /// <summary>A monster that only magic hurts, which not every hero has.</summary>
    public bool WantsMagic { get; private init; }
    /// <summary>Size of the area that can be struck.</summary>
    public Vector2 Struck { get; private init; }
    /// <summary>Height of a door that is in the way until something opens it; 0 for other things.</summary>
    public int Shut { get; private init; }
    /// <summary>A door that only a dash gets through.</summary>
    public bool WantsDash { get; private init; }
    /// <summary>Surface on which the hero can stand: its width, and its height above the thing's place; a width of 0 = none.</summary>
    public Vector2 Surface { get; private init; }
    public float Lifts { get; private init; }
    public bool IsGate { get; private init; }
    /// <summary>A pickup, which the hero must be able to reach.</summary>
    public bool IsGood { get; private init; }
    /// <summary>Names of the fields whose keys are sent, each between commas; keys in other fields are waited for.</summary>
    public string Sends { get; private init; } = ",";

    /// <summary>Names of fields that hold keys.</summary>
    [GeneratedRegex("(?:^k|K|_k)ey(?:s|Trigger|Complete)?$")]
    public static partial Regex KeyField();

    public static ThingKind Read(SceneObject prototype)
    {
        var colliders = new List<Collider>();
        prototype.GetAllInChildren(colliders, inactive: true);
        var components = new List<Component>();
        prototype.GetAllInChildren(components, inactive: true);
        var solid = colliders.Find(collider => !collider.IsTrigger);
        var struck = colliders.Find(collider => collider.Object.Layer == GameLayer.MonsterHit);
        var ground = colliders.Find(collider => !collider.IsTrigger && collider.Object.Layer is GameLayer.Mover or GameLayer.OneWay or GameLayer.Ground);
        var size = struck == null ? Vector2.Zero : struck.Bounds.Max - struck.Bounds.Min;
        var keys = components.SelectMany(component => SentBy(component.GetType())).Distinct();
        return new()
        {
            Known = true,
            Floats = FloatingThings.Contains(prototype),
            HasBody = colliders.Exists(collider => collider.Object.Layer != GameLayer.BodyZone) && components.Exists(component => component is SpriteRenderer or Skeleton),
            Fights = prototype.Layer is GameLayer.Monster or GameLayer.Boss,
            IsBoss = prototype.Layer == GameLayer.Boss,
            Walks = components.Exists(component => component is MonsterWalker) && components.Exists(component => component is MeleeAttackModule),
            WantsMagic = components.Exists(component => component is MagicShield),
            Struck = size,
            Shut = solid?.Object.Layer == GameLayer.Barrier && !IsOpen(colliders, components) ? (int)MathF.Round(solid.Bounds.Max.Y - prototype.Position.Y) : 0,
            WantsDash = components.Exists(component => component is ObjectEnergyDoor),
            // Ground that a key moves or a blow breaks is there only at times, so no way may depend on it.
            Surface = ground == null || components.Exists(component => component is ObjectMoveableGround or ObjectDestructiblePlatform) ? Vector2.Zero : new(ground.Bounds.Max.X - ground.Bounds.Min.X, ground.Bounds.Max.Y - prototype.Position.Y),
            Lifts = components.OfType<ILifts>().Select(lift => lift.LiftHeight).FirstOrDefault(),
            IsGate = components.Exists(component => component is IGate),
            IsGood = colliders.Exists(collider => collider.Object.Layer == GameLayer.PickupArea),
            Sends = $",{string.Join(',', keys)},",
        };
    }

    /// <summary>Whether a door is no obstacle: one that a blow breaks, or that shuts only on its key.</summary>
    static bool IsOpen(List<Collider> colliders, List<Component> components) =>
        colliders.Exists(collider => collider.Object.Layer == GameLayer.Strikable) || components.Exists(component => Members.Of(component.GetType()).Find("m_closeKey") != null);

    static IEnumerable<string> SentBy(Type type)
    {
        for (var t = type; t != null && t != typeof(Component); t = t.BaseType)
            foreach (var field in t.GetFields(System.Reflection.BindingFlags.Instance | System.Reflection.BindingFlags.Public | System.Reflection.BindingFlags.NonPublic | System.Reflection.BindingFlags.DeclaredOnly))
                if (field.IsDefined(typeof(SendsAttribute), false)) yield return field.Name;
    }

    public bool DoesSend(string field) => Sends.Contains($",{field},");
}
