namespace Wickward.Game;

/// <summary>Knows whether a newer version can be had, and installs it.</summary>
public interface IUpdateService
{
    void Check(Action<bool, string?> answer);
    void Install(Action<string?> answer);
}
