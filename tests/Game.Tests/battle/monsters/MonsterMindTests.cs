/*
 * Checks how monsters act by themselves: how they reach the player, spread round him, take turns,
 * flee, summon, burrow and give up. The tests release monsters, move or leave the Target, run the
 * world, and judge by Target.Hits, places and the marks on the ground. Tests of a single attack
 * release the monster with thinks: false and call attackNow, so that nothing else starts one. The
 * last test measures the memory that a moving crowd takes in each frame.
 */
using System.Numerics;
using Engine;

namespace EmberWilds.Tests;

public sealed class MonsterMindTests : MonsterYard
{
    [Theory]
    [InlineData(2, 0)]
    [InlineData(-2, 0)]
    [InlineData(0, 2)]
    [InlineData(0, -2)]
    public void Monsters_of_every_kind_reach_the_player_from_every_side_and_leave_when_they_are_slain(
        float x,
        float y
    )
    {
        // The two kinds that are left out run into the player instead of striking
        foreach (string kind in Kinds.Except(["motor_monster", "shield_monster"]))
        {
            var monster = Release(kind, new(x, y));
            // The same player serves for all the kinds, so the hits of the last one must not count
            // for the next.
            Target.Hits = 0;
            Assert.True(RunUntil(() => Target.Hits > 0, mostSeconds: 30), $"{kind} never hits");

            // Guards and splits can hold off a deadly hit, so both are dealt with first. Whoever
            // still survives with one point of health is killed directly, since the test is about
            // leaving the map.
            monster.BreakGuard();
            monster.NextSplit = 2;
            monster.Stats.curHp = 1;
            Deal(monster, 1);
            if (!monster.isDead)
                monster.deadNow();
            Assert.True(RunUntil(() => !monster.IsSwitchedOn, mostSeconds: 10), $"{kind} stays on the map");
            // Corpses can leave young behind. The loop goes over a copy, since removing a monster
            // may change the list.
            foreach (var left in Registry.Monsters.ToArray())
                left.RemoveFromMap();
            Run(6);
        }
    }

    [Fact]
    public void A_crowd_spreads_round_the_player()
    {
        // Four columns and five rows, 0.3 apart: number 7 starts at (3.9, 0.3), because i / 4 is a
        // whole number. All of them start on the player's right.
        var crowd = Enumerable
            .Range(0, 20)
            .Select(i => Release("normal", new(3 + i % 4 * 0.3f, i / 4 * 0.3f)))
            .ToList();

        Run(20);

        var places = crowd.ConvertAll(monster => monster.Position);
        // Each monster is at distance 0 from itself, so a single match within 0.25 means that no
        // other stands so near. The last check wants at least one to have walked round to the left
        // side.
        Assert.All(places, at => Assert.Single(places, other => Vector2.Distance(at, other) < 0.25f));
        Assert.All(places, at => Assert.InRange(at.Length(), 0.45f, 2));
        Assert.Contains(places, at => at.X < -0.3f);
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(0.8f, 0)]
    public void A_walking_monster_leaps_at_a_distant_player_and_misses_one_who_steps_aside(
        float step,
        int hits
    )
    {
        const float untilItHasLanded = 1.3f;
        Registry.Player.setCurMapId(id: MapId.BrokenBridge);
        Release("normal", new(2.5f, 0));
        Assert.True(
            RunUntil(() => World.Effects.Shown.Any(mark => mark.Name == "danger_round"), mostSeconds: 3)
        );
        // The player steps aside only after the mark is shown. The leap has to keep to its mark,
        // so a step of 0.8 gets him out of it, and standing still costs one hit.
        Target.Object.Position += new Vector2(0, step);
        Run(untilItHasLanded);
        Assert.Equal(hits, Target.Hits);
    }

    [Theory, InlineData(2, 1), InlineData(3, 2)]
    public void In_a_crowd_one_monster_leaps_at_a_time_and_in_later_chapters_two(int chapter, int together)
    {
        Registry.Player.setCurMapId(chapter);
        for (int i = 0; i < 6; i++)
            Release("worker", new(2.4f, i * 0.4f - 1));
        int most = 0;
        for (int i = 0; i < 40; i++)
        {
            Run(0.1f);
            // The marks are counted every 0.1 seconds for 4 seconds. The highest count has to
            // equal the limit, so too few leaps at a time fail as well as too many.
            most = Math.Max(most, World.Effects.Shown.Count(mark => mark.Name == "danger_round"));
        }
        Assert.Equal(together, most);
    }

    [Fact]
    public void A_shooter_runs_away_after_its_shot_and_comes_back_for_the_next()
    {
        var boy = Release("boy", new(2, 0));

        Assert.True(RunUntil(() => boy.Position.X > 4, mostSeconds: 5));
        // By the time it has fled from 2 to beyond 4, it must have hit exactly once, so it runs
        // after its shot and doesn't shoot on the way.
        Assert.Equal(1, Target.Hits);
        Assert.True(RunUntil(() => Target.Hits == 2, mostSeconds: 6));
    }

    [Fact]
    public void A_shooter_whose_shield_stops_bullets_does_not_run_away()
    {
        var boy = Release("boy", new(2, 0));
        boy.IsShieldUp = true;
        Assert.True(RunUntil(() => Target.Hits == 2, mostSeconds: 12));
        // Two hits have been made by now, and the shooter is still about where it began, at 2.
        Assert.InRange(boy.Position.X, 1, 2.2f);
    }

    [Theory]
    [InlineData("normal", 1)]
    [InlineData("womanA", 2)]
    [InlineData("lang_ren", 2)]
    [InlineData("niao_ren", 2)]
    public void Some_monsters_strike_twice_in_one_attack(string kind, int blows)
    {
        var monster = Release(kind, new(0.5f, 0), thinks: false);
        // A life has two guards. Counting both as used keeps a guard from getting in the way of
        // the attack.
        monster.TimesGuarded = 2;

        monster.attackNow();
        Run(2);

        Assert.Equal((blows, false), (Target.Hits, monster.isAttacking));
    }

    [Theory, InlineData(4, 12, 0.99f), InlineData(8, 24, 0.39f), InlineData(13, 39, 0.29f)]
    public void Elites_who_stand_round_the_player_strike_one_after_the_other(
        int count,
        int mostBlows,
        float leastRest
    )
    {
        for (int i = 0; i < count; i++)
        {
            // The elites stand evenly on a circle with a radius of 0.5. With four of them, the
            // first is at (0.5, 0) and the second at (0, 0.5).
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / count);
            Release(
                "qiu_fan",
                new(cos / 2, sin / 2),
                bossKey: "little_boss_qiu_fan_1"
            ).Stats.bossAttackOrderArr = ["atk,0.1"];
        }
        var blows = new SortedSet<float>();

        for (float second = 0; second < 12; second += 0.1f)
        {
            Run(0.1f);
            // The same lastAttackAt is read in many rounds, but the set keeps it once and in
            // order, so neighbours in it are blows in a row. Zero means that no attack has come
            // yet.
            blows.UnionWith(Registry.Monsters.Select(m => m.lastAttackAt).Where(at => at > 0));
        }

        // In 12 seconds each elite gets two to three turns on average: four elites make 8 to 12
        // blows. The last check makes sure that nobody is left out, since each must have struck
        // within 5 seconds of the latest blow.
        Assert.InRange(blows.Count, 2 * count, mostBlows);
        Assert.All(blows.Zip(blows.Skip(1)), pair => Assert.InRange(pair.Second - pair.First, leastRest, 12));
        Assert.All(Registry.Monsters, elite => Assert.InRange(elite.lastAttackAt, blows.Max - 5, blows.Max));
    }

    [Fact]
    public void A_jet_goes_where_the_player_stood_when_it_began()
    {
        var rider = Release("motor_shoot_monster", new(2, 0), thinks: false);

        rider.attackNow();
        // No time runs between the start of the attack and this move, so a jet that followed the
        // player would hit him.
        Target.Position = new(0, 1.5f);
        Run(2);

        Assert.Equal(0, Target.Hits);
    }

    [Fact]
    public void A_summoner_calls_its_helper_once_in_each_life()
    {
        var bear = Release("bear", new(3, 0));
        Run(10);
        Assert.Single(Registry.Monsters, m => m is { Kind: Monster_All_Pb.bear_for_spawn, IsOffspring: true });

        bear.RemoveFromMap();
        Assert.Same(bear, Release("bear", new(3, 0)));
        Run(3);
        // The helper of the first life is still on the map, so one more from the second life makes
        // two.
        Assert.Equal(2, Registry.Monsters.Count(m => m.IsOffspring));
    }

    [Fact]
    public void A_burrower_comes_up_below_the_player_however_it_is_hit_on_its_way_down()
    {
        var dust = Release("dust_monster", new(0.6f, 0));
        Assert.True(RunUntil(() => dust.Figure.State == MonsterState.Burrow, mostSeconds: 5));
        Deal(dust, 1, staggers: true);
        dust.Afflict(BuffKey.Freeze);
        // The player goes away only after the hit and the freeze. The monster went down near (0.6,
        // 0), so coming up within 0.25 of (5, 5) shows that it looks for him later than that.
        Target.Position = new(5, 5);

        Assert.True(RunUntil(() => dust.ai!.Enabled, mostSeconds: 5));
        Assert.True(dust.hurtBox.Enabled);
        Assert.InRange(Vector2.Distance(dust.Position, Target.Position), 0, 0.25f);
    }

    [Fact]
    public void A_monster_that_cannot_get_at_the_player_gives_up()
    {
        const float givenUpAfterSeconds = 13;
        var monster = Release("dog", new(EndOfGround - 1, 0));
        // The player stands 4 beyond the end of the ground, where the monster can't follow. It has
        // to be alive after 12 seconds and dead and gone from the registry after 16.
        Target.Position = new(EndOfGround + 4, 0);

        Run(givenUpAfterSeconds - 1);
        Assert.False(monster.isDead);
        Run(4);
        Assert.True(monster.isDead);
        Assert.Empty(Registry.Monsters);
    }

    [Fact]
    public void A_marching_crowd_allocates_hardly_any_memory()
    {
        for (int i = 0; i < 100; i++)
            Release(i % 5 == 0 ? "police" : "normal", new(3 + i % 10 * 0.5f, i / 10 * 0.5f));
        // The crowd walks for 20 seconds before the count starts, so that what is allocated once
        // at the beginning doesn't weigh on the average.
        Run(20);

        const int frames = 250,
            mostBytes = 300; // a single object for each monster would take 2400 bytes at least
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int frame = 0; frame < frames; frame++)
        {
            // The player sways between -2 and 2, so the crowd has to keep changing its way and
            // can't come to rest while memory is measured.
            Target.Position = new(MathF.Sin(frame * 0.02f) * 2, 0);
            World.Frame(Clock.StepSeconds);
        }

        Assert.InRange((GC.GetAllocatedBytesForCurrentThread() - before) / frames, 0, mostBytes);
    }
}
