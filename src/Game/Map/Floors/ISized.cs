namespace Wickward.Game;

/// <summary>A thing that a floor can stretch or repeat: platforms, planks, rows of traps, doors.</summary>
public interface ISized
{
    /// <summary>Sets the size in units, or the number of pieces of one unit each. Called while the object sleeps, before Awake.</summary>
    void SetSize(float size);
}
