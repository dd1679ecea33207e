using System.Globalization;
using duzero.sdk;
using time;

/// <summary>Extensions for labels, buttons and lists, and countdowns in labels.</summary>
public static class UIExtention
{
    const string Ellipsis = "...";

    /// <summary>Offset of text in the replacement font, which is moved up slightly.</summary>
    public static readonly Vector2 OffsetNewFont = new(0, 3);

    public static void SetValue(this Label text, string value) => text.Text = value;
    public static void SetValue(this Label text, int value) => text.Text = value.ToString(CultureInfo.InvariantCulture);
    public static void SetValue(this Label text, object value) => text.Text = TextOf(value);
    public static void SetValue(this Label text, object value, float sizeRate) => text.SetValue(TextOf(value), sizeRate);

    public static void SetValue(this Label text, string value, float sizeRate)
    {
        SetSize(text, sizeRate);
        text.Text = value;
    }

    /// <summary>Sets the font size to a multiple of the label's original size.</summary>
    public static void SetSize(this Label text, float sizeRate) => Bind(text, binding =>
    {
        binding.key = "";
        binding.Resize(sizeRate);
        binding.ApplyFontOffset();
    });

    /// <summary>Shows the text with this key and updates it when the language changes. An empty key changes nothing.</summary>
    public static void SetText(this Label text, string key, StateCapText stateCap = StateCapText.None,
        FormatText stateFormat = FormatText.None, object? obFormat = null) =>
        Show(text, key, null, stateCap, stateFormat, [obFormat]);

    public static void SetText(this Label text, string key, float sizeRate, StateCapText stateCap = StateCapText.None,
        FormatText stateFormat = FormatText.None, object? obFormat = null) =>
        Show(text, key, sizeRate, stateCap, stateFormat, [obFormat]);

    public static void SetText(this Label text, string key, float sizeRate, StateCapText stateCap, FormatText stateFormat,
        object?[] obFormat) =>
        Show(text, key, sizeRate, stateCap, stateFormat, obFormat);

    static void Show(Label text, string key, float? sizeRate, StateCapText casing, FormatText format, object?[] values)
    {
        if (key == "") return;
        Bind(text, binding =>
        {
            if (sizeRate != null) binding.Resize(sizeRate.Value);
            binding.ApplyFontOffset();
            binding.setText(key, casing, format, values);
        });
    }

    /// <summary>Changes a label through its language binding. Exceptions are logged.</summary>
    static void Bind(Label text, Action<TextMutil> change)
    {
        try
        {
            var binding = text.Owner.GetOrAdd<TextMutil>();
            binding.Initialized(isSetStart: false, isSetAwake: false);
            change(binding);
        }
        catch (Exception e)
        {
            Log.Error("mysdk: ex=" + e.Message);
        }
    }

    static string TextOf(object value) => Convert.ToString(value, CultureInfo.InvariantCulture) ?? "";

    /// <summary>
    /// Shows the time left as "01H 30M", or as "01D 02H" from one day on. Times are in milliseconds, the start in Unix time.
    /// Call this repeatedly while the label is visible; it reports the end once each time the label is shown.
    /// </summary>
    public static void CountTime(Label txtTime, long startTime, long timspan, Action? onTimeUp = null)
    {
        var left = Left(startTime, timspan);
        if (left <= TimeSpan.Zero) ReportOnce(txtTime, startTime + timspan, onTimeUp);
        else if (left.Days < 1) txtTime.Text = $"{left.Hours:00}H {left.Minutes:00}M";
        else txtTime.Text = $"{left.Days:00}D {left.Hours:00}H";
    }

    public static void CountTime(Label txtTime, DateTime startTime, DateTime endTime, Action? onTimeUp = null) =>
        CountTime(txtTime, MGTime.TicksToTimestamp(startTime.Ticks), (long)(endTime - startTime).TotalMilliseconds, onTimeUp);

    /// <summary>Like <see cref="CountTime(Label, long, long, Action?)"/>, but as "0D 01H 01M 01S".</summary>
    public static void CountTime2(Label txtTime, long startTime, long timspan, Action? onTimeUp = null)
    {
        var left = Left(startTime, timspan);
        txtTime.Text = $"{left.Days:#0}D {left.Hours:00}H {left.Minutes:00}M {left.Seconds:00}S";
        if (left <= TimeSpan.Zero) ReportOnce(txtTime, startTime + timspan, onTimeUp);
    }

    /// <summary>Like <see cref="CountTime(Label, long, long, Action?)"/>, but as "01:30:00", without whole days.</summary>
    public static void CountTime3(Label txtTime, long startTime, long timspan, Action? onTimeUp = null)
    {
        var left = Left(startTime, timspan);
        if (left > TimeSpan.Zero) txtTime.Text = left.ToString(@"hh\:mm\:ss");
        else ReportOnce(txtTime, startTime + timspan, onTimeUp);
    }

    /// <summary>Like <see cref="CountTime(Label, long, long, Action?)"/>, but in a sentence in the player's language.</summary>
    public static void CountTimeLeft(Label txtTime, long startTime, long timspan, Action? onTimeUp = null)
    {
        var left = Left(startTime, timspan);
        txtTime.SetText("time_left_x", 1, StateCapText.None, FormatText.F_String, left.ToString(@"dd\:hh\:mm\:ss"));
        if (left <= TimeSpan.Zero) ReportOnce(txtTime, startTime + timspan, onTimeUp);
    }

    static TimeSpan Left(long startTime, long timspan) => MGTime.MillisecondsToTimeSpan(startTime + timspan - MGTime.Clock());

    static void ReportOnce(Label text, long end, Action? onTimeUp)
    {
        if (onTimeUp == null) return;
        var reported = text.GetOrNull<ReportedEnd>() ?? text.Owner.Add<ReportedEnd>();
        if (reported.End == end) return;
        reported.End = end;
        onTimeUp();
    }

    public static float GetTextWidth(this Label text, string content) => TextBlock.Of(content, text.Style).Size.X / text.PixelsPerUnit;

    /// <summary>Shows a text in one line, cut with "..." when it is too long.</summary>
    public static void AdjustContentTextInLine(this Label text, float maxWidth, string content, bool useTextMutil = false)
    {
        if (useTextMutil) Bind(text, static binding => binding.key = "");
        text.Text = text.GetTextWidth(content) <= maxWidth ? content : Cut(text, maxWidth, content);
    }

    static string Cut(Label text, float maxWidth, string content)
    {
        var accepted = "";
        var letters = StringInfo.GetTextElementEnumerator(content);
        while (letters.MoveNext())
        {
            var candidate = accepted + letters.GetTextElement();
            if (text.GetTextWidth(candidate + Ellipsis) > maxWidth) break;
            accepted = candidate;
        }
        return accepted + Ellipsis;
    }

    /// <summary>Enables or disables a button; a disabled one is dimmed.</summary>
    public static void SetInteractable(this Button bt, bool interactable) => bt.Interactable = interactable;

    /// <summary>Returns the sum of the elements from one index to another, inclusive. Indices outside the list are skipped.</summary>
    public static int SumRange(this IList<int> collection, int min, int max)
    {
        var sum = 0;
        for (var i = Math.Max(min, 0); i <= max && i < collection.Count; i++) sum += collection[i];
        return sum;
    }

    /// <summary>Returns the element at an index clamped to the list, or null if the list is empty.</summary>
    public static T? ElementAtClamped<T>(this IReadOnlyList<T> list, int index) where T : class =>
        list.Count == 0 ? null : list[Math.Clamp(index, 0, list.Count - 1)];

    public static int IndexOf<T>(this IEnumerable<T> collection, Func<T, bool> predicate)
    {
        var index = 0;
        foreach (var element in collection)
        {
            if (predicate(element)) return index;
            index++;
        }
        return -1;
    }
}
