/// <summary>Fills three stars one after another to show a percentage. Nothing in the game uses this.</summary>
public class Starfiller : Component
{
    const float RestingSize = 1.31f;

    public Image star1 = null!, star2 = null!, star3 = null!;
    public float fillDuration = 0.5f, scaleDuration = 0.3f, scaleAmount = 1.8f;

    public void UpdateStars(float completionPercentage)
    {
        var left = 3 * Math.Clamp(completionPercentage, 0, 1);
        var filling = new Sequence(this);
        foreach (var star in (Image[])[star1, star2, star3])
        {
            star.FillAmount = 0;
            var share = Math.Min(left, 1);
            left -= share;
            if (share > 0) filling.Append(Tweening.Value(0, share, fillDuration, value => star.FillAmount = value, star).OnDone(() => ScaleStar(star)));
        }
    }

    void ScaleStar(Image star) =>
        new Sequence(star).Append(star.Owner.ScaleTo(scaleAmount, scaleDuration)).Append(star.Owner.ScaleTo(RestingSize, scaleDuration));
}
