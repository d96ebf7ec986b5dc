namespace EmberWilds;

/// <summary>Keeps an object as high as it is wide. The motion was made to swell into the depth, which a flat picture doesn't show.</summary>
public class TweenScaleLoopZ : Component
{
    public float initX;

    protected override void OnEnable() => reset();

    public void reset()
    {
        initX = Object.LocalScale.X;
        Object.LocalScale = new(initX);
    }
}
