namespace EmberWilds;

public class TweenScaleLoop : Swing
{
    public float scaleDown,
        scaleTop;

    /// <summary>True when the next half of the swing leads back.</summary>
    public bool isScale0;

    public bool isInitScaleZero;

    protected override void OnEnable() => reset();

    /// <summary>
    /// Puts the object back to the start of the swing, or with <paramref name="isOne"/> to a scale of 1.
    /// </summary>
    public void reset(bool isOne = false)
    {
        Object.LocalScale = new(
            isOne ? 1
            : isInitScaleZero ? 0
            : scaleDown
        );
        if (!isOne)
            isScale0 = !isInitScaleZero;
        skipTimeTip = 0;
    }

    protected override void Turn() =>
        ScaleTo(FlippedFrom(ref isScale0) ? scaleDown : scaleTop).Ease(Ease.Linear);
}
