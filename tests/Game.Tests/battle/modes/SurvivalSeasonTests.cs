/*
 * Tests the survival season, whose pier has the map number SurvivalBase and whose islands follow
 * from + 1 on. A test opens its own Session, which is disposed at the end, and reaches the place
 * either by walking a named way or by calling goToMap. After a change of map it waits for
 * Entrance.HasArrived before it acts or checks. The central rule is that the bag and the weapons
 * of the islands are kept apart from those at home. Other tests deal with fights, held keys and
 * the change of season.
 */
using System.Numerics;
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public sealed class SurvivalSeasonTests
{
    /// <summary>
    /// The season ends at the midnight after LastDay; FirstKeys is the number of keys with which
    /// the next one starts.
    /// </summary>
    private const int LastDay = 20,
        FirstKeys = 4;

    [Fact]
    public void What_a_sweep_finds_stays_on_the_islands()
    {
        var way = Ways.Find("survival.late")!;
        using var session = new Session(way.Setup);
        way.Walk(session);
        var (home, islands) = (session.Player.Bag, session.Player.SurvivalBag);
        // A copy of keys and counts, so that it keeps the state from before the sweep even if the
        // bag changes.
        var owned = home.Items.Select(item => (item.Key, item.count)).ToArray();

        session.Tap("chapter_btn_arr[0]");
        session.Tap("twiceOkBtn");
        Assert.Equal(owned, home.Items.Select(item => (item.Key, item.count)));
        // The finds must be in the islands' bag, while the bag at home stays exactly as it was.
        Assert.Contains(islands.Items, item => item.Key.Contains("_40_"));
        Assert.Contains(islands.Items, item => item is { Key: ItemKey.HandgunBullets, count: >= 20 });
    }

    [Fact]
    public void The_clock_of_the_last_island_runs_until_its_boss_has_fallen()
    {
        var way = Ways.Find("survival.last")!;
        using var session = new Session(way.Setup);
        way.Walk(session);
        // The buttons count from zero, so index 9 opens island 10.
        session.Tap("chapter_btn_arr[9]");
        session.Tap("twiceOkBtn");
        session.RunUntil(() => Registry.SurvivalIsland == 10 && Entrance.HasArrived);
        session.Run(1);
        // The fight is started directly, which saves the walk to its area.
        Registry.CurrentMap.Object.AllBelow<SpawnArea>().First(fight => fight.IsSwitchedOn).eventStart();
        session.RunUntil(() => TestPlayer.Living.Any());
        Assert.True(session.IsShown("map_time_label") && session.IsShown("uiBossHp"));

        // The loop runs over a copy, because the living monsters change while the bosses fall.
        foreach (var boss in TestPlayer.Living.ToList())
            boss.hurtNow(attacker: boss.Object, new(HitKind.Plain, boss.Stats.maxHp), withoutStagger: true);
        session.Run(1);
        Assert.False(session.IsShown("map_time_label") || session.IsShown("uiBossHp"));
        Assert.True(session.IsShown("chapterWonBg"));
    }

    /// <summary>
    /// The ninth island isn't tested: it consists of ledges that only ropes join, and each ledge has a fight.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    [InlineData(6)]
    [InlineData(7)]
    [InlineData(8)]
    public void On_an_island_even_the_shortest_way_to_the_exit_leads_through_a_fight(int island)
    {
        // The hero is moved in steps of this length. The inner loop stops when a corner is no
        // farther away than one step, so he can't jump back and forth across it.
        const float Pace = 0.2f;
        using var session = new Session(Account.Late);
        Registry.Hud.goToMap(MapId.SurvivalBase + island, Player_in_area_id.area0);
        session.RunUntil(() => Registry.SurvivalIsland == island && Entrance.HasArrived);
        session.Run(1);
        var (hero, exit) = (Registry.Hero, V_Go_Next_Map.OfMap!);
        var fights = Registry.CurrentMap.Object.AllBelow<SpawnArea>().ToList();
        var way = new List<Vector2>();
        // Fills the list with the corners of the way from the hero's feet to the exit. If none is
        // found, the test fails here and not in the walk.
        Assert.True(
            session.World.Paths.GroundAt(hero.getFootPos())!.Find(hero.getFootPos(), exit.Position, way)
        );

        var met = new List<string>();
        foreach (var corner in way)
            while (Vector2.Distance(hero.Position, corner) > Pace && Registry.SurvivalIsland == island)
            {
                hero.setPlayerPos(
                    hero.Position + Vector2.Normalize(corner - hero.Position) * Pace,
                    WhoComesAlong.All
                );
                // Health is refilled at each step, so the monsters that he wakes can't end the
                // walk before the exit.
                session.Player.Health = session.Player.maxHp;
                session.Run(2 * Clock.StepSeconds);
                // Collects the names of the fights that have spawned something so far, each name
                // once. ToList evaluates this now; left lazy, the counts would be read at the end,
                // when the map may be gone.
                met = met.Union(
                        fights.Where(fight => fight.hasSpawnCount > 0).Select(fight => fight.Object.Name)
                    )
                    .ToList();
            }
        Assert.Contains(met, name => name.StartsWith("little_boss"));
        // More than two means at least three fights with different names; the message lists those
        // that were met.
        Assert.True(met.Count > 2, string.Join(" ", met));
    }

    [Fact]
    public void A_bandage_that_the_player_uses_on_the_islands_is_gone()
    {
        var way = Ways.Find("survival_bag")!;
        using var session = new Session(way.Setup);
        way.Walk(session);
        Bandages()!.count = 2;
        session.Tap("TAB_ARR[0]");
        session.Tap("UI_BagItem[0]");
        // Two bandages are used one after the other, leaving 1 and then 0. Health is set to 1
        // before each use so that there is something to heal, and three seconds pass before the
        // next.
        for (int left = 1; left >= 0; left--)
        {
            session.Player.Health = 1;
            session.Tap("itemInfoUseBtn");
            Assert.Equal(left, Bandages()?.count ?? 0);
            session.Run(3);
        }
        // With the last bandage its cell must vanish as well. The restart then shows that the use
        // was saved.
        Assert.Equal((false, false), (session.IsShown("UI_BagItem[0]"), session.IsShown("UI_FOOD_btn")));
        session.Restart();
        Assert.Null(Bandages());

        // Looks into the bag anew at each call and gives null when no bandage is left, which the
        // loop counts as 0.
        CollectObj? Bandages() => session.Player.SurvivalBag.Items.Find(item => item.Key == ItemKey.Bandage);
    }

    [Fact]
    public void The_way_home_lights_up_when_the_elite_has_fallen()
    {
        using var session = new Session(Account.Late);
        Registry.Hud.goToMap(MapId.SurvivalBase + 4, Player_in_area_id.area0);
        session.RunUntil(() => Registry.SurvivalIsland == 4 && Entrance.HasArrived);
        session.Run(5);
        var map = Registry.CurrentMap.Object;
        var light = map.FindBelow<WayLight>()!.Object.Get<Effect>();
        Assert.Equal((0, false), (Rounds(), light.Enabled));

        // The pattern fits a chest that holds this one entry and nothing else, so the 30 rounds
        // have a known source.
        map.AllBelow<V_Search>().First(chest => chest.holds is [$"{ItemKey.RifleBullets}*30"]).searchNow();
        map.AllBelow<SpawnArea>().First(fight => fight.Object.Name.Contains("little_boss")).eventStart();
        session.RunUntil(() => TestPlayer.Living.Any());
        foreach (var elite in TestPlayer.Living.ToList())
            elite.hurtNow(attacker: elite.Object, new(HitKind.Plain, elite.Stats.maxHp), withoutStagger: true);
        session.Run(4);
        // At least 30, so further bullets from the fight don't break the test.
        Assert.True(Rounds() >= 30 && light.Enabled);

        int Rounds() =>
            session.Player.SurvivalBag.Items.Find(item => item.Key == ItemKey.RifleBullets)?.count ?? 0;
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_key_held_down_since_the_island_does_not_move_the_hero_on_the_pier(bool hasFallen)
    {
        using var session = new Session(Account.Late);
        Registry.Hud.goToMap(MapId.SurvivalBase + 1, Player_in_area_id.area0);
        session.RunUntil(() => Registry.SurvivalIsland == 1 && Entrance.HasArrived);
        // The key is pressed here and stays down through the change of map; it is released only
        // after the checks on the pier.
        session.World.Input.Press(Key.S);
        session.Run(1);
        if (hasFallen)
            Registry.Hero.playDead();
        else
            V_Go_Next_Map.OfMap!.Get<V_Go_Next_Map>().go_next_map();
        session.RunUntil(() => session.Player.getCurMapId() == MapId.SurvivalBase && Entrance.HasArrived);
        // Four seconds let the arrival come to rest. During the next one the hero must not move at
        // all, even though the key is still down.
        session.Run(4);
        var landing = Registry.Hero.Position;
        session.Run(1);
        Assert.Equal((MapId.SurvivalBase, landing), (session.Player.getCurMapId(), Registry.Hero.Position));

        // A fresh press must move him down again, which shows that the held key was ignored and
        // the controls weren't simply dead.
        session.World.Input.Release(Key.S);
        session.Press(Key.S, seconds: 0.3f);
        Assert.True(Registry.Hero.Position.Y < landing.Y);
    }

    [Fact]
    public void A_fallen_hero_cannot_open_his_bag()
    {
        using var session = new Session(Account.Late);
        Registry.Hud.goToMap(MapId.SurvivalBase + 1, Player_in_area_id.area0);
        // The test also waits until the opening scene gives up control, so that the key press in
        // the first round can reach the game.
        session.RunUntil(() =>
            Registry.SurvivalIsland == 1 && Entrance.HasArrived && Registry.InControl != Guide.Scene
        );
        // The living hero comes first, because his fall isn't undone. That round proves that the
        // key opens the bag; after the fall and another press, the window must not be shown.
        foreach (bool hasFallen in (bool[])[false, true])
        {
            if (hasFallen)
                Registry.Hero.playDead();
            session.Run(0.5f);
            session.Press(Key.B, seconds: 0.1f);
            session.Run(0.5f);
            Assert.Equal(!hasFallen, UIManager.IsShowAndActive(PopUp_Live_Bag_UI.UIInfo()));
        }
    }

    [Fact]
    public void Research_still_lowers_the_shelters_cost_if_the_shelter_rose_while_the_player_was_on_the_islands()
    {
        using var session = new Session(Account.Late);
        Travel(MapId.SurvivalBase);
        // The shelter rises while the player is away, so its new cost has to be worked out with
        // the research on the way home.
        Registry.Account.RaiseShelter();
        Travel(MapId.Shelter);
        // The cost after a restart serves as the measure: if the return had left the research out,
        // the two numbers would differ.
        int need = Registry.Account.ShelterRecord!.need_food;
        session.Restart();
        Assert.Equal(Registry.Account.ShelterRecord!.need_food, need);

        void Travel(int map)
        {
            Registry.Hud.goToMap(map, Player_in_area_id.area0);
            session.RunUntil(() => session.Player.getCurMapId() == map && Entrance.HasArrived);
        }
    }

    [Fact]
    public void Supplies_won_for_home_appear_on_the_quick_keys_only_at_home()
    {
        using var session = new Session(Account.Late);
        var (player, hud) = (session.Player, Registry.Hud);
        hud.goToMap(MapId.SurvivalBase, Player_in_area_id.area0);
        session.RunUntil(() => Registry.IsInSurvival && Entrance.HasArrived);
        // The supplies go into the bag at home while the hero stands on the pier. The quick keys
        // there must take no notice of them.
        foreach (var supply in new[] { player.HealingItem!, player.ChosenFood!, player.ChosenDrink! })
            player.Bag.Gain(new(supply.Key, 5), PlayerItemListObj.NotInServerLog);
        Assert.Equal(
            (V_Gameing_UI_Root.HealsFree, false, false),
            (hud.Q_num.Text, hud.UI_FOOD_btn.Active, hud.UI_WATER_btn.Active)
        );

        hud.goToMap(MapId.Shelter, Player_in_area_id.area0);
        session.RunUntil(() => !Registry.IsInSurvival && Entrance.HasArrived);
        // At home the same keys show the whole stock: 2 owned before and 5 gained would read x7.
        Assert.Equal(
            ($"x{player.HealingItem!.count}", $"x{player.ChosenFood!.count}", true),
            (hud.Q_num.Text, hud.UI_FOOD_num.Text, hud.UI_WATER_btn.Active)
        );
    }

    [Fact]
    public void On_the_islands_the_hero_holds_the_blade_that_he_got_there()
    {
        var way = Ways.Find("survival.last")!;
        using var session = new Session(way.Setup);
        way.Walk(session);
        var blade = session.Player.SurvivalWeapons.Slots[EquipType.Melee]!.Item.Record;
        // The picture in the hero's hand must be that of the blade from the islands' own slots,
        // not of the one he wears at home.
        Assert.Equal(
            ItemPictures.InHand(blade.imgId),
            Registry.Hero.handAnim!.GivenArt(HandTemplates.PartFor(blade.pb_key))
        );
    }

    [Fact]
    public void No_follower_or_pet_comes_along_to_the_islands()
    {
        using var session = new Session(Account.Late);
        // The shelter comes last in the same session, so the test also shows that the companions
        // return.
        foreach (int map in (int[])[MapId.SurvivalBase, MapId.SurvivalBase + 1, MapId.Shelter])
        {
            Registry.Hud.goToMap(map, Player_in_area_id.area0);
            session.RunUntil(() => session.Player.getCurMapId() == map && Entrance.HasArrived);
            session.Run(3);
            SceneObject?[] company = [Registry.FollowerObject, Registry.PetObject];
            // Follower and pet must exist on the islands too, but switched off; a missing object
            // would fail the test.
            Assert.All(company, one => Assert.Equal(map == MapId.Shelter, one!.ActiveInHierarchy));
        }
    }

    /// <param name="beginsAtOnce">
    /// True on the pier (island 0); on an island the next season waits until the player is back.
    /// </param>
    [Theory]
    [InlineData(0, true)]
    [InlineData(1, false)]
    public void The_end_of_a_season_takes_no_weapon_while_the_hero_is_on_an_island(
        int island,
        bool beginsAtOnce
    )
    {
        // The session starts on the season's last day with better gear put on, so that the loss of
        // the weapon can be seen as a change of its key.
        using var session = new Session(
            new SessionSetup
            {
                Account = Account.Late,
                Day = LastDay,
                Prepare = static player => Ways.WearFinds(player, gearLevel: 10, rarity: Rarity.Blue),
            }
        );
        Travel(MapId.SurvivalBase + island);
        string found = Held();
        if (beginsAtOnce)
            Registry.MilestonesWindow!.OnOpenNpcQuest(GiverKind.Survival);
        Assert.Equal(beginsAtOnce, Registry.MilestonesWindow!.npc_quest_main.Active);
        // Skips exactly to the next midnight of the server: at 15:00 that is nine hours.
        session.Skip(session.Server.Now.Date.AddDays(1) - session.Server.Now);
        MyHttpUtil.getServerTime(succeeded: null); // any reply sets the game's clock to the server's
        session.Run(5);
        // On the pier the weapon must have changed by now; on the island it must still be the one
        // found. The quest window has to be closed in both cases.
        Assert.Equal(beginsAtOnce, found != Held());
        Assert.False(Registry.MilestonesWindow.npc_quest_main.Active);

        // Coming to the pier starts the new season for the player who was on the island; from here
        // on both cases must have the same result.
        Travel(MapId.SurvivalBase);
        Assert.NotEqual(found, Held());
        Assert.Equal((2, FirstKeys), (Registry.Account.SurvivalSeason, Registry.Account.SurvivalKeys));
        Assert.False(Registry.Hud.HandgunKey.Active);

        string Held() => session.Player.Weapons.InHand!.Item.Key;

        void Travel(int map)
        {
            Registry.Hud.goToMap(map, Player_in_area_id.area0);
            session.RunUntil(() => Registry.IsInSurvival && Entrance.HasArrived);
            session.Run(3);
        }
    }
}
