namespace EmberWilds;

/// <summary>
/// Switches on the darkness round the player as long as this component exists. The area says how dark it is
/// (<see cref="EnterAreaSetNormal.curShadowLevel"/>), except where <see cref="Map_5_area2_shadow"/> computes it from
/// the distance to the lamps.
/// </summary>
public class DarkPlace : Component
{
    private bool _wasShown;

    /// <summary>The picture of the darkness round the player; null if there is none.</summary>
    protected static Drawable? Darkness => Registry.Hero?.DarknessPicture;

    protected override void Start()
    {
        _wasShown = Darkness!.Object.Active;
        Darkness.Object.Active = true;
    }

    protected override void OnDestroy() => Darkness?.Object.Active = _wasShown;
}
