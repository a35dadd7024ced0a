namespace Wickward.Game;

/// <summary>A scene in the background: the run goes on.</summary>
public sealed class ObjectCutsceneIndependent : CutSceneStart
{
    protected override bool WantsState => true;
    protected override void Begin() => m_playable.IsPlaying = true;
}
