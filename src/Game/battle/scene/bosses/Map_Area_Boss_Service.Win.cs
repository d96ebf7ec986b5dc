/*
 * Counts the deaths of the chapter's bosses and carries out the win. While the fight is on, Update
 * calls checkBossEnd, which hands each boss field to CountDeath and calls Win at one death, or at
 * two if the boss has to die twice. Win then opens the exit, shows the way there, speaks the last
 * words and records the result.
 */
namespace EmberWilds;

public partial class Map_Area_Boss_Service
{
    /// <summary>What is said over the dead boss.</summary>
    public SceneObject? lastWords;

    public int boss_dead_count;

    /// <summary>In the last chapter the way out is the lifeboat.</summary>
    private static SceneObject? WayOut =>
        Registry.CurrentMap.Object.AllBelow<Ending>().FirstOrDefault()?.Object ?? V_Go_Next_Map.OfMap;

    /// <summary>
    /// Takes the field by reference and empties it, so a death counts once although the check is
    /// repeated in every frame. An empty field counts as no death.
    /// </summary>
    private void CountDeath(ref V_Monster? monster)
    {
        if (monster is not { isDead: true })
            return;
        boss_dead_count++;
        monster = null;
    }

    /// <summary>
    /// The fight is marked as ended first: Update then can't win again, and steps of an opening
    /// that are still due start neither the boss's music nor his health bar.
    /// </summary>
    private void Win()
    {
        (boss_dead_count, isEnd) = (0, true);
        PassingWords.AreOfFallenBoss = true;
        ExitBarrier?.Active = false;
        foreach (var thing in openSortArrOnOver)
            thing.Get<SortLiveUtil>().isDontSort = false;
        if (boss_map_1_exit_floor != null)
            FlyIn(boss_map_1_exit_floor);
        WayAhead.LeadTo(WayOut);
        SayLastWords();
        HintAtExit();
        string? notice = bossId == ChapterBoss.Foundry ? ChapterWin.LeaveFirstChapter() : null;
        World.Routines.Run(this, WaitForLastWords(notice));
        Audio_Util.ReturnToAreaMusic();
        // If the player is to watch the hall go dark, a routine takes the place of switching these
        // things off at once.
        if (isHallShownLast)
            World.Routines.Run(this, SeeHallGoOut());
        else
            Show(over_close_arr, isShown: false);
        Announce.To(() => Train?.reset());
        ChapterWin.Record(Clock.Now);
        Registry.Hud.hideBossHpBar();
        // An elite that was left outside bars the exit, so the player must be able to go back for it
        if (!Util.IsAreaCleared())
            EnterBarrier?.Active = false;
    }

    private void SayLastWords() => lastWords?.Find<ShowAlertMsg>()?.Speak();

    private void HintAtExit()
    {
        (string Text, float Seconds)? hint = bossId switch
        {
            ChapterBoss.Foundry => ("前方不远便可以离开工厂！", 10),
            ChapterBoss.Pit => ("左边的洞穴出口似乎可以离开这里！", 60),
            ChapterBoss.Doormen => ("进入墓穴！", 10),
            ChapterBoss.Spider => ("离开墓穴！", 10),
            ChapterBoss.Chinatown => ("进入前方下水道！", 2),
            ChapterBoss.WaterWorks => ("离开下水道！", 10),
            _ => null,
        };
        // This pattern fails on null, so bosses without an entry above add no hint.
        if (hint is var (text, seconds))
            PassingWords.AddHint(text, seconds);
    }
}
