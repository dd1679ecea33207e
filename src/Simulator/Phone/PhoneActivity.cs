namespace Simulator;

/// <summary>The game as the phone sees it.</summary>
sealed class PhoneActivity : SimulatedObject
{
    public PhoneActivity() => On("startActivity", (ShareIntent intent) => PhoneSheet.Notice("Share", intent.Text));

    public override string ToString() => "activity";
}
