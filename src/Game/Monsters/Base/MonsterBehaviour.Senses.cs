namespace Wickward.Game;

/// <summary>Monsters that are in each other's way.</summary>
public abstract partial class MonsterBehaviour
{
    /// <summary>A fellow in the same place who came first; the one who came first never finds any, and stays.</summary>
    protected T? InItsPlace<T>(float width, float height) where T : MonsterBehaviour
    {
        if (MonsterManager.Instance?.monsters is not { } all) return null;
        for (var i = 0; i < all.Count && all[i].Object != Object; i++)
        {
            if (!all[i].IsAlive() || all[i].CurrentBehavior is not T { isDead: false, IsActiveAndEnabled: true } fellow) continue;
            var away = Vector2.Abs(Object.Position - fellow.Object.Position);
            if (away.X < width && away.Y < height) return fellow;
        }
        return null;
    }
}
