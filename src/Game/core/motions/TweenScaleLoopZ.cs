namespace EmberWilds;

/// <summary>
/// Keeps an object as high as it is wide. By its name, the motion should also change the object's depth (Z), but a
/// flat picture has none.
/// </summary>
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
