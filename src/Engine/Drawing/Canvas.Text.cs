using System.Numerics;

namespace Wickward.Engine;

public sealed partial class Canvas
{
    public void Text(TextLayout text, in Matrix3x2 matrix, in Look look) => throw new NotImplementedException();
}
