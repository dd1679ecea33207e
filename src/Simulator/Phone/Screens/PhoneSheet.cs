namespace Simulator;

/// <summary>The phone's own sheets and notices over the game. Sheets are labelled as simulated.</summary>
static class PhoneSheet
{
    const int Order = 30_000;
    const float NoticeSeconds = 3;

    /// <summary>Shows a notification at the top, which disappears by itself.</summary>
    public static void Notice(string title, string text)
    {
        var root = NewRoot("PhoneNotice");
        var card = root.Ui("Card", 0, 150, 980, 190, new Vector2(0.5f, 1)).Picture("art/ui/panel-plum");
        card.Ui("Icon", -400, 0, 120, 120).Picture("art/ui/app-icon");
        card.Ui("Title", 70, 34, 760, 56).Text(title, 42, Color.White, align: Align.Left);
        card.Ui("Text", 70, -32, 760, 64).Text(text, 32, Color.White, align: Align.Left, bold: false);
        new Sequence(root)
            .Append(card.AnchorYTo(-130, 0.35f).Ease(Ease.OutBack))
            .Gap(NoticeSeconds)
            .Append(card.AnchorYTo(150, 0.25f).Ease(Ease.InQuad))
            .Call(root.Destroy)
            .Unscaled();
    }

    /// <summary>Asks a question with two answers; either one closes the sheet.</summary>
    public static void Ask(string titleKey, string textKey, string yesKey, string noKey, Action<bool> answered)
    {
        var sheet = NewSheet(LocalisedText.Phrase(titleKey), 760);
        sheet.Ui("Text", 0, 60, 760, 260).TextByKey(textKey, 42, wrap: true, bold: false);
        AddButton("No", noKey, -200, "fog", answer: false).Get<Button>().UseForBackKey();
        AddButton("Yes", yesKey, 200, "leaf", answer: true);

        SceneObject AddButton(string name, string captionKey, float x, string color, bool answer) =>
            sheet.Ui(name, x, -230, 370, 140).Picture("art/ui/button-" + color).Caption(LocalisedText.Phrase(captionKey), 48).OnTap(() =>
            {
                Close(sheet);
                answered(answer);
            });
    }

    /// <summary>Opens the store's review sheet; 0 stars means that the player dismissed it.</summary>
    public static void Review(Action<int> answered)
    {
        var sheet = NewSheet(LocalisedText.Phrase("phone_rate"), 620);
        for (var i = 1; i <= 5; i++)
        {
            var stars = i;
            sheet.Ui("Star" + i, (i - 3) * 150, 30, 130, 130).Picture("art/ui/icon-star").OnTap(() => Answer(stars));
        }
        var later = sheet.Ui("Later", 0, -180, 370, 130).Picture("art/ui/button-fog").Caption(LocalisedText.Phrase("phone_later"), 44);
        later.OnTap(() => Answer(0)).Get<Button>().UseForBackKey();

        void Answer(int stars)
        {
            Close(sheet);
            answered(stars);
        }
    }

    /// <summary>Opens an empty sheet. The game loses focus, as if the player had switched to another window.</summary>
    public static SceneObject NewSheet(string title, float height)
    {
        MainLoop.SetFocused(false);
        var root = NewRoot("PhoneSheet");
        var backdrop = root.UiFill("Ground");
        backdrop.Add(new Image { Tint = Palette.Plum.WithAlpha(0.7f) });
        var sheet = root.Ui("Sheet", 0, 0, 900, height).Picture("art/ui/panel-cream", takesPointers: true);
        sheet.Ui("Title", 0, -90, 780, 80, new Vector2(0.5f, 1)).Text(title, 54);
        sheet.Ui("Mark", 0, 34, 600, 36, new Vector2(0.5f, 0)).TextByKey("phone_simulated", 24, Palette.Plum.WithAlpha(0.6f));
        root.Add(new PopupRoot { Ground = backdrop, Window = sheet });
        root.Add<SheetFocus>();
        return sheet;
    }

    /// <summary>Closes a sheet immediately, so that a second finger can't give a second answer.</summary>
    public static void Close(SceneObject sheet) => sheet.Root.DestroyNow();

    static SceneObject NewRoot(string name)
    {
        var root = UiBuilding.NewCanvas(name, Order);
        root.KeepAcrossScenes();
        root.RunsWhileSuspended = true;
        return root;
    }
}
