namespace EmberWilds;

// A server that stops answering: the fourth silence within a minute opens the veil, and any answer closes it
public static partial class Request
{
    /// <summary>The count that the fourth silence reaches, since the first one makes it 2.</summary>
    private const int CountAtFourthSilence = 5;

    /// <summary>Where the minute began; the least time = no count.</summary>
    public static DateTime last_time_out_time = DateTime.MinValue;

    /// <summary>One more than the silences of this minute; 0 = nothing is counted.</summary>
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
