namespace Simulator;

/// <summary>What the player is about to share with another program.</summary>
sealed class ShareIntent : SimulatedObject
{
    public ShareIntent()
    {
        On("setAction", (string _) => { });
        On("setType", (string _) => { });
        On("putExtra", (string name, object value) =>
        {
            if (name == "android.intent.extra.TEXT") Text = value.ToString()!;
        });
        On("createChooser", (ShareIntent intent, string _) => (Platform.IHostObject)intent);
    }

    public string Text { get; private set; } = "";
}
