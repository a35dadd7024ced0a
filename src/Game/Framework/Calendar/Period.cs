namespace Wickward.Game;

/// <summary>Periods after which something begins anew.</summary>
public enum Period { Day, Week, Month }
