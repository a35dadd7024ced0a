namespace Wickward.Game;

/// <summary>A monster that ice can hold. It freezes itself when struck by cold; the end of the status sets it free.</summary>
public interface IFreezable
{
    void ActiveFrozen(bool active);
}
