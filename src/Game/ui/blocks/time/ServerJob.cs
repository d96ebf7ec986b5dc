namespace EmberWilds;

/// <summary>Asks the server's clock to confirm the start or the end of a timed work.</summary>
/// <remarks>
/// The reply may come late, or twice, so the callback has to check again whether the work can still begin or end.
/// </remarks>
public sealed class ServerJob
{
    private const float RestSeconds = 3;

    /// <summary>The end of a work is put off by this time if the work isn't over yet by the server's clock.</summary>
    public static readonly TimeSpan Postponement = TimeSpan.FromSeconds(10);

    private float _restsUntil = float.NegativeInfinity;

    public bool IsAsking => World.Current.Clock.RealNow < _restsUntil;

    public void Start(Action<DateTime> start, Action? failed = null)
    {
        if (IsAsking)
            return;
        Registry.Hud.showUiLoadingAnim();
        Ask(start, failed ?? ErrorLine.NoConnection);
    }

    public void Ask(Action<DateTime> answered, Action? failed)
    {
        if (IsAsking)
            return;
        _restsUntil = World.Current.Clock.RealNow + RestSeconds;
        MyHttpUtil.getServerTime(reply => answered(reply.Time), failed == null ? null : _ => failed());
    }
}
