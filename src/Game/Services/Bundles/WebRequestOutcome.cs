namespace Wickward.Game;

/// <summary>Results of a request.</summary>
public enum WebRequestOutcome { InProgress, Success, ConnectionError, ProtocolError, DataProcessingError }
