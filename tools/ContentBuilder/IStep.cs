namespace Wickward.ContentBuilder;

/// <summary>A step of the build that makes or checks one kind of content: pictures, sounds, fonts, floors, templates, texts.</summary>
interface IStep
{
    string Name { get; }
    void Run(Build build);
}
