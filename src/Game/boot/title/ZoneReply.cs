using System.Text.Json;

namespace EmberWilds;

/// <summary>Takes over what the login to a server tells: who the player is there, and how old everything is.</summary>
public static class ZoneReply
{
    public static void Apply(JsonElement res)
    {
        Registry.CloudDownloadsLeft = (int)res.Number("download_last_count");
        Registry.UserId = res.Text("userid");
        Registry.SavePrefix = SaveSlots.Of(Registry.UserId);
        SaveUtil.ListKeysOfSlot();
        MobileAdsTool.getInstance().OnInit();

        Registry.LoginCommand = res.Text("server_command");
        Registry.ZoneId = res.Text("zone");
        Registry.PlaceByAddress = res.Text("ip_region", Registry.PlaceByAddress);
        Registry.AreContestsOpen = res.IsOn("open_hunting");
        Days(res);
    }

    /// <summary>The server gives a refund out once. Only who enters the game takes it: a copy of the save that came down afterwards would replace its mail.</summary>
    public static void TakeRefund(JsonElement res)
    {
        if (res.Has("order_refund_price") && res.Number("order_refund_price") is > 0 and var price)
            // still owed: the server has to be told that it is given out now
            MyHttpUtil.getChargeGiftForBeta((int)price);
        else
            MyHttpUtil.MailRefundAskedFor();
    }

    /// <summary>The first day of everything is day 1.</summary>
    private static void Days(JsonElement res)
    {
        var now = Registry.LastServerTime = Registry.ServerNow = AccountReply.Time(res, "time");
        int DaysSince(DateTime start) => (now - start).Days + 1;

        if (res.Has("register_time"))
            Registry.RegisteredAt = ClacUtil.MidnightBefore(AccountReply.Time(res, "register_time"));
        Registry.PlayerDay = DaysSince(Registry.RegisteredAt);
        if (res.Has("serverStartat"))
        {
            Registry.ServerOpenedAt = AccountReply.Time(res, "serverStartat");
            Registry.ServerFirstDay = ClacUtil.MidnightBefore(Registry.ServerOpenedAt);
        }
        Registry.ServerDay = DaysSince(Registry.ServerFirstDay);
        Registry.RegionOpenedAt = res.Has("regionStartat")
            ? AccountReply.Time(res, "regionStartat")
            : Registry.ServerFirstDay;
        Registry.RegionDay = DaysSince(Registry.RegionOpenedAt);
    }
}
