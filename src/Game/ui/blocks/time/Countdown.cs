namespace EmberWilds;

/// <summary>A label that counts down. It can be updated in every frame, since its text changes only once a second.</summary>
/// <param name="format">The text, with a place for the time that is left.</param>
/// <param name="over">The text once no time is left.</param>
public sealed class Countdown(Label label, string format = "{0}", string over = "")
{
    private long? _shown;

    /// <summary>
    /// Shows the time that is left until <paramref name="end"/>, by the server's clock. False once that time is over.
    /// </summary>
    public bool Show(DateTime end) => Show((end - Registry.ServerNow).TotalSeconds);

    /// <summary>Shows the seconds that are left. False when none are.</summary>
    public bool Show(double secondsLeft)
    {
        long seconds = (long)Math.Max(0, Math.Ceiling(secondsLeft));
        if (seconds != _shown)
            label.Text = seconds == 0 ? over : LangUtil.getStr(format, ClacUtil.DurationText(seconds));
        _shown = seconds;
        return seconds > 0;
    }
}
