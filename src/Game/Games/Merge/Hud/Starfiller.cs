/// <summary>Fills three stars one after another to show a percentage. Nothing in the game uses this.</summary>
public sealed class Starfiller : Component
{
    const float RestingScale = 1.31f;

    public required Image star1, star2, star3;
    public float fillDuration = 0.5f, scaleDuration = 0.3f, scaleAmount = 1.8f;

    public void UpdateStars(float completionPercentage)
    {
        var remaining = 3 * Math.Clamp(completionPercentage, 0, 1);
        var sequence = new Sequence(this);
        Image[] stars = [star1, star2, star3];
        foreach (var star in stars)
        {
            star.FillAmount = 0;
            var fraction = Math.Min(remaining, 1);
            remaining -= fraction;
            if (fraction <= 0) continue;
            var fill = Tweening.Value(0, fraction, fillDuration, value => star.FillAmount = value, star);
            sequence.Append(fill.OnDone(() => ScaleStar(star)));
        }
    }

    void ScaleStar(Image star) =>
        new Sequence(star)
            .Append(star.Owner.ScaleTo(scaleAmount, scaleDuration))
            .Append(star.Owner.ScaleTo(RestingScale, scaleDuration));
}
