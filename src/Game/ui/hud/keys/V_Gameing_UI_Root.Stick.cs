/*
 * Shows, hides and wires the two sticks, of which IsStickFixed picks the one in use. A stick is
 * cloned from its template when it is first shown and then kept, so later calls only switch it on.
 * Its delegates, set in MakeStick, pass the finger's direction on to the hero, and both releasing
 * and hiding the stick stop him.
 */
namespace EmberWilds;

// The on-screen stick that moves the hero. It has a fixed place, or appears where the finger touches the screen
public partial class V_Gameing_UI_Root
{
    public SceneObject mobileControlObj;

    public ref SceneObject StickHolder => ref mobileControlObj;

    public SceneObject tenJoyFixPb,
        tenJoyFreePb;
    public SceneObject? tenJoyFixTmp,
        tenJoyFreeTmp;

    public void ShowStick() => showTen();

    public void showTen()
    {
        (IsStickFixed ? tenJoyFreeTmp : tenJoyFixTmp)?.Active = false;
        var stick = IsStickFixed
            ? tenJoyFixTmp ??= MakeStick(tenJoyFixPb)
            : tenJoyFreeTmp ??= MakeStick(tenJoyFreePb);
        stick.Active = true;
        // Comes last, because a stick cloned just now doesn't yet follow the remembered choice to
        // show or hide the thumb keys, and StickInUse was null before.
        ShowStickLook();
    }

    public void ReleaseStick() => hideTen(hidesStick: false);

    public void HideStick() => hideTen(hidesStick: true);

    public void hideTen(bool hidesStick)
    {
        Registry.Hero?.Movement.stopMove();
        foreach (var stick in (ReadOnlySpan<SceneObject?>)[tenJoyFixTmp, tenJoyFreeTmp])
        {
            // Read before the switch-off below, which would otherwise leave a released stick
            // hidden.
            bool isShown = stick is { Active: true } && !hidesStick;
            stick?.Active = false;
            stick?.Active = isShown;
        }
    }

    /// <summary>Null until a stick is needed for the first time.</summary>
    public Joystick? StickInUse => (IsStickFixed ? tenJoyFixTmp : tenJoyFreeTmp)?.Find<Joystick>();

    private SceneObject MakeStick(SceneObject template)
    {
        var stick = template.Clone(StickHolder).Get<Joystick>();
        stick.Moves = way =>
        {
            Registry.Hero.Movement.tenTouch();
            Registry.Hero.Movement.moveByJoy(way);
        };
        stick.Ends = Registry.Hero.Movement.stopByJoy;
        return stick.Object;
    }
}
