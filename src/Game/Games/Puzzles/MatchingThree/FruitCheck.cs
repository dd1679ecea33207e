using System.Globalization;

namespace Fazzle;

/// <summary>Feels what lands on it, and tells whether that is the fruit that it waits for.</summary>
public sealed class FruitCheck : Component
{
    /// <summary>The name of the right fruit.</summary>
    public int id;

    /// <summary>Shows that fruit while the animal calls for it; the grass wishes nothing.</summary>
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
