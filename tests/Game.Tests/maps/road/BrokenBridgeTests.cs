/*
 * Takes a hero along the broken bridge map: the drive to the toll gate, deaths in the car, the
 * road block with its explosive charge, and the fight at the gate. Begin has to be the first call
 * of a test, because it creates the session and the tester that the other helpers use. Appear then
 * sets the hero down at a place and gives the map time to react, and GetIn builds on it to start a
 * drive. Longer stretches are left to the TestPlayer, which walks or plays until a condition
 * holds.
 */
using System.Numerics;
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public sealed class BrokenBridgeTests : IDisposable
{
    /// <summary>
    /// Serves as both map and chapter number of the account, and the chapter after it is reckoned
    /// as this plus one.
    /// </summary>
    private const int Chapter = MapId.BrokenBridge;

    private static readonly Vector2 RoadBegins = new(22.4f, 78.4f);

    /// <summary>The toll gate bars the road this far east.</summary>
    private const float TollGate = 134;

    // The materials of the explosive charge, which takes three pieces of each
    private const string Herbs = "material4",
        Petrol = "material5";

    /// <summary>
    /// Filled by Begin and not by a constructor, since the tests differ in level and difficulty.
    /// Dispose relies on it too, so a test without Begin would end in a null reference.
    /// </summary>
    private Session _session = null!;
    private TestPlayer _tester = null!;

    public void Dispose() => _session.Dispose();

    private static T The<T>()
        where T : Component => Registry.CurrentMap.Object.AllBelow<T>().First();

    private void Begin(int level = 10, int difficulty = Difficulty.Normal)
    {
        _session = new(
            Account.Camp with
            {
                Level = level,
                Map = Chapter,
                Chapter = Chapter,
                Difficulty = difficulty,
            }
        );
        _tester = new(_session);
    }

    /// <summary>
    /// The half second after the jump lets the map notice the hero, for example before a key press
    /// that depends on where he stands.
    /// </summary>
    private void Appear(Vector2 at)
    {
        Registry.Hero.setPlayerPos(at, WhoComesAlong.All);
        _session.Run(0.5f);
    }

    /// <summary>
    /// Leaves the map's fights switched on, and fails the test if the key press did not put the
    /// hero into this car.
    /// </summary>
    private playerDriveCar GetIn()
    {
        var car = The<playerDriveCar>();
        Appear(car.outCarPos.Position);
        _session.Press(Key.E, seconds: 0.1f);
        Assert.Same(car, Registry.DrivenCar);
        return car;
    }

    /// <summary>
    /// Three seconds of driving take the car away from its start, so a later check that it stands
    /// there again means something.
    /// </summary>
    private void Crash()
    {
        _session.Run(3);
        Blow.FellsHero();
        _session.Run(0.2f);
    }

    /// <summary>
    /// Looks for three traces of a drive: the flag, a car that still hangs below the hero's object,
    /// and a hero left see-through.
    /// </summary>
    private static void AssertOnFoot()
    {
        Assert.False(Registry.IsDriving);
        Assert.Null(Registry.Hero.Object.FindBelow<playerDriveCar>());
        Assert.Equal(1, Registry.Hero.Figure.Tint.A);
    }

    [Fact]
    public void Loot_of_monsters_that_the_car_ran_over_comes_with_the_hero()
    {
        Begin();
        var car = GetIn();
        int herbs = _session.Player.Bag.getItemCount(Herbs);
        Util.dropOneItem(car.Object, new CollectObj(Herbs, 2));
        _session.Run(1.5f);
        // The hero is moved away after the drop, so the loot reaches the bag only if it travels
        // with him and is handed over when the drive ends.
        Registry.Hero.Position = RoadBegins + new Vector2(20, -10);
        car.driveEnd();
        Assert.Equal(herbs + 2, _session.Player.Bag.getItemCount(Herbs));
    }

    [Fact]
    public void On_the_way_to_the_car_the_hero_meets_the_farmer_and_finds_mines()
    {
        Begin(level: 5);
        // Vector2 is a value type, so this keeps the place even if the car moves.
        var car = The<playerDriveCar>().Position;
        _tester.WalkTo(car, until: () => Registry.Follower != null);
        Assert.Equal((FollowerFight_All_Pb.Farmer, false), (Registry.Follower?.Who, TestPlayer.Living.Any()));

        // With the farmer met, the fights are switched off so that the rest of the walk leads
        // straight to the car and the mines.
        foreach (var fight in Registry.CurrentMap.Object.AllBelow<SpawnArea>())
            fight.Object.Active = false;
        Assert.False(Registry.Hud.MineKey.Active);
        _tester.WalkTo(car);
        Assert.True(Registry.Hud.MineKey.Active);
    }

    [Fact]
    public void The_hero_has_to_drive_until_the_end_of_the_road()
    {
        Begin();
        Appear(RoadBegins);
        _session.Press(Key.D, seconds: 2.5f);
        // The toast tells the hero that he has to go on by car.
        Assert.Equal("必须驾驶汽车前行", Registry.Hud.ToastText.Text);
        // He started at 22.4, so 2.5 seconds of walking may bring him no further than 2.6 units
        // along the road.
        Assert.InRange(Registry.Hero.Position.X, 23, 25);

        var car = GetIn();
        _session.Run(4);
        // In the middle of the road the use key must not end the drive, and the key for getting
        // out stays hidden.
        _session.Press(Key.E, seconds: 0.1f);
        Assert.True(Registry.IsDriving);
        Assert.False(Registry.Hud.DriveKey.Active);

        _session.Run(16);
        // About 20 seconds without steering bring the car to the gate, where it has to stop at
        // most 2 units short of the barrier.
        Assert.InRange(Registry.Hero.Position.X, TollGate - 2, TollGate);
        Assert.Empty(TestPlayer.Living);
        // At the gate the key is back, and its label now offers to get out.
        Assert.Equal((true, "下车"), (Registry.Hud.DriveKey.Active, Registry.Hud.btnDriveCar_txt.Text));
        _session.Press(Key.E, seconds: 0.1f);
        _session.Run(1);
        AssertOnFoot();
        // Getting out must also undo what the drive changed in the car's size and the camera's
        // view.
        Assert.Equal(Vector2.One, car.Object.Scale);
        Assert.Equal(CameraRig.HalfHeightOnFoot, Registry.mainCamera!.HalfHeight, 0.01f);
        _tester.PlayUntil(() => _session.Player.getCurAreaId() == Player_in_area_id.area1);
    }

    [Fact]
    public void A_hero_whose_car_sticks_in_a_gap_of_the_toll_gate_walks_through_the_other()
    {
        Begin();
        var car = GetIn();
        _session.Press(Key.D, seconds: 20);
        // Holding one key wedges the car at this height, in one gap of the gate. The tester then
        // has to find the way on foot.
        Assert.InRange(car.Position.Y, 23, 23.6f);
        _session.Press(Key.E, seconds: 0.1f);
        _tester.PlayUntil(() => _session.Player.getCurAreaId() == Player_in_area_id.area1);
    }

    [Theory]
    [InlineData(Key.W)]
    [InlineData(Key.S)]
    [InlineData(Key.A)]
    public void No_steering_takes_the_car_off_the_map(Key key)
    {
        Begin();
        GetIn();
        _session.Press(key, seconds: 20);
        // While he drives, the hero's position stands for that of the car.
        Assert.True(_session.World.Paths.IsWalkable(Registry.Hero.Position));
    }

    /// <summary>Beyond the gate nothing lets the hero out of the car, and he can't defend himself.</summary>
    [Theory]
    [InlineData(3)]
    [InlineData(5)]
    [InlineData(7)]
    public void No_swerving_takes_the_car_through_the_toll_gate(int seed)
    {
        Begin();
        GetIn();
        // A fixed seed repeats the same turns in each run, so a failure can be played again.
        var random = new Random(seed);
        Key[] steering = [Key.D, Key.D, Key.S, Key.W, Key.A];
        // Key.D fills two of the five places, so the car tends onward. A turn lasts from 0.3 to
        // just under 2.3 seconds, and 60 of them give the car many tries at the gate.
        for (int turn = 0; turn < 60; turn++)
            _session.Press(steering[random.Next(steering.Length)], 0.3f + random.NextSingle() * 2);
        Assert.InRange(Registry.Hero.Position.X, 0, TollGate);
    }

    [Fact]
    public void After_a_death_in_the_car_the_car_stands_ready_again()
    {
        Begin();
        // Read before the drive, as the car's position changes with it.
        var start = The<playerDriveCar>().Position;
        var car = GetIn();
        Crash();
        // The death itself does not end the drive: the hero is still in the car until he comes
        // back to life.
        Assert.True(Registry.IsDriving && car.deadLiZi.Active);

        _tester.PlayUntil(() => !Registry.IsPlayerDead && Registry.InControl != Guide.Scene);
        AssertOnFoot();
        Assert.True(Vector2.Distance(start, car.Position) < 0.01f);
        _session.Run(1);
        GetIn();
    }

    [Fact]
    public void A_death_that_sends_the_hero_home_leaves_the_wreck_behind()
    {
        Begin(level: 30);
        // Without stamina the death leads to the camp instead of back onto this map, which is the
        // case under test.
        Registry.Stamina = 0;
        GetIn();
        Crash();
        _tester.PlayUntil(() => _session.Player.getCurMapId() == MapId.Camp && Entrance.HasArrived);
        AssertOnFoot();
        _session.Run(3);
        // On the camp map the HUD has to be fully visible again, although the drive was broken off
        // by the change of maps.
        Assert.Equal(1, Registry.Hud.hud_main.Alpha);
    }

    [Fact]
    public void An_explosive_charge_removes_the_road_block()
    {
        Begin();
        Session.MakeUnopened(System_Name_All.make);
        var bag = _session.Player.Bag;
        // Removes charges that the account may already own. The count is null if there are none,
        // and then 0 are spent.
        bag.Spend(ItemKey.DismantlingKit, bag.getItem(ItemKey.DismantlingKit)?.count ?? 0);
        var block = The<Map_2_LuZhang>();
        var before = block.Position + new Vector2(0, 0.7f);
        Appear(before);
        // Standing at the block is what opens crafting, which was closed above.
        Assert.True(SaveUtil.IsFacilityOpen(System_Name_All.make));
        _session.Press(Key.S, seconds: 9);
        Assert.StartsWith("附近收集材料", Registry.Hud.ToastText.Text);
        Assert.False(Registry.Hud.DetonateKey.Active);
        // Nine seconds of walking against the block must not bring the hero past it.
        Assert.True(Registry.Hero.Position.Y > block.Position.Y);

        // A press of the use key without an explosive charge must not spoil the next press
        Registry.IsDetonatePressed = true;
        // One frame lets the game use up the early press before the charge is in the bag.
        _session.Frame();
        StoryCues.Give(ItemKey.DismantlingKit);
        Appear(before);
        _session.Press(Key.E, seconds: 0.1f);
        const float untilItIsGone = 1.6f;
        // Checks both sides of the moment: the block still stands 1.3 seconds after the press and
        // is gone at 1.7.
        _session.Run(untilItIsGone - 0.3f);
        Assert.True(block.IsSwitchedOn);
        _session.Run(0.4f);
        Assert.False(block.IsSwitchedOn);
        Assert.Null(bag.getItem(ItemKey.DismantlingKit));
        _tester.WalkTo(The<V_Go_Next_Map>().Position);
        _tester.PlayUntil(() => _session.Player.getCurMapId() != Chapter);
        // The chapter counts as won: the achievement's next aim is the chapter after it
        Assert.Equal(
            Chapter + 1,
            _session.Player.Achievements.getAchieveCurInfoByType(AchieveKind.Chapters).curLevel
        );
    }

    [Fact]
    public void A_hero_who_crafts_the_charge_at_the_block_can_set_it_at_once()
    {
        Begin();
        var bag = _session.Player.Bag;
        bag.Spend(ItemKey.DismantlingKit, bag.getItem(ItemKey.DismantlingKit)?.count ?? 0);
        var block = The<Map_2_LuZhang>();
        Appear(block.Position + new Vector2(0, 0.7f));
        _session.Run(10);
        Assert.False(Registry.Hud.DetonateKey.Active);

        // The hero does not move between getting the charge and using it, so the block must notice
        // the new item without being approached again.
        StoryCues.Give(ItemKey.DismantlingKit);
        _session.Run(0.5f);
        _session.Press(Key.E, seconds: 0.1f);
        _session.Run(2);
        Assert.False(block.IsSwitchedOn);
    }

    [Fact]
    public void A_hero_who_has_blown_up_the_block_no_longer_speaks_of_materials()
    {
        Begin();
        StoryCues.Give(ItemKey.DismantlingKit);
        var block = The<Map_2_LuZhang>();
        Appear(block.Position + new Vector2(0, 0.7f));
        // Waits until he has begun to speak, so the explosion falls into the middle of his lines.
        _session.RunUntil(() => Registry.Hud.SpeechText.Text == "该死，路障堵住了道路！");
        Registry.IsDetonatePressed = true;
        _session.RunUntil(() => !block.IsSwitchedOn);
        bool speaksOn = false;
        // Looks at each frame, because a line about materials could come and go within the five
        // seconds. Once true, the flag stays true.
        _session.FrameTook += _ => speaksOn |= Registry.Hud.SpeechText.Text.Contains("材料");
        _session.Run(5);
        Assert.False(speaksOn);
    }

    [Fact]
    public void A_hand_points_to_crafting_until_the_road_is_clear()
    {
        Begin();
        _session.Player.KnowsCamp = false;
        var bag = _session.Player.Bag;
        bag.Spend(ItemKey.DismantlingKit, bag.getItem(ItemKey.DismantlingKit)?.count ?? 0);
        Appear(The<Map_2_LuZhang>().Position + new Vector2(0, 0.7f));
        // The same parts are given twice: with the block standing they must bring up the hand, and
        // after the explosion they must not.
        GiveParts();
        Assert.True(Registry.Hud.guide_for_make.Active);

        StoryCues.Give(ItemKey.DismantlingKit);
        _session.Press(Key.E, seconds: 0.1f);
        _session.Run(2);
        GiveParts();
        Assert.False(Registry.Hud.guide_for_make.Active);

        void GiveParts()
        {
            foreach (string part in (string[])[Herbs, Petrol])
                bag.addItem(new CollectObj(part, 3));
            // Gives the HUD a second to react to the new parts.
            _session.Run(1);
        }
    }

    [Fact]
    public void The_arrow_leads_from_the_block_to_the_parts_then_back_and_on_to_the_exit()
    {
        Begin();
        var bag = _session.Player.Bag;
        foreach (string thing in (string[])[ItemKey.DismantlingKit, Herbs, Petrol])
            bag.Spend(thing, bag.getItem(thing)?.count ?? 0);
        var block = The<Map_2_LuZhang>();
        Appear(block.Position + new Vector2(0, 0.7f));
        // Allows four trips, with left at 4, 3, 2 and 1. If parts are still missing after them,
        // the check fails instead of looping forever.
        for (int left = 4; bag.getItemCount(Herbs) < 3 || bag.getItemCount(Petrol) < 3; left--)
        {
            Assert.True(left > 0);
            _session.Run(1);
            // Jumps to wherever the arrow leads, so the parts are found only if it picks a useful
            // target on each trip.
            Appear(WayAhead.LeadsTo!.Position);
            _session.Run(1);
        }
        // With all parts in the bag but no charge made yet, there is nothing to point at.
        Assert.Null(Registry.WayArrowPointsAt);

        StoryCues.Give(ItemKey.DismantlingKit);
        _session.Run(1);
        Assert.Same(block.Object.Parent, WayAhead.LeadsTo);
        Appear(block.Position + new Vector2(0, 0.7f));
        _session.Press(Key.E, seconds: 0.1f);
        _session.Run(2);
        Assert.Same(V_Go_Next_Map.OfMap, WayAhead.LeadsTo);
    }

    [Fact]
    public void The_map_has_all_materials_for_an_explosive_charge()
    {
        Begin();
        _session.Run(3);
        // The list is fixed before the hero sets out, since collecting a thing can change which
        // ones are switched on.
        var materials = Registry
            .CurrentMap.Object.AllBelow<V_Collect>()
            .Where(thing => thing.IsSwitchedOn)
            .ToList();
        Assert.NotEmpty(materials);
        foreach (var lying in materials)
        {
            Appear(lying.Position);
            _session.Run(1);
        }
        var recipe = GdeRootUtil.Needed<GDEMakeItemRootData>("make3");
        // The amounts are joined by asterisks in the order of the keys. "3*0*2" would ask for 3 of
        // key_1, none of key_2 and 2 of key_3, and the zero is dropped below.
        int[] needs = [.. recipe.need_str.Split('*').Select(int.Parse)];
        string[] parts = [recipe.key_1, recipe.key_2, recipe.key_3];
        foreach (var (part, need) in parts.Zip(needs).Where(pair => pair.Second > 0))
            Assert.True(_session.Player.Bag.getItem(part)?.count >= need, part);
    }

    [Fact]
    public void A_player_past_the_first_difficulty_finds_no_road_block()
    {
        Begin(difficulty: Difficulty.Hard);
        Assert.False(The<Map_2_LuZhang>().IsSwitchedOn);
    }

    [Fact]
    public void After_the_fight_at_the_toll_gate_the_arrow_leads_the_hero_to_the_toll_keeper()
    {
        Vector2 whereTheyCome = new(136.9f, 22),
            whereHeHails = new(139, 22.5f),
            atTheBarrier = new(135.2f, 23.4f);
        Begin(level: 40);
        // The hero passes these places one after the other, and the check below makes sure that
        // this has started the fight.
        Appear(whereTheyCome);
        Appear(whereHeHails);
        Appear(atTheBarrier);
        Assert.True(Registry.CurrentMap.Fight.IsOn);
        // Keeps the tester from going on by himself, so that the arrow and not the tester's own
        // route leads to the toll keeper.
        _tester.WalksOn = false;
        _tester.PlayUntil(() => !Registry.CurrentMap.Fight.IsOn);
        Appear(atTheBarrier);
        _session.Run(1);
        Assert.NotEqual(Guide.Scene, Registry.InControl);

        _tester.WalkTo(WayAhead.LeadsTo!.Position, until: () => Registry.InControl == Guide.Scene);
        // Stops at whichever comes first, the story or the cover of a journey. The hero must not
        // travel on without the story.
        _session.RunUntil(() => Registry.Hud.isPlayingStory || Registry.Hero.TravelCover.Tint.A > 0);
        Assert.True(Registry.Hud.isPlayingStory);
    }
}
