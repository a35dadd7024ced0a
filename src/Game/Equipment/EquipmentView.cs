namespace Wickward.Game;

/// <summary>Remembers which piece a cell shows; null for an empty one.</summary>
public sealed class EquipmentView : Component
{
    [Live] public EquipmentUnit? Unit { get; set; }
}
