using System.Globalization;

namespace Fazzle;

/// <summary>Detects a fruit that lands on its object, and reports whether it is the right one.</summary>
public sealed class FruitCheck : Component
{
    /// <summary>Number of the right fruit, which is also its name.</summary>
    public int id;

    /// <summary>A thought bubble with that fruit, shown while the animal calls for it; the grass has none.</summary>
    internal SceneObject? wish;

    public event Action<int, SceneObject>? onHit;
    public event Action<SceneObject>? onMiss;

    protected override void OnTriggerBegin(Contact contact)
    {
        var fruit = contact.OtherObject;
        if (fruit.Name == id.ToString(CultureInfo.InvariantCulture)) onHit?.Invoke(id, fruit);
        else onMiss?.Invoke(fruit);
    }
}
