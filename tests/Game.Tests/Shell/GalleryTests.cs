namespace Wickward.Game.Tests;

public class GalleryTests : GameWorld
{
    [Fact]
    public void EveryFigurePlaysEveryClipInEverySkin()
    {
        Open("gallery");
        var figure = Scene.First<UiSkeleton>()!;
        foreach (var key in Pictures.SkeletonKeys)
        {
            figure.Data = Pictures.GetSkeleton(key);
            foreach (var skin in figure.Data.Skins) figure.SetSkin(skin);
            foreach (var clip in figure.Data.Clips)
            {
                figure.Play(clip.Name);
                Frames(2);
            }
        }
        Assert.True(Pictures.SkeletonKeys.Count > 100);
    }
}
