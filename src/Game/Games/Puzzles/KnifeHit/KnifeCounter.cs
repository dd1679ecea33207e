namespace Fazzle.KnifesHit;

/// <summary>A column of small knives that shows how many are left.</summary>
public sealed class KnifeCounter : Component
{
    /// <summary>Makes the icon with the given index, counted from the top.</summary>
    public required Func<int, SceneObject> knifeCounterPrefab;
    public List<SceneObject> knifesCount = [];

    int thrown;

    public void Init(int numOfKnife)
    {
        for (var i = 0; i < numOfKnife; i++) knifesCount.Add(knifeCounterPrefab(i));
    }

    /// <summary>Hides the icon of the knife that was thrown.</summary>
    public void Minus()
    {
        knifesCount[thrown].ActiveSelf = false;
        thrown++;
    }
}
