global using System.Numerics;
global using Wickward.Engine;

namespace Wickward.Game;
