using Wickward.ContentBuilder;

namespace Wickward.Game.Tests;

/// <summary>A name that leads nowhere is found in the build, not by a player.</summary>
public sealed class ContentCheckTests : GameWorld
{
    [Theory]
    [InlineData("""{"Skeleton": {"data": "hero", "clip": "idle", "skin": "class-1 weapon-1010"}, "Button": {}}""", null)]
    [InlineData("""{"Skeleton": {"data": "hero", "clip": "idel"}}""", "Skeleton.clip: there is no clip 'idel'; did you mean 'idle'?")]
    [InlineData("""{"Skeleton": {"data": "hero", "skin": "class-1 wepon-1010"}}""", "did you mean 'weapon-1010'?")]
    [InlineData("""{"Skeleton": {"data": "w1-sward"}}""", "did you mean 'w1-sword'?")]
    [InlineData("""{"children": [{"name": "lid", "Button": {"sound": "ui_clik"}}]}""", "lid/Button.sound: there is no sound 'ui_clik'; did you mean 'ui_click'?")]
    [InlineData("""{"UiText": {"text": "@contineu"}}""", "did you mean 'continue'?")]
    [InlineData("""{"BoxCollider": {"sise": [1, 1]}}""", "BoxCollider.sise: unknown field")]
    [InlineData("""{"BoxColider": {}}""", "did you mean 'BoxCollider'?")]
    [InlineData("""{"use": "crat"}""", "did you mean 'crate'?")]
    [InlineData("""{"layer": "monsters"}""", "did you mean 'monster'?")]
    [InlineData("""{"SpriteRenderer": {"sprite": "level/crat"}}""", "did you mean 'level/crate'?")]
    [InlineData("""{"WarmZone": {"m_lights": ["glow"]}, "children": [{"name": "glo", "SoftLight": {}}]}""", "WarmZone.m_lights[0]: unknown object 'glow'; did you mean 'glo'?")]
    [InlineData("""{"Button": {"onClick": [{"target": ".", "method": "Clikc"}]}}""", "did you mean 'Click'?")]
    public void NamesWhatWasMeant(string json, string? fault)
    {
        ConfigObject.Load<LayersConfigObject>().Apply();
        Template.Provide("tried", json);
        var faults = string.Join('\n', CheckStep.Faults("tried"));
        Template.Forget();
        if (fault == null) Assert.Equal("", faults);
        else Assert.Contains(fault, faults);
    }
}
