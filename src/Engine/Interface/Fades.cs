namespace Engine;

/// <summary>
/// Lets what is no window of its own come and go softly with its object. Keys that make room for a window need it:
/// the window is still invisible in its first frame, and they would leave a hole.
/// </summary>
public sealed class Fades : Component
{
    protected internal override void OnEnable() => World.Interface.FadeIn(Object.Get<Widget>());

    protected internal override void OnDisable()
    {
        if (Object.IsAlive)
            World.Interface.FadeOut(Object);
    }
}
