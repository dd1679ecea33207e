namespace Fishing;

/// <summary>Tags that identify what a collider belongs to.</summary>
static class Tags
{
    public const string Fish = "Fish", Trash = "Trash", Gift = "Gift", Mine = "Mine", Hook = "Hook";

    public static bool IsCatchable(string tag) => tag is Fish or Trash or Gift;
}
