namespace EmberWilds;

/// <summary>Gives an object the same scale in height as in width, once, when it is switched on. Despite the name, nothing moves.</summary>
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
