using Pimbrel;

namespace Hub;

/// <summary>Builds the story from its tables: prices, texts, sprites and scenes of every chapter.</summary>
public static class ChapterList
{
    /// <summary>The hero's usual animation, the same in every chapter.</summary>
    public const string Idle = "idle";

    public static Follow Create() => new()
    {
        MaxChapter = HubBalance.Current.chapters.Count,
        listChapter = new DataListChapter { chapter = [.. HubBalance.Current.chapters.Select(ChapterOf)] },
    };

    static Chapter ChapterOf(HubBalance.ChapterPrices prices, int index) => new()
    {
        chapterName = $"CHAPTER {index + 1}",
        storyState = new StoryState
        {
            nameChapter = "chapter_name_" + prices.key,
            icon = Assets.Sprite($"art/hub/thumbs/chapter-{index + 1}"),
        },
        chapterPrefab = ChapterTemplates.PathOf(index),
        dataChapter = new DataChapter { PimbAnim = [Idle], listTasks = GroupsOf(prices, index + 1) },
    };

    static List<ListTaskChapter> GroupsOf(HubBalance.ChapterPrices prices, int chapterNumber)
    {
        var groups = new List<ListTaskChapter>();
        var number = 1;
        foreach (var rows in prices.groups)
        {
            var group = new ListTaskChapter();
            foreach (var row in rows)
            {
                group.tasks.Add(TaskOf(prices.key, row, chapterNumber, number));
                number++;
            }
            groups.Add(group);
        }
        return groups;
    }

    static TaskChapter TaskOf(string chapter, HubBalance.TaskPrice row, int chapterNumber, int number)
    {
        var name = $"{chapter}_{row.task}";
        return new TaskChapter
        {
            taskName = name,
            animName = [name],
            itemSprite = Assets.Sprite($"art/hub/cards/chapter-{chapterNumber}-task-{number}"),
            key_langs = $"task_{name}_title",
            type = row.goal,
            price = row.hammers,
            height = row.reach,
            mergeType = row.reach,
        };
    }
}
