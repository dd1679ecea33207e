namespace Pomzig;

/// <summary>Brings a fruit into the jar.</summary>
public class UIFruitButton : UIPlacingButton
{
    protected override SceneObject Create()
    {
        var type = ((FruitItemObjectSO)itemObject).fruitType;
        return levelEditor.adventureMode.SpawnFruit(type, Vector2.Zero, enablePhysic: false, animationSpawn: false, addList: false).Owner;
    }

    protected override void Release(SceneObject thing) => thing.Get<Fruit>()!.EnablePhysic();
}
