/*
 * Swings a value between up and down on the timer of Swing. When a period runs out, Turn picks the
 * next end and passes it to GoTo. The subclasses turn that number into a fade or a scale.
 */
namespace EmberWilds;

/// <summary>A swing between two values.</summary>
public abstract class PingPong : Swing
{
    public float up,
        down;

    /// <summary>True when the next half of the swing leads back.</summary>
    public bool isBig;

    public float timeVal
    {
        get => skipTime;
        set => skipTime = value;
    }

    public float timeTip
    {
        get => skipTimeTip;
        set => skipTimeTip = value;
    }

    protected PingPong() => timeVal = 1;

    protected override void OnEnable()
    {
        isBig = false;
        // The first wait is random, so objects that are switched on together swing out of step.
        timeTip = Util.rndFloat(0, timeVal);
    }

    /// <summary>
    /// FlippedFrom returns the value from before the flip: with isBig false this goes to up and
    /// leaves true, so the next turn goes to down.
    /// </summary>
    protected override void Turn() => GoTo(FlippedFrom(ref isBig) ? down : up);

    protected abstract void GoTo(float value);
}

public class M_Alpha_PingPong : PingPong
{
    public Drawable? sp;

    protected override void GoTo(float value)
    {
        if (sp != null)
            World.Tweens.Fade(sp, value, timeVal).StartedBy(this);
    }
}

public class M_Scale_PingPong : PingPong
{
    protected override void GoTo(float value) => ScaleTo(value);
}
