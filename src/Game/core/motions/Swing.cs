namespace EmberWilds;

/// <summary>Keeps a decoration moving: after each period it goes the other way.</summary>
/// <remarks>Periods are counted in real time, but most motions run on game time: in a pause props stand still.</remarks>
public abstract class Swing : Component
{
    protected const float AtOnce = 0.02f;

    /// <summary>Seconds of one half of the swing.</summary>
    public float skipTime;

    /// <summary>Seconds that are left of this half of the swing.</summary>
    public float skipTimeTip;

    protected override void Update()
    {
        if ((skipTimeTip -= Clock.RealDelta) > 0)
            return;
        skipTimeTip = skipTime;
        World.Tweens.Kill(this); // otherwise movements would pile up in a pause
        Turn();
    }

    protected abstract void Turn();

    protected static bool FlippedFrom(ref bool isThere) => !(isThere = !isThere);

    protected Tween ScaleTo(float scale) => World.Tweens.Scale(Object, new(scale), skipTime).StartedBy(this);
}
