/*
 * Refills a tester's daily allowances in one pass. Run calls one method per area of the game, and
 * these write new values to the shared state in Registry, mostly to Registry.Account, and then
 * call the save method that belongs to them. Set joins these two steps for a single field, and
 * Forget blanks stored records by key. Where a shop is involved, its stored time is cleared first
 * and its window is filled again afterwards.
 */
using static EmberWilds.SaveUtil;

namespace EmberWilds;

/// <summary>Gives a tester back the day's tries of most modes.</summary>
public static class TesterRefill
{
    /// <summary>
    /// Plenty is shared by the stage challenge, the mech battles and the three vein limits of the
    /// guild, so changing it affects all of these.
    /// </summary>
    private const int Plenty = 30,
        DaysSinceMechBattlesBegan = 36; // enough days to open all mech battles

    public static void Run()
    {
        ResetEvents();
        ResetOffers();
        ResetModes();
        ResetSweeps();
        ResetShops();
        ResetGuild();
        ResetQuests();
        ResetMiniGames();
    }

    private static void ResetEvents()
    {
        var hunt = Registry.Account.HuntingContest;
        hunt.FreeEntriesOfFirstDay = hunt.FreeEntriesOfSecondDay = HuntingObj.FreeEntries;
        hunt.BuyableEntriesOfFirstDay = hunt.BuyableEntriesOfSecondDay = HuntingObj.BuyableEntries;
        saveActivityHuntingData();
        // Without a stage challenge the assignment is skipped, but the next line still saves 30
        // tries.
        Registry.StageChallenge?.TriesLeft = Plenty;
        SaveStageChallengeTries($"{Plenty}");
    }

    private static void ResetOffers()
    {
        Set(out Registry.Account.shareCurDayCount, 0, saveShareAbout);
        // A sale's end is moved to the last known server time, so no time remains on either sale
        // as measured from that moment.
        Set(out Registry.Account.SetSaleEnd, Registry.LastServerTime, SaveSetSale);
        Set(out Registry.Account.spSellEndTime, Registry.LastServerTime, SaveSpecialSale);
        Registry.Account.RenewAdverts();
        Set(out Registry.Account.DiceGamesLeft, DailyTries.Dice, SaveDice);
        Set(out Registry.Account.MapSuppliesLeft, DailyTries.MapSupplies, saveBigMapRewardAbout);
    }

    private static void ResetModes()
    {
        Set(out Registry.Account.MeetingRealmTriesLeft, 10, SaveRealms);
        Set(out Registry.Account.ArcheryTriesLeft, 8, SaveArchery);
        Set(out Registry.Account.CoreBattlesLeft, 20, saveCoreBattleInfo);
        Set(out Registry.Account.WorldBossFightsLeft, 2, saveWorldBossInfo);
        // These two counters are set before the call of Set below, so that SaveGraveyard runs when
        // all three graveyard values are in place.
        Registry.Account.GraveyardVisitsToday = Registry.Account.GraveyardAdvertsToday = 0;
        Set(out Registry.Account.GraveyardTriesLeft, DailyTries.Graveyard, SaveGraveyard);
        Set(out Registry.Account.RainbowTriesLeft, DailyTries.Rainbow, SaveRainbow);
        Set(out Registry.Account.ForestFightsLeft, DailyTries.Forest, SaveForest);
        Set(out Registry.Account.RescueTriesLeft, 33, SaveRescue);
        Set(out Registry.Account.MechBattlesLeft, Plenty, SaveMechBattles);
        // Counts back from midnight of the server's day: on 10 June the stored date is 5 May, 36
        // days earlier.
        Registry.MechBattleFirstOpenedOn = ClacUtil.timeToStr(
            Registry.LastServerTime.Date.AddDays(-DaysSinceMechBattlesBegan)
        );
        SaveMechBattleFirstOpenedOn();
        Forget("Player_Ji_Xian_Refresh_Time", "Player_Ji_Xian_About");
    }

    private static void ResetSweeps()
    {
        Set(out Registry.Account.ChapterSweepsLeft, 5, SaveChapterSweeps);
        clearRushDeepHole1000CanUseTime();
        Registry.Account.AbyssSweepsLeft = Registry.Account.NightmareAbyssSweepsLeft =
            DailyTries.SweepsOfAbyss;
        saveDeepHoleInfo();
    }

    private static void ResetShops()
    {
        clearTripShopTime();
        // Has to follow the clearing of the shop's time, so that the window is set up from the
        // cleared state. Nothing happens if there are no shelter windows.
        Announce.To(() => Registry.ShelterWindows?.initTripShop());
        Forget("cur_shop_refresh_time", "Player_Bodo_Shop_Refresh_Time");
        Announce.To(() => Registry.ShelterWindows?.initShop());
        if (Registry.IsVisiting)
            Registry.Account.ShelterShop.genNewShopList(isOwn: false);
    }

    private static void ResetGuild()
    {
        Set(out Registry.Account.GuildChaptersLeft, 20, saveGuildChapterInfo);
        Registry.Account.GuildShop.resetRefrehCount();
        // Raises the daily limits themselves, not a count of tries left; the next call clears what
        // was used today.
        GuildConst.VeinHindrancesADay = GuildConst.VeinEntriesADay = GuildConst.VeinBuffsADay = Plenty;
        clearGuildMineDataToday();
    }

    private static void ResetQuests()
    {
        Registry.Account.resetActiveQuest();
        saveActiveQuestAbout();
        var missions = Registry.Player.SurvivorMissions;
        // The old missions are removed before the new list is generated, so none of them is left
        // over.
        missions.Missions.Clear();
        missions.genNewSurviorQuestList(isFirstEver: false);
    }

    private static void ResetMiniGames()
    {
        Set(out Registry.Account.JewelGame.MovesLeft, 100, saveGameJewelData);
        Set(out Registry.Account.NumberGame.GamesLeft, 100, saveGame2048Data);
        Set(out Registry.Account.SpaceGame.GamesLeft, GameSpaceObj.GamesADay, saveGameSpaceData);
        Registry.HasTestHealthInAdventure = Registry.HasTestBuffsInSpace = true;
    }

    /// <summary>
    /// The out parameter hands over the field itself, so a property can't be passed. The value is
    /// assigned before save runs, because save gets no argument and must find the new value already
    /// stored.
    /// </summary>
    private static void Set<T>(out T field, T value, Action save)
    {
        field = value;
        save();
    }

    private static void Forget(params string[] keys)
    {
        foreach (string key in keys)
            WriteRecord(key, "");
    }
}
