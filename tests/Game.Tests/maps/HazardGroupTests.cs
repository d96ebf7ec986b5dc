/*
 * Checks groups of hazards on a proving ground: the order and rhythm in which gusts, cogs and
 * lasers act, whom they hurt, and what stops or resets them. Watch notes the moments at which a
 * group's members begin to act, and the tests compare these with the expected order and times. The
 * hero is led by fixed points of the map, so the points and the map have to change together.
 */
using System.Numerics;
using Engine;

namespace EmberWilds.Tests;

public class HazardGroupTests : ModeMap
{
    // Places of the map "proving_hazards".
    private static readonly Vector2 WindBegins = new(3, 1.9f),
        AmongGusts = new(3, 5),
        WindEnds = new(3, 8.7f),
        CogsBegin = new(6.5f, 0.9f),
        AmongCogs = new(9, 4),
        BesideCogs = new(9, 1),
        FarFromCogs = new(25, 1),
        LasersBegin = new(15, 1.9f),
        AtFirstLaser = new(15, 3),
        BesideLasers = new(17, 3),
        LasersEnd = new(15.8f, 8.7f);

    public HazardGroupTests() => EnterProvingGround(MapId.BoneGallery, "hazards");

    /// <summary>Returns the order in which the hazards act, and when: in seconds after the group's start.</summary>
    private (int[] Order, float[] Seconds) Watch(
        HazardGroup group,
        int count,
        Vector2 zone,
        int steps,
        Func<int, bool> acts
    )
    {
        List<(int Index, float At)> seen = [];
        float? start = null;
        bool[] acted = new bool[count];
        // Hooked in before the walk, so that the frame in which the group starts isn't missed.
        Session.BeforeFrame += Note;
        Tester.WalkTo(zone);
        Session.RunUntil(() => seen.Count >= steps);
        return ([.. seen.Select(step => step.Index)], [.. seen.Select(step => step.At)]);

        void Note()
        {
            if (!group.isEventStart)
                return;
            // Set once, in the first frame in which the group runs; the times count from there.
            start ??= Session.World.Clock.RealNow;
            for (int i = 0; i < acted.Length; i++)
            {
                // Notes only the change from idle to acting. A member that acts for ten frames
                // gives one entry, and one that pauses and acts again gives a second.
                if (acts(i) && !acted[i])
                    seen.Add((i, Session.World.Clock.RealNow - start.Value));
                acted[i] = acts(i);
            }
        }
    }

    /// <summary>
    /// The tolerance is well below the shortest step of 0.6 s, so a neighbouring step can't pass
    /// for the right one.
    /// </summary>
    private static void Near(float[] expected, float[] seconds) =>
        Assert.Equal(expected, seconds, (a, b) => Math.Abs(a - b) < 0.2f);

    private void AssertHurtsWhoStandsAt(Vector2 place)
    {
        Tester.WalkTo(place);
        long health = Player.Health;
        // The loss must exceed a hundredth of full health, so that a trifle doesn't count as a
        // hit.
        Session.RunUntil(() => Player.Health < health - Player.maxHp / 100);
    }

    [Fact]
    public void Gusts_sweep_to_and_fro_until_the_hero_reaches_the_far_end()
    {
        var wind = The<Dust_Wind_Group>();
        var (order, _) = Watch(wind, count: 5, zone: WindBegins, steps: 10, i => wind.dustWindArr[i].Active);
        // The sweep turns at the ends without repeating them: 4 is followed by 3, and 0 by 1.
        Assert.Equal([0, 1, 2, 3, 4, 3, 2, 1, 0, 1], order);

        AssertHurtsWhoStandsAt(AmongGusts);
        Tester.WalkTo(WindEnds);
        Assert.Equal((false, 0), (wind.isEventStart, Shown(wind.dustWindArr)));
    }

    [Fact]
    public void Cogs_pause_before_each_round_and_stop_when_the_player_is_far_away()
    {
        var cogs = The<Gear_1_Group>();
        // A row strikes when all its colliders are enabled; one that is still off means that it
        // rests.
        bool Strikes(int row) => cogs.gearArr[row].AllBelow<Collider>().All(teeth => teeth.Enabled);
        var (order, seconds) = Watch(cogs, count: 4, zone: CogsBegin, steps: 5, Strikes);
        Assert.Equal([0, 1, 2, 3, 0], order);
        // Each round begins with a rest of 3 s
        Near([3, 3.6f, 4.2f, 4.8f, 8.4f], seconds);

        AssertHurtsWhoStandsAt(AmongCogs);
        Tester.WalkTo(BesideCogs);
        Tester.WalkTo(FarFromCogs);
        Assert.Equal((false, 0), (cogs.isEventStart, cogs.curActionIdx));
    }

    [Fact]
    public void Two_cogs_that_touch_the_player_together_hurt_him_once()
    {
        long health = Player.Health;
        for (int i = 0; i < 2; i++)
            Session.World.Templates.Make("hazards/cog")!.Position = Registry.Hero.Position;
        Session.Run(0.3f);
        // Allows one hit of up to a tenth of full health, plus 1 for rounding: with 1000 health, a
        // loss of 1 to 101.
        Assert.InRange(health - Player.Health, 1, Player.maxHp / 10 + 1);
    }

    [Fact]
    public void Lasers_go_out_one_after_another_to_let_the_hero_pass()
    {
        var gates = The<Map_15_ray_1>();
        // Here a member "acts" when it goes out, so the condition is the reverse of that for the
        // gusts.
        var (order, seconds) = Watch(
            gates,
            count: 4,
            zone: LasersBegin,
            steps: 5,
            i => !gates.rayArr[i].Active
        );
        Assert.Equal([0, 1, 2, 3, 0], order);
        // A laser goes out every 0.8 s, except that 1.6 s pass after the first and after the last one
        Near([0, 1.6f, 2.4f, 3.2f, 4.8f], seconds);

        AssertHurtsWhoStandsAt(AtFirstLaser);
        Tester.WalkTo(BesideLasers);
        Tester.WalkTo(LasersEnd);
        // Three seconds are longer than any pause of the rhythm, so lasers that were still running
        // would show again.
        Session.Run(3);
        Assert.Equal(0, Shown(gates.rayArr));
        The<EnterAreaSetNormal>().resetCurEventArr();
        Assert.Equal(4, Shown(gates.rayArr));
    }

    [Fact]
    public void Loot_never_comes_to_rest_among_lasers_that_are_on()
    {
        var gates = The<Map_15_ray_1>();
        float RestsAt(float y)
        {
            var dropper = Session.World.Templates.Make("hazards/cog")!;
            dropper.Position = new(15, y);
            Util.dropOneItem(dropper, new CollectObj(ItemKey.Biscuit, 1, withoutAffixes: true));
            Session.Run(1.5f);
            // The item dropped last is at the end of the list, so earlier drops don't disturb the
            // measurement.
            return Registry.ItemsToFetch!.Last().Position.Y;
        }

        // Loot drops half a unit below the thing that leaves it
        Assert.InRange(RestsAt(y: 6), 2, 2.7f);
        // From 9 the loot would land at 8.5, beyond the lasers, and stays there. From 6 it would
        // land at 5.5 among them and is moved down to about 2 to 2.7; once the group has stopped,
        // 5.5 is fine.
        Assert.InRange(RestsAt(y: 9), 8.2f, 8.8f);
        gates.stop();
        Assert.InRange(RestsAt(y: 6), 5.2f, 5.8f);
    }

    [Fact]
    public void Hazards_wait_while_the_game_is_paused()
    {
        var wind = The<Dust_Wind_Group>();
        Tester.WalkTo(WindBegins);
        Session.Back();
        // Read after the pause has begun, so that a step just before it can't spoil the
        // comparison.
        int next = wind.curActionIdx;
        Session.Run(2);
        Assert.Equal((0f, next), (Session.World.Clock.Scale, wind.curActionIdx));
    }
}
