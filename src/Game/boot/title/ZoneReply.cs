using System.Text.Json;

namespace EmberWilds;

/// <summary>Takes over what the login to a server tells: who the player is there, and how old everything is.</summary>
public static class ZoneReply
{
    public static void Apply(JsonElement res)
    {
        MyGameGolbal.download_last_count = (int)res.Number("download_last_count");
        MyGameGolbal.server_user_id = res.Text("userid");
        MyGameGolbal.save_local_key = $"{Consts.const_localstorge_key}{MyGameGolbal.server_user_id}@";
        SaveUtil.initList();
        MobileAdsTool.getInstance().OnInit();

        MyGameGolbal.server_command = res.Text("server_command");
        MyGameGolbal.userZoneId = res.Text("zone");
        MyGameGolbal.ip_area = res.Text("ip_region", MyGameGolbal.ip_area);
        MyGameGolbal.gb_is_open_hunting = res.IsOn("open_hunting");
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
        var now = MyGameGolbal.gb_server_time = MyGameGolbal.gb_server_time_front = AccountReply.Time(res, "time");
        int DaysSince(DateTime start) => ClacUtil.twoTimeSkipDays(now, start) + 1;

        if (res.Has("register_time"))
            MyGameGolbal.reg_time = ClacUtil.getDayZeroTime(AccountReply.Time(res, "register_time"));
        MyGameGolbal.reg_days = DaysSince(MyGameGolbal.reg_time);
        if (res.Has("serverStartat"))
        {
            MyGameGolbal.server_open_time_base = AccountReply.Time(res, "serverStartat");
            MyGameGolbal.server_open_time = ClacUtil.getDayZeroTime(MyGameGolbal.server_open_time_base);
        }
        MyGameGolbal.server_open_days = DaysSince(MyGameGolbal.server_open_time);
        MyGameGolbal.gb_region_time = res.Has("regionStartat")
            ? AccountReply.Time(res, "regionStartat")
            : MyGameGolbal.server_open_time;
        MyGameGolbal.server_region_open_days = DaysSince(MyGameGolbal.gb_region_time);
    }
}
