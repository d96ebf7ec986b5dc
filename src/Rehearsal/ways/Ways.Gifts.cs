/*
 * Lists the routes to windows that hand out gifts. Some are reached by a key or by talking to
 * someone, others by calling the window's own method. Where a window depends on what the player
 * has already done, a helper under Needs writes that into the account and saves it before the
 * steps run.
 */
namespace EmberWilds.Rehearsal;

public static partial class Ways
{
    private const string FirstDaysKey = "new_day_reward_btn";

    private static Way[] FreeGifts =>
        [
            new("first_days", FirstDaysKey)
            {
                Account = Account.Camp,
                Day = 2,
                Needs = Having(TakeArrivalGifts),
            },
            new("first_days", FirstDaysKey)
            {
                Page = "late",
                Account = Account.Mid,
                Day = 9,
                Needs = Having(TakeArrivalGifts),
            },
            new("survival_day", Step.Call(() => Registry.Hud.SurvivalGiftWindow.open_live_daily_reward()))
            {
                // This route and "won" open the window by the same call. Only WinSurvival, which
                // "won" has under Needs, makes them differ.
                Account = Account.Mid,
            },
            new("survival_day", Step.Call(() => Registry.Hud.SurvivalGiftWindow.open_live_daily_reward()))
            {
                Page = "won",
                Account = Account.Mid,
                Needs = Having(_ => WinSurvival()),
            },
            new("free_supplies", "gift_ad_main_btn") { Account = Account.Mid },
            new("television", Step.Talk(System_Name_All.tv_ad))
            {
                Account = Account.Camp,
                OnlyForItsAccount = true,
            },
            new("advert_gift", Step.Call(OpenVisitorsGift)) { Account = Account.Mid },
            new("sign_in", Step.Talk(System_Name_All.login_reward))
            {
                Account = Account.Mid,
                Needs = Having(_ => SaveUtil.OpenFacility(System_Name_All.login_reward)),
            },
            new("newcomer", "mainPageNewBieRewardBtn"),
        ];

    /// <summary>
    /// Marks the gift for arriving in the camp as taken. If the player has a shelter, its gift is marked, too.
    /// </summary>
    private static void TakeArrivalGifts(PlayerObj player)
    {
        // Both marks are set before the single save, so they are stored together. Without a
        // shelter the second mark is written as 0, which also clears an earlier 1.
        Registry.Account.CampGiftTaken = 1;
        Registry.Account.ShelterGiftTaken = player.OwnsShelter ? 1 : 0;
        SaveUtil.saveNewDayRewardInfo();
    }

    /// <summary>
    /// Moves the furthest island won straight to the boss's island, with no fight, and saves it.
    /// </summary>
    private static void WinSurvival()
    {
        Registry.Account.FurthestIslandWon = SurvivalIsland.OfBoss;
        SaveUtil.SaveSurvival();
    }

    /// <summary>
    /// Opens the window with three rewards made up here, each read from a text of the form
    /// "key*count", so the glue comes as 3 pieces.
    /// </summary>
    private static void OpenVisitorsGift() =>
        Registry.Hud.AdvertGiftWindow.open_normal_ad(
            RewardSlots.Read($"{ItemKey.Glue}*3", $"{ItemKey.BuildingMaterial}*6", $"{ItemKey.Gold}*50"),
            advertKind: AdvertKind.VisitedTelevision,
            whenTaken: null
        );
}
