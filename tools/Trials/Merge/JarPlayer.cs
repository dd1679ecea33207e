using Merge;

/// <summary>
/// Chooses where to drop a fruit: onto one of the same size if possible, otherwise next to the next size up, and as low as
/// possible. A player who looks ahead also leaves a good position for the following fruit.
/// </summary>
sealed class JarPlayer(AdventureMode mode, Func<float> noise, bool looksAhead)
{
    const float Step = 0.12f;

    /// <summary>
    /// Weight of the next fruit's position compared with the current one's; below 1, because the jar may have changed by then.
    /// </summary>
    const float NextWeight = 0.6f;

    readonly JarModel jar = new(mode);

    public float ChooseX(Fruit fruit)
    {
        jar.Refresh();
        return Best((int)fruit.fruitType, looksAhead ? (int)mode.nextFruitType : null).X;
    }

    (float X, float Score) Best(int size, int? next)
    {
        var reach = mode.mapSize.X / 2 - JarModel.RadiusOf(size);
        var bestX = 0f;
        var bestScore = float.MinValue;
        for (var x = -reach; x <= reach; x += Step)
        {
            var position = jar.RestingPosition(x, JarModel.RadiusOf(size), size);
            var score = Score(position, size) + noise();
            if (next is { } after) score += NextWeight * ScoreAfter(position, size, after);
            if (score > bestScore)
            {
                bestX = x;
                bestScore = score;
            }
        }
        return (bestX, bestScore);
    }

    float ScoreAfter(Vector2 position, int size, int next)
    {
        List<JarModel.Item> before = [.. jar.Items];
        jar.PlaceFruit(position, size);
        var score = Best(next, null).Score;
        jar.Items.Clear();
        jar.Items.AddRange(before);
        return score;
    }

    /// <summary>
    /// Rates a resting position: low is good, and so are merges, goals nearby and larger neighbours; smaller ones get blocked.
    /// </summary>
    float Score(Vector2 position, int size)
    {
        var radius = JarModel.RadiusOf(size);
        var score = -2.2f * (position.Y - MergeBalance.Current.feel.floor);
        var merges = false;
        var goalHits = 0;
        foreach (var item in jar.Touching(position, radius))
        {
            if (item.CupSize == size) score += 25;
            if (item.IsGoal) goalHits++;
            if (item.Size < 0) continue;
            if (item.Size == size && !merges)
            {
                merges = true;
                score += 12 + size + ChainBonus(item, size + 1);
                goalHits += jar.Touching(item.Position, item.Radius).Count(static t => t.IsGoal);
            }
            else if (item.Size == size + 1)
            {
                score += 3.5f;
            }
            else if (item.Size > size)
            {
                score += 1.5f / (item.Size - size);
            }
            else if (item.Size < size)
            {
                score -= 2 + 0.5f * (size - item.Size);
            }
        }
        return score + (merges ? 8 * goalHits : 0.5f * goalHits);
    }

    /// <summary>Returns a bonus if the merged fruit would merge again.</summary>
    float ChainBonus(JarModel.Item merged, int size) =>
        jar.Touching(merged.Position, merged.Radius + 0.1f).Any(t => t.Size == size) ? 6 + size : 0;
}
