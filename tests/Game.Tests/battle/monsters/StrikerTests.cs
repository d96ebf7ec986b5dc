/*
 * Plays whole sessions to check how attacks on the hero are announced, spaced out and shared among
 * monsters. Most tests raise the difficulty to Purgatory, release monsters through an Arena and
 * then read Registry.Hero.Threats or HitTimes, which hold what is about to hit. Many watch through
 * BeforeFrame, which runs ahead of a frame and so sees the outcome of the one before. The last
 * test checks the bare geometry of Meeting without a session.
 */
using System.Numerics;
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public sealed class StrikerTests
{
    private const float Near = 0.5f,
        Far = 2.5f;

    /// <summary>How long a player needs to see who strikes, in seconds.</summary>
    private const float Glance = 0.2f;

    [Theory]
    [InlineData("peopleA", Near)] // strikes
    [InlineData("peopleA", Far)] // leaps
    [InlineData("dog", Far)] // runs
    [InlineData("qiu_fan", Far)] // throws
    [InlineData("police", Far)] // shoots
    public void In_later_fights_the_player_sees_who_is_about_to_hit_him(string kind, float distance)
    {
        using var session = new Session(Account.Mid);
        var monster = new Arena(session).Release(kind, new(distance, 0));
        session.Player.setCurDifficult(Difficulty.Purgatory);
        var strikers = Registry.Hero.Object.AllBelow<StrikersInFront>().Single();
        float seen = 0;
        // Adds up the time for which this monster alone is announced and drawn in front. Any frame
        // without that sets the sum back to zero, so at the hit it holds only the last unbroken
        // stretch.
        session.BeforeFrame += () =>
            seen =
                Registry.Hero.Threats.Strikers is [var next]
                && next.Monster == monster
                && strikers.Passes == Pass.Over
                    ? seen + session.World.Clock.Delta
                    : 0;
        long health = session.Player.Health;
        session.RunUntil(() => session.Player.Health < health);
        // Too short a warning fails, and so does one that starts long before the hit.
        Assert.InRange(seen, Glance, Threats.LeadSeconds + Glance);
    }

    [Fact]
    public void In_later_fights_monsters_hit_one_after_the_other()
    {
        const float leastApart = 0.35f;
        using var session = new Session(Account.Mid);
        session.Player.setCurDifficult(Difficulty.Purgatory);
        var arena = new Arena(session);
        V_Monster[] pair = [arena.Release("peopleA", new(Near, 0)), arena.Release("peopleA", new(-Near, 0))];
        List<float> hits = [];
        long health = session.Player.Health;
        session.BeforeFrame += () =>
        {
            // A fall in health since the last look counts as a hit. The stored health is renewed
            // each time, so healing in between can't hide the next hit.
            if (session.Player.Health < health)
                hits.Add(session.World.Clock.Now);
            health = session.Player.Health;
        };
        // Both must be free first, or the attack ordered below might not start.
        session.RunUntil(() => pair.All(monster => !monster.IsBusy));
        // The orders come only 0.1 seconds apart, so hits more than 0.35 seconds apart show that
        // the second monster was held back.
        foreach (var monster in pair)
        {
            monster.attackNow();
            session.Run(0.1f);
        }
        session.RunUntil(() => hits.Count == 2);
        Assert.True(hits[1] - hits[0] > leastApart, $"{hits[0]}, {hits[1]}");
    }

    [Fact]
    public void A_pool_under_the_hero_waits_for_a_blow_to_pass()
    {
        using var session = new Session(Account.Mid);
        session.Player.setCurDifficult(Difficulty.Purgatory);
        new Arena(session).Release("peopleA", new(Near, 0));
        // Waits until exactly one blow is on its way and lands in less than 0.6 seconds, so that
        // the pool's hit would fall close to it.
        session.RunUntil(() => Registry.Hero.Threats.Strikers is [{ Seconds: < 0.6f }]);
        Assert.True(SecondsUntilOpen(new(0, 0)) > SecondsUntilOpen(new(Far, 0)));

        // Puts a pool at an offset from the hero's feet, enters it in HitTimes and returns the
        // delay it ended up with. The near pool is entered first, so the far one can't have
        // influenced it.
        float SecondsUntilOpen(Vector2 place)
        {
            var hero = Registry.Hero;
            var pool = HarmfulPool.Of(Bursts.Play(Registry.Web, hero.getFootPos() + place)!)!.Value;
            hero.HitTimes.Add(pool);
            return pool.Box.openDelayTimeTip;
        }
    }

    [Fact]
    public void Who_breathes_fire_at_the_hero_is_shown_until_its_last_hit()
    {
        using var session = new Session(Account.Late);
        session.Player.setCurDifficult(Difficulty.Purgatory);
        var breather = new Arena(session).ReleaseBoss("little_boss_bug1_1", new(0.8f, 0));
        session.RunUntil(() => breather.is_boss_skill_107_cast);
        int hits = 0;
        long health = session.Player.Health;
        session.BeforeFrame += () =>
        {
            if (session.Player.Health < health)
            {
                hits++;
                // Checked at every hit and not just at the first: the warning has to outlast the
                // whole breath.
                Assert.Same(breather, Registry.Hero.Threats.Next.Monster);
            }
            health = session.Player.Health;
        };
        session.RunUntil(() => hits == 3);
    }

    [Fact]
    public void In_a_crowd_elites_strike_and_others_follow_a_hero_who_leaves()
    {
        const int count = 14;
        const float outOfReach = 1.5f;
        using var session = new Session(Account.Late);
        session.Player.setCurDifficult(Difficulty.Purgatory);
        // Refilled before each frame, so the crowd can't kill the hero and end the fight early.
        session.BeforeFrame += () => session.Player.Health = session.Player.maxHp;
        var arena = new Arena(session);
        V_Monster[] crowd =
        [
            .. SkillPlaces.Ring(count, radius: 1).Select(place => arena.Release("peopleA", place)),
        ];
        // The elite comes only when no room is left among the hit times, so its attack shows that
        // it needn't wait for a place.
        session.RunUntil(() => Registry.Hero.HitTimes.AreFull);
        var elite = arena.ReleaseBoss("little_boss_worker_1", new(Near, 0));
        float came = session.World.Clock.Now;
        session.RunUntil(() => elite.lastAttackAt > came, mostSeconds: 5);

        // The crowd stood on a ring of radius 1, so a step of 2.5 leaves even the nearest place
        // 1.5 away.
        Registry.Hero.Position -= new Vector2(Far, 0);
        // Gives attacks that were already under way a second to end before the watch begins.
        session.Run(1);
        // Fails if a crowd member starts an attack in this very moment from beyond reach, unless
        // ComesBy is set.
        session.BeforeFrame += () =>
            Assert.DoesNotContain(
                crowd,
                monster =>
                    monster.lastAttackAt == session.World.Clock.Now
                    && monster.ComesBy == null
                    && Vector2.Distance(monster.Position, Registry.Hero.Position) > outOfReach
            );
        session.Run(3);
    }

    [Fact]
    public void In_later_fights_the_player_sees_a_pool_or_car_that_hits_him_next()
    {
        using var session = new Session(Account.Mid);
        session.Player.setCurDifficult(Difficulty.Purgatory);
        var owner = new Arena(session).Release("peopleA", new(Far, 0));
        // The owner is only needed as the one behind the web and the blade; its own blows would
        // get into the list of threats.
        owner.disableAi();
        var hero = Registry.Hero;
        var web = Bursts.Play(Registry.Web, hero.getFootPos())!;
        hero.Threats.Watch(owner, web);
        session.Run(Glance);
        Assert.Same(web, hero.Threats.Next.Thing);
        web.Destroy();

        var blade = Bursts.Play(Registry.WindBlade, hero.getFootPos())!;
        hero.Threats.Watch(owner, blade);
        session.Run(2 * Glance);
        Assert.Null(hero.Threats.Next.Monster); // the blade has hit him already
        blade.Destroy();

        const float speed = 5;
        var car = session.World.Templates.Make("road/traffic/taxi_1", hero.Object.Parent!)!;
        Assert.Same(car, FirstFrom(new(-Far, 0)));
        Assert.Null(FirstFrom(new(-Far, 1))); // on another lane

        // Sets the car back to the given place, drives it one unit to the right and returns the
        // vehicle that is then announced. At speed 5 this takes about 0.2 seconds, so a car from
        // 2.5 away is still some 1.5 short of the hero.
        SceneObject? FirstFrom(Vector2 place)
        {
            car.Position = hero.getFootPos() + place;
            for (float way = 0; way < 1; way += speed * session.World.Clock.Delta)
            {
                car.Position += new Vector2(speed * session.World.Clock.Delta, 0);
                session.Frame();
            }
            return hero.Threats.Next.Vehicle?.Object;
        }
    }

    [Fact]
    public void Nobody_is_shown_on_early_difficulties_or_when_his_blow_misses_or_he_is_gone()
    {
        using var session = new Session(Account.Mid);
        var monster = new Arena(session).Release("peopleA", new(Near, 0));
        // On the starting difficulty the attack runs as usual, yet the list must stay empty.
        session.RunUntil(() => monster.isAttacking);
        session.Run(Glance);
        Assert.Empty(Registry.Hero.Threats.Strikers);

        session.Player.setCurDifficult(Difficulty.Purgatory);
        session.RunUntil(() => Registry.Hero.Threats.Strikers.Count > 0);
        // Leaves while the blow is on its way, so it can no longer land and its warning must go.
        Registry.Hero.Position -= new Vector2(Far, 0);
        session.Run(Glance);
        Assert.Empty(Registry.Hero.Threats.Strikers);

        // The monster has to follow him and strike again before its removal can be tested.
        session.RunUntil(() => Registry.Hero.Threats.Strikers.Count > 0);
        monster.RemoveFromMap();
        session.Frame();
        Assert.Empty(Registry.Hero.Threats.Strikers);
    }

    /// <summary>
    /// In the first row the gap of 2 shrinks by the reach of 0.5 to 1.5, and at speed 4 that takes
    /// 0.375 seconds. In the second the sideways gap of 1 is wider than the reach, so they never
    /// meet.
    /// </summary>
    [Theory]
    [InlineData(2, 0, -4, 0, 0.375f)] // comes straight on
    [InlineData(2, 1, -4, 0, null)] // passes by
    [InlineData(2, 0, 4, 0, null)] // goes away
    [InlineData(2, 0, 0, 0, null)] // both stand still
    public void A_thing_hits_the_hero_if_their_ways_meet(
        float x,
        float y,
        float moveX,
        float moveY,
        float? seconds
    ) => Assert.Equal(seconds, Meeting.SecondsUntil(new(x, y), new(moveX, moveY), reach: new(0.5f)));
}
