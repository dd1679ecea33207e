namespace MergeBoard;

/// <summary>Sorting layers of the jar's world, from back to front.</summary>
static class Depth
{
    public const int Scenery = -1, JarBack = 0, WaterBack = 1, Aim = 2, Splats = 3, Objects = 4, Fruits = 5, Shells = 6, WaterFront = 7,
        Juice = 8, JarFront = 9, Chain = 10, DeadLine = 11, Dropper = 12, Flash = 13;
}
