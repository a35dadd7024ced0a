namespace Wickward.Game;

/// <summary>A thing that falls out of another one and may carry on its keys.</summary>
public class Dropable : Component
{
    protected string keyTrigger = "", secondKeyTrigger = "";

    [Live] public bool hasAds { get; set; } = true;
    [Live] public SceneObject? collector { get; set; }

    public void SetKey(string key, string secondKey) => (keyTrigger, secondKeyTrigger) = (key, secondKey);
}
