namespace Merge;

/// <summary>Ids of the objects in the jar other than fruits, as stored in levels and goals.</summary>
public static class ObjectIds
{
    public const int Box = 1, RoundBox = 2, Rock = 3, Ice = 4, Cup = 5, Beetle = 6, Bee = 7, Chain = 8, TinBox = 9;
}
