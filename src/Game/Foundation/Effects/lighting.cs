/// <summary>Rotates its object endlessly, one turn every three seconds.</summary>
public class lighting : Component
{
    const float SecondsATurn = 3;

    protected override void OnEnable() => Owner.Spin(SecondsATurn).Id(this);
    protected override void OnDisable() => Tweens.Kill(this);
}
