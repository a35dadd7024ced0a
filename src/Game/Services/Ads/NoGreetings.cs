namespace Wickward.Game;

/// <summary>Answers for greetings and banners, which this game does not have.</summary>
public sealed class NoGreetings : IAppOpenService, IBannerService
{
    public void Start(Action ready) => ready();
    public void Load(Action<string?> answer) => answer("nobody greets here");
    public void Show(AdShow show) => show.Failed();
    public void Load(bool adaptive, Action<string?> answer) => Log.Info("banner: none is made for windows");
    public void Show(bool visible) { }
}
