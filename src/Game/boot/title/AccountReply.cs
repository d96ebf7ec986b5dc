using System.Text.Json;

namespace EmberWilds;

/// <summary>Takes over what the account's login tells: content packs, calendar, switches and seasons.</summary>
public static class AccountReply
{
    public static void Apply(JsonElement res)
    {
        Registry.AccountId = (int)res.Number("accountid");
        ZoneNames.Learn(res.List<ServerInfo>("servers"));
        Packs(res);
        Calendar(res);
        Switches(res);
        Registry.AreRankingsOpen = true;
        Registry.Season = res.Has("event") ? res.GetProperty("event").As<SeasonResultData>() : null;
        Registry.NextSeason = res.Has("nextEvent") ? res.GetProperty("nextEvent").As<SeasonResultData>() : null;
    }

    private static void Packs(JsonElement res)
    {
        bool IsOpen(string pack) => res.Text(pack) == "True";
        Registry.IsKitUpdateOut = IsOpen("dlc_05");
        Registry.IsCoreUpdateOut = IsOpen("dlc_1");
        Registry.IsMechUpdateOut = IsOpen("dlc_2");
        Registry.IsWingUpdateOut = IsOpen("dlc_3");
        // the last two are for scripts
        Registry.dlc_4_open_status = IsOpen("dlc_4");
        Registry.dlc_5_open_status = IsOpen("dlc_5");
        if (Registry.IsWingUpdateOut)
            DropWeapons(at0: "ak5|usp6|ak6|ak7", at3: "ak6", at6: "ak7");
        else if (Registry.IsMechUpdateOut)
            DropWeapons(at0: "ak5|usp6|ak7", at3: Noted.None, at6: "ak7");
        else if (Registry.IsCoreUpdateOut)
            DropWeapons(at0: "ak5|usp6", at3: Noted.None, at6: Noted.None);
    }

    /// <summary>Which weapons may drop at a level, by its last digit; "0" = none.</summary>
    private static void DropWeapons(string at0, string at3, string at6)
    {
        string[] kinds = [at0, Noted.None, Noted.None, at3, "ak5", Noted.None, at6, Noted.None, "usp6", Noted.None];
        for (int digit = 0; digit < kinds.Length; digit++)
            Consts.SpecialWeaponsByDigit[digit] = kinds[digit];
    }

    private static void Calendar(JsonElement res)
    {
        if (res.Has("holiday_start_time"))
        {
            Registry.CampDressedFrom = Time(res, "holiday_start_time");
            Registry.CampDressedUntil = Time(res, "holiday_end_time");
            Registry.HolidayTitle = res.Text("holiday_txt");
        }
        if (res.Has("spring_festival_start_time"))
        {
            Registry.NewYearStart = Time(res, "spring_festival_start_time");
            Registry.NewYearEnd = Time(res, "spring_festival_end_time");
            Registry.NewYearTitle = res.Text("spring_festival_txt");
        }
        if (res.Has("live_start_time"))
            Registry.SurvivalCalendarStart = ClacUtil.strToTime(res.Text("live_start_time"));
        if (res.Has("material_warehouse_start_time"))
        {
            Registry.StageChallengeId = res.Text("material_warehouse_id");
            Registry.StageChallengeStart = res.Text("material_warehouse_start_time");
            Registry.StageChallengeEnd = res.Text("material_warehouse_end_time");
        }
    }

    private static void Switches(JsonElement res)
    {
        Registry.TakesGiftCodes = res.IsOn("open_code");
        // for scripts
        Registry.is_open_exit_func = res.IsOn("open_exit");
        Registry.AsksForReviews = res.IsOn("open_ios_rate");
        Registry.HasAdvertProvider = res.IsOn("open_ad");
        // for scripts
        Registry.gb_is_twice_buy = res.IsOn("twice_buy");
        Registry.AreDiariesOpen = res.IsOn("open_diary");
        Build_Set.is_open_charge = res.IsOn("open_charge");
        Registry.HasAccountCentre = res.IsOn("open_id_center");
        if (res.Text("advert", "0") is not "0" and var advert)
            Registry.AdvertCode = advert;
        if (res.Has("open_share") && res.Has("close_share_channel"))
            Registry.IsSharingOffered = IsShareOpen(
                res.Text("open_share"),
                res.Text("close_share_channel"),
                Registry.ChannelNumber
            );
    }

    public static bool IsShareOpen(string isOpen, string closedChannels, string channel) =>
        isOpen.Equals("true", StringComparison.OrdinalIgnoreCase)
        && (channel.Length == 0 || !closedChannels.Split(',').Contains(channel));

    internal static DateTime Time(JsonElement res, string name) => ClacUtil.intToTime(res.Number(name));
}
