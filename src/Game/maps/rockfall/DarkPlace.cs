namespace EmberWilds;

/// <summary>While it stands, darkness closes round the player. His area says how deep it is.</summary>
public class DarkPlace : Component
{
    private bool _wasShown;

    /// <summary>The picture of the darkness round the player; null without one.</summary>
    protected static Drawable? Darkness => Registry.Hero?.DarknessPicture;

    protected override void Start()
    {
        _wasShown = Darkness!.Object.Active;
        Darkness.Object.Active = true;
    }

    protected override void OnDestroy() => Darkness?.Object.Active = _wasShown;
}
