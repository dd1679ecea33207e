namespace Fazzle;

/// <summary>
/// A carrier with fruits moves above three animals; each tap drops the next fruit, which must reach the animal that wants it.
/// </summary>
public sealed class MatchingThree : AbsMiniGame
{
    const int FruitCount = 3;
    const float SecondsToLand = 2, ArmLength = 0.75f;

    /// <summary>Start of the carrier's path.</summary>
    public required SceneObject startPoint;

    /// <summary>End of the carrier's path.</summary>
    public required SceneObject endPoint;

    /// <summary>The carrier; the fruits hang on it in the order in which they drop.</summary>
    public required SceneObject movingObject;
    public required float speed;

    /// <summary>The animals; number n is at index n - 1.</summary>
    public required RigRenderer[] animals;

    /// <summary>The animals' sounds, in the same order.</summary>
    public required string[] animalSound;

    /// <summary>What detects a fruit: the animals in the same order, then the grass.</summary>
    public required FruitCheck[] checks;
    public int winCount;

    /// <summary>The animal in the middle, as the win's rays of light are meant for all three.</summary>
    protected override SceneObject? WinFocus => animals.MinBy(static a => MathF.Abs(a.Owner.Position.X))!.Owner;

    public override void Initialize(DataMiniGame? data)
    {
        base.Initialize(data);
        foreach (var check in checks)
        {
            check.onHit += OnHit;
            check.onMiss += OnMiss;
        }
        movingObject.Position = startPoint.Position;
        movingObject.SwingTo(endPoint.Position, speed);
        CallForNext();
    }

    protected override void OnTap()
    {
        if (movingObject.Children.Count == 0) return;
        var fruit = movingObject.Children[0];
        Tweens.Kill(fruit);
        checks[NumberOf(fruit) - 1].wish?.ActiveSelf = false;
        fruit.LocalRotation = 0;
        fruit.SetParent(Owner);
        fruit.Get<Collider>().IsOn = true;
        fruit.Get<Body>().Kind = BodyKind.Dynamic;
        SoundManager.Instance.PlaySFX("Drop");
        if (movingObject.Children.Count > 0) CallForNext();
        else Tweening.Call(SecondsToLand, CheckWin, this).Unscaled();
    }

    /// <summary>Makes the next fruit wriggle, and its animal call for it with an open mouth.</summary>
    void CallForNext()
    {
        var fruit = movingObject.Children[0];
        fruit.LocalRotation = -9;
        fruit.RotateTo(9, 0.22f).PingPong();
        animals[NumberOf(fruit) - 1].Play("Wait", loop: true);
        checks[NumberOf(fruit) - 1].wish?.ActiveSelf = true;
    }

    void OnHit(int id, SceneObject fruit)
    {
        if (IsDecided || fruit.GetOrNull<Collider>() is not { IsOn: true } collider) return;
        collider.IsOn = false;
        fruit.Get<Body>().Simulated = false;
        var animal = animals[id - 1];
        fruit.MoveTo(animal.Owner.Position, 0.15f);
        fruit.ScaleTo(0, 0.15f).Ease(Ease.InQuad);
        animal.Play("Happy", loop: true);
        animal.Owner.PunchScale(0.14f, 0.35f, 3);
        PlayProgressSound("Yummy", (float)winCount / FruitCount);
        SoundManager.Instance.PlaySFX(animalSound[id - 1]);
        winCount++;
    }

    void OnMiss(SceneObject fruit)
    {
        if (IsDecided) return;
        var animal = animals[NumberOf(fruit) - 1];
        var offset = fruit.Position.X - animal.Owner.Position.X;
        // The fruit has touched something else, but its animal can still reach it.
        if (MathF.Abs(offset) < ArmLength)
        {
            OnHit(NumberOf(fruit), fruit);
            return;
        }
        // The fruit bounces away from the animal that wanted it; otherwise, the animal would seem to get it after all.
        fruit.Get<Body>().Velocity = new Vector2(MathF.CopySign(1.5f, offset), 5);
        SoundManager.Instance.PlaySFX("DropImpact");
        animal.Play("Sad", loop: true);
        Lose(fruit.Position);
    }

    void CheckWin()
    {
        if (winCount == FruitCount) Win();
        else Lose();
    }

    static int NumberOf(SceneObject fruit) => fruit.Name[0] - '0';
}
