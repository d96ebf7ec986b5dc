using System.Text.Json;

namespace EmberWilds;

/// <summary>Takes over what the login to a server tells.</summary>
public static class ZoneReply
{
    public static void Apply(JsonElement reply)
    {
        Registry.CloudDownloadsLeft = (int)reply.Number("download_last_count");
        Registry.UserId = reply.Text("userid");
        Registry.SavePrefix = SaveSlots.Of(Registry.UserId);
        SaveUtil.ListKeysOfSlot();
        MobileAdsTool.getInstance().OnInit();

        Registry.LoginCommand = reply.Text("server_command");
        Registry.ZoneId = reply.Text("zone");
        Registry.PlaceByAddress = reply.Text("ip_region", Registry.PlaceByAddress);
        Registry.AreContestsOpen = reply.IsOn("open_hunting");
        Days(reply);
    }

    /// <summary>
    /// Gives the player the refund that the server owes him, as a mail in the save. Call this only when he enters the
    /// game: a copy of the save that he downloads in the title would overwrite the mail.
    /// </summary>
    public static void TakeRefund(JsonElement reply)
    {
        if (reply.Has("order_refund_price") && reply.Number("order_refund_price") is > 0 and var price)
            // asks the server for the refund, which then comes as a mail
            MyHttpUtil.getChargeGiftForBeta((int)price);
        else
            MyHttpUtil.MailRefundAskedFor();
    }

    private static void Days(JsonElement reply)
    {
        var now = Registry.LastServerTime = Registry.ServerNow = AccountReply.Time(reply, "time");
        int DaysSince(DateTime start) => (now - start).Days + 1;

        if (reply.Has("register_time"))
            Registry.PlayerFirstDay = ClacUtil.MidnightBefore(AccountReply.Time(reply, "register_time"));
        Registry.PlayerDay = DaysSince(Registry.PlayerFirstDay);
        if (reply.Has("serverStartat"))
        {
            Registry.ServerOpenedAt = AccountReply.Time(reply, "serverStartat");
            Registry.ServerFirstDay = ClacUtil.MidnightBefore(Registry.ServerOpenedAt);
        }
        Registry.ServerDay = DaysSince(Registry.ServerFirstDay);
        Registry.RegionOpenedAt = reply.Has("regionStartat")
            ? AccountReply.Time(reply, "regionStartat")
            : Registry.ServerFirstDay;
        Registry.RegionDay = DaysSince(Registry.RegionOpenedAt);
    }
}
