namespace Wickward.Game;

/// <summary>05:12:44, 05h 12m 44s, 02d 05h 12m or 12d 05:12:44.</summary>
public enum CountdownForm { Clock, Day, Week, Season }
