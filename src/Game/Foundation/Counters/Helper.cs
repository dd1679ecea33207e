using System.Collections;
using System.Globalization;
using Immortal;

/// <summary>Countdowns and coroutines for code that isn't in a component, and abbreviations for large amounts of money.</summary>
public static class Helper
{
    static ImmortalObject? _obj;

    /// <summary>The object that outlives every scene, created on first use.</summary>
    public static ImmortalObject Object
    {
        get
        {
            if (!_obj.Exists()) _obj = new SceneObject(nameof(ImmortalObject)).Add<ImmortalObject>();
            return _obj;
        }
    }

    public static Routine StartCoroutine(IEnumerator steps) => Object.Run(steps);

    /// <summary>Invokes a callback once after some seconds of game time, even if the caller has been destroyed by then.</summary>
    public static Counter CreateCounter(float duration, Action? complete) => Object.GetCounter(duration, complete);

    /// <summary>Formats 12345 as "12K"; amounts below 10,000 are written in full.</summary>
    public static string ConvertMoneyToString(long money) => money switch
    {
        >= 1_000_000_000 => Short(money / 1_000_000_000, "B"),
        >= 1_000_000 => Short(money / 1_000_000, "M"),
        >= 10_000 => Short(money / 1_000, "K"),
        _ => Short(money, ""),
    };

    static string Short(long number, string unit) => number.ToString(CultureInfo.InvariantCulture) + unit;

    /// <summary>A countdown that invokes its callback once when the time is up, unless it was cancelled.</summary>
    public class Counter
    {
        /// <summary>Replaces a duration of 0, with which the countdown would never end.</summary>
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
