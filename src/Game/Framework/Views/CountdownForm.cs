namespace Wickward.Game;

/// <summary>05:12:44, 05h 12m 44s, 02d 05h 12m, 12d 05:12:44, or 12m 3s: the two largest units.</summary>
public enum CountdownForm { Clock, Day, Week, Season, Short }
