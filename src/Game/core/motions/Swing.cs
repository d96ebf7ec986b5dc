namespace EmberWilds;

/// <summary>Keeps a decoration moving: after each period it goes the other way. It runs on real time, so also while the game is paused.</summary>
public abstract class Swing : Component
{
    /// <summary>Seconds of one way, and those that are left of it.</summary>
    public float skipTime,
        skipTimeTip;

    protected override void Update()
    {
        if ((skipTimeTip -= Clock.RealDelta) > 0)
            return;
        skipTimeTip = skipTime;
        Turn();
    }

    /// <summary>Starts the way to the other end.</summary>
    protected abstract void Turn();

    /// <summary>Flips a switch and tells how it stood.</summary>
    protected static bool Flip(ref bool isThere) => !(isThere = !isThere);

    protected Tween ScaleTo(float scale) => World.Tweens.Scale(Object, new(scale), skipTime).InRealTime();
}
