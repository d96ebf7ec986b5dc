/*
 * Settles a chapter once its boss is dead: it celebrates, counts the win for quests and
 * achievements, reports the time of a timed run and moves the player's position on to the next
 * map. Record does all this in a fixed order around one map id and difficulty. LeaveFirstChapter
 * stands apart from it and swaps the lent tutorial weapon for a blade from the player's own bag.
 * The results are kept in the player object and in Registry.
 */
namespace EmberWilds;

/// <summary>Records what the death of a chapter's boss means for the account.</summary>
public static class ChapterWin
{
    /// <param name="now">The world's time.</param>
    public static void Record(float now)
    {
        var player = Registry.Player;
        // Both are read before anything else, because setCurMapId below changes the current map,
        // while the quests, the time report and LastWonChapter need the one just won.
        int mapId = player.getCurMapId(),
            difficulty = player.getCurDifficult();
        Registry.TotalChapterWins++;
        Celebrate(mapId);
        AdvanceQuests(player, mapId, difficulty);
        SaveUtil.clearLastChapterProgress();
        Registry.IsChapterWonOrBossEntering = true;
        Announce.To(() => player.MapQuest.overQuest(beatBoss: true));
        ReportTime(now, mapId, difficulty);
        Registry.LastWonChapter = mapId;

        player.OpenNextChapter(upTo: mapId + 1);
        player.setCurMapId(NextMap(mapId, player.OwnsShelter, difficulty));
        player.setCurAreaId(Player_in_area_id.area0, isSaveNow: false);
        player.setCurAreaSavePointId(SavePoint.StartOfArea);
    }

    public static void Celebrate(int mapId) => Celebrate(hud => hud.ShowChapterWon(mapId));

    public static void Celebrate(Action<V_Gameing_UI_Root> showBanner)
    {
        // Without a HUD only the banner is left out; the hero's level-up show and the sound still
        // follow.
        if (Registry.Hud is { } hud)
            Announce.To(() => showBanner(hud));
        Announce.To(() => Registry.Hero?.ShowLevelUp());
        Audio_Util.Play("level_up");
    }

    /// <returns>What the player is told when his borrowed blade goes back; null when he has none in hand.</returns>
    public static string? LeaveFirstChapter()
    {
        var player = Registry.Player;
        if (!player.KnowsCamp && Build_Set.is_open_charge)
            Announce.To(() => Registry.Hud?.ShowFirstOffers());
        string? melee = player.UsualWeapons.Slots[EquipType.Melee]?.Item.Key;
        return melee == V_Gameing_UI_Root.TutorialWeapon ? GiveBackLentBlade(player) : null;
    }

    private static string? GiveBackLentBlade(PlayerObj player)
    {
        Registry.Hero.Movement.changeCurUseWeapon(EquipType.Handgun);
        if (player.Bag.getItem(ItemKey.FirstBlade) == null)
            player.Bag.Gain(
                new CollectObj(ItemKey.FirstBlade, 1),
                PlayerItemListObj.NotInServerLog,
                goesToFrontOfBag: true
            );
        // Looks again after the gain. If the bag still holds no blade, the melee slot stays as it
        // was and the caller gets null.
        if (player.Bag.getItem(ItemKey.FirstBlade) is not { } blade)
            return null;
        player.UsualWeapons.changeOneWeapon(blade);
        return LangUtil.getStr("借来的光剑没电了，换回{0}", blade.Record.name);
    }

    private static int NextMap(int mapId, bool hasShelter, int difficulty)
    {
        // The cap keeps a win on the last chapter there: if ChaptersOn gave 10, map 9 would lead
        // to 10, and map 10 to 10 again.
        if (hasShelter)
            return Math.Min(mapId + 1, Util.ChaptersOn(difficulty));
        return mapId == MapId.MinePit ? MapId.Shelter : mapId + 1;
    }

    private static void AdvanceQuests(PlayerObj player, int mapId, int difficulty)
    {
        player.GrowthQuests.CountDeed(GoldQuestKind.ClearChapter, chapterPriceOrDay: mapId);
        Announce.To(() => Registry.Hud?.ShowChapterRankKey());
        player.NewServerEvent.NoteBest(EventQuestKind.ClearGivenChapter, mapId);
        player.NewServerEvent.CountDeed(EventQuestKind.ClearAnyChapter);
        player.ThemeDays.CountDeed(EventQuestKind.ClearAnyChapter);
        player.Achievements.check_Achieve_player_chapter_clear(mapId, difficulty);
        player.DailyQuests.CountDeed(DailyQuestKind.ClearGivenChapter, count: 1, chapter: mapId);
        Registry.Account.SeasonQuests.CountDeed(PassQuestKind.ClearChapter, count: 1, detail: mapId);
        player.DailyQuests.CountDeed(DailyQuestKind.BeatChapterBoss);
    }

    private static void ReportTime(float now, int mapId, int difficulty)
    {
        if (Registry.TimedRunSince <= 0)
            return;
        // Whole seconds, rounded down: a run from 5.5 to 126.2 took 120.7 and counts as 120.
        int seconds = (int)MathF.Floor(now - Registry.TimedRunSince);
        if (RunTime.IsRanked(seconds))
            MyHttpUtil.updateChapterTimeForRank(seconds, difficulty, mapId);
        // Reset for unranked times too, so that a later win is not measured from this start.
        Registry.TimedRunSince = RunTime.NotMeasured;
    }
}
