namespace Wickward.Game;

/// <summary>Pictures that greet whoever opens the game or comes back to it.</summary>
public interface IAppOpenService
{
    void Start(Action ready);
    /// <summary>Null when one was loaded, else why not.</summary>
    void Load(Action<string?> answer);
    void Show(AdShow show);
}
