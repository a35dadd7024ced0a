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

    [Fact]
    public void EveryTemplateCanBeLookedAt()
    {
        Open("gallery");
        var gallery = Scene.First<Gallery>()!;
        gallery.ShowThings();
        foreach (var key in Template.Keys)
        {
            gallery.Object.SendMessage("ShowThing", key);
            Frames(2);
        }
        Assert.Equal(0, Log.Errors);
    }
}
