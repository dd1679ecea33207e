/*
 * Adds one panel that shows the same loot in two ways. The row is filled when the screen starts
 * and again on a tap. The boxes share one bubble, which is moved to the tapped box and filled with
 * the first entries of the loot.
 */
using duzero.sdk;

namespace Foundation;

/// <summary>Rows of reward entries, and the bubble that shows what is inside a box.</summary>
static class PreviewSamples
{
    /// <summary>
    /// The order matters, as a box shows the entries from the front: the small one tickets and
    /// hammers, the large one all four.
    /// </summary>
    static readonly List<DataResource> loot =
    [
        new(new(RES_type.TICKET), 4), new(new(RES_type.BUILDING_HAMMER), 12), new(new(RES_type.GOLD), 12500),
        new(new(RES_type.BOOSTER, 2), 1),
    ];

    public static void Build(SceneObject list, SceneObject canvas)
    {
        var panel = list.Section("Gifts", 520);
        var row = panel.AddListResUI("Row", 0, 50, 190, 24);
        row.Owner.Add(new FirstShow { Show = () => row.Init(loot, isAnim: true) });
        panel.Sample("Again", -270, -160, () => row.Init(loot, isAnim: true), "sky");

        GroupResUI? preview = null;
        AddBox("Small", 40, 2);
        AddBox("Large", 360, 4);

        void AddBox(string name, float x, int count)
        {
            var box = panel.Ui(name, x, -160, 150, 150).Picture("art/ui/icon-gift");
            box.OnTap(() =>
            {
                // Created on the first tap. Anchor, offset and content are set on each tap,
                // because the bubble may last have served the other box.
                preview ??= canvas.AddGroupResUI();
                preview.SetAnchorPreview(box);
                preview.SetOffset(new Vector2(0, 70));
                preview.Initialized(loot[..count]);
            });
        }
    }

    /// <summary>Fills a row when the screen opens.</summary>
    sealed class FirstShow : Component
    {
        public required Action Show;
        protected override void OnStart() => Show();
    }
}
