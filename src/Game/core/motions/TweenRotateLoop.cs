namespace EmberWilds;

/// <summary>Lets an object turn to and fro.</summary>
public class TweenRotateLoop : Swing
{
    /// <summary>Degrees, counter-clockwise.</summary>
    public float rotateDown,
        rotateTop;
    public bool isScale0;

    protected override void Turn() =>
        World.Tweens.Turn(Object, Flip(ref isScale0) ? rotateDown : rotateTop, skipTime).Ease(Ease.Linear).InRealTime();

    /// <summary>Ends the present way upright.</summary>
    public void resetOne()
    {
        World.Tweens.Kill(Object);
        Object.LocalAngle = 0;
    }

    /// <summary>Leaves the swing as it is; <see cref="resetOne"/> ends it.</summary>
    public void resetRotate() { }
}
