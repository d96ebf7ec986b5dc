namespace Engine;

/// <summary>Lets an object that isn't a window come and go softly.</summary>
public sealed class Fades : Component
{
    /// <summary>Shows or hides an object, which stays active.</summary>
    public bool IsShown
    {
        get => Widget.Alpha > 0;
        set
        {
            if (value == IsShown)
                return;
            if (!value)
                World.Interface.FadeOut(Object);
            Widget.Alpha = value ? 1 : 0;
            if (value)
                World.Interface.FadeIn(Widget);
        }
    }

    /// <summary>Lets the object fade out at its old place, and appear at the place where it is put in this frame.</summary>
    public void FadeToNewPlace()
    {
        if (World.Interface.FadeOldLook(Object))
            World.Interface.Motions.Appear(Widget, fromAlpha: 0);
    }

    private Widget Widget => Object.Get<Widget>();

    protected internal override void OnEnable() => World.Interface.FadeIn(Widget);

    protected internal override void OnDisable()
    {
        if (Object.Exists)
            World.Interface.FadeOut(Object);
    }
}
