/// <summary>The parts of a tab button.</summary>
public class BtnTabChat : Component
{
    public Button btn = null!;
    public Image imgSelect = null!;
    public Label txt = null!;

    public string Id { get; set; } = "";
}
