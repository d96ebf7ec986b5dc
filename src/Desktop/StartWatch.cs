using Engine;

namespace EmberWilds.Desktop;

/// <summary>Prints how far the start has come, and ends the program at the wanted moment.</summary>
/// <remarks>Also presses the button that enters the game.</remarks>
internal sealed class StartWatch(Moment until) : Component
{
    private const float MostSeconds = 60;

    /// <summary>Seconds from the title until the button is pressed.</summary>
    private const float GlanceSeconds = 0.3f;

    private float? _entersAt;

    public bool HasFailed { get; private set; }

    protected override void Update()
    {
        if (Clock.RealNow > MostSeconds)
            Fail();
        else if (_entersAt == null && Registry.TitleScene is { IsReady: true })
        {
            Tell(Moment.Title);
            _entersAt = Clock.RealNow + GlanceSeconds;
        }
        else if (Clock.RealNow > _entersAt && Registry.TitleScene is { } title)
        {
            Tell(Moment.Entry);
            _entersAt = float.PositiveInfinity;
            title.EnterKey.Clicked!(title.EnterKey.Object);
        }
        else if (Entrance.HasArrived && Registry.InControl != Guide.Scene)
            Tell(Moment.Play);
    }

    private void Tell(Moment moment)
    {
        Console.WriteLine(moment.ToString().ToLowerInvariant());
        World.IsOver = moment == until;
    }

    private void Fail()
    {
        HasFailed = true;
        Log.Error($"no {until} after {MostSeconds} seconds: \"{LastWords}\"");
        World.IsOver = true;
    }

    private static string? LastWords =>
        V_CheckResourceUpdate.Instance switch
        {
            { objErrorPanel.Active: true } trouble => trouble.lblErrorInfo.Text,
            var start => Registry.TitleScene?.loadingTxt.Text ?? start?.lblLoadInfo.Text,
        };
}
