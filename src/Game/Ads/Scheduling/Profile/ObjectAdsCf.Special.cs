using System.Collections;
using System.Globalization;
using MyJson;

// Special conditions: different gaps and network orders for a range of sessions or play time.
public sealed partial class ObjectAdsCf
{
    /// <summary>Parses the remote form, and stores its conditions in <see cref="specialData"/>.</summary>
    public void parSerSpecial(IDictionary<string, object?>? dicdata)
    {
        listSpecialShow.Clear();
        if (dicdata is not { Count: > 0 }) return;
        dicdata.TryGetValue("type", out var type);
        ParseOrLog("special condition", () => specialType = Convert.ToInt32(type, CultureInfo.InvariantCulture));
        dicdata.TryGetValue("data", out var data);
        if (data is not IList { Count: > 0 } list) return;
        AddSpecials(list);
        specialData = "[" + string.Join(',', listSpecialShow.Select(condition => condition.toJsonOb())) + "]";
    }

    /// <summary>Parses the stored form, a JSON list.</summary>
    public void parSerSpecialStep(string? data)
    {
        if (data is not { Length: > 3 }) return;
        listSpecialShow.Clear();
        if (JsonDecoder.DecodeText(data) is IList list) AddSpecials(list);
    }

    void AddSpecials(IList list) =>
        listSpecialShow.AddRange(list.OfType<IDictionary<string, object?>>().Select(condition => new SpecialConditionShow(condition)));
}
