namespace Simulator;

/// <summary>The store's purchase sheet over the game: the product, its price, and a button for each possible outcome.</summary>
static class StoreSheet
{
    public static void Open(StoreOffer offer, Action<StoreAnswer> answered)
    {
        var sheet = PhoneSheet.NewSheet(MutilLanguage.getStringWithKeyNormal(offer.Title, offer.Title), 900);
        sheet.Ui("Price", 0, 170, 760, 130).Text(offer.Product.Price, 96);
        sheet.Ui("Note", 0, 70, 780, 56).TextByKey("sheet_note", 36, bold: false);

        AddButton("Buy", "sheet_buy", 200, -70, 370, 140, "leaf", StoreAnswer.Buy);
        AddButton("Cancel", "sheet_cancel", -200, -70, 370, 140, "fog", StoreAnswer.Cancel).Get<Button>().UseForBackKey();
        sheet.Ui("Others", 0, -190, 780, 44).TextByKey("sheet_others", 30, bold: false);
        AddButton("PayLater", "sheet_pay_later", -265, -275, 250, 104, "cream", StoreAnswer.PayLater);
        AddButton("Fail", "sheet_fail", 0, -275, 250, 104, "cream", StoreAnswer.Fail);
        AddButton("Silent", "sheet_silent", 265, -275, 250, 104, "cream", StoreAnswer.Silent);

        SceneObject AddButton(string name, string captionKey, float x, float y, float width, float height, string color, StoreAnswer answer)
        {
            var isSecondary = color == "cream";
            return sheet.Ui(name, x, y, width, height).Picture("art/ui/button-" + color)
                .Caption(LocalisedText.Phrase(captionKey), height * 0.34f, isSecondary ? Palette.Plum : Color.White, isSecondary ? 0 : 6)
                .OnTap(() =>
                {
                    PhoneSheet.Close(sheet);
                    answered(answer);
                });
        }
    }
}
