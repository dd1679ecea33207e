namespace Pomzig;

/// <summary>Button from which a fruit is dragged into the jar.</summary>
public sealed class UIFruitButton : UIDragButton
{
    protected override SceneObject Create()
    {
        var type = ((FruitItemObjectSO)itemObject).fruitType;
        return levelEditor.adventureMode.SpawnFruit(type, Vector2.Zero, enablePhysic: false, animationSpawn: false, addList: false).Owner;
    }

    protected override void Release(SceneObject released) => released.Get<Fruit>().EnablePhysic();
}
