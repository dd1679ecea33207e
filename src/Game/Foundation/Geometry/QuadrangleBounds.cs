/// <summary>Gives an object a diamond-shaped area about its place.</summary>
public class QuadrangleBounds : Component
{
    public Quadrangle quadrangle;

    protected override void OnCreate()
    {
        if (quadrangle.up == quadrangle.down) quadrangle = new Quadrangle(Owner.Position);
    }
}
