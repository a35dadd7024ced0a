namespace Wickward.Game;

/// <summary>The two chains of a main node.</summary>
public enum UpgradeTreeSubNodeDirectionType { TopNode, BottomNode }
