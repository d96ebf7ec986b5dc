/*
 * Puts a level 120 hero on the prison map and follows the chase from the car door to the ramming,
 * the boss's scene, a death or a restart. GetIn comes first in nearly all tests, since the bomber
 * leaves a hero on foot alone, and from then on the bomber's own flags tell when to act. Bomber,
 * Crosshairs and The look their components up in the current map at each use, so they also fit
 * after a death or a restart has changed the map's state.
 */
using System.Numerics;
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

/// <summary>Tests the drive on the prison's causeway, on which a bomber and a motorbike chase the hero.</summary>
public sealed class BomberChaseTests : IDisposable
{
    private readonly Session _session = new(
        Account.Mid with
        {
            Level = 120,
            Map = MapId.Prison,
            Chapter = MapId.Prison,
            Difficulty = Difficulty.Nightmare,
        }
    );
    private static EnemyFly Bomber => The<EnemyFlyIn>().enemyFly.Get<EnemyFly>();
    private static int Crosshairs =>
        Bomber.carrier.AllBelow<EnemyFlyZhunxin>().Count(mark => mark.Object.Active);

    public void Dispose() => _session.Dispose();

    /// <summary>
    /// First throws if the map has no such component, so a missing one fails the test at the lookup
    /// and not at a later check.
    /// </summary>
    private static T The<T>()
        where T : Component => Registry.CurrentMap.Object.AllBelow<T>().First();

    /// <summary>
    /// Needs the hero on the prison map with a car standing there. The final check makes this
    /// helper a test in itself, which the last test relies on.
    /// </summary>
    private playerDriveCar GetIn()
    {
        // Fights on foot are switched off first, so that none starts around the hero before he
        // sits in the car.
        foreach (var fight in Registry.CurrentMap.Object.AllBelow<SpawnArea>())
            fight.Object.Active = false;
        var car = The<playerDriveCar>();
        Registry.Hero.setPlayerPos(car.outCarPos.Position, WhoComesAlong.All);
        _session.Run(0.5f);
        _session.Press(Key.E, seconds: 0.1f);
        Assert.Same(car, Registry.DrivenCar);
        return car;
    }

    private void Die()
    {
        Blow.FellsHero();
        _session.Run(0.2f);
        Assert.True(Registry.IsPlayerDead);
    }

    [Fact]
    public void The_bomber_leaves_a_walker_alone()
    {
        Vector2 onTheRoad = new(34.5f, 134.7f);
        Registry.Hero.setPlayerPos(onTheRoad, WhoComesAlong.All);
        _session.Run(1);
        Assert.False(Registry.IsChasedByBomber);
    }

    [Fact]
    public void Volleys_grow_and_the_bomber_crashes_before_the_bike_ends_the_drive()
    {
        var car = GetIn();
        var marked = new List<int>();
        for (int volley = 0; volley < 3; volley++)
        {
            // Waiting for the flag to rise and then to fall counts each volley once. Without the
            // second wait the loop would read the same volley three times.
            _session.RunUntil(() => Bomber.isFireReadyStart);
            marked.Add(Crosshairs);
            _session.RunUntil(() => !Bomber.isFireReadyStart);
        }
        Assert.Equal([5, 5, 10], marked);

        _session.RunUntil(() => !Registry.IsDriving);
        // Once the bike has ended the drive, the bomber must have stopped, the car must be back at
        // the origin and the bike within 3 units of the hero.
        Assert.False(Bomber.isStart);
        Assert.Equal(Vector2.Zero, car.Position);
        Assert.True(Vector2.Distance(The<Boss10_appear>().motor_10.Position, Registry.Hero.Position) < 3);

        var boss = The<Map_Area_Boss_Service>();
        _session.RunUntil(() => boss.bossPb.Active);
        _session.Run(4);
        Assert.False(Registry.IsChasedByBomber || boss.bossPb.Active || boss.bossPb_2!.Active);
        Assert.NotEqual(Guide.Scene, Registry.InControl);
    }

    /// <summary>The road has five lanes. Lane 0 is the highest, and lane 2 the middle one.</summary>
    [Theory]
    [InlineData(2, 0, true)]
    [InlineData(2, 1.2f, false)]
    [InlineData(0, 1.8f, true)]
    public void Bombs_hurt_only_in_their_lane(int lane, float aboveTheMiddle, bool hurts)
    {
        GetIn();
        _session.RunUntil(() => Bomber.isFireReadyStart);
        // Set after the volley has begun, this replaces the lane chosen for the first bomb, so the
        // test knows where it falls.
        Bomber.lineNumArr[0] = lane;
        // The road slopes: its middle drops half a unit for each unit to the east. At X = 100 it
        // lies at 152 - 50 = 102.
        float middleOfRoad = 152 - Registry.Hero.Position.X / 2;
        Registry.Hero.Position = Registry.Hero.Position with { Y = middleOfRoad + aboveTheMiddle };
        _session.Player.Health = _session.Player.maxHp;
        _session.Run(3);
        // A loss of up to 5 percent does not count as a hit. With 1000 health the hero must fall
        // below 950.
        Assert.Equal(hurts, _session.Player.Health < _session.Player.maxHp * 0.95f);
    }

    [Fact]
    public void A_status_of_the_hero_also_ends_while_he_drives()
    {
        // GetIn takes about 0.6 seconds of game time, so the two seconds run out during the drive
        // and not before it.
        _session.Player.addBuff(new BuffObj(BuffKey.Slow, seconds: 2));
        GetIn();
        _session.Run(4);
        Assert.Null(_session.Player.Buffs.getOneBuff(BuffKind.Slow));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_hero_who_dies_in_the_bombers_chase_can_still_go_on(bool isRammed)
    {
        GetIn();
        // Chooses between a death after the ramming, when the drive is over, and one in the car
        // during the first volley.
        _session.RunUntil(() => isRammed ? !Registry.IsDriving : Bomber.isFireReadyStart, mostSeconds: 40);
        Die();

        var tester = new TestPlayer(_session);
        tester.PlayUntil(() => !Registry.IsPlayerDead && Registry.InControl != Guide.Scene);
        Assert.False(Registry.IsChasedByBomber);
        Assert.Equal(0, Crosshairs);
        Assert.True(The<Msg_MustDrive>().Object.Active);
        // Reaching the next area proves that the death left nothing behind that bars the way.
        tester.PlayUntil(() => _session.Player.getCurAreaId() == Player_in_area_id.area1);
    }

    [Fact]
    public void No_key_pauses_the_chase_or_ends_it_early()
    {
        GetIn();
        _session.RunUntil(() => Bomber.isFireReadyStart);
        _session.Back();
        _session.Press(Key.E, seconds: 0.1f);
        _session.Run(1);
        // A clock scale of 1 means that Back did not halt the game.
        Assert.Equal((1, true), (_session.World.Clock.Scale, Registry.IsDriving));
    }

    [Fact]
    public void After_the_long_speech_on_the_first_visit_the_player_has_the_controls_again()
    {
        const float WidthOfRider = 2;
        GetIn();
        _session.RunUntil(() => !Registry.IsDriving, mostSeconds: 40);
        // The session starts on Nightmare, so the difficulty is lowered to the first one with this
        // map before the boss's scene begins.
        _session.Player.setCurDifficult(Util.FirstDifficultyWith(MapId.Prison));
        var boss = The<Map_Area_Boss_Service>();
        _session.RunUntil(() => boss.IsFightOn);
        Assert.True(boss.bossPb.Position.X - Registry.Hero.Position.X > WidthOfRider);
        // The two runs bracket the end of the speech: the scene still has control after 36 seconds
        // and must have given it back after 38.5.
        _session.Run(36);
        Assert.Equal(Guide.Scene, Registry.InControl);
        _session.Run(2.5f);
        Assert.Equal((Guide.Player, true), (Registry.InControl, _session.World.Camera.Follows));
        Assert.False(boss.bossPb.Active || boss.bossPb_2!.Active);
    }

    [Fact]
    public void A_player_who_quits_after_his_car_was_rammed_finds_it_again()
    {
        GetIn();
        _session.RunUntil(() => !Registry.IsDriving, mostSeconds: 40);
        _session.Run(1.5f);
        _session.Restart();
        Assert.NotEqual(Guide.Scene, Registry.InControl);
        // The restart may put the hero on another map, and then he has to travel back before he
        // can look for the car.
        if (_session.Player.getCurMapId() != MapId.Prison)
            Registry.Hud.goToMap(MapId.Prison, Player_in_area_id.area0);
        _session.RunUntil(() =>
            _session.Player.getCurMapId() == MapId.Prison
            && Entrance.HasArrived
            && Registry.InControl != Guide.Scene
        );
        GetIn();
    }
}
