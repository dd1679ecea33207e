/// <summary>Holds the carpets of a figure.</summary>
public class BodyController : Component
{
    public List<SceneObject> listCarpet = [];

    public void changeCarpet() { }
}
