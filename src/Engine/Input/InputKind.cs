namespace Wickward.Engine;

enum InputKind { KeyDown, KeyUp, PointerDown, PointerMove, PointerUp, WheelUp, WheelDown, Letter }
