namespace Pimbrel;

public sealed partial class UIDaily
{
    /// <summary>The card of a day.</summary>
    public sealed class DailyClaim
    {
        static readonly Color upcomingTint = new(0.92f, 0.9f, 0.94f);

        /// <summary>Overlay of a claimed day, and the mark on it.</summary>
        public SceneObject reward = null!;
        public SceneObject mark = null!;

        /// <summary>Overlay of the current day.</summary>
        public SceneObject outline = null!;
        public Image image2 = null!;
        public Label day = null!, ticket = null!;

        /// <summary>Where the tickets fly from.</summary>
        public SceneObject fx = null!;

        public void Show(int number, int tickets, bool isToday, bool isClaimed)
        {
            reward.ActiveSelf = isClaimed;
            outline.ActiveSelf = isToday && !isClaimed;
            image2.Tint = isToday || isClaimed ? Color.White : upcomingTint;
            day.SetTextByKey("daily_day_x", number);
            ticket.SetValue($"X{tickets}");
        }

        /// <summary>Stamps the claimed mark on the card.</summary>
        public void Stamp()
        {
            outline.ActiveSelf = false;
            reward.ActiveSelf = true;
            mark.LocalScale = new Vector2(2.2f);
            mark.ScaleTo(1, 0.35f).Ease(Ease.OutBack).Unscaled();
        }
    }
}
