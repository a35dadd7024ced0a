namespace Wickward.Engine;

/// <summary>How a tweened value speeds up and slows down between its start and its end. The first one is the default.</summary>
public enum Ease
{
    OutQuad, Linear, InSine, OutSine, InOutSine, InQuad, InOutQuad, InCubic, OutCubic, InOutCubic, InQuart, OutQuart, InOutQuart,
    InQuint, OutQuint, InOutQuint, InExpo, OutExpo, InOutExpo, InBack, OutBack, InOutBack, InElastic, OutElastic, InOutElastic,
}
