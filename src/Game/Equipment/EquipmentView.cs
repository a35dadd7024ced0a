namespace Wickward.Game;

/// <summary>A cell in a list of pieces knows which one it shows; none in an empty place.</summary>
public sealed class EquipmentView : Component
{
    [Live] public EquipmentUnit? Unit { get; set; }
}
