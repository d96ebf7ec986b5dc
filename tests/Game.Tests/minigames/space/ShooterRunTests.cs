/*
 * Flies the space shooter in a full session and checks how flights end, what they earn, how bosses
 * and the ship behave, and what a flight leaves behind. SpacePilot.TakeOff comes first in the
 * tests of a single flight, since the field is reached through PlaneGameManager.Instance. Many
 * tests place a boss or the ship by hand and then wait for a state with RunUntil, so they depend
 * on the order of these steps. The record, the letters and the window live outside the field and
 * are read before and after the flight.
 */
using System.Numerics;
using EmberWilds.Rehearsal;
using EmberWilds.SpaceShooter;
using Engine;

namespace EmberWilds.Tests;

public sealed class ShooterRunTests
{
    private static V_Game_Space_UI Hud => Registry.SpaceGameWindow!;
    private static GameSpaceObj Record => Registry.Account.SpaceGame;

    /// <summary>The distance at which the ship touches the punch clock, the boss of the second stage.</summary>
    private const float TouchDistance = 1.52f;

    /// <summary>
    /// Letters of this game are known by a part of their title. A mailbox that loads as null counts
    /// as empty.
    /// </summary>
    private static int Letters => SaveUtil.loadAllMail()?.Count(mail => mail.title.Contains("飞机大战")) ?? 0;

    [Fact]
    public void A_player_who_never_moves_loses_six_ships_and_gets_no_letter()
    {
        using var session = new Session(SpacePilot.Visitor);
        SpacePilot.TakeOff(session);
        session.RunUntil(() => Hud.PauseOrResult.Active, mostSeconds: 300);
        // The first value is the number of spare ships. -1 means that the last ship is lost, too
        Assert.Equal((-1, true, 0), (Hud.curHaveLife, PlaneGameManager.Instance!.isGameOver, Letters));
        // After a lost game there is nothing to continue, and Back must not close the result
        // either. Only the way home leaves it.
        Assert.False(Hud.pause_continue_btn.Usable);
        session.Back();
        Assert.True(Hud.PauseOrResult.Active);
        SpacePilot.GoHome(session);
        Assert.Equal((0, GameSpaceObj.GamesADay - 1), (Letters, Record.GamesLeft));
    }

    [Fact]
    public void A_flight_is_rewarded_once_even_if_the_player_quits_at_its_result()
    {
        using var session = new Session(SpacePilot.Visitor);
        SpacePilot.TakeOff(session);
        var run = PlaneGameManager.Instance!.mainController;
        // The points come before the bosses, because the fifth death ends the flight and the
        // result is taken from the score at that time.
        PlaneUtil.addScore(70);
        const int bosses = 5;
        for (int boss = 0; boss < bosses; boss++)
            run.OnBossDead(run.Object);
        session.Run(1);
        Assert.Equal((1, 70), (Letters, Record.curHighestScore));
        // The letter was already sent at the result. The restart must neither send a second one
        // nor lose the record.
        session.Restart();
        Assert.Equal((1, 70, GameSpaceObj.GamesADay - 1), (Letters, Record.curHighestScore, Record.GamesLeft));
    }

    [Fact]
    public void A_player_who_quits_in_mid_flight_gets_the_reward_for_the_bosses_that_he_has_beaten()
    {
        using var session = new Session(SpacePilot.Visitor);
        SpacePilot.TakeOff(session);
        var run = PlaneGameManager.Instance!.mainController;
        run.OnBossDead(run.Object);
        const int score = 70;
        // The points fall between the two deaths, and yet the coins must cover the full score.
        PlaneUtil.addScore(score);
        run.OnBossDead(run.Object);
        // The flight hasn't ended here, so the reward must come from what was stored on the way.
        session.Restart();
        var letter = Assert.Single(SaveUtil.loadAllMail()!, mail => mail.title.Contains("飞机大战"));
        Assert.Equal(
            // The mail brings rewards for two bosses, and a coin for each point
            [(ItemKey.WingCraft, 1), (ItemKey.WingFood, 1), (ItemKey.Coins, score)],
            letter.rewardList.Select(reward => (reward.Key, reward.count))
        );
    }

    [Fact]
    public void A_player_can_go_home_while_his_ship_explodes()
    {
        using var session = new Session(SpacePilot.Visitor);
        SpacePilot.TakeOff(session);
        // Stops at the first loss, while spare ships remain, so the flight is still going on when
        // Back opens the pause.
        session.RunUntil(() => PlaneGameManager.Instance!.mPlayerController.isDead, mostSeconds: 100);
        session.Back();
        // A clock scale of 0 halts the explosion halfway.
        Assert.Equal((true, 0f), (Hud.PauseOrResult.Active, session.World.Clock.Scale));
        SpacePilot.GoHome(session);
        // Nothing is asserted after this. The five seconds at home show that the unfinished
        // explosion causes no error once the flight is left.
        session.Run(5);
    }

    [Fact]
    public void A_player_who_goes_home_while_a_boss_blows_up_has_beaten_it()
    {
        using var session = new Session(SpacePilot.Visitor);
        SpacePilot.TakeOff(session);
        var field = PlaneGameManager.Instance!;
        var boss = PlaneUtil.Make(EnemyTemplate.Boss(stage: 1), field.FoesAndPickups, new(12, 0))!;
        // Make only puts the boss on the field; AddBoss also makes it known to the controller,
        // which has to count its death.
        field.mainController.AddBoss(boss);
        session.Frame();
        var body = boss.Get<AttackBoss>();
        // With one life left, the next hit ends the boss. The test then leaves as soon as isDead
        // is set, without waiting for the rest of the boss's end.
        body.life = 1;
        session.RunUntil(() => body.isDead);
        session.Back();
        SpacePilot.GoHome(session);
        Assert.Equal(1, Letters);
    }

    /// <summary>
    /// The boss is the punch clock. While it flies to the ship it is dark, and no shot hurts it. When it fires its rings, it can be hurt.
    /// </summary>
    [Fact]
    public void A_dark_boss_cannot_be_hurt()
    {
        using var session = new Session(SpacePilot.Visitor);
        SpacePilot.TakeOff(session);
        var field = PlaneGameManager.Instance!;
        // The ship must outlive the boss's attacks, or its loss would disturb the waiting below.
        field.mPlayerController.invincible = true;
        field.Player.Position = new(8, 0); // the boss would stay dark while it is right over the ship
        var boss = PlaneUtil.Make(EnemyTemplate.Boss(stage: 2), field.FoesAndPickups, new(12, 0))!;
        var body = boss.Get<AttackBoss>();
        session.RunUntil(() => body.canMove);
        // Returns the life that one shot costs. The bullet starts 2 to the right of the boss's
        // current place and flies left into it, and 0.4 seconds are enough for the hit.
        float Hit()
        {
            float before = body.life;
            PlaneUtil.CreatePlayerBullet(boss.Position + new Vector2(2, 0), -Vector2.UnitX);
            session.Run(0.4f);
            return before - body.life;
        }
        Assert.Equal(0, Hit());
        session.RunUntil(() => body.bulletSpawner!.IsShooting);
        Assert.InRange(Hit(), 1, 2);
    }

    [Fact]
    public void A_boss_shoots_as_soon_in_each_round_as_in_the_first()
    {
        using var session = new Session(SpacePilot.Visitor);
        SpacePilot.TakeOff(session);
        var field = PlaneGameManager.Instance!;
        field.mPlayerController.invincible = true;
        var boss = PlaneUtil.Make(EnemyTemplate.Boss(stage: 2), field.FoesAndPickups, new(12, 0))!;
        var shots = boss.Get<ShotController>();
        // Waits for the current shooting to end first; otherwise the second wait would return at
        // once, in the same round. The result is the time to the first volley, read as the
        // shooting starts.
        float NextWait()
        {
            session.RunUntil(() => !shots.IsShooting);
            session.RunUntil(() => shots.IsShooting);
            return shots.UntilVolley;
        }
        // The two calls run one after the other, so they measure two successive rounds.
        Assert.Equal(NextWait(), NextWait(), 2);
    }

    [Fact]
    public void A_fist_shows_its_lane_a_second_before_it_flies()
    {
        using var session = new Session(SpacePilot.Visitor);
        SpacePilot.TakeOff(session);
        var field = PlaneGameManager.Instance!;
        field.mPlayerController.invincible = true;
        var boss = PlaneUtil.Make(EnemyTemplate.Boss(stage: 3), field.FoesAndPickups, new(12, 0))!;
        // Null as long as no lane is shown. Effects are matched by the start of their name.
        Effect? Lane() =>
            session.World.Effects.Shown.FirstOrDefault(static effect => effect.Name.StartsWith("danger_lane"));
        session.RunUntil(() => Lane() != null);
        // Place and time are noted when the lane appears. The fist has begun to fly as soon as its
        // x drops below this place.
        var (post, seen) = (boss.Position.X, session.World.Clock.Now);
        session.RunUntil(() => boss.Position.X < post);
        Assert.InRange(session.World.Clock.Now - seen, 1, 2);
        // The lane must still be shown after the start, at the height of the boss.
        Assert.Equal(boss.Position.Y, Lane()!.Position.Y, 1);
    }

    /// <summary>The boss is the punch clock. It first flies to the left edge.</summary>
    [Fact]
    public void A_boss_that_arrives_over_the_ship_lets_it_get_away()
    {
        using var session = new Session(SpacePilot.Visitor);
        SpacePilot.TakeOff(session);
        var field = PlaneGameManager.Instance!;
        var ship = field.mPlayerController;
        var boss = PlaneUtil.Make(EnemyTemplate.Boss(stage: 2), field.FoesAndPickups, new(12, 0))!;
        // The ship waits where the boss will arrive, so that they overlap when it stops and starts
        // to shoot.
        field.Player.Position = new(1, 0);
        session.RunUntil(() => boss.Get<AttackBoss>().bulletSpawner is { IsShooting: true });
        // Contact that began with the boss's arrival must not cost the ship, even after a while.
        session.Run(0.3f);
        Assert.False(ship.isDead);
        // At 1.52 + 0.7 = 2.22 the ship is clear of the boss. Having once got away, it has lost
        // its grace: back at 1.52 - 0.02 = 1.5 it must be lost within a tenth of a second.
        field.Player.Position = boss.Position + new Vector2(TouchDistance + 0.7f, 0);
        session.Run(0.1f);
        Assert.False(ship.isDead);
        field.Player.Position = boss.Position + new Vector2(TouchDistance - 0.02f, 0);
        session.RunUntil(() => ship.isDead, mostSeconds: 0.1f);
    }

    /// <summary>The boss is the punch clock. It waits in the middle of the left edge.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_new_ship_appears_beside_a_boss_and_not_on_top_of_it(bool isLostByRing)
    {
        using var session = new Session(SpacePilot.Visitor);
        SpacePilot.TakeOff(session);
        var field = PlaneGameManager.Instance!;
        var boss = PlaneUtil.Make(EnemyTemplate.Boss(stage: 2), field.FoesAndPickups, new(12, 0))!;
        field.mainController.AddBoss(boss);
        // For a loss by a ring the ship already lies under the arriving boss, where touching it
        // does no harm. For a loss by touch it stays away until the boss's collider is on.
        field.Player.Position = isLostByRing ? new(1, 0) : new(8, 0);
        if (isLostByRing)
            session.RunUntil(() => boss.Get<ShotController>().IsShooting);
        else
            session.RunUntil(() => boss.Get<Collider>().Enabled);
        // Any protection is taken off so that the ship can be lost at once.
        field.mPlayerController.invincible = false;
        field.Player.Position = boss.Position;
        session.RunUntil(() => field.mPlayerController.isDead);
        // The ship is dead before the spare ships are counted down, so the number is noted in
        // between. Its drop marks the new ship, whose distance is then measured.
        int lives = Hud.curHaveLife;
        session.RunUntil(() => Hud.curHaveLife < lives);
        Assert.InRange(Vector2.Distance(field.Player.Position, boss.Position), TouchDistance, 4);
    }

    [Fact]
    public void A_shield_blinks_before_it_ends()
    {
        using var session = new Session(SpacePilot.Visitor);
        SpacePilot.TakeOff(session);
        var field = PlaneGameManager.Instance!;
        var shield = field.weaponSystem.Protective!;
        float begin = session.World.Clock.Now;
        field.weaponSystem.AddProtective(time: 4);
        // The first moment without the sprite is the start of the blinking, which must come 2 to
        // 2.5 seconds into the 4.
        session.RunUntil(() => !shield.Get<Sprite>().Enabled);
        Assert.InRange(session.World.Clock.Now - begin, 2, 2.5f);
        // Only the picture goes off; the shield still protects while it blinks.
        Assert.Equal((true, true), (shield.Active, field.mPlayerController.invincible));
    }

    [Fact]
    public void A_ship_that_hits_the_border_glides_back()
    {
        const float bounceBack = 2;
        using var session = new Session(SpacePilot.Visitor);
        SpacePilot.TakeOff(session);
        var ship = PlaneGameManager.Instance!.mPlayerController;
        float border = ship.leftColl.Position.X,
            last = ship.Position.X,
            step = 0;
        // The key stays down until Release, so the ship glides back against the player's own
        // steering.
        session.World.Input.Press(Key.Left);
        // Each check compares the place with the one before. The first step to the right is the
        // start of the way back.
        session.RunUntil(() =>
        {
            step = ship.Position.X - last;
            last = ship.Position.X;
            return step > 0;
        });
        session.World.Input.Release(Key.Left);
        session.Run(0.5f);
        Assert.Equal(border + bounceBack, ship.Position.X, 3);
        // A single jump back would be a step of 2. At most 0.7 shows that the way is spread over
        // several frames.
        Assert.InRange(step, 0.1f, 0.7f);
    }

    [Fact]
    public void After_ten_flights_the_game_holds_no_more_objects_than_before()
    {
        using var session = new Session(SpacePilot.Visitor);
        session.Run(3);
        SpacePilot.Visit(session); // the first journey creates some objects that stay for the rest of the game
        string before = Look(session);
        int objects = Objects(session);
        for (int i = 0; i < 10; i++)
            SpacePilot.Visit(session);
        Assert.Equal(before, Look(session));
        // The margin of 20 allows for small changes, but three objects left behind by each of ten
        // flights would make 30 and fail.
        Assert.InRange(Objects(session), 0, objects + 20);
    }

    /// <summary>
    /// Gathers the camera, light, clock, sound, keys, windows and scenes that a flight may change
    /// into one text. Each value has its own line, so a failed comparison shows which one wasn't
    /// restored.
    /// </summary>
    private static string Look(Session session)
    {
        var (world, hud) = (session.World, Registry.Hud);
        SceneObject[] shown = [hud.WindowKeys, hud.PauseKey, hud.FireKey, hud.StickHolder, hud.UI_LEFT_BAR];
        return string.Join(
            '\n',
            world.Camera.HalfHeight,
            world.Camera.Follows,
            world.Camera.Limits,
            world.Lights.AmbientLight,
            world.Atmosphere.Mist,
            world.Atmosphere.CornerShade,
            world.Atmosphere.SparkCount,
            world.Clock.Scale,
            world.FrameCap,
            world.Camera.Mount!.Children.Count(thing => thing.Active),
            world.Sounds.Music.Volume,
            world.Sounds.Ambience.Volume,
            string.Join(' ', shown.Select(part => part.ActiveInHierarchy)),
            hud.StickHolder.AllBelow<Joystick>()
                .Count(stick => stick is { IsSwitchedOn: true, Moves: not null }),
            string.Join(' ', OpenWindows.curOpenWinList),
            string.Join(' ', world.Scenes.Loaded.Select(scene => scene.Name))
        );
    }

    /// <summary>
    /// Counts the object trees of the loaded scenes and of the interface, which has a root of its
    /// own.
    /// </summary>
    private static int Objects(Session session) =>
        session.World.Scenes.Loaded.Sum(scene => scene.Roots.Sum(root => root.Subtree().Count()))
        + session.World.Interface.Root.Subtree().Count();
}
