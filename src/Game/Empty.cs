namespace Wickward.Game;

class Empty;
