using System.Text.Json;

namespace Engine;

/// <summary>
/// The bones and animations of a figure, loaded once and shared. Positions are reference pixels from the centre of its drawing, y up.
/// </summary>
sealed class RigFigure
{
    /// <summary>How far rotating or growing parts may leave the drawing's box, as a fraction of its longer side.</summary>
    const float RotationReach = 0.3f;

    static readonly Dictionary<string, RigFigure> figures = [];
    static readonly Dictionary<string, RigPart[]> parts = [];

    readonly Dictionary<string, RigAnimation> animations = [];

    static RigFigure() => Statics.OnReset(Clear);

    /// <summary>Creates the figure of a drawing without bones.</summary>
    RigFigure(Vector2 size) => Size = size;

    RigFigure(string text)
    {
        using var file = JsonDocument.Parse(text);
        Size = Pair(file.RootElement.GetProperty("size"));
        var bones = file.RootElement.GetProperty("bones");
        Bones = Sorted(bones);
        foreach (var animation in file.RootElement.GetProperty("animations").EnumerateObject())
            animations[animation.Name] = new RigAnimation(animation.Value, Bones);
        Reach = RotationReach * MathF.Max(Size.X, Size.Y) + animations.Values.Select(a => a.LongestMove).DefaultIfEmpty().Max();
    }

    public Vector2 Size { get; }

    /// <summary>How far parts may leave the drawing's box while they move.</summary>
    public float Reach { get; }

    /// <summary>Parents come before their children.</summary>
    public RigBone[] Bones { get; } = [];

    public RigAnimation? Find(string animation) => animations.GetValueOrDefault(animation);

    public static RigFigure Of(string path)
    {
        lock (figures)
        {
            if (figures.TryGetValue(path, out var cached)) return cached;
            var figure = Read(path);
            figures[path] = figure;
            return figure;
        }
    }

    static RigFigure Read(string path)
    {
        if (path == "") return new RigFigure(Vector2.Zero);
        try
        {
            if (Assets.Text(path + ".rig.json") is { } text) return new RigFigure(text);
        }
        catch (Exception e)
        {
            Log.Warn($"can't read figure {path}: {e.MessageWithPosition()}");
        }
        return new RigFigure(Assets.Sprite(path).Size);
    }

    /// <summary>Returns the parts of a drawing in paint order: its named groups, or all of it if the figure has no bones.</summary>
    public RigPart[] PartsOf(string drawing)
    {
        lock (figures)
        {
            if (parts.TryGetValue(drawing, out var cached)) return cached;
            RigPart[] found = Bones.Length == 0
                ? [new RigPart(Assets.Sprite(drawing), -1)]
                : [.. Assets.GroupsIn(drawing).Select(group => ReadPart(drawing, group))];
            parts[drawing] = found;
            return found;
        }
    }

    RigPart ReadPart(string drawing, string group) =>
        new(Assets.Sprite($"{drawing}#{group}"), Array.FindIndex(Bones, b => b.Name == group));

    RigBone[] Sorted(JsonElement bones)
    {
        var sorted = new List<RigBone>();
        foreach (var bone in bones.EnumerateObject()) Add(bone.Name, 0);
        return [.. sorted];

        int Add(string name, int depth)
        {
            var index = sorted.FindIndex(b => b.Name == name);
            if (index >= 0) return index;
            if (depth > 100) throw new FormatException($"bone {name} is its own ancestor");
            var bone = bones.GetProperty(name);
            var parent = bone.TryGetProperty("parent", out var parentName) ? Add(parentName.GetString()!, depth + 1) : -1;
            var pivot = Pair(bone.GetProperty("pivot"));
            sorted.Add(new RigBone(name, parent, new Vector2(pivot.X - Size.X / 2, Size.Y / 2 - pivot.Y)));
            return sorted.Count - 1;
        }
    }

    static Vector2 Pair(JsonElement numbers) => new(numbers[0].GetSingle(), numbers[1].GetSingle());

    static void Clear()
    {
        lock (figures)
        {
            figures.Clear();
            parts.Clear();
        }
    }
}

/// <summary>A joint; the parent is an index, -1 for none.</summary>
readonly record struct RigBone(string Name, int Parent, Vector2 Pivot);

/// <summary>A sprite that moves with a bone, -1 for none.</summary>
readonly record struct RigPart(Sprite Sprite, int Bone);
