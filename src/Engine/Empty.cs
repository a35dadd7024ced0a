namespace Wickward.Engine;

class Empty;
