namespace Wickward.Game;

/// <summary>Shows sponsors when the game opens or is returned to.</summary>
public interface IAppOpenService
{
    void Start(Action ready);
    /// <summary>Loads a greeting and answers null, or the reason why there is none.</summary>
    void Load(Action<string?> answer);
    void Show(AdShow show);
}
