namespace Wickward.Game;

/// <summary>The hero in a panel, as his habits have made him: huge, small, blue.</summary>
static class TraitLooks
{
    public static void Show(UiSkeleton skeleton, UiRect scaling, Predicate<string> has)
    {
        scaling.Object.LocalScale = new(has("trait-gigantism") ? 1.4f : has("trait-dwarfism") ? 0.7f : 1);
        Color(skeleton, has("trait-methemoglobinemia") ? GameAssetManager.api.gameConfig.m_methemoglobinemiaTraitColor : Engine.Color.White);
    }

    /// <summary>Tints the skin; clothes keep their colours.</summary>
    public static void Color(UiSkeleton skeleton, Color colour)
    {
        foreach (var slot in GameAssetManager.api.gameConfig.m_slotApply) skeleton.Puppet.SetPartColor(slot, colour);
    }
}
