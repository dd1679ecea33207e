namespace Engine;

/// <summary>Tweens a value of any type; its start and end are read when the tween really begins.</summary>
sealed class ValueTween<T> : Tween
{
    readonly Func<T> read;
    readonly Func<T, T> end;
    readonly Func<T, T, float, T> lerp;
    readonly Action<T> write;
    Func<float, float> ease = static t => Engine.Ease.OutQuad.At(t);
    T from = default!, to = default!;

    public ValueTween(object? target, float seconds, Func<T> read, Func<T, T> end, Func<T, T, float, T> lerp, Action<T> write)
    {
        Target = target;
        Duration = Math.Max(seconds, 0);
        this.read = read;
        this.end = end;
        this.lerp = lerp;
        this.write = write;
        Begin();
    }

    internal override void SetEase(Func<float, float> value) => ease = value;

    private protected override void Capture()
    {
        from = read();
        to = end(from);
    }

    private protected override void Show(float progress, int loopsAdded) => write(lerp(from, to, ease(progress) + loopsAdded));
}
