namespace Foundation;

/// <summary>Places the reward widgets: single entries, rows of them, and the preview bubble.</summary>
public static class RewardLayout
{
    /// <summary>Adds a single entry: its icon on a plate, with the amount at the bottom.</summary>
    public static ResUI AddResUI(this SceneObject parent, string name, float x = 0, float y = 0, float size = 160)
    {
        var cell = parent.Ui(name, x, y, size, size);
        var general = cell.UiFill("General");
        var plate = general.UiFill("Plate").Picture("art/ui/slot-normal").Get<Image>();
        plate.BorderScale = size / 200;
        var icon = general.Ui("Icon", 0, size * 0.1f, size * 0.6f, size * 0.6f);
        icon.Add(new Image { KeepProportions = true, TakesPointers = false });
        var amount = general.Ui("Amount", 0, size * -0.25f, size * 0.92f, size * 0.4f)
            .Text("", size * 0.32f, Palette.Cream, outline: size * 0.055f);
        var visual = general.Add(new VisualResGeneral { BG = plate, Icon = icon.Get<Image>() });
        var entry = general.Add(new ResGeneralUI { visual = visual, txtValue = amount.Get<Label>(), xValue = "x" });
        general.OnTap(entry.OnClickRes);
        return cell.Add(new ResUI { visual = [entry] });
    }

    /// <summary>Adds a row of entries. Its width adapts to their number.</summary>
    public static ListResUI AddListResUI(this SceneObject parent, string name, float x = 0, float y = 0, float size = 160, float gap = 20)
    {
        var row = parent.Ui(name, x, y, 0, size).Row(gap, fit: true);
        row.Get<Stack>().Cell = new Vector2(size);
        var template = row.AddResUI("Entry", size: size);
        return row.Add(new ListResUI { resPf = template });
    }

    /// <summary>
    /// Adds the preview bubble. Add it last, so that it is on top, and open it when the finger is lifted, because any touch closes it.
    /// </summary>
    public static GroupResUI AddGroupResUI(this SceneObject canvas, float size = 130)
    {
        const float tip = 44, margin = 26;
        var group = canvas.UiFill("Preview");
        var holder = group.Ui("Bubble", width: 0, height: 0);
        var row = holder.Ui("Row", 0, tip + margin + size / 2, 0, size + 2 * margin).Row(14, padding: Border.All(margin), fit: true);
        row.Add(new Image { Sprite = Assets.Sprite("art/ui/bubble"), TakesPointers = false });
        row.Get<Stack>().Cell = new Vector2(size);

        var arrow = holder.Ui("Arrow", 0, 0, 60, tip, pivot: new Vector2(0.5f, 0)).Picture("art/ui/bubble-tip");
        var template = row.AddResUI("Entry", size: size);
        holder.ActiveSelf = false;
        return group.Add(new GroupResUI
        {
            holder = holder,
            arrow = arrow,
            offsetArrow = new Vector2(0, 9),
            rectView = group.UiFill("View", 20),
            listResUI = row.Add(new ListResUI { resPf = template }),
        });
    }
}
