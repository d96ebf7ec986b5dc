namespace EmberWilds;

/// <summary>Lets an object swell and shrink.</summary>
public class TweenScaleLoop : Swing
{
    public float scaleDown,
        scaleTop;

    /// <summary>The next way leads back.</summary>
    public bool isScale0;

    /// <summary>It grows out of nothing first.</summary>
    public bool isInitScaleZero;

    protected override void OnEnable() => reset();

    /// <summary><paramref name="isOne"/>: back to its own size, not to the start of the swing.</summary>
    public void reset(bool isOne = false)
    {
        Object.LocalScale = new(
            isOne ? 1
            : isInitScaleZero ? 0
            : scaleDown
        );
        if (!isOne) // from the start of the swing the first way leads nowhere: it waits there for one
            isScale0 = !isInitScaleZero;
        skipTimeTip = 0;
    }

    protected override void Turn() =>
        ScaleTo(FlippedFrom(ref isScale0) ? scaleDown : scaleTop).Ease(Ease.Linear);
}
