namespace EmberWilds;

public partial class V_Go_Next_Map
{
    /// <summary>The chapter that is won by leaving it; null where the death of a boss wins it.</summary>
    private static int? WonHere =>
        !Registry.IsChapterWonOrBossEntering && MapId.IsChapter(Registry.Player.getCurMapId())
            ? Registry.Player.getCurMapId()
            : null;

    /// <summary>The next chapter, also where the exit first leads to a place between two chapters.</summary>
    private int NextChapter =>
        go_map_id switch
        {
            MapId.DispatchRoom => MapId.BrokenBridge,
            MapId.Camp => MapId.MinePit,
            MapId.Shelter => MapId.MillTown,
            _ => go_map_id,
        };

    private static void EndChapter(int won)
    {
        SaveUtil.clearLastChapterProgress();
        Registry.Player.Achievements.check_Achieve_player_chapter_clear(
            won,
            Registry.Player.getCurDifficult()
        );
    }

    /// <summary>Counts a chapter that is won by leaving it.</summary>
    public static void CountChapter(int won)
    {
        MyHttpUtil.ReportStep(
            $"map#chapter_out#{Registry.Player.getCurDifficult()}_{Registry.Player.getCurMapId()}"
        );
        if (WonHere == null)
            return;
        EndChapter(won);
        Registry.Player.OpenNextChapter(upTo: won + 1);
        // This quest counts the highest chapter, not how many were won
        Registry.Player.NewServerEvent.NoteBest(EventQuestKind.ClearGivenChapter, won);
        Registry.Account.SeasonQuests?.CountDeed(PassQuestKind.ClearChapter, count: 1, detail: won);
        Registry.Player.DailyQuests.CountDeed(DailyQuestKind.ClearGivenChapter, count: 1, chapter: won);
        Registry.Player.GrowthQuests.CountDeed(GoldQuestKind.ClearChapter, chapterPriceOrDay: won);
    }
}
