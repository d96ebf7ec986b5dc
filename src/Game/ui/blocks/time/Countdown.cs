namespace EmberWilds;

/// <summary>A label that counts down.</summary>
public sealed class Countdown(Label label, string format = "{0}", string over = "")
{
    private long? _shown;

    /// <summary>Shows the time that is left by the server's clock. Returns false once it is over.</summary>
    public bool Show(DateTime end) => Show((end - Registry.ServerNow).TotalSeconds);

    public bool Show(double secondsLeft)
    {
        long seconds = (long)Math.Max(0, Math.Ceiling(secondsLeft));
        if (seconds != _shown)
            label.Text = seconds == 0 ? over : LangUtil.getStr(format, ClacUtil.DurationText(seconds));
        _shown = seconds;
        return seconds > 0;
    }
}
