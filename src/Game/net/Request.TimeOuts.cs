namespace EmberWilds;

// Notices a server that has stopped answering: the fourth time-out within a minute opens a window that covers the game, and any answer closes it
public static partial class Request
{
    /// <summary>Not 4, since <see cref="cur_time_out_count"/> is always one higher than the number of time-outs.</summary>
    private const int CountAtFourthSilence = 5;

    /// <summary>
    /// The start of the minute in which time-outs are counted; DateTime.MinValue while none are counted.
    /// </summary>
    public static DateTime last_time_out_time = DateTime.MinValue;

    /// <summary>The number of time-outs in this minute, plus 1; 0 while none are counted.</summary>
    public static int cur_time_out_count;

    private static void CountTimeOut()
    {
        if (Registry.IsServerUnreachable)
            return;
        var now = Registry.ServerNow;
        if (last_time_out_time.Date == DateTime.MinValue || (now - last_time_out_time).TotalMinutes > 1)
            (last_time_out_time, cur_time_out_count) = (now, 1);
        if (++cur_time_out_count >= CountAtFourthSilence)
            PopUp_NetworkRequest_UI.ShowServerLost();
    }

    private static void EndNetworkWait()
    {
        if (!Registry.IsServerUnreachable)
            return;
        UIManager.CloseUI(PopUp_NetworkRequest_UI.UIInfo());
        Registry.IsServerUnreachable = false;
        (last_time_out_time, cur_time_out_count) = (DateTime.MinValue, 0);
    }
}
