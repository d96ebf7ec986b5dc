using System.Text.Json;

namespace EmberWilds;

/// <summary>Takes over what the login to a server tells: who the player is there, and how old everything is.</summary>
public static class ZoneReply
{
    public static void Apply(JsonElement res)
    {
        Registry.download_last_count = (int)res.Number("download_last_count");
        Registry.server_user_id = res.Text("userid");
        Registry.save_local_key = $"{Consts.const_localstorge_key}{Registry.server_user_id}@";
        SaveUtil.initList();
        MobileAdsTool.getInstance().OnInit();

        Registry.server_command = res.Text("server_command");
        Registry.userZoneId = res.Text("zone");
        Registry.ip_area = res.Text("ip_region", Registry.ip_area);
        Registry.gb_is_open_hunting = res.IsOn("open_hunting");
        Days(res);
    }

    /// <summary>The server gives a refund out once. Only who enters the game takes it: a copy of the save that came down afterwards would replace its mail.</summary>
    public static void TakeRefund(JsonElement res)
    {
        if (res.Has("order_refund_price") && res.Number("order_refund_price") is > 0 and var price)
            MyHttpUtil.getChargeGiftForBeta((int)price);
        else
            MyHttpUtil.PayRefund();
    }

    /// <summary>The first day of everything is day 1.</summary>
    private static void Days(JsonElement res)
    {
        var now = Registry.LastServerTime = Registry.ServerNow = AccountReply.Time(res, "time");
        int DaysSince(DateTime start) => ClacUtil.twoTimeSkipDays(now, start) + 1;

        if (res.Has("register_time"))
            Registry.reg_time = ClacUtil.getDayZeroTime(AccountReply.Time(res, "register_time"));
        Registry.reg_days = DaysSince(Registry.reg_time);
        if (res.Has("serverStartat"))
        {
            Registry.server_open_time_base = AccountReply.Time(res, "serverStartat");
            Registry.server_open_time = ClacUtil.getDayZeroTime(Registry.server_open_time_base);
        }
        Registry.server_open_days = DaysSince(Registry.server_open_time);
        Registry.gb_region_time = res.Has("regionStartat")
            ? AccountReply.Time(res, "regionStartat")
            : Registry.server_open_time;
        Registry.server_region_open_days = DaysSince(Registry.gb_region_time);
    }
}
