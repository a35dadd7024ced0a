namespace Wickward.Game;

/// <summary>Whoever stands still in ice. It freezes itself when struck by cold; the end of the status sets it free.</summary>
public interface IFreezable
{
    void ActiveFrozen(bool active);
}
