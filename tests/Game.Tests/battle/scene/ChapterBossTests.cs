/*
 * Checks how boss fights begin, are lost, won or left, and how a chapter ends at its exit when it
 * has no boss or the boss is already dead. Most tests travel to a chapter, start the fight through
 * WalkIn or startBossBattle, fell one side with Kill or Blow, and then run the session until the
 * game has reacted. The global Registry holds the state that they compare: who is in control,
 * which chapter was won last and how many bosses have fallen.
 */
using System.Numerics;
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public class ChapterBossTests : ModeMap
{
    private const int ChapterWithoutBoss = MapId.MillTown;

    private static PassingWords PassingWords => Registry.CurrentMap.PassingWords;

    [Theory]
    [InlineData(Difficulty.Normal, 21.7f)] // the opening ends when the boss has flown in and told the hero off
    [InlineData(Difficulty.Hard, 7.45f)]
    public void A_lost_boss_fight_begins_anew_and_can_be_won(int difficulty, float openingSeconds)
    {
        // The difficulty is set before the map is loaded, since the length of the opening depends
        // on it.
        Player.setCurDifficult(difficulty, isSaveNow: true);
        Registry.Hud.goToMap(MapId.FirstChapter, Player_in_area_id.area6);
        Session.RunUntil(() => Entrance.HasArrived);
        Registry.Hero.HideFollowers();
        Tester.WalksOn = false;
        Tester.Temper = Temper.Watches;
        var arena = The<Map_Area_Boss_Service>();
        // A boss waits for words that are still being spoken, which would lengthen the opening
        // that is measured below.
        Session.RunUntil(() => PassingWords.IsIdle);

        // The tolerance is 0.2 seconds, so 21.7 accepts 21.5 to 21.9.
        Assert.Equal(openingSeconds, WalkIn(arena), 0.2);
        Blow.FellsHero();
        Tester.PlayUntil(() => !Registry.IsPlayerDead);
        Session.RunUntil(() => Registry.OpenChoice == ChooseKind.GoOnAfterDeath);
        Tester.PlayFor(5);
        // The lost fight must leave no boss behind, and the barrier must be down, or the hero
        // could not walk in again.
        Assert.DoesNotContain(TestPlayer.Living, monster => monster.isBigBoss());
        Assert.False(arena.EnterBarrier!.Active);

        WalkIn(arena);
        // The boss is read from the arena only now, after the second entrance, because the first
        // one is gone.
        Kill(arena.boss!);
        Tester.PlayUntil(() => !arena.IsFightOn);
        Assert.Equal(MapId.FirstChapter, Registry.LastWonChapter);
    }

    [Fact]
    public void A_boss_lets_others_finish_speaking_first()
    {
        Travel(MapId.WaterWorks);
        Session.RunUntil(() => PassingWords.IsIdle);
        PassingWords.Add(
            new PassingWords.Line("老鼠，放行。", Seconds: 3),
            new PassingWords.Line("那我排老鼠后头。", Seconds: 3)
        );
        Session.RunUntil(() => Registry.Hud.SpeechText.Text == "老鼠，放行。");

        // The battle starts during the first of two lines of three seconds; the second must still
        // be shown before the boss speaks.
        The<Map_Area_Boss_Service>().startBossBattle();
        Session.RunUntil(() => Registry.Hud.SpeechText.Text == "那我排老鼠后头。");
        Session.RunUntil(() => Registry.Hud.SpeechText.Text.Contains("发现敌人"));
        Assert.True(PassingWords.IsIdle);
    }

    [Fact]
    public void A_boss_who_outlives_the_player_for_a_moment_has_to_be_fought_again()
    {
        Player.setCurDifficult(Difficulty.Hard, isSaveNow: true);
        Registry.Hud.goToMap(MapId.FirstChapter, Player_in_area_id.area6);
        Session.RunUntil(() => Entrance.HasArrived);
        var arena = The<Map_Area_Boss_Service>();
        WalkIn(arena);

        // With the revivals used up, the death cannot be undone on the spot. The hero has to die
        // first and the boss after him.
        Registry.RevivesUsed = Consts.const_cur_version_max_dead_relive;
        Registry.Hero.playDead();
        Kill(arena.boss!);
        Session.RunUntil(() => !Registry.IsPlayerDead);
        // A frame of only a quarter of a step comes right after the return to life, then a full
        // second, in which a late victory would show as a change of map.
        Session.World.Frame(Clock.StepSeconds / 4);
        Session.Run(1);
        Assert.Equal(MapId.FirstChapter, Player.getCurMapId());
    }

    [Fact]
    public void A_chapter_without_a_boss_ends_at_its_exit_and_cannot_be_resumed()
    {
        Travel(ChapterWithoutBoss);
        // Shows that progress was saved at all; otherwise the null at the end would prove nothing.
        Assert.NotNull(SaveUtil.loadLastChapterProgress());

        RemoveAllBut(spared: 0);
        The<V_Go_Next_Map>().go_next_map();
        // The map id alone is not enough, as the hero must also have arrived before the progress
        // is checked.
        Session.RunUntil(() => Player.getCurMapId() == MapId.Shelter && Entrance.HasArrived);
        Assert.Null(SaveUtil.loadLastChapterProgress());
    }

    [Fact]
    public void A_chapter_whose_boss_has_died_is_not_won_again_at_its_exit()
    {
        Travel(MapId.MinePit);
        // Taken before the win, so that the same quest can be read after the map has changed.
        var quest = PlayerAccount
            .SeasonQuests.weekPassQuestDict.Values.SelectMany(week => week)
            .First(quest => quest.Record.type == PassQuestKind.ClearChapter);
        ChapterWin.Record(Session.World.Clock.Now);
        The<V_Go_Next_Map>().go_next_map();
        Session.RunUntil(() => Entrance.HasArrived);
        // The recorded win and the exit together count once; a second win would give 2.
        Assert.Equal(1, quest.curProgress);
    }

    [Fact]
    public void Loot_on_the_floor_goes_with_a_player_who_leaves_a_chapter()
    {
        Travel(MapId.MillTown);
        // The loot is dropped 2 from the exit and the hero then moved to 5, which leaves it 3 away
        // from him. The unchanged count shows that he did not pick it up himself.
        StandBeforeExit(distance: 2);
        RemoveAllBut(spared: 0);
        int owned = Owned();
        Util.dropOneItem(Registry.HeroObject!, new CollectObj(ItemKey.FirstAidKit, 3));
        StandBeforeExit(distance: 5);
        Assert.Equal(owned, Owned());

        The<V_Go_Next_Map>().go_next_map();
        Assert.Equal(owned + 3, Owned());

        // The bag gives null for an item that it does not hold, which counts as 0 here.
        int Owned() => Player.Bag.getItem(ItemKey.FirstAidKit)?.count ?? 0;

        void StandBeforeExit(float distance)
        {
            Registry.Hero.setPlayerPos(
                The<V_Go_Next_Map>().Position - new Vector2(distance, 0),
                WhoComesAlong.Nobody
            );
            // Time for loot within reach to be picked up.
            Session.Run(1.2f);
        }
    }

    [Fact]
    public void The_banner_of_a_chapter_won_at_its_exit_is_gone_on_the_next_map()
    {
        Travel(MapId.MillTown);
        RemoveAllBut(spared: 0);
        The<V_Go_Next_Map>().go_next_map();
        // One frame is enough for the banner to appear; its x is rounded so that a tiny offset
        // from 0 does not matter.
        Session.Frame();
        Assert.Equal(
            (true, 0),
            (
                Registry.Hud.ChapterWonBanner.IsShownOrWaits,
                MathF.Round(Registry.Hud.ChapterWonBanner.Position.X)
            )
        );
        // First wait for the loading screen to appear: without this, the next wait could end at
        // once, before the map has changed.
        Session.RunUntil(() => Registry.Hud.LoadingScreen.Active);
        Session.RunUntil(() => !Registry.Hud.LoadingScreen.Active);
        Assert.False(Registry.Hud.ChapterWonBanner.IsShownOrWaits);
    }

    [Fact]
    public void An_elite_outside_a_boss_arena_does_nothing_during_the_boss_fight()
    {
        Registry.Hud.goToMap(MapId.NorthWall, Player_in_area_id.area1);
        Session.RunUntil(() => Entrance.HasArrived && Registry.InControl != Guide.Scene);
        Vector2 beforeTheArena = new(17.2f, 22.9f);
        Registry.Hero.setPlayerPos(beforeTheArena, WhoComesAlong.Nobody);
        Registry.Hero.HideFollowers();
        // The elite has to be out before the fight begins, so that the test sees it being switched
        // off.
        Session.RunUntil(() => TestPlayer.Living.Any(monster => monster.IsBossOrElite()));
        var elite = TestPlayer.Living.First(monster => monster.IsBossOrElite());
        var arena = The<Map_Area_Boss_Service>();

        WalkIn(arena);
        Assert.True(arena.EnterBarrier!.Active);
        Assert.False(elite.ai!.Enabled || elite.aimBox.Enabled);
        Kill(arena.boss!);
        Tester.PlayUntil(() => !arena.IsFightOn);
        Assert.False(arena.EnterBarrier.Active);
        // Both the elite's mind and its aim box must come back once the boss is dead.
        Tester.PlayUntil(() => elite.ai.Enabled && elite.aimBox.Enabled);

        // The save point nearest to the arena is the one that a winner is likely to touch.
        Touch(Map.AllBelow<SavePoint>().MinBy(point => Vector2.Distance(point.Position, arena.Position))!);
        Assert.Equal(0, Player.getCurAreaSavePointId()); // the player is to begin the next chapter from its start
    }

    [Fact]
    public void A_hero_who_has_left_a_fight_against_two_bosses_can_still_beat_a_single_one()
    {
        Travel(MapId.ClockStreet);
        // This fight is started and then left unfinished, so that its count of two bosses could
        // linger on the next map.
        The<Map_Area_Boss_Service>().startBossBattle();
        Session.RunUntil(() => Registry.InControl != Guide.Scene);
        Registry.ForestDayInFight = 1;
        EnterProvingGround(MapId.FirstForest, "clearing");
        Session.RunUntil(() => TestPlayer.Living.Any());
        // Compared as a difference, since earlier kills may already be counted.
        int beaten = Registry.TotalBossKills;

        Blow.Fells(TestPlayer.Living.Single());
        Assert.Equal(beaten + 1, Registry.TotalBossKills);
    }

    [Fact]
    public void A_boss_who_falls_after_the_hero_does_not_count_as_beaten()
    {
        Travel(MapId.NorthWall);
        var arena = The<Map_Area_Boss_Service>();
        arena.startBossBattle();
        var boss = arena.boss!;
        // The opening has to be over, so that this is a death in the fight itself and not during
        // the scene.
        Session.RunUntil(() => Registry.InControl != Guide.Scene);
        Registry.Hero.playDead(hasGroundUnderHim: false); // otherwise the hero would be offered a revival on the spot
        Session.Run(1);
        Blow.Fells(boss);
        Session.RunUntil(() => !Registry.IsPlayerDead);

        arena.checkBossEnd(); // the game calls this method again and again
        // The player stays in this chapter, as a recorded win would have sent him to another map.
        Assert.Equal(MapId.NorthWall, Player.getCurMapId());
    }

    [Fact]
    public void A_boss_who_falls_during_his_opening_words_stays_beaten()
    {
        Travel(MapId.NorthWall);
        var arena = The<Map_Area_Boss_Service>();
        arena.startBossBattle();
        // One second in, the opening scene still has control, so the boss falls before the fight
        // proper.
        Session.Run(1);
        Blow.Fells(arena.boss!);
        Session.RunUntil(() => Registry.InControl != Guide.Scene);
        Assert.True(Registry.IsChapterWonOrBossEntering); // otherwise the next area that the hero touches would be saved as his place in the next chapter
        // The music must be that of the area entered last and not the boss's.
        Assert.Equal(
            Registry.AreaEnteredLast!.Get<EnterAreaSetNormal>().music_key,
            Session.World.Sounds.MusicName
        );
    }

    [Fact]
    public void The_gate_of_an_arena_does_not_shut_the_heros_pet_out()
    {
        Registry.Hud.goToMap(MapId.NorthWall, Player_in_area_id.area1);
        Session.RunUntil(() => Entrance.HasArrived && Registry.InControl != Guide.Scene);
        var arena = The<Map_Area_Boss_Service>();

        Vector2 behindItsGate = new(22.8f, 22.9f);
        const float farWall = 32;
        // Nobody comes along, so the pet starts on the wrong side of the gate and has to be
        // brought in by the fight.
        Registry.Hero.setPlayerPos(behindItsGate, WhoComesAlong.Nobody);
        Session.RunUntil(() => arena.IsFightOn);
        // The pet must stand between the gate and the far wall at x = 32.
        Assert.InRange(PetSlots.Pet(number: 1)!.Position.X, arena.EnterBarrier!.Position.X, farWall);
    }

    /// <summary>
    /// Names the boss as his own attacker, so the blow does not come from the hero, unlike the one
    /// in Blow.Fells. The damage equals his full health.
    /// </summary>
    private static void Kill(V_Monster boss) =>
        boss.hurtNow(
            attacker: boss.Object,
            new DamageObj(HitKind.Plain, boss.Stats.maxHp),
            withoutStagger: true
        );

    /// <summary>
    /// Puts the hero in the middle of the arena's collider and returns the seconds from the start
    /// of the fight until the opening scene gives up control. On the way it checks that the window
    /// keys are hidden during the scene and back after it. Callers may ignore the result, but the
    /// fight proper has begun when it returns.
    /// </summary>
    private float WalkIn(Map_Area_Boss_Service arena)
    {
        Session.Run(1);
        Registry.Hero.setPlayerPos(
            arena.Object.ToWorld.Translation + arena.Object.Get<Collider>().Offset,
            WhoComesAlong.Nobody
        );
        Session.RunUntil(() => arena.IsFightOn);
        float begun = Session.World.Clock.Now;
        var keys = Registry.Hud.WindowKeys.Get<Widget>();
        Assert.Equal(0, keys.Alpha);
        Session.RunUntil(() => Registry.InControl != Guide.Scene);
        Assert.Equal(1, keys.Alpha);
        return Session.World.Clock.Now - begun;
    }
}
