namespace Wickward.Game;

/// <summary>A spot on a monster where one blow is enough.</summary>
public sealed class MonsterWeakPoint : Component
{
    public void OnHit()
    {
        if (Object.GetInParents<ObjectBase>() is { isDead: false }) Object.Parent?.SendMessage("OnKilled");
    }
}
