/*
 * Plays the first chapter with an automatic player in a simulated session and checks that progress
 * survives deaths, restarts, pauses and wrong saved places. Each test steers the game through
 * `_tester` or `_session`, notes some state of `Player`, lets something happen and compares the
 * state again. `Restart` replaces the tester along with restarting the session, so helpers read
 * the field anew and keep no copy of it. `AssertHeWalks` is the closing check of several tests:
 * the hero is under control again and not stuck. xUnit builds a new instance for each case, so the
 * constructor and `Dispose` frame one case.
 */
using System.Numerics;
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public sealed class FirstChapterTests : IDisposable
{
    private readonly Session _session = new();
    /// <summary>
    /// Not readonly, because a restart needs a new tester.
    /// </summary>
    private TestPlayer _tester;

    public FirstChapterTests()
    {
        _tester = new(_session);
        Util.MarkAsHappened("m999_shown_round"); // otherwise the tour of the shelter would hold up a hero whom the test brings there
    }

    public void Dispose() => _session.Dispose();

    private PlayerObj Player => _session.Player;
    private static Vector2 Feet => Registry.Hero.getFootPos();
    /// <summary>
    /// Turns true as soon as another map scene is registered, which may be before the hero has
    /// arrived there. `PlayToTheEnd` therefore waits for `Entrance.HasArrived` as well.
    /// </summary>
    private static bool HasLeft => Registry.MapScene != MapScenes.Of(MapId.FirstChapter);

    /// <summary>Bullets are left out, since they aren't saved at once.</summary>
    private string Belongings =>
        $"level {Player.curLevel}, {Player.TotalExperience} experience, "
        + string.Join(
            ' ',
            Player
                .Bag.Items.Where(item => item.Record.type != ItemKind.Bullets && item.count > 0)
                .Select(item => $"{item.Key}x{item.count}")
                .Order()
        );

    private void Restart()
    {
        _session.Restart();
        _tester = new(_session);
    }

    /// <summary>
    /// Stops either on arrival in another map or at the seventh death, so that a hopeless fight
    /// can't go on for ever. Only the assertion tells the two endings apart.
    /// </summary>
    private void PlayToTheEnd()
    {
        _tester.Dodges = true;
        _tester.PlayUntil(() => (HasLeft && Entrance.HasArrived) || _tester.Deaths > 6);
        Assert.True(HasLeft, $"he dies again and again at {Feet}");
    }

    private void AssertHeWalks()
    {
        _tester.WalksOn = false;
        _tester.PlayFor(8);
        // Death, a scene, a map change or a fight could hold the hero or push him about, and the
        // measurement below would then say nothing about the keys.
        _tester.PlayUntil(() =>
            !Registry.IsPlayerDead
            && Registry.InControl != Guide.Scene
            && !Registry.IsMapChanging
            && !TestPlayer.Living.Any()
        );
        var from = Feet;
        // The hero can stand a little nearer to small things than any path leads
        Assert.True(
            Vector2.Distance(from, _session.World.Paths.Nearest(from)) < 0.25f,
            $"he stands in a wall at {from}"
        );
        // One free direction is enough, since `Any` stops at the first key that works. Distances
        // are measured from the starting point and not from the place that the previous key led
        // to.
        Assert.True(
            new[] { Key.W, Key.A, Key.S, Key.D }.Any(way =>
            {
                _session.Press(way, seconds: 0.3f);
                return Vector2.Distance(from, Feet) > 0.2f;
            }),
            $"he can't move at {from}"
        );
    }

    [Fact]
    public void The_first_chapter_can_be_won_and_a_restart_keeps_what_was_gained()
    {
        _tester.PlayUntil(() => Player.curLevel >= 3);
        // Guarantees that at least one death is part of the run, which the count of deaths asserts
        // at the end.
        Blow.FellsHero();
        PlayToTheEnd();
        Assert.True(_tester.Deaths > 0);
        Assert.Equal(2, Player.Reached.Chapter);
        Assert.False(Util.HasNeverHappened("m1_blade"), "he hasn't found the lent sword");
        Assert.Equal(ItemKey.FirstBlade, Player.Weapons.Slots[EquipType.Melee]!.Item.Key);

        // `Belongings` is built into a string here, so the later restart can't change the noted
        // value. The tuples are compared by value.
        var before = (Belongings, Player.getCurMapId(), Player.Reached.Chapter);
        Restart();
        Assert.Equal(before, (Belongings, Player.getCurMapId(), Player.Reached.Chapter));
    }

    [Fact]
    public void Closing_the_game_in_the_middle_of_a_fight_costs_nothing()
    {
        // At least three living monsters make sure that the restart really interrupts a fight.
        _tester.PlayUntil(() => Player.curLevel >= 2 && TestPlayer.Living.Count() > 2);
        V_Collect.TakeAllDrops(); // otherwise the drops would come to the hero after the restart
        string before = Belongings;
        Restart();
        Assert.Equal(before, Belongings);
        AssertHeWalks();
    }

    [Fact]
    public void The_borrowed_sword_runs_out_only_after_the_bosss_last_words()
    {
        // The area has to be saved at once, because the restart that follows is meant to begin
        // there.
        Player.setCurAreaId(Player_in_area_id.area6, isSaveNow: true);
        Restart();
        _tester.PlayUntil(() => Registry.Hud.BossHealthBar.Active);
        Player.Bag.Gain(new CollectObj(V_Gameing_UI_Root.TutorialWeapon, 1), PlayerItemListObj.NotInServerLog);
        Player.Weapons.changeOneWeapon(Player.Bag.getItem(V_Gameing_UI_Root.TutorialWeapon)!);
        Blow.Fells(TestPlayer.Living.First(monster => monster.isBigBoss()));

        var hud = Registry.Hud;
        // Two waits in a row prove the order: when the speech appears, the message about the empty
        // sword must not be on the screen yet, and only then is it waited for.
        _session.RunUntil(() => hud.SpeechText.Text.Contains("它给我打了个准点"));
        Assert.DoesNotContain("光剑", hud.ErrorText.Text);
        _session.RunUntil(() => hud.ErrorText.Text.Contains("光剑没电了"));
        Assert.False(Registry.CurrentMap.PassingWords.AreOfFallenBoss);
    }

    [Fact]
    public void A_hero_who_falls_with_the_boss_can_still_win_and_skips_no_chapter()
    {
        Player.setCurAreaId(Player_in_area_id.area6, isSaveNow: true);
        Restart();
        _tester.PlayUntil(() => Registry.Hud.BossHealthBar.Active);
        var boss = TestPlayer.Living.First(monster => monster.isBigBoss());
        // No time passes between the two blows, so hero and boss are dead together. The assertion
        // after them confirms this starting point.
        Blow.FellsHero();
        Blow.Fells(boss);
        Assert.True(Registry.IsPlayerDead && boss.isDead);
        _tester.PlayUntil(() => !Registry.IsPlayerDead);
        Assert.Equal(1, Player.Reached.Chapter);
        // The boss has to be met a second time, and the living one is looked up again because
        // `boss` still refers to the dead one.
        _tester.PlayUntil(() => Registry.Hud.BossHealthBar.Active);
        Blow.Fells(TestPlayer.Living.First(monster => monster.isBigBoss()));
        PlayToTheEnd();
        Assert.Equal(2, Player.Reached.Chapter);
        AssertHeWalks();
    }

    [Theory]
    [InlineData(true, true)]
    [InlineData(true, false)]
    [InlineData(false, true)]
    [InlineData(false, false)]
    public void A_hero_who_dies_as_a_journey_or_a_story_begins_can_walk_again(bool isJourney, bool diesFirst)
    {
        const int Conversation = 3;
        _tester.PlayUntil(() => Player.curLevel >= 2);
        // The blow falls directly before or directly after the call, with no frame in between, so
        // both orders within one moment are covered.
        if (diesFirst)
            Blow.FellsHero();
        if (isJourney)
            Registry.Hud.goToMap(MapId.Shelter, Player_in_area_id.area0);
        else
            Registry.Hud.playStory(Conversation);
        if (!diesFirst)
            Blow.FellsHero();
        AssertHeWalks();
    }

    [Fact]
    public void Poison_does_not_hurt_while_the_game_is_paused()
    {
        _tester.PlayFor(5);
        Player.addBuff(new BuffObj(BuffKey.Poison, seconds: 30));
        long whole = Player.Health;
        // Waiting for the first loss of health proves that the poison works at all. Without it,
        // the unchanged health during the pause would mean nothing.
        _session.RunUntil(() => Player.Health < whole);
        _session.Back();
        _session.Run(0.3f);
        long paused = Player.Health;
        // The pause lasts longer than the 30 seconds of the poison. If its time ran on meanwhile,
        // the poison would be over and the last wait could not see any further loss.
        _session.Run(40);
        Assert.Equal(paused, Player.Health);
        _session.Back();
        _session.RunUntil(() => Player.Health < paused);
    }

    [Theory]
    [InlineData(MapId.FirstChapter, Player_in_area_id.area9, 0)]
    [InlineData(MapId.FirstChapter, Player_in_area_id.area1, 9)]
    [InlineData(48, Player_in_area_id.area2, 1)]
    public void A_player_whose_saved_place_does_not_exist_begins_at_one_that_does(
        int map,
        Player_in_area_id area,
        int savePoint
    )
    {
        Player.setCurMapId(map);
        Player.setCurAreaId(area, isSaveNow: false);
        Player.setCurAreaSavePointId(savePoint);
        Restart();
        // Only the case with area9 expects a reported error. The other two wrong places must lead
        // to a walking hero without this expectation.
        if (area == Player_in_area_id.area9)
            _session.ExpectError("no area");
        AssertHeWalks();
    }
}
