namespace EmberWilds;

/// <summary>The start or the end of a timed work, which the server's clock confirms. At most one request leaves in three seconds.</summary>
/// <remarks>The reply may come late, and a second one after it: let the callback test again what it needs.</remarks>
public sealed class ServerJob
{
    private const float RestSeconds = 3;

    /// <summary>How much longer a work waits whose end the server hasn't reached yet.</summary>
    public static readonly TimeSpan Postponement = TimeSpan.FromSeconds(10);

    private float _restsUntil = float.NegativeInfinity;

    public bool IsAsking => World.Current.Clock.RealNow < _restsUntil;

    /// <summary>For a key that the player has pressed: he waits behind the spinner, and hears of a failure.</summary>
    /// <param name="start">Gets the server's time.</param>
    public void Start(Action<DateTime> start, Action? failed = null)
    {
        if (IsAsking)
            return;
        Registry.Hud.showUiLoadingAnim();
        Ask(start, failed ?? ErrorLine.NoConnection);
    }

    /// <summary>For a tick that judges the server's time itself.</summary>
    public void Ask(Action<DateTime> answered, Action? failed)
    {
        if (IsAsking)
            return;
        _restsUntil = World.Current.Clock.RealNow + RestSeconds;
        MyHttpUtil.getServerTime(reply => answered(reply.Time), failed == null ? null : _ => failed());
    }
}
