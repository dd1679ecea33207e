namespace Engine;

public static partial class Physics
{
    internal static void Step() { }

    internal static void Clear() => Gravity = NormalGravity;
}
