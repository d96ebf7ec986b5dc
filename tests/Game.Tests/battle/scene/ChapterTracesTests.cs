/*
 * Checks what a chapter remembers when the player quits, goes on, starts over or wins. The
 * constructor enters a small map as ClockStreet; a test then changes something, such as a fight, a
 * crate, a bin or loot on the floor, and loads the map again. GoOn resumes and must keep those
 * traces, while Travel and ChapterStart begin anew and must drop them. Objects are looked up again
 * after each load, because the old ones belong to the map that was left.
 */
using System.Numerics;
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public class ChapterTracesTests : ModeMap
{
    private const int Chapter = MapId.ClockStreet;

    // Places of the map "proving_house"
    private static readonly Vector2 Yard = new(9.5f, 0.9f),
        Lair = new(14.5f, 8.5f);

    /// <summary>
    /// A property and not a field, so that after a reload it finds the area of the new map; the
    /// same holds for the crate and the bin.
    /// </summary>
    private static SpawnArea Fight =>
        Map.AllBelow<SpawnArea>().First(fight => fight.Object.Name == "monster_yard");
    private static V_Destroy Crate =>
        Map.AllBelow<V_Destroy>().First(thing => thing.Object.Name.Contains("woodBox"));
    private static V_Search Bin =>
        Map.AllBelow<V_Search>().First(thing => thing.Object.Name.Contains("search_bin"));

    public ChapterTracesTests() => EnterProvingGround(Chapter, "house");

    [Fact]
    public void A_player_who_quits_and_goes_on_wins_nothing_twice()
    {
        WinAll();
        GoOn();
        Assert.True(Fight.IsOver && Crate.isDead && Bin.isSearchEnd);
        // Some other spot must still be unsearched, which shows that going on does not simply mark
        // everything as done.
        Assert.Contains(Map.AllBelow<V_Search>(), spot => !spot.isSearchEnd);
        // Walking through both places again would bring out monsters if either fight were not
        // remembered.
        Tester.WalkTo(Lair);
        Tester.WalkTo(Yard);
        Assert.Empty(TestPlayer.Living);
    }

    [Fact]
    public void A_player_who_quits_finds_the_loot_from_the_floor_at_his_feet()
    {
        long before = Player.Bag.getItemCount(ItemKey.FirstAidKit);
        // Without a key the drop holds just what is added by hand, so the expected count is
        // exactly 3.
        var loot = new DropSerObj(key: null);
        loot.Things.Add(new(ItemKey.FirstAidKit, 3));
        Util.dropItem(Crate.Object, loot);
        Registry.MainScene!.loadMainMap(MapId.Resume);
        // There is no further assertion: the wait ends only when the three kits are in the bag.
        Session.RunUntil(() => Player.Bag.getItemCount(ItemKey.FirstAidKit) == before + 3);
    }

    [Fact]
    public void A_player_who_quits_before_he_takes_a_dropped_song_still_gets_it()
    {
        const string song = "mp3_2",
            dropWithSong = "h1m1_gb_little_boss";
        var elite = new Arena(Session).ReleaseBoss("little_boss_dog_1");
        elite.Stats.dropKey = dropWithSong;
        Blow.Fells(elite);
        // The song must still be on the floor, or the test would not show that going on delivers
        // it.
        Assert.Null(Player.Bag.getItem(song));
        GoOn();
        Assert.NotNull(Player.Bag.getItem(song));
        // Once the player owns the song, the same drop key must not yield it again.
        Assert.DoesNotContain(new DropSerObj(elite.Stats.dropKey).Things, thing => thing.Key == song);
    }

    [Fact]
    public void Loot_that_falls_while_the_hero_arrives_lies_there_once()
    {
        long before = Player.Bag.getItemCount(ItemKey.FirstAidKit);
        Registry.MainScene!.loadMainMap(MapId.Resume);
        // The drop must fall after the saved place was used but while the hero is still arriving;
        // that is when it could be both on the floor and restored.
        Session.RunUntil(() => !Registry.ResumesWhereHeLeft);
        var loot = new DropSerObj(key: null);
        loot.Things.Add(new(ItemKey.FirstAidKit, 3));
        Util.dropItem(Registry.HeroObject!, loot);
        Session.Run(5);
        // Exactly 3 more: loot that lay there twice would give 6.
        Assert.Equal(before + 3, Player.Bag.getItemCount(ItemKey.FirstAidKit));
    }

    [Fact]
    public void Damaged_loot_is_left_out_and_the_rest_still_comes()
    {
        const string damaged = "stone1_0_3*1*20990101#1*nosuch"; // no accessory has an affix "nosuch"
        // Two entries parted by "|": the damaged one comes first, so the kits arrive only if
        // reading goes on after it.
        string loot = $"{damaged}|{ItemKey.FirstAidKit}*3";
        long before = Player.Bag.getItemCount(ItemKey.FirstAidKit);
        SaveUtil.SaveOwedLoot(loot);
        SaveUtil.SaveFloorLoot(loot);
        GoOn();
        // 3 kits from the owed loot and 3 from the floor make 6.
        Session.RunUntil(() => Player.Bag.getItemCount(ItemKey.FirstAidKit) == before + 6);
        // Now nothing valid is left in the string; it must be cleared all the same and not be
        // reported for ever.
        SaveUtil.SaveFloorLoot(damaged);
        Travel(Chapter);
        Assert.Equal(("", ""), (SaveUtil.LoadOwedLoot(), SaveUtil.LoadFloorLoot()));
        // Taking the errors also checks them: each must be a report of an entry that was left out.
        Assert.All(Session.TakeErrors(), error => Assert.Contains("is left out", error));
    }

    [Fact]
    public void The_tutorial_keeps_nothing_since_it_begins_anew()
    {
        EnterProvingGround(MapId.FirstChapter, "house");
        // The first chapter counts as the tutorial only in this area, so both the map and the area
        // are set before anything is dropped or broken.
        Player.setCurAreaId(Player_in_area_id.area0, isSaveNow: false);
        var loot = new DropSerObj(key: null);
        loot.Things.Add(new(ItemKey.FirstAidKit, 3));
        Util.dropItem(Crate.Object, loot);
        Crate.cupBoomNow();
        Assert.Equal(("", ""), (SaveUtil.LoadFloorLoot(), SaveUtil.LoadChapterTraces()));
    }

    [Theory]
    [InlineData(MapId.MinePit, StoryId.Escort)]
    [InlineData(MapId.Chinatown, StoryId.Apprentice)]
    public void A_rescued_survivor_is_gone_when_the_player_comes_back(int chapter, int story)
    {
        Travel(chapter);
        ChapterTraces.NoteCount(V_MapService_Main.WaitingSurvivor, 1); // otherwise chance decides whether the apprentice waits
        new StoryEnding(story, Waiting(), isCancel: false).Play(
            GdeRootUtil.Needed<GDEStoryRootData>($"story{story}")
        );
        // The trace must exist before the reload, so a failure shows whether noting or restoring
        // went wrong.
        Assert.True(ChapterTraces.Has(Waiting()));
        GoOn();
        Session.Frame();
        Assert.False(Waiting().Active);

        // Searches by story on each call, so after GoOn it returns the survivor of the reloaded
        // map.
        SceneObject Waiting() => Map.AllBelow<M_Can_Talk>().First(talk => talk.story_id == story).Object;
    }

    [Fact]
    public void A_player_who_quits_right_after_a_win_still_finds_the_promised_survivor()
    {
        // Both values are set before the journey, since the map decides on arrival whether a
        // survivor waits.
        Registry.MapOfSureSurvivor = MapId.Chinatown;
        Registry.IsChapterWonOrBossEntering = true;
        Travel(MapId.Chinatown);
        Assert.True(ChapterTraces.CountOf(V_MapService_Main.WaitingSurvivor) > 0);
        GoOn();
        Session.Frame();
        // Exactly one survivor is active after the reload, so the promise is neither lost nor kept
        // twice.
        Assert.Single(Registry.CurrentMap.survivor_arr, survivor => survivor.Active);
        Assert.True(Registry.TimedRunSince > 0);
    }

    /// <summary>
    /// The last chapter has no next one and the chapter before it does; starting over must work in
    /// both cases.
    /// </summary>
    [Theory]
    [InlineData(Consts.LastChapter - 1)]
    [InlineData(Consts.LastChapter)]
    public void A_chapter_that_was_just_won_can_be_begun_anew(int chapter)
    {
        Player.setCurDifficult(Difficulty.Ruin, isSaveNow: false);
        Travel(chapter);
        ChapterWin.Record(now: 0);
        Registry.Hud.Confirm(ConfirmKind.RestartChapter);
        Session.Tap(Registry.Hud.ConfirmKey);
        Session.RunUntil(() => Entrance.HasArrived);
        // The win alone could have moved the player on, so the map must be the chapter that he
        // chose to repeat.
        Assert.Equal(chapter, Player.getCurMapId());
    }

    [Fact]
    public void A_salvage_pile_that_was_blown_up_takes_no_second_charge_after_a_restart()
    {
        Travel(MapId.Chinatown);
        Assert.True(Zone().Enabled);
        // The charge's zone sits on a child of the pile, so the pile itself is found through the
        // parent.
        The<V_Destroy_Boom_Box>().Object.Parent!.Get<V_Destroy>().deadNow();
        GoOn();
        Session.Frame();
        Assert.False(Zone().Enabled);

        static Collider Zone() => The<V_Destroy_Boom_Box>().Object.Get<Collider>();
    }

    [Fact]
    public void Monsters_that_were_killed_before_the_player_quit_do_not_come_again()
    {
        Begin(monsters: 4);
        // The list is copied first, because felling a monster changes who is living.
        foreach (var monster in TestPlayer.Living.Take(3).ToList())
            Blow.Fells(monster);
        Session.Run(1);
        GoOn();
        Begin(monsters: 4);
        // The area plans 4 again, but 3 deaths are remembered, so 4 - 3 = 1 monster comes. Its
        // death must end the fight.
        Blow.Fells(Assert.Single(TestPlayer.Living));
        Session.Run(1);
        Assert.True(Fight.IsOver);
    }

    [Fact]
    public void Monsters_that_were_killed_upstairs_in_a_house_do_not_come_again()
    {
        EnterProvingGround(Chapter, "ways");
        // This map also has monsters outside, so the test waits for the one that is in a room.
        Tester.PlayUntil(() => TestPlayer.Living.Any(monster => monster.isInRoom));
        Blow.Fells(TestPlayer.Living.Single(monster => monster.isInRoom));
        Session.Run(0.3f);
        GoOn();
        Assert.True(The<SpawnArea>().IsOver);
    }

    [Fact]
    public void Things_collected_before_the_player_quit_still_count_and_are_paid_once()
    {
        var quests = Player.MapQuest;
        var (full, half) = (quests.Collections[0], quests.Collections[1]);
        quests.check_map_quest_pro(full.Key, full.Target);
        // One short of the target: after going on, a single further piece must complete it.
        quests.check_map_quest_pro(half.Key, half.Target - 1);
        GoOn();
        // Counted after the reload, so that only a second payment for the full collection could
        // change it.
        long coins = Player.Bag.getItemCount(ItemKey.Coins);
        quests.check_map_quest_pro(full.Key, full.Target);
        Assert.Equal(coins, Player.Bag.getItemCount(ItemKey.Coins));
        quests.check_map_quest_pro(half.Key, count: 1);
        Assert.True(half.IsPaid);
    }

    [Fact]
    public void An_ambush_waits_again_if_the_player_begins_anew_before_he_has_beaten_it()
    {
        Registry.Hero.HideFollowers();
        Tester.WalkTo(Lair);
        // The ambush has been sprung but not beaten, so starting over must leave no trace of it.
        Session.RunUntil(() => TestPlayer.Living.Any());
        ChapterStart.Enter(Chapter, Player_in_area_id.area0);
        Session.RunUntil(() => Entrance.HasArrived);
        Assert.False(ChapterTraces.Has(The<GameOverCheck>().Object));
    }

    [Fact]
    public void A_chapter_counts_as_passed_only_when_the_player_can_leave_by_its_exit()
    {
        var exit = The<V_Go_Next_Map>();
        exit.go_map_id = MapId.Camp; // as at the exit of the second chapter
        Begin(monsters: V_Go_Next_Map.TooManyMonsters);
        // The hero stands at the exit with too many monsters alive: he stays in the chapter and it
        // does not count as passed.
        Registry.Hero.setPlayerPos(exit.Position, WhoComesAlong.All);
        Session.Run(0.5f);
        Assert.Equal((Chapter, 0), (Player.getCurMapId(), Player.MapQuest.TimesPassed));
        foreach (var monster in TestPlayer.Living.ToList())
            Blow.Fells(monster);
        // He is already at the exit, so it is touched again by hand now that the monsters are
        // dead.
        Touch(exit);
        Session.RunUntil(() => Player.MapQuest.TimesPassed == 1);
    }

    [Fact]
    public void After_the_last_chapter_is_won_it_begins_anew_with_everything_in_it()
    {
        int last = Util.ChaptersOn(Difficulty.Normal);
        EnterProvingGround(last, "house");
        WinAll();
        ChapterWin.Record(Session.World.Clock.Now);
        GoOn();
        // Going on after the last chapter leads back to the same map, but with the fight, crate
        // and bin fresh.
        Assert.Equal((last, false), (Player.getCurMapId(), Fight.IsOver || Crate.isDead || Bin.isSearchEnd));
    }

    [Fact]
    public void A_player_who_begins_the_chapter_anew_finds_everything_again()
    {
        WinAll();
        // Travelling to the chapter begins it anew, unlike GoOn, which would keep all three as
        // done.
        Travel(Chapter);
        Assert.False(Fight.IsOver || Crate.isDead || Bin.isSearchEnd);
    }

    /// <summary>
    /// Quits and resumes: loads the saved place instead of a named chapter and returns once the
    /// hero has arrived. Objects found before the call must be looked up again.
    /// </summary>
    private void GoOn()
    {
        Registry.MainScene!.loadMainMap(MapId.Resume);
        Session.RunUntil(() => Entrance.HasArrived);
    }

    /// <summary>
    /// Sets the number before the hero walks in, as his arrival starts the fight. It returns soon
    /// after the first monster appears, with 0.3 seconds for the others to follow.
    /// </summary>
    private void Begin(int monsters)
    {
        Fight.PlannedMonsters = monsters;
        Tester.WalkTo(Yard, until: () => TestPlayer.Living.Any());
        Session.Run(0.3f);
    }

    /// <summary>
    /// Leaves a trace of every kind that the tests ask about: a searched bin, a broken crate and
    /// two beaten fights. Each place gets 1.5 seconds for its monsters to come out and one more
    /// second after their death for the fight to end.
    /// </summary>
    private void WinAll()
    {
        Bin.searchNow();
        Crate.cupBoomNow();
        foreach (var place in new[] { Yard, Lair })
        {
            Tester.WalkTo(place, until: () => TestPlayer.Living.Any());
            Session.Run(1.5f);
            foreach (var monster in TestPlayer.Living.ToList())
                Blow.Fells(monster);
            Session.Run(1);
        }
        Assert.True(Fight.IsOver);
    }
}
