/// <summary>Rotates its object endlessly, one turn every three seconds.</summary>
public sealed class lighting : Component
{
    const float SecondsPerTurn = 3;

    protected override void OnEnable() => Owner.Spin(SecondsPerTurn).Id(this);
    protected override void OnDisable() => Tweens.Kill(this);
}
