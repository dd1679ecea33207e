using Pimbrel;

namespace Merge;

/// <summary>Counts merges in every mode towards the weekly missions, the achievements and the chapter.</summary>
static class MergeProgressTracker
{
    public static void Count(FruitType fruitType)
    {
        WeeklyMissionController.CountMerge(fruitType);
        if (fruitType == FruitType.Size9) DataMissionGet.Count(EMission.Game_Merge_Pimb_9);
        if (DataBuildManager.Instance is { Is: false } goal && (int)fruitType + 1 >= goal.mergeType)
            goal.IsCompleted((int)TaskChapter.TaskType.Merge);
    }
}
