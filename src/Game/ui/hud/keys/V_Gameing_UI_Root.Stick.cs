namespace EmberWilds;

// The on-screen stick that moves the hero. It has a fixed place, or appears where the finger touches the screen
public partial class V_Gameing_UI_Root
{
    /// <summary>The parent of the on-screen stick.</summary>
    public SceneObject mobileControlObj;

    /// <summary>The parent of the on-screen stick.</summary>
    public ref SceneObject StickHolder => ref mobileControlObj;

    public SceneObject tenJoyFixPb,
        tenJoyFreePb;
    public SceneObject? tenJoyFixTmp,
        tenJoyFreeTmp;

    /// <summary>Shows the stick that the player has chosen in the settings.</summary>
    public void ShowStick() => showTen();

    public void showTen()
    {
        (IsStickFixed ? tenJoyFreeTmp : tenJoyFixTmp)?.Active = false;
        var stick = IsStickFixed
            ? tenJoyFixTmp ??= MakeStick(tenJoyFixPb)
            : tenJoyFreeTmp ??= MakeStick(tenJoyFreePb);
        stick.Active = true;
        ShowStickLook();
    }

    /// <summary>Lets go of the stick and stops the player.</summary>
    public void ReleaseStick() => hideTen(hidesStick: false);

    /// <summary>Hides the stick, and stops the player.</summary>
    public void HideStick() => hideTen(hidesStick: true);

    public void hideTen(bool hidesStick)
    {
        Registry.Hero?.Movement.stopMove();
        foreach (var stick in (ReadOnlySpan<SceneObject?>)[tenJoyFixTmp, tenJoyFreeTmp])
        {
            bool isShown = stick is { Active: true } && !hidesStick;
            stick?.Active = false;
            stick?.Active = isShown;
        }
    }

    /// <summary>The stick in use; null until it is needed for the first time.</summary>
    public Joystick? StickInUse => (IsStickFixed ? tenJoyFixTmp : tenJoyFreeTmp)?.Find<Joystick>();

    private SceneObject MakeStick(SceneObject template)
    {
        var stick = template.Clone(StickHolder).Get<Joystick>();
        stick.Moves = way =>
        {
            // ends the tutorial's hint at the stick
            Registry.Hero.Movement.tenTouch();
            Registry.Hero.Movement.moveByJoy(way);
        };
        stick.Ends = Registry.Hero.Movement.stopByJoy;
        return stick.Object;
    }
}
