namespace Wickward.ContentBuilder;

/// <summary>All steps in the order in which they run: floors and checks come last, since they read what the others made.</summary>
static class Steps
{
    public static readonly IStep[] All =
    [
        new TextStep(),
        new FontStep(),
        new SoundStep(),
        new PicturesStep(),
        new AppIconStep(),
        new LookStep(),
        new SkeletonsStep(),
        new GraphStep(),
        new TemplateStep(),
        new ConfigStep(),
        new EnemyStep(),
        new FloorStep(),
        new CheckStep(),
        new FloorCheckStep(),
    ];
}
