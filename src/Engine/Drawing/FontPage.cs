namespace Wickward.Engine;

static class FontPage { public const float Range = 12; }
