using System.Globalization;

namespace PimbrelJump;

public sealed partial class LevelConfigCarpet
{
    /// <summary>Returns a randomly generated pacing list.</summary>
    public List<KeyValuePair<float, float>> ReadDataTimeSpawnCarpetAndMove(LevelConfig thisLevel) => thisLevel switch
    {
        LevelConfig.EASY => GetTimeSpawn(dataTestB.Easy),
        LevelConfig.MEDIUM => GetTimeSpawn(dataTestB.medium),
        LevelConfig.DIFFICULT => GetTimeSpawn(dataTestB.difficult),
        LevelConfig.EASYREVIVE => GetTimeSpawn(dataTestB.EasyRevive),
        _ => [],
    };

    /// <summary>Generates slices that are due at even intervals, each starting a random time earlier; the first set is repeated.</summary>
    public static List<KeyValuePair<float, float>> GetTimeSpawn(BasicIndex parameters)
    {
        var list = new List<KeyValuePair<float, float>>();
        if (parameters.numberOfSet <= 0) return list;
        var step = parameters.totalTime / parameters.quantity;
        var previousStart = -Lead();
        for (var slice = 1; slice <= parameters.quantity; slice++)
        {
            var lead = Lead();
            var start = step * slice - lead;
            list.Add(KeyValuePair.Create(start - previousStart, 2 * lead));
            previousStart = start;
        }
        var set = list.ToArray();
        for (var repeat = 1; repeat < parameters.numberOfSet; repeat++) list.AddRange(set);
        return list;

        float Lead() => Dice.Between(parameters.min, parameters.max);
    }

    /// <summary>Parses a list such as "2f,1.9f", skipping entries that are not numbers.</summary>
    public static List<float> ReadStringPlayerPrefsUtil(string _stringListConfig)
    {
        Log.Info(_stringListConfig);
        var list = new List<float>();
        foreach (var piece in _stringListConfig.Split(','))
            if (float.TryParse(piece.Replace("f", ""), NumberStyles.Float, CultureInfo.InvariantCulture, out var value)) list.Add(value);
            else Log.Error($"Failed to parse float from string: {piece}");
        return list;
    }
}
