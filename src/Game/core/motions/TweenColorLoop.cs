namespace EmberWilds;

/// <summary>Lets the colour of a text or picture swing between two colours.</summary>
public class TweenColorLoop : SwingOfLook
{
    public Colour colorStart = Colour.White,
        colorEnd = Colour.White;

    /// <summary>True when the next half of the swing leads back.</summary>
    public bool isPlayOver;

    protected override void OnEnable()
    {
        init();
        World.Tweens.Kill(this);
        if (Look is { } look)
            ((ITinted)look).Tint = colorStart;
        isPlayOver = false;
        skipTimeTip = AtOnce;
    }

    protected override void Turn()
    {
        bool back = FlippedFrom(ref isPlayOver);
        if (Look is not { } look)
            return;
        var way = World
            .Tweens.Tint(look, back ? colorStart : colorEnd, skipTime)
            .Ease(Ease.Linear)
            .StartedBy(this);
        if (type == OfSprite)
            way.InRealTime();
    }
}
