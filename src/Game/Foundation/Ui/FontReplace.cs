/// <summary>Names the style that a text takes in languages with another typeface.</summary>
public class FontReplace : Component
{
    public TextStyle newFont = new();
}
