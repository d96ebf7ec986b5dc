namespace EmberWilds;

public class TweenRotateLoop : Swing
{
    /// <summary>The two angles between which the object turns, in degrees counter-clockwise.</summary>
    public float rotateDown,
        rotateTop;

    /// <summary>Whether the next turn leads to <see cref="rotateDown"/>.</summary>
    public bool isScale0;

    protected override void Turn() =>
        World
            .Tweens.Turn(Object, FlippedFrom(ref isScale0) ? rotateDown : rotateTop, skipTime)
            .Ease(Ease.Linear)
            .StartedBy(this);

    /// <summary>Ends the present turn with the object upright.</summary>
    public void resetOne()
    {
        const float atOnce = 0.01f;
        World.Tweens.Kill(this);
        World.Tweens.Turn(Object, toDegrees: 0, atOnce).StartedBy(this);
    }

    /// <summary>Does nothing. Use <see cref="resetOne"/> to turn the object upright.</summary>
    public void resetRotate() { }
}
