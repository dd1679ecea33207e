namespace Engine;

/// <summary>Fluent settings of a tween.</summary>
public static class TweenSettings
{
    extension<T>(T tween) where T : Tween
    {
        public T Ease(Ease ease) { tween.SetEase(t => ease.At(t)); return tween; }
        public T Ease(Curve curve) { tween.SetEase(curve.At); return tween; }
        public T Delay(float seconds) { tween.SetDelay(seconds); return tween; }

        /// <summary>Plays the tween this many times; -1 loops forever.</summary>
        public T Loops(int count, LoopKind kind = LoopKind.Restart) { tween.SetLoops(count, kind); return tween; }

        /// <summary>Loops back and forth forever, easing at both ends.</summary>
        public T PingPong() => tween.Ease(Engine.Ease.InOutSine).Loops(-1, LoopKind.Yoyo);

        /// <summary>Runs in real time, even while the time scale is 0.</summary>
        public T Unscaled(bool unscaled = true) { tween.SetUnscaled(unscaled); return tween; }

        public T Id(object id) { tween.SetId(id); return tween; }
        public T OnStart(Action action) { tween.OnStarted(action); return tween; }
        public T OnStep(Action action) { tween.OnStepped(action); return tween; }
        public T OnDone(Action action) { tween.OnCompleted(action); return tween; }
    }
}
