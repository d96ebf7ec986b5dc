namespace EmberWilds;

/// <summary>Lets the colour of a text or picture swing between two.</summary>
public class TweenColorLoop : SwingOfLook
{
    public Colour colorStart = Colour.White,
        colorEnd = Colour.White;
    public bool isPlayOver;

    protected override void OnEnable()
    {
        init();
        if (Look is { } look)
            ((ITinted)look).Tint = colorStart;
        isPlayOver = false;
        skipTimeTip = AtOnce;
    }

    protected override void Turn()
    {
        bool back = Flip(ref isPlayOver);
        if (Look is { } look)
            World.Tweens.Tint(look, back ? colorStart : colorEnd, skipTime).Ease(Ease.Linear).InRealTime();
    }
}
