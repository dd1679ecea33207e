public static partial class Helper
{
    /// <summary>A countdown that invokes its callback once when the time is up, unless it was cancelled.</summary>
    public class Counter
    {
        const float MinDuration = 1e-6f;

        public Counter(float duration, Action? complete) => Setup(duration, complete);

        public event Action? OnComplete;

        /// <summary>Called when the countdown is set up again, so that <see cref="Helper.Object"/> resumes ticking it.</summary>
        internal Action<Counter>? Restarted { get; set; }

        public bool IsActive { get; set; }

        /// <summary>Seconds left.</summary>
        public float Timer { get; set; }

        public bool IsPause { get; set; }

        public static implicit operator bool(Counter? counter) => counter != null;

        public void Setup(float duration, Action? complete)
        {
            OnComplete = complete;
            IsActive = true;
            IsPause = false;
            Timer = duration > 0 ? duration : MinDuration;
            Restarted?.Invoke(this);
        }

        public void UpdateCounter(float delta)
        {
            if (IsPause || !IsActive || Timer <= 0) return;
            Timer -= delta;
            if (Timer > 0) return;
            IsActive = false;
            OnComplete?.Invoke();
        }

        public void Cancel()
        {
            IsActive = false;
            Timer = 0;
        }
    }
}
