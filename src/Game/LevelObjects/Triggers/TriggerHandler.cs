namespace Wickward.Game;

/// <summary>A row in data: what happens is told to the target by the name of one of its operations.</summary>
public sealed class TriggerHandler
{
    /// <summary>If set, the target hears from whom it comes, too.</summary>
    public SceneObject? sender;
    public SceneObject? target;
    public string method = "";

    public void Call(object what)
    {
        if (!target.IsAlive()) return;
        target.SendMessage(method, sender == null ? what : new CollisionData(sender, what));
    }
}
