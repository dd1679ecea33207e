/// <summary>What lies in the jar beside fruits, by the numbers under which levels and goals are stored.</summary>
public static class ObjectIds
{
    public const int Box = 1, RoundBox = 2, Rock = 3, Ice = 4, Cup = 5, Beetle = 6, Bee = 7, Chain = 8, TinBox = 9;
}
