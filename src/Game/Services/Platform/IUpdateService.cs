namespace Wickward.Game;

/// <summary>Finds and installs newer versions.</summary>
public interface IUpdateService
{
    void Check(Action<bool, string?> answer);
    void Install(Action<string?> answer);
}
