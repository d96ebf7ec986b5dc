/*
 * Checks how monsters come at a hero from afar by leap, rush or throw: which marks warn of it,
 * whom it hurts and when it may begin. A test opens a Session, releases monsters or bosses through
 * an Arena and lets game time pass with Run, RunUntil or Press. Handlers on BeforeFrame hold
 * somebody in place or note what happens, so they must be added before the frames they are meant
 * to see. GetsAway and IsHitInLane play a whole course in a session of their own, and Shows finds
 * the warning effects by the beginning of their names.
 */
using System.Globalization;
using System.Numerics;
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public sealed class AssaultTests
{
    /// <summary>A place too far for a blow, but near enough for a monster that leaps, rushes or throws.</summary>
    private static readonly Vector2 WithinReach = new(2.3f, 0.2f);

    /// <summary>From this chapter on, warning marks are larger.</summary>
    private const int AfterFirstChapters = MapId.MinePit;

    /// <summary>Each kind of monster has its own way to attack from afar.</summary>
    [Theory]
    [InlineData("womanA", Key.W, false)]
    [InlineData("womanA", Key.A, true)]
    [InlineData("fat", Key.A, false)]
    [InlineData("fat", Key.W, true)]
    [InlineData("mouse", Key.S, false)]
    [InlineData("mouse", Key.W, true)]
    [InlineData("worker", Key.A, false)]
    [InlineData("worker", Key.S, true)]
    [InlineData("soldier", Key.W, false)]
    [InlineData("soldier", Key.S, true)]
    public void A_hero_who_runs_when_he_sees_the_mark_gets_away(string kind, Key way, bool strikes)
    {
        // The same escape has to succeed with the smaller marks of the first chapters and with the
        // larger ones after them.
        GetsAway(kind, way, strikes, inFirstChapters: true);
        GetsAway(kind, way, strikes, inFirstChapters: false);
    }

    /// <summary>The mark is wider for a faster hero.</summary>
    [Theory]
    [InlineData("womanA", Key.A)]
    [InlineData("fat", Key.W)]
    public void A_fast_hero_who_runs_when_he_sees_the_mark_gets_away(string kind, Key way) =>
        GetsAway(kind, way, strikes: true, inFirstChapters: false, speedUp: 0.5f);

    /// <summary>
    /// Plays one escape: the monster is released, its mark appears, the hero reacts after 0.3
    /// seconds and then runs one way for a second. It fails if he loses health while he runs.
    /// </summary>
    private static void GetsAway(string kind, Key way, bool strikes, bool inFirstChapters, float speedUp = 0)
    {
        const float reactionSeconds = 0.3f,
            untilItHasStruck = 1;
        using var session = new Session(Account.Camp);
        var arena = new Arena(session);
        // The chapter is chosen before the monster is released, so the whole assault takes place
        // under its rules.
        if (!inFirstChapters)
            session.Player.setCurMapId(AfterFirstChapters);
        arena.Release(kind, WithinReach);
        // The strike key goes down before any mark shows, so this hero has to get away out of his
        // own blows.
        if (strikes)
            session.World.Input.Press(Key.Space);
        session.Player.curMoveSpeedUpRate += speedUp;
        session.RunUntil(() => Shows(session, "danger_"));
        session.Run(reactionSeconds);
        // Health is read only after the reaction time, so the check covers the run alone. It asks
        // for "not less" instead of "equal", so a hero who regains health passes too.
        long health = session.Player.Health;
        session.Press(way, untilItHasStruck);
        Assert.True(session.Player.Health >= health, $"in the first chapters: {inFirstChapters}");
    }

    [Theory]
    [InlineData("fat")]
    [InlineData("mouse")]
    [InlineData("worker")]
    public void A_sound_warns_of_an_assault_only_if_the_hero_stays_on_its_mark(string kind)
    {
        Assert.Equal(1, Warnings(stays: true));
        Assert.Equal(0, Warnings(stays: false));

        // Plays the assault of two monsters of one kind and returns how often the warning was
        // started. The expected result is 1 although two monsters come, so they have to share one
        // sound.
        int Warnings(bool stays)
        {
            const float untilTheyHaveStruck = 1;
            using var session = new Session(Account.Camp);
            var arena = new Arena(session);
            arena.Release(kind, WithinReach);
            arena.Release(kind, WithinReach);
            session.RunUntil(() => Shows(session, "danger_"));
            // Moves the hero 2.3 to the left and 0.2 down, off the mark that has just appeared.
            if (!stays)
                Registry.Hero.Position -= WithinReach;
            // The handler sees the same sound again in frame after frame. The pair of voice and
            // use count enters the set once for each start, so a long sound counts as 1, while a
            // voice used a second time would count as 2.
            var heard = new HashSet<(Voice, int)>();
            session.BeforeFrame += () =>
                heard.UnionWith(
                    session
                        .World.Sounds.Voices.Where(static voice => voice.Name == "leap_coming")
                        .Select(static voice => (voice, voice.UseCount))
                );
            session.Run(untilTheyHaveStruck);
            return heard.Count;
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_mark_of_a_throw_stays_until_it_lands_or_the_thrower_falls(bool falls)
    {
        using var session = new Session(Account.Camp);
        var thrower = new Arena(session).Release("worker", WithinReach);
        // ComesBy is first Throw and then null again. The monster is done with its throw by then,
        // yet the mark has to be there still.
        session.RunUntil(() => thrower.ComesBy == AssaultWay.Throw);
        session.RunUntil(() => thrower.ComesBy == null);
        Assert.True(Shows(session, "danger_"));
        // Both cases put the thrower out of action, but only its death may clear the mark. A
        // frozen thrower leaves it lying, because the throw is already on its way.
        if (falls)
            thrower.deadNow();
        else
            thrower.FreezeByRunBuff(seconds: 1);
        session.Run(0.1f);
        Assert.Equal(!falls, Shows(session, "danger_"));
    }

    [Fact]
    public void A_monster_turns_before_its_rush_if_the_hero_has_run_past_it()
    {
        using var session = new Session(Account.Camp);
        var arena = new Arena(session);
        session.Player.setCurMapId(AfterFirstChapters);
        var mouse = arena.Release("mouse", new(1.3f, 0));
        session.RunUntil(() => Shows(session, "leap_ready"));
        var before = mouse.Position;
        var past = before + new Vector2(0.6f, 0);
        // The monster was released to the right of the hero. From the moment it gets ready, he is
        // held 0.6 to the right of it in every frame, so its first aim to the left is out of date.
        session.BeforeFrame += () => Registry.Hero.Position = past;
        // A shift of more than 0.3 tells the rush from small movements. If X has grown by then,
        // the monster ran to where the hero is now and not to where he was.
        session.RunUntil(() => Vector2.Distance(mouse.Position, before) > 0.3f);
        Assert.True(mouse.Position.X > before.X);
    }

    [Fact]
    public void A_hero_hit_by_a_burr_has_time_to_step_off_its_thorns()
    {
        const float reactionSeconds = 0.3f;
        using var session = new Session(Account.Camp);
        var arena = new Arena(session);
        session.Player.setCurMapId(AfterFirstChapters);
        arena.Release("worker", WithinReach);
        long before = session.Player.Health;
        // The first loss of health is the hit itself, which this test allows. The health read
        // after it has to last through 0.3 seconds of standing still and 0.3 seconds of walking
        // left.
        session.RunUntil(() => session.Player.Health < before);
        long health = session.Player.Health;
        session.Run(reactionSeconds);
        session.Press(Key.A, reactionSeconds);
        Assert.True(session.Player.Health >= health);
    }

    [Fact]
    public void A_throw_doesnt_hurt_a_hero_who_stands_beside_the_thrower()
    {
        const float beside = 0.7f,
            untilItLands = 0.5f;
        using var session = new Session(Account.Mid);
        var thrower = new Arena(session).Release("qiu_fan", WithinReach);
        // Waiting for the throw and its round mark together makes sure that the target place is
        // marked before the hero moves next to the thrower.
        session.RunUntil(() => thrower.ComesBy == AssaultWay.Throw && Shows(session, "danger_round"));
        Registry.Hero.Position = thrower.Position + new Vector2(beside, 0);
        session.RunUntil(() => thrower.ComesBy == null);
        // Read when the throw has left the monster, so only the landing in the next half second
        // could change it.
        long health = session.Player.Health;
        session.Run(untilItLands);
        Assert.Equal(health, session.Player.Health);
    }

    [Fact]
    public void A_frozen_monster_breaks_off_its_rush()
    {
        using var session = new Session(Account.Mid);
        var runner = new Arena(session).Release("dog", WithinReach);
        session.RunUntil(() => runner.ComesBy == AssaultWay.Rush);
        var before = runner.Position;
        runner.Afflict(BuffKey.Freeze);
        // Waits until the freeze has worn off. The position must then be exactly the old one: the
        // monster neither slid on while frozen nor took up the rush again.
        session.RunUntil(() => !runner.IsFrozenOrDizzy);
        Assert.Equal(before, runner.Position);
    }

    [Fact]
    public void A_monster_that_has_thrown_what_it_held_comes_itself_next_time()
    {
        using var session = new Session(Account.Camp);
        var thrower = new Arena(session).Release("worker2", WithinReach);
        var ways = new List<AssaultWay>();
        session.BeforeFrame += () =>
        {
            // The hero is put back on his feet and the monster back at the same distance in each
            // frame. So neither his death nor a changed distance can decide which way it chooses.
            session.Player.GetBackOnFeet();
            thrower.Position = Registry.Hero.Position + WithinReach;
            // A way is added only if it differs from the last one in the list. A throw that lasts
            // many frames therefore makes one entry, and three entries mean throw, leap and throw.
            if (thrower.ComesBy is { } way && (ways.Count == 0 || ways[^1] != way))
                ways.Add(way);
        };
        session.RunUntil(() => ways.Count == 3);
        Assert.Equal([AssaultWay.Throw, AssaultWay.Leap, AssaultWay.Throw], ways);
    }

    [Theory, InlineData("soldier"), InlineData("snake"), InlineData("peopleB"), InlineData("yi_xing1")]
    public void A_monster_that_lies_in_wait_has_a_mark_and_answers_a_blow(string kind)
    {
        const float watched = 1,
            untilItAnswers = 0.5f;
        using var session = new Session(Account.Camp);
        var arena = new Arena(session);
        session.Player.setCurMapId(AfterFirstChapters);
        var lurker = arena.Release(kind, WithinReach);
        session.RunUntil(() => Shows(session, "lies_in_wait"));
        // For a whole second the monster has to keep lurking without a danger mark. Only the blow
        // that follows may bring out that mark and the ambush line.
        session.Run(watched);
        Assert.Equal(MonsterState.Lurk, lurker.Figure.State);
        Assert.False(Shows(session, "danger_"));
        session.Press(Key.Space, untilItAnswers);
        Assert.True(Shows(session, "danger_"));
        Assert.True(Shows(session, "ambush_line"));
    }

    [Fact]
    public void A_guarding_monster_steps_in_front_of_another_one()
    {
        const float untilItStandsThere = 0.5f;
        using var session = new Session(Account.Camp);
        var arena = new Arena(session);
        var shooter = arena.Release("flower", new(2.4f, 0));
        // The guard starts 1.2 above the shooter, so it has to come down to the hero's height to
        // stand between them.
        var guard = arena.Release("crab", new(2.4f, 1.2f));
        // The call does more than answer: when it returns true, the guard has begun, and the next
        // half second shows where it leads.
        Assert.True(guard.checkDefNow(isOwnSkill: true));
        session.Run(untilItStandsThere);
        var (hero, place) = (Registry.Hero.Position, guard.Position);
        // In front means at least 1 away from the hero and at least 0.3 before the shooter, and no
        // more than 0.3 above or below the hero.
        Assert.InRange(place.X, hero.X + 1, shooter.Position.X - 0.3f);
        Assert.InRange(place.Y, hero.Y - 0.3f, hero.Y + 0.3f);
    }

    /// <summary>The elite stands right on the hero, so the player couldn't see that it guards itself.</summary>
    [Fact]
    public void An_elite_that_stands_on_the_hero_steps_aside_to_guard()
    {
        const float untilItStandsThere = 0.5f;
        using var session = new Session(Account.Camp);
        var guard = new Arena(session).ReleaseBoss("little_boss_shield_monster_1", new(0.2f, 0));
        Assert.True(guard.checkDefNow(isOwnSkill: true));
        session.Run(untilItStandsThere);
        // Released only 0.2 beside the hero, the elite must have moved at least 0.5 further to the
        // right, but it may not go beyond 1.
        Assert.InRange(guard.Position.X, Registry.Hero.Position.X + 0.7f, Registry.Hero.Position.X + 1);
    }

    [Fact]
    public void No_monster_rushes_at_the_hero_from_off_the_screen()
    {
        using var session = new Session(Account.Camp);
        var leaper = new Arena(session).Release("fat", new(0, -2.8f)); // this monster is near enough, but below the screen's lower edge
        session.RunUntil(() => Shows(session, "leap_ready"));
        var camera = session.World.Camera;
        // The monster starts 2.8 below the hero. When it gets ready to leap, its middle must lie
        // within half the screen's height of the camera, so it has to walk into view first.
        Assert.InRange(leaper.Middle.Position.Y - camera.Position.Y, -camera.HalfHeight, camera.HalfHeight);
    }

    [
        Theory,
        InlineData("little_boss_dust_monster_1", 0, 1.5f),
        InlineData("little_boss_shield_monster_1", 1, 0.5f)
    ]
    public void An_elite_never_rests_for_long_while_the_hero_runs_round_it(
        string record,
        int firstAttack,
        float sideSeconds
    )
    {
        const float longestRest = 5;
        using var session = new Session(Account.Mid);
        var elite = new Arena(session).ReleaseBoss(record);
        // Picks the entry of the attack order with which the elite begins, so each case starts
        // from a known attack.
        elite.curAttackOrderIdx = firstAttack;
        float rest = 0,
            longest = 0,
            attackedAt = elite.lastAttackAt;
        session.BeforeFrame += () =>
        {
            // Guarding counts as rest, even if the elite is busy with it, because it doesn't
            // threaten the hero meanwhile.
            bool guards = elite.Figure.State is MonsterState.Guard or MonsterState.GuardEnd;
            // A changed lastAttackAt also counts as a strike, so an attack is noticed even in a
            // frame in which the elite isn't busy.
            bool strikes = !guards && (elite.IsBusy || elite.lastAttackAt != attackedAt);
            if (strikes)
                rest = 0;
            else
                rest += session.World.Clock.Delta;
            (attackedAt, longest) = (elite.lastAttackAt, Math.Max(longest, rest));
        };
        // The hero runs squares of up, right, down and left. Twenty sides take 30 seconds at 1.5
        // each and 10 seconds at 0.5 each.
        foreach (var side in "WDSAWDSAWDSAWDSAWDSA")
            session.Press(Enum.Parse<Key>(side.ToString()), sideSeconds);
        // The lower limit shows that rest was measured at all; a count that stayed at 0 would
        // otherwise pass.
        Assert.InRange(longest, 0.1f, longestRest);
    }

    [Fact]
    public void The_assault_of_a_boss_takes_the_place_of_its_next_attack()
    {
        using var session = new Session(Account.Mid);
        var boss = new Arena(session).ReleaseBoss("boss_3_1");
        (int turn, float share) = (0, 0);
        session.BeforeFrame += () =>
        {
            // Overwritten in each frame until the assault begins, so turn and share keep the state
            // just before it. If turn was 2, the order must then stand at 3, and the assault must
            // carry the health share of the attack it replaced.
            if (boss.ComesBy == null)
                (turn, share) = (boss.curAttackOrderIdx, boss.HealthShareOfPresentAttack());
        };
        session.World.Input.Press(Key.A);
        session.RunUntil(() => boss.ComesBy != null);
        Assert.Equal(
            (turn + 1, share),
            (boss.curAttackOrderIdx, boss.AttackDamage!.LeastShareOfPlayersHealth)
        );
    }

    [Fact]
    public void A_boss_throws_its_ring_of_balls_also_at_a_hero_who_keeps_away()
    {
        const float far = 1.5f;
        using var session = new Session(Account.Mid);
        var boss = new Arena(session).ReleaseBoss("boss5_1", WithinReach);
        session.World.Input.Press(Key.A);
        session.RunUntil(() => boss.isAttacking);
        // The boss must be attacking without an assault, with balls to throw and the hero more
        // than 1.5 away. Otherwise the ring would have been replaced by a rush or thrown from
        // close by.
        Assert.Null(boss.ComesBy);
        Assert.True(boss.skill_5_ball_count > 0);
        Assert.True(Vector2.Distance(boss.getFootPos(), Registry.Hero.getFootPos()) > far);
    }

    /// <summary>A hero who only backs away from the world boss as it comes must not last through the fight.</summary>
    [Theory]
    [InlineData(0.3f, true)]
    [InlineData(0.65f, false)]
    public void Who_runs_from_a_pounding_boss_gets_away_before_it_leaps(float secondsOnMark, bool getsAway)
    {
        const float untilItHasStruck = 1;
        using var session = new Session(Account.Mid);
        new Arena(session).ReleaseBoss("world_boss_1_1", WithinReach);
        session.RunUntil(() => Shows(session, "danger_"));
        session.Run(secondsOnMark);
        // Read after the time on the mark, so only the run counts. A hero who starts after 0.3
        // seconds has to escape, and one who starts after 0.65 has to be hurt.
        long health = session.Player.Health;
        session.Press(Key.A, untilItHasStruck);
        Assert.Equal(getsAway, session.Player.Health >= health);
    }

    [Fact]
    public void Two_bosses_never_rush_at_the_hero_at_the_same_time()
    {
        const float sideSeconds = 1.5f;
        using var session = new Session(Account.Mid);
        var arena = new Arena(session);
        V_Monster[] twins = [arena.ReleaseBoss("boss_3_1"), arena.ReleaseBoss("boss_3_2")];
        bool[] hasCome = [false, false];
        session.BeforeFrame += () =>
        {
            // The fight must last for all eight sides, 12 seconds in total, so the hero is put
            // back on his feet before each frame.
            session.Player.GetBackOnFeet();
            // Checked in each frame, not only at the end: at least one of the two must not be
            // coming.
            Assert.Contains(twins, static twin => twin.ComesBy == null);
            for (int i = 0; i < twins.Length; i++)
                hasCome[i] |= twins[i].ComesBy != null;
        };
        foreach (var side in "WDSAWDSA")
            session.Press(Enum.Parse<Key>(side.ToString()), sideSeconds);
        // Both have to have come at some time. Without this the test would pass with bosses that
        // never rush.
        Assert.Equal([true, true], hasCome);
    }

    /// <summary>The monsters stand still, and the test asks each of them in turn whether it may rush.</summary>
    [Fact]
    public void Monsters_rush_in_twos_with_a_rest_between()
    {
        using var session = new Session(Account.Camp);
        var arena = new Arena(session);
        session.Player.setCurMapId(MapId.MinePit);
        V_Monster[] comers =
        [
            arena.Release("fat", WithinReach),
            arena.Release("fat", WithinReach),
            arena.Release("fat", WithinReach),
        ];
        // Inactive monsters don't act by themselves, so TakeTurn is asked only by the handler
        // below. They are entered in Registry.Monsters by hand.
        foreach (var comer in comers)
            comer.Object.Active = false;
        Registry.Monsters.AddRange(comers);
        var turns = new List<float>();
        session.BeforeFrame += () =>
        {
            // The index moves on only when a turn is granted. The same monster is asked frame
            // after frame until it may rush, then the next one, and after the third the first
            // again.
            if (comers[turns.Count % comers.Length].TakeTurn(Registry.Hero.Position))
                turns.Add(session.World.Clock.Now);
        };
        session.RunUntil(() => turns.Count == 6);
        // Six turns give five gaps, rounded to tenths because a turn can only fall on a frame. The
        // pattern is a pair 0.3 seconds apart, then a rest of 1.5 seconds before the next pair.
        float[] rests = [.. turns.Zip(turns.Skip(1), (one, next) => MathF.Round(next - one, 1))];
        Assert.Equal([0.3f, 1.5f, 0.3f, 1.5f, 0.3f], rests);
    }

    [Fact]
    public void No_monster_rushes_at_a_hero_who_cannot_run_away()
    {
        const float untilOneWouldHaveCome = 3;
        using var session = new Session(Account.Camp);
        new Arena(session).Release("fat", WithinReach);
        bool hasCome = false;
        session.BeforeFrame += () =>
        {
            // Set anew before each frame, so the hero stays slowed for the whole 3 seconds.
            Registry.IsSlowed = true;
            hasCome |= Shows(session, "leap_ready");
        };
        session.Run(untilOneWouldHaveCome);
        Assert.False(hasCome);
    }

    [Fact]
    public void A_monster_that_prepares_a_leap_calls_it_off_when_the_hero_is_frozen()
    {
        const float untilItWouldHaveLanded = 1.5f;
        using var session = new Session(Account.Camp);
        var leaper = new Arena(session).Release("fat", WithinReach);
        session.RunUntil(() => Shows(session, "leap_ready"));
        bool hasMarked = false;
        // Added only after the monster has begun to get ready, so the freeze meets a leap under
        // way. No danger mark may follow, and the monster must have dropped its assault at the
        // end.
        session.BeforeFrame += () =>
        {
            Registry.IsFrozen = true;
            hasMarked |= Shows(session, "danger_");
        };
        session.Run(untilItWouldHaveLanded);
        Assert.False(hasMarked);
        Assert.Null(leaper.ComesBy);
    }

    [Theory]
    [InlineData("mouse", 2.3f)]
    [InlineData("soldier", 2.3f)]
    [InlineData("little_boss_shield_monster_1", 1.2f)]
    [InlineData("boss2_1", 2.3f)]
    [InlineData("boss2_1", 2.3f, true)]
    public void A_monster_that_rushes_at_the_hero_hurts_him_only_in_its_marked_lane(
        string runner,
        float distance,
        bool heroIsGiant = false
    )
    {
        const float beside = 0.05f,
            onItsWay = 0.4f;
        // For a lane 2 long and 0.5 wide the three places are (0.8, 0) on its middle line, (2.05,
        // 0) just past its end and (0.8, 0.3) just beside it. Only the first may be hit.
        Assert.True(IsHit(lane => new(lane.X * onItsWay, 0)), "in the lane");
        Assert.False(IsHit(lane => new(lane.X + beside, 0)), "beyond its end");
        Assert.False(IsHit(lane => new(lane.X * onItsWay, lane.Y / 2 + beside)), "beside it");

        bool IsHit(Func<Vector2, Vector2> place) => IsHitInLane(runner, distance, place, heroIsGiant);
    }

    /// <param name="place">Returns the hero's place in the lane, counted from the lane's beginning. Its argument is the lane's length and
    /// width.</param>
    private static bool IsHitInLane(
        string runner,
        float distance,
        Func<Vector2, Vector2> place,
        bool heroIsGiant = false
    )
    {
        const string lanes = "danger_lane_";
        const float untilItHasRun = 1.6f;
        using var session = new Session(Account.Mid);
        var arena = new Arena(session);
        session.Player.setCurMapId(AfterFirstChapters);
        if (heroIsGiant)
            Registry.Hero.openSkillByKit(Ways.GiveKit("kit1_0_6"));
        // The name decides how the runner is released: "little_boss_shield_monster_1" and
        // "boss2_1" contain "boss", while "mouse" and "soldier" don't.
        if (runner.Contains("boss", StringComparison.Ordinal))
            arena.ReleaseBoss(runner, new(distance, 0));
        else
            arena.Release(runner, new(distance, 0));
        session.RunUntil(() => Shows(session, lanes));
        var lane = session.World.Effects.Shown.First(shown =>
            shown.Name.StartsWith(lanes, StringComparison.Ordinal)
        );
        // The lane's length is read from the effect's name, with an underscore as decimal point:
        // "danger_lane_1_5" gives 1.5. The invariant culture keeps the point valid on every
        // machine.
        float length = float.Parse(lane.Name[lanes.Length..].Replace('_', '.'), CultureInfo.InvariantCulture);
        var inLane = place(new Vector2(length, 1) * lane.Size);
        // The place is counted along the lane, so it is turned by the lane's angle and then added
        // to the lane's beginning to get a place on the map.
        var feet =
            lane.Position
            + Vector2.Transform(inLane, Matrix3x2.CreateRotation(float.DegreesToRadians(lane.Object.Angle)));
        // Holds the hero on the spot in each frame, so that no push or step carries him into or
        // out of the lane.
        session.BeforeFrame += () => Registry.Hero.Position = feet;
        long health = session.Player.Health;
        session.Run(untilItHasRun);
        return session.Player.Health < health;
    }

    /// <summary>
    /// Compares only the beginning of the name, so "danger_" finds "danger_round" as well as a
    /// "danger_lane_" of any length. It looks at this moment's effects, so callers that wait for a
    /// mark put it into RunUntil.
    /// </summary>
    private static bool Shows(Session session, string effect) =>
        session.World.Effects.Shown.Any(shown => shown.Name.StartsWith(effect, StringComparison.Ordinal));
}
