/*
 * Copies the answer of the account login into the game-wide settings, mostly in Registry. Apply is
 * the entry and runs each section once: content packs, which can also fill
 * Consts.SpecialWeaponsByDigit, then calendar and switches, then the seasons. Calendar entries
 * missing from the answer leave the earlier values, while a missing season clears the stored one.
 * MainGame_1 calls Apply when the login is answered and reads Registry afterwards, so its checks
 * must come after this call.
 */
using System.Text.Json;

namespace EmberWilds;

/// <summary>Takes over what the account's login tells: content packs, calendar, switches and seasons.</summary>
public static class AccountReply
{
    public static void Apply(JsonElement reply)
    {
        Registry.AccountId = (int)reply.Number("accountid");
        ZoneNames.Learn(reply.List<ServerInfo>("servers"));
        Packs(reply);
        Calendar(reply);
        Switches(reply);
        Registry.AreRankingsOpen = true;
        // Without an event the season becomes null, which makes aLoginSuccCallBack treat the login
        // as failed and try again.
        Registry.Season = reply.Has("event") ? reply.GetProperty("event").As<SeasonResultData>() : null;
        Registry.NextSeason = reply.Has("nextEvent")
            ? reply.GetProperty("nextEvent").As<SeasonResultData>()
            : null;
    }

    private static void Packs(JsonElement reply)
    {
        // Only the exact text "True" counts; "true" or "1" leaves a pack closed.
        bool IsOpen(string pack) => reply.Text(pack) == "True";
        Registry.IsKitUpdateOut = IsOpen("dlc_05");
        Registry.IsCoreUpdateOut = IsOpen("dlc_1");
        Registry.IsMechUpdateOut = IsOpen("dlc_2");
        Registry.IsWingUpdateOut = IsOpen("dlc_3");
        Registry.dlc_4_open_status = IsOpen("dlc_4");
        Registry.dlc_5_open_status = IsOpen("dlc_5");
        // The highest open pack decides alone, so the checks run from dlc_3 down to dlc_1. With
        // none of the three open, the table stays as it was.
        if (Registry.IsWingUpdateOut)
            DropWeapons(at0: "ak5|usp6|ak6|ak7", at3: "ak6", at6: "ak7");
        else if (Registry.IsMechUpdateOut)
            DropWeapons(at0: "ak5|usp6|ak7", at3: Noted.None, at6: "ak7");
        else if (Registry.IsCoreUpdateOut)
            DropWeapons(at0: "ak5|usp6", at3: Noted.None, at6: Noted.None);
    }

    /// <summary>Sets which special weapons can drop, by the last digit of the weapon's level; "0" means none.</summary>
    private static void DropWeapons(string at0, string at3, string at6)
    {
        // The index is the last digit of the level. With dlc_3 open, level 23 finds "ak6" and
        // level 30 the four kinds listed in at0; digits 4 and 8 get the same kind whichever pack
        // is open.
        string[] kinds =
        [
            at0,
            Noted.None,
            Noted.None,
            at3,
            "ak5",
            Noted.None,
            at6,
            Noted.None,
            "usp6",
            Noted.None,
        ];
        for (int digit = 0; digit < kinds.Length; digit++)
            Consts.SpecialWeaponsByDigit[digit] = kinds[digit];
    }

    private static void Calendar(JsonElement reply)
    {
        // The start time stands for the whole group: without it, the end and the title aren't read
        // either.
        if (reply.Has("holiday_start_time"))
        {
            Registry.CampDressedFrom = Time(reply, "holiday_start_time");
            Registry.CampDressedUntil = Time(reply, "holiday_end_time");
            Registry.HolidayTitle = reply.Text("holiday_txt");
        }
        if (reply.Has("spring_festival_start_time"))
        {
            Registry.NewYearEventStart = Time(reply, "spring_festival_start_time");
            Registry.NewYearEventEnd = Time(reply, "spring_festival_end_time");
            Registry.NewYearTitle = reply.Text("spring_festival_txt");
        }
        if (reply.Has("live_start_time"))
            Registry.SurvivalCalendarStart = ClacUtil.strToTime(reply.Text("live_start_time"));
        if (reply.Has("material_warehouse_start_time"))
        {
            Registry.StageChallengeId = reply.Text("material_warehouse_id");
            Registry.StageChallengeStart = reply.Text("material_warehouse_start_time");
            Registry.StageChallengeEnd = reply.Text("material_warehouse_end_time");
        }
    }

    private static void Switches(JsonElement reply)
    {
        Registry.TakesGiftCodes = reply.IsOn("open_code");
        Registry.is_open_exit_func = reply.IsOn("open_exit");
        Registry.AsksForReviews = reply.IsOn("open_ios_rate");
        Registry.HasAdvertProvider = reply.IsOn("open_ad");
        Registry.gb_is_twice_buy = reply.IsOn("twice_buy");
        Registry.AreDiariesOpen = reply.IsOn("open_diary");
        Build_Set.is_open_charge = reply.IsOn("open_charge");
        Registry.HasAccountCentre = reply.IsOn("open_id_center");
        // A "0" keeps the AdvertCode set before.
        if (reply.Text("advert", "0") is not "0" and var advert)
            Registry.AdvertCode = advert;
        if (reply.Has("open_share") && reply.Has("close_share_channel"))
            Registry.IsSharingOffered = IsShareOpen(
                reply.Text("open_share"),
                reply.Text("close_share_channel"),
                Registry.ChannelNumber
            );
    }

    /// <summary>
    /// An empty channel can't be closed. Whole entries are compared: "1,12" closes channel 12, but
    /// "1,123" doesn't.
    /// </summary>
    public static bool IsShareOpen(string isOpen, string closedChannels, string channel) =>
        isOpen.Equals("true", StringComparison.OrdinalIgnoreCase)
        && (channel.Length == 0 || !closedChannels.Split(',').Contains(channel));

    internal static DateTime Time(JsonElement reply, string name) => ClacUtil.intToTime(reply.Number(name));
}
