namespace Wickward.Game;

/// <summary>What a floor can stretch or repeat: platforms, planks, rows of traps, doors.</summary>
public interface ISized
{
    /// <summary>In units, or the number of pieces of one unit each. Called while the object sleeps, before Awake.</summary>
    void SetSize(float size);
}
