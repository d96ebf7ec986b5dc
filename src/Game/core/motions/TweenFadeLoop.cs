namespace EmberWilds;

public class TweenFadeLoop : SwingOfLook
{
    public float fadeTo;

    /// <summary>Whether the text or picture appears with the next fade.</summary>
    public bool isFade0;

    /// <summary>Whether the text or picture is visible at first; false = it begins by appearing.</summary>
    public bool isInitShow = true;

    protected override void OnEnable()
    {
        init();
        World.Tweens.Kill(this);
        if (Look is ITinted look)
            look.Tint =
                isInitShow && type == OfSprite ? Colour.White : look.Tint with { A = isInitShow ? 1 : 0 };
        isFade0 = !isInitShow;
        skipTimeTip = AtOnce;
    }

    protected override void Turn()
    {
        bool back = FlippedFrom(ref isFade0);
        if (Look is { } look)
            World.Tweens.Fade(look, back ? 1 : fadeTo, skipTime).StartedBy(this);
    }
}
