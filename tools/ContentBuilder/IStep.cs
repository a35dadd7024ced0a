namespace Wickward.ContentBuilder;

/// <summary>One kind of content: pictures, sounds, fonts, floors, templates, texts.</summary>
interface IStep
{
    string Name { get; }
    void Run(Build build);
}
