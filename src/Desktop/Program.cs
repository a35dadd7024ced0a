using Wickward.Engine;
using Wickward.Game;

return GameHost.Run(new WickwardGame(), args);
