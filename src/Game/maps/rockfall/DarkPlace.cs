namespace EmberWilds;

/// <summary>
/// Switches on the darkness round the player, which is as deep as the area says
/// (<see cref="EnterAreaSetNormal.curShadowLevel"/>).
/// </summary>
public class DarkPlace : Component
{
    private bool _wasShown;

    /// <summary>Null if there is no darkness.</summary>
    protected static Drawable? Darkness => Registry.Hero?.DarknessPicture;

    protected override void Start()
    {
        _wasShown = Darkness!.Object.Active;
        Darkness.Object.Active = true;
    }

    protected override void OnDestroy() => Darkness?.Object.Active = _wasShown;
}
