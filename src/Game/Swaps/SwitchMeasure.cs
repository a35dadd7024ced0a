namespace Wickward.Game;

/// <summary>
/// A number of a thing that can be swapped. Two things are compared where they have the same measure of the same kind; one
/// that a side lacks is a dash.
/// </summary>
/// <param name="Name">The text "swap-..." and what it is compared by.</param>
/// <param name="Icon">Before the name, when both sides count alike.</param>
/// <param name="Text">As it is shown.</param>
/// <param name="IsCost">Less is better.</param>
/// <param name="Kind">What cannot be compared with another one: seconds with blows.</param>
public readonly record struct SwitchMeasure(string Name, string Icon, float Value, string Text, bool IsCost = false, int Kind = 0);
