/*
 * Checks what a sweep counts and pays, and how items shorten missions and research. The first two
 * tests ask SweptRun directly and need no session. The others start a Session, after which the
 * running game is reached through Registry, and they act on it by taps or by calls on
 * Registry.Hud. Values that a test compares are read before the action, because the action changes
 * the same objects.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class SweepAndSpeedUpTests
{
    /// <summary>
    /// The first 130 floors of the abyss and the first 150 of the mine count in full, and each deeper floor counts a
    /// fifth.
    /// </summary>
    [Theory]
    [InlineData(false, 131, 130, 0)]
    [InlineData(false, 141, 130 + 10 / 5, 10)]
    [InlineData(true, 152, 150 + 1 / 5, 0)]
    [InlineData(true, 156, 150 + 5 / 5, 0)]
    [InlineData(true, 202, 150 + 51 / 5, 1)]
    public void Deep_floors_count_a_fifth_in_a_sweep_and_bring_elites(
        bool isMine,
        int reached,
        int floors,
        int elites
    )
    {
        // With one monster on a floor, the number of monsters equals the number of floors that
        // count. The floor reached isn't counted itself: 141 in the abyss means 140 floors, so 130
        // + 10 / 5 = 132. The division drops the rest, so a single deep floor of the mine adds
        // nothing.
        var floor = new GDEChapterRootData { monster_count = 1 };
        var run = isMine
            ? SweptRun.Mine(floor, reached, nextFloorOnNormal: reached)
            : SweptRun.Abyss(floor, reached, nextFloorOnNormal: reached);
        Assert.Equal((floors, elites), (run.Monsters, run.Encounters.Count(met => met == Encounter.Elite)));
    }

    /// <summary>
    /// Chapter 26 is even and has a boss all the same, so the rule for even numbers must end before
    /// it.
    /// </summary>
    [Theory]
    [InlineData(3, true)]
    [InlineData(4, false)]
    [InlineData(26, true)]
    public void Early_chapters_with_even_numbers_have_no_boss(int chapter, bool hasBoss) =>
        Assert.Equal(
            hasBoss,
            SweptRun.Chapter(new() { chapter_id = chapter }).Encounters.Contains(Encounter.Boss)
        );

    [Fact]
    public void Every_kind_of_sweep_has_encounters_and_comes_to_an_end()
    {
        using var session = new Session(Account.Late);
        // The loop below goes through every kind from Chapter to Graveyard, so the chapter, the
        // raid waves and the tower progress that they draw on are set up first.
        Registry.ChosenChapter = new() { chapterBase = GdeRootUtil.Needed<GDEChapterRootData>("chapter_1_3") };
        Registry.ShelterRaid = new() { WavesNotYetLooted = 3 };
        TestConsole.Run("deep_hole_1000*20|k_level*20");
        for (int kind = SweepKind.Chapter; kind <= SweepKind.Graveyard; kind++)
        {
            Registry.Hud.RunSweep(kind);
            Assert.NotEmpty(Registry.Hud.cur_rush_chapter_enemy_list);
            // The result can be closed only once its key is usable, and each window is closed
            // before the next kind starts.
            session.RunUntil(() => Registry.Hud.SweepResultCloseKey.Usable);
            Registry.Hud.closeRushBtnClick();
        }
    }

    [Fact]
    public void The_loot_of_raids_is_brought_in_once()
    {
        using var session = new Session(Account.Mid);
        Registry.ShelterRaid!.WavesNotYetLooted = 2;
        Registry.Hud.openMonsterWave();
        session.Tap("monsterWaveRewardBtn");
        session.RunUntil(() => Registry.Hud.SweepResultCloseKey.Usable);
        Assert.Contains("报告完成", Registry.Hud.uiRushChapterResultLabel.Text);
        session.Back();
        // With no waves left to loot, the same key must not open the result again.
        session.Tap("monsterWaveRewardBtn");
        Assert.False(Registry.Hud.SweepResultWindow.Active);

        // A restart shows that the zero was saved and not just held in memory.
        session.Restart();
        Assert.Equal(0, Registry.ShelterRaid!.WavesNotYetLooted);
    }

    [Fact]
    public void The_player_chooses_how_many_items_shorten_a_mission()
    {
        var way = Ways.Find("use_several")!;
        using var session = new Session(way.Setup);
        way.Walk(session);
        var mission = Registry.MissionRowToSpeedUp!.surviorQuestObj!;
        var (end, held) = (mission.EndsAt, Held());
        var slider = Registry.Hud.use_more_item_pro;
        Assert.True(slider.Handle!.Position.X > slider.Position.X);
        session.Tap(Registry.Hud.useMoreAddBtn);
        const int useful = 11;
        Assert.Equal(useful, Registry.Hud.curUseMoreCount);
        // This tap lands just right of the slider's position, and one press of the minus key then
        // leaves 11 / 2 = 5 items. The mission must end 5 * 10 = 50 minutes earlier.
        session.TapAt(session.World.Interface.ToPixel(slider.Position + new System.Numerics.Vector2(5, 0)));
        session.Tap(Registry.Hud.useMoreDelBtn);
        session.Tap(Registry.Hud.useMoreBtn);
        const int used = useful / 2,
            minutesOfEach = 10;
        Assert.Equal((end.AddMinutes(-used * minutesOfEach), held - used), (mission.EndsAt, Held()));

        long Held() => session.Player.Bag.getItemCount(ItemKey.SmallSpeedUp);
    }

    [Theory]
    [InlineData(ItemKey.SmallResearchSpeedUp, 170, false)] // the last three minutes need no item
    [InlineData(ItemKey.SmallResearchSpeedUp, 190, true)]
    [InlineData(ItemKey.SmallSpeedUp, 9000, false)]
    public void A_research_is_shortened_only_by_items_made_for_research(
        string key,
        int secondsLeft,
        bool isUsed
    )
    {
        using var session = new Session(Account.Camp);
        TestConsole.Run($"{key}*2");
        var item = session.Player.Bag.getItem(key)!;
        var (end, count) = (Registry.ServerNow.AddSeconds(secondsLeft), item.count);
        // The end of the research is read from Registry.ShelterWindows, so this object must be in
        // place before the item is used.
        var works = new V_Gameing_UI_Root_3 { ResearchEnd = end };
        Registry.ShelterWindows = works;
        Registry.Hud.useTimerItemNow(item, count: 1);
        // A used item takes off its full ten minutes: with 190 seconds left, the new end lies 410
        // seconds before the time read above.
        Assert.Equal(
            isUsed ? (end.AddMinutes(-10), count - 1) : (end, count),
            (works.ResearchEnd, item.count)
        );
    }
}
