namespace Wickward.Game;

/// <summary>A cell in the armoury's list knows its piece.</summary>
public sealed class EquipmentView : Component
{
    [Live] public EquipmentBridgeInfo Piece { get; set; }
}
