/// <summary>The endless game without goals, in one of its jars.</summary>
public class ClassicMode : GameMode
{
    /// <summary>The template of each jar.</summary>
    public static readonly string[] Paths = ["GameMode/ClassicOrchard", "GameMode/ClassicKitchen", "GameMode/ClassicBeach"];

    public int map;

    public override void Initialize() => CameraManager.Instance!.SetView(Box.Around(Owner.Position, mapSize), Vector2.Zero);

    public override void LoadLevel()
    {
        UIManager.Instance!.ShowScreen<ClassicScreen>();
        ReportBegin("endless", map + 1);
    }

    public override void Clear() => ReportEnd(Myapi.LevelPassStatus.EndOther);
}
