/// <summary>Gives an object a diamond-shaped area around its position. Nothing in the game uses this.</summary>
public sealed class QuadrangleBounds : Component
{
    public Quadrangle quadrangle;

    protected override void OnCreate()
    {
        if (quadrangle.up == quadrangle.down) quadrangle = new Quadrangle(Owner.Position);
    }
}
