namespace Wickward.Game;

public enum WebRequestOutcome { InProgress, Success, ConnectionError, ProtocolError, DataProcessingError }
