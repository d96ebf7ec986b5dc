/*
 * Plays the first chapter's foundry from chosen areas and save points: floors over the melt, waves
 * of monsters, a lift, carts, a helper and the first items. BeginAt sets area and save point on
 * the player and restarts the session, which loads the map again and gets a new TestPlayer;
 * components are therefore looked up after it. Tests then play until a condition holds and check
 * area, deaths and position. Each test owns its session, and Dispose ends it.
 */
using System.Numerics;
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public sealed class FoundryTests : IDisposable
{
    /// <summary>The floors over the melt lie in a line from east to west, at this height of the map.</summary>
    private const float MiddleOfRoad = 16.5f;

    private readonly Session _session = new(Account.Camp with { Map = MapId.FirstChapter, Chapter = 1 });
    /// <summary>
    /// Not readonly, because Restart replaces it; a player made for the session before a restart is
    /// not used after it.
    /// </summary>
    private TestPlayer _tester;

    public FoundryTests() => _tester = new(_session);

    public void Dispose() => _session.Dispose();

    private PlayerObj Player => _session.Player;
    private static Button PauseKey => Registry.Hud.PauseKey.Get<Button>();

    private static IEnumerable<T> All<T>()
        where T : Component => Registry.CurrentMap.Object.AllBelow<T>();

    private void Restart()
    {
        _session.Restart();
        _tester = new(_session);
    }

    /// <summary>
    /// Area and save point are set before the restart, which then places the hero by them. Anything
    /// fetched from the map earlier is out of date afterwards.
    /// </summary>
    private void BeginAt(Player_in_area_id area, int savePoint = 0)
    {
        Player.setCurAreaId(area, isSaveNow: false);
        Player.setCurAreaSavePointId(savePoint);
        Restart();
    }

    private void MeetTheArcher()
    {
        BeginAt(Player_in_area_id.area1, savePoint: 1);
        // The map has two zones of this type: the one with isStart set is the meeting, the other
        // is the gate where the helper leaves.
        var meeting = All<Guide_Zhu_Zhan>().Single(zone => zone.isStart);
        _tester.WalkTo(meeting.box!.Middle, until: () => Registry.Hud.WorldMap.uiOtherPlayerListMain.Active);
        // The open list is not enough: callers tap or read its rows.
        _session.RunUntil(() => Registry.Hud.WorldMap.uiOtherPlayerItemJsList.Count > 0);
    }

    private void BeginWithTheArcher()
    {
        MeetTheArcher();
        _session.Tap("UI_OtherPlayerItem[0]/chooseBtn");
        _session.RunUntil(() => Registry.OtherPlayerObject is { Exists: true });
    }

    /// <summary>
    /// A third death also ends the play, so a hero who cannot get through fails at the assertion
    /// instead of trying on.
    /// </summary>
    private void PlayOnTo(Player_in_area_id area)
    {
        _tester.PlayUntil(() => Player.getCurAreaId() == area || _tester.Deaths > 2);
        Assert.Equal(area, Player.getCurAreaId());
    }

    [Fact]
    public void A_hero_who_runs_ahead_of_the_floors_falls_and_goes_on_from_the_pier_unasked()
    {
        BeginAt(Player_in_area_id.area3, savePoint: 1);
        var pier = Registry.Hero.Position;
        // Holds the key down instead of walking to a point, so that he runs on past the floor's
        // end until he falls.
        _session.World.Input.Press(Key.A);
        _session.RunUntil(() => Registry.IsPlayerDead, mostSeconds: 5);
        _session.World.Input.Release(Key.A);
        _session.Run(0.5f);
        Assert.True(Registry.Hero.Position.Y < pier.Y - 3);

        // After a fall he goes on without the question that follows death by a blow in the test of
        // the fight's keys.
        Assert.False(Registry.Hud.ChoiceWindow.Active);
        _session.RunUntil(() => !Registry.IsPlayerDead);
        _session.Run(1);
        Assert.True(
            Vector2.Distance(pier, Registry.Hero.Position) < 0.5f,
            $"he is at {Registry.Hero.Position}"
        );
        // The fall must be undone fully: the camera follows him again and his figure is back on
        // the layer of those who stand.
        Assert.True(_session.World.Camera.Follows && Registry.Hero.Figure.Layer == GameWorld.StandingLayer);
        PlayOnTo(Player_in_area_id.area4);
    }

    [Fact]
    public void A_hero_who_falls_at_the_burst_furnace_does_not_repeat_the_part_before_it()
    {
        BeginAt(Player_in_area_id.area3, savePoint: 1);
        var furnace = All<fly_err_event_2>().Single();
        _tester.PlayUntil(() => furnace.isStratEvent);
        _session.RunUntil(() => Registry.IsPlayerDead, mostSeconds: 10);
        _session.RunUntil(() => !Registry.IsPlayerDead);
        PlayOnTo(Player_in_area_id.area4);
        // One death in all, and the earlier failure has not been set off again: he goes on from
        // the furnace.
        Assert.Equal((1, false), (_tester.Deaths, All<fly_err_event>().Single().isStartEvent));
    }

    [Fact]
    public void The_way_arrow_waits_where_the_floor_ends()
    {
        BeginAt(Player_in_area_id.area3, savePoint: 1);
        bool IsSeen() => Registry.Hud.WayArrow is { Active: true } arrow && arrow.Get<Widget>().Alpha > 0;

        var endOfPier = new Vector2(40.6f, MiddleOfRoad);
        _tester.WalkTo(endOfPier);
        // The first floor beyond the pier; the arrow must stay hidden until this one is there to
        // step on.
        var next = All<fly_err_event>().Single().roadGroup[0].Get<M_bigPit_floor_fly_1>().dropBoxArr[0];
        _session.Run(0.1f);
        Assert.Equal((false, false), (next.Active, IsSeen()));
        _session.RunUntil(() => next.Active);
        _session.Run(0.1f);
        Assert.True(IsSeen());
    }

    [Fact]
    public void A_hero_is_revived_on_the_pier_if_the_floor_under_him_is_gone()
    {
        BeginAt(Player_in_area_id.area3, savePoint: 1);
        var pier = Registry.Hero.Position;
        _tester.PlayUntil(() => Registry.Hero.Position.X < pier.X - 5);
        Blow.FellsHero();
        _session.RunUntil(() => !Registry.Hero.Feet.Active);
        Registry.Hud.reliveByAd(isEarned: true);
        _session.Run(1);
        Assert.True(
            Vector2.Distance(pier, Registry.Hero.Position) < 0.5f,
            $"he is at {Registry.Hero.Position}"
        );
    }

    /// <summary>
    /// Both edges are X values on the middle of the road: 45.5 on the east shore, 18 on the west.
    /// </summary>
    [Theory]
    [InlineData(Player_in_area_id.area3, 45.5f)]
    [InlineData(Player_in_area_id.area4, 18)]
    public void No_hero_falls_when_he_turns_back_or_is_revived_on_a_shore(Player_in_area_id area, float edge)
    {
        BeginAt(area);
        var land = Registry.Hero.Position;
        foreach (var fight in All<SpawnArea>())
            fight.SwitchZone(isOn: false);
        _tester.WalkTo(new(edge, MiddleOfRoad));
        _tester.WalkTo(land);
        Assert.False(Registry.IsPlayerDead);
        Blow.FellsHero();
        _tester.PlayUntil(() => !Registry.IsPlayerDead);
        // Two more seconds show that he was not revived over the edge, where he would fall again.
        _session.Run(2);
        Assert.False(Registry.IsPlayerDead);
    }

    [Fact]
    public void The_floors_wait_in_a_pause()
    {
        BeginAt(Player_in_area_id.area3, savePoint: 1);
        var failure = All<fly_err_event>().Single();
        _tester.PlayUntil(() => failure.curGroupIdx == 2);
        _session.Back();
        _session.Run(20);
        // Twenty seconds pass while paused. If the groups went on meanwhile, the floors would get
        // ahead of him.
        Assert.Equal(2, failure.curGroupIdx);
        _session.Back();
        PlayOnTo(Player_in_area_id.area4);
        Assert.Equal(0, _tester.Deaths);
    }

    [Fact]
    public void Keys_of_the_fight_do_not_answer_the_question_after_a_death()
    {
        BeginAt(Player_in_area_id.area0);
        Blow.FellsHero();
        _session.RunUntil(() => Registry.Hud.ChoiceWindow.Active, mostSeconds: 5);
        _session.Run(2);
        // The buttons are copied to a list first, since a press may change the tree that is being
        // searched. Escape is left out, and no other key of theirs may close the question.
        foreach (var button in Registry.Hud.hud_main.Object.AllBelow<Button>().ToList())
        foreach (var key in button.Keys.Where(key => key != Key.Escape))
            _session.Press(key);
        Assert.True(Registry.Hud.ChoiceWindow.Active);
        _session.Press(Key.J);
        _session.RunUntil(() => !Registry.IsPlayerDead);
    }

    [Fact]
    public void The_waves_begin_anew_when_the_hero_dies_in_the_fight_with_their_boss()
    {
        BeginAt(Player_in_area_id.area4);
        var waves = All<fly_monster_event_1>().Single();
        _tester.PlayUntil(() => TestPlayer.Living.Any(monster => monster.IsBossOrElite()));
        Blow.FellsHero();
        _tester.PlayUntil(() => !Registry.IsPlayerDead);
        _session.Run(3);
        // The fight had reached its boss or elite, so index 0 means that the waves were set back.
        Assert.Equal(0, waves.curWaveIdx);
        Assert.Empty(TestPlayer.Living);
        // The floor after the last wave must be withdrawn too, or he could walk on without
        // fighting.
        Assert.DoesNotContain(
            waves.monsterPlatGroup[^1].nextStepFloor!.Get<FlyingTiles>().floorArr,
            tile => tile.Active
        );
        PlayOnTo(Player_in_area_id.area5);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_ride_that_is_cut_short_can_be_taken_again(bool byDeath)
    {
        BeginAt(Player_in_area_id.area5, savePoint: 2);
        _tester.PlayUntil(() => Registry.IsOnLift);
        _session.Run(4);
        _session.Back();
        Assert.Equal((false, false), (Registry.Hud.PauseWindow.Active, PauseKey.IsLit));
        if (byDeath)
            Blow.FellsHero();
        else
            Restart();
        PlayOnTo(Player_in_area_id.area6);
        // He must be below HeroParent again, not tied to the lift, whichever way the first ride
        // was broken off.
        Assert.Equal((false, Registry.HeroParent), (Registry.IsOnLift, Registry.Hero.Object.Parent));
        Assert.True(PauseKey.IsLit);
    }

    [Fact]
    public void Each_fight_with_an_elite_has_a_barrier_of_its_own()
    {
        var fights = All<SpawnArea>().Where(fight => fight.Object.Name.StartsWith("little_boss")).ToList();
        // Without this the loop would pass when no name matches.
        Assert.NotEmpty(fights);
        // The count must be exactly one: two would mean a shared barrier, none a fight whose
        // over_close is null.
        foreach (var fight in fights)
            // over_close is the barrier, which stands while the fight lasts
            Assert.Single(
                All<SpawnArea>(),
                other => other.over_close != null && other.over_close == fight.over_close
            );
    }

    [Fact]
    public void The_carts_take_their_lanes_in_turn_and_stop_behind_the_hero()
    {
        BeginAt(Player_in_area_id.area2, savePoint: 2);
        var race = All<carRace>().Single();
        _tester.WalkTo(race.Object.Get<Collider>().Middle, until: () => race.isStart);
        _session.Run(7.5f);
        Assert.Equal(Guide.Player, Registry.InControl);
        var carts = All<carRace_one>()
            .Where(cart => cart.IsSwitchedOn)
            .OrderByDescending(cart => cart.Position.X);
        // From greatest to smallest X the lanes go 18, 19, 20 and round to 18. The cast drops the
        // fraction, so a Y of 18.5 counts as lane 18.
        Assert.Equal([18, 19, 20, 18], carts.Select(cart => (int)cart.Position.Y));

        _tester.WalkTo(All<carRaceEnd>().Single().Object.Get<Collider>().Middle);
        _session.Run(8.1f);
        // 8.1 seconds after he reaches the end zone, the lock is up and no cart may be left
        // running.
        Assert.True(race.lockEnd.Active);
        Assert.DoesNotContain(All<carRace_one>(), cart => cart.IsSwitchedOn);
    }

    [Fact]
    public void The_helper_of_the_foundry_is_no_longer_with_the_hero_at_home()
    {
        BeginWithTheArcher();
        Assert.True(Registry.IsWithTutorialHelper);

        Registry.Hud.GoHome(HomeKind.Camp, entersAnew: true);
        _session.RunUntil(() => Hub.Here != null);
        Assert.False(Registry.IsWithTutorialHelper);
    }

    [Fact]
    public void The_helper_wears_the_coat_in_which_the_player_has_chosen_him()
    {
        MeetTheArcher();
        string[] coats = [.. Registry.Hud.WorldMap.uiOtherPlayerItemJsList.Select(row => row.figure.Kind)];
        Assert.Equal(V_OtherPlayer.CoatCount, coats.Distinct().Count());
        // The third row is chosen, because a helper who ignored the choice and took the first coat
        // would then be found out.
        _session.Tap("UI_OtherPlayerItem[2]/chooseBtn");
        _session.RunUntil(() => Registry.OtherPlayerObject != null);
        Assert.Equal(coats[2], Registry.OtherPlayerObject!.Get<Figure>().Kind);
    }

    [Fact]
    public void The_archer_fights_beside_the_hero_up_to_the_store()
    {
        BeginWithTheArcher();
        _tester.PlayUntil(() => All<fly_1_back>().Any(road => road.isStartEvent));
        _session.Run(0.1f);
        Assert.True(Vector2.Distance(Registry.OtherPlayerObject!.Position, Registry.Hero.Position) < 2);

        var gate = All<Guide_Zhu_Zhan>().Single(zone => !zone.isStart);
        // Holds both when there is no helper object and when it no longer exists.
        _tester.PlayUntil(() => Registry.OtherPlayerObject is not { Exists: true });
        Assert.True(Registry.Hero.Position.X > gate.Position.X - 1);
    }

    [Fact]
    public void A_player_who_quits_before_the_policeman_gives_him_the_gun_still_gets_one()
    {
        _tester.PlayUntil(() => Registry.Hud.isPlayingStory);
        Assert.Equal(0, Player.Bag.getItemCount(ItemKey.FirstPistol));
        // Quits while the story plays and the bag is still empty, so the gun has to be given after
        // the restart.
        Restart();
        _tester.PlayUntil(() => Player.Bag.getItemCount(ItemKey.FirstPistol) == 1);
    }

    [Fact]
    public void The_first_box_that_the_hero_breaks_holds_medicine_and_the_healing_button_is_pointed_out()
    {
        int Medicine() => Player.Bag.getItemCount(ItemKey.Bandage);
        // Puts the hero just below the box, holds Space until the box reports isShow, and returns
        // how many bandages came of it. The count is taken after the move, so that nothing gained
        // on the way is included.
        int Breaks(GuideUseQ box)
        {
            Registry.Hero.setPlayerPos(
                _session.World.Paths.Nearest(box.Position - Vector2.UnitY * 0.4f),
                WhoComesAlong.All
            );
            _session.Run(1);
            int before = Medicine();
            _session.World.Input.Press(Key.Space);
            _session.RunUntil(() => box.isShow, mostSeconds: 10);
            _session.World.Input.Release(Key.Space);
            return Medicine() - before;
        }

        var boxes = All<GuideUseQ>().ToList();
        Assert.Equal(3, Breaks(boxes[0]));
        Assert.True(Registry.Hud.HealingKeyHint.ActiveInHierarchy);
        _session.Run(5);
        Assert.False(Registry.Hud.HealingKeyHint.ActiveInHierarchy);
        Assert.All(boxes.Skip(1), box => Assert.Equal(0, Breaks(box)));

        // He loses half of his full health first, so that there is something to heal; one press
        // then uses exactly one bandage.
        Player.changeHp(-Player.maxHp / 2);
        int left = Medicine();
        _session.Press(Key.Q, seconds: 0.1f);
        Assert.Equal(left - 1, Medicine());
    }

    [Fact]
    public void Some_objects_on_a_map_appear_only_under_certain_conditions()
    {
        // Builds a small scene with objects 1 and 2 and returns the names of those left active, or
        // "gone" if the whole place was switched off. The session does not run in between, so the
        // component has to decide as it is added.
        string Shown(int type, int variant, bool hasShelter, string date = "2021-01-21")
        {
            (Player.OwnsShelter, Registry.LastServerTime) = (
                hasShelter,
                ClacUtil.strToTime(date).AddSeconds(1)
            );
            var place = _session.World.Scenes.Make("place");
            SceneObject first = new(_session.World, name: "1", place),
                second = new(_session.World, name: "2", place);
            place.Add(
                new check_show_target
                {
                    type = type,
                    sub_type = variant,
                    target_1 = first,
                    target_2 = second,
                }
            );
            return place.Active
                ? string.Concat(place.Children.Where(o => o.Active).Select(o => o.Name))
                : "gone";
        }
        Registry.gb_link_game_3 = false; // the third variant leads to another game, which may be switched off
        // An empty text means that the place stands but neither object is shown. Variant 2 of
        // OtherGame, for example, gives nothing without a shelter and object 1 with one.
        Assert.Equal(
            ["", "", "1", "2", "1", "2", "2", "", "gone"],
            [
                Shown(check_show_target.OtherGame, variant: 2, hasShelter: false),
                Shown(check_show_target.OtherGame, variant: 1, hasShelter: true),
                Shown(check_show_target.OtherGame, variant: 2, hasShelter: true),
                Shown(check_show_target.OtherGame, variant: 3, hasShelter: true),
                Shown(check_show_target.Guest, variant: 0, hasShelter: true),
                Shown(check_show_target.Guest, variant: 0, hasShelter: true, "2021-01-20"),
                Shown(check_show_target.Guest, variant: 0, hasShelter: true, "2021-02-20"),
                Shown(check_show_target.OneDifficulty, Difficulty.Normal, hasShelter: false),
                Shown(check_show_target.OneDifficulty, Difficulty.Hard, hasShelter: false),
            ]
        );
    }
}
