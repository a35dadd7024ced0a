namespace Wickward.Engine;

public enum LayoutKind { Row, Column, Grid }
