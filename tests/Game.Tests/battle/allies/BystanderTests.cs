/*
 * Checks the figures that don't fight: a survivor who waits to be found, and critters that patrol
 * or flee. Each is made from a template, placed, and then watched while Play or RunUntil advances
 * the game. Positions are compared after a known time, so the waits in the tests belong to the
 * expected distances.
 */
using System.Numerics;

namespace EmberWilds.Tests;

public sealed class BystanderTests : AllyYard
{
    [Fact]
    public void A_survivor_waits_until_he_is_found()
    {
        var survivor = World.Templates.Make("LoadPrefab/npc/p_hu_zi_1")!.Get<V_Follower>();
        survivor.disableAi();
        var farAway = survivor.Position = new(Walker.LostDistance, Walker.LostDistance);
        Play(2);
        // Being far from the hero is not enough to fetch him: he has to stay where he is until
        // StartFollower is called.
        Assert.Equal(farAway, survivor.Position);

        survivor.StartFollower();
        Play(1.1f);
        Assert.True(Util.DistanceToPlayer(survivor.Position) < 0.5f);
        Assert.False(survivor.Object.Child("talk_icon")!.Active);
    }

    [Fact]
    public void Every_critter_on_patrol_visits_all_its_points()
    {
        foreach (var kind in Enum.GetValues<Worm_All_Pb>())
        {
            var critter = World.Templates.Make($"LoadPrefab/Worm/{kind}_for_patrol")!.Get<V_Worm>();
            var points = ((Vector2[])[new(1, 1), new(2, 1), new(2, 2)]).Select(Mark).ToList();
            critter.setUsePosArr(points);
            // Each point is awaited before the next is looked at, so the critter has to visit them
            // in the given order.
            foreach (var point in points)
                Assert.True(
                    RunUntil(
                        () => Vector2.Distance(critter.Position, point.Position) < 0.05f,
                        mostSeconds: 60
                    ),
                    $"{kind}"
                );
            critter.Object.Destroy();
        }
    }

    [Fact]
    public void A_ghost_that_is_bumped_into_runs_at_twice_its_pace_and_sits_down_again()
    {
        const float fleesSeconds = 2.5f,
            hasteSeconds = 4;
        var ghost = World.Templates.Make("LoadPrefab/Worm/worm_ghost_for_flee")!.Get<V_Worm>();
        ghost.Position = new(-1, 0);
        Play(1);
        Assert.Equal(new(-1, 0), ghost.Position);

        // The hero now stands just to the right of the ghost, so it flees to the left.
        Hero.Position = new(-0.8f, 0);
        Play(hasteSeconds + 0.2f);
        // The flight lasts 2.5 seconds at twice the pace: a ghost with a pace of 0.5 would end at
        // -1 - 2.5 * 2 * 0.5 = -3.5. The haste outlasts the flight, so the test waits for its end
        // before it compares the pace.
        Assert.Equal(-1 - fleesSeconds * 2 * ghost.initMoveSpeed, ghost.Position.X, 0.15f);
        Assert.Equal(
            (Walker.Idle, true, ghost.initMoveSpeed),
            (ghost.anim.State, ghost.isFlip, ghost.moveSpeed)
        );
    }

    [Fact]
    public void Critters_are_still_drawn_at_the_right_depth_after_the_heros_death()
    {
        var ghost = World.Templates.Make("LoadPrefab/Worm/worm_ghost_for_patrol")!.Get<SortLiveUtil>();
        // The ghost needs a moment to enter the list that the reset must not take it from.
        Play(0.1f);
        Hero.SendMonstersAwayAndResetHero();
        Assert.Contains(ghost, Registry.DepthSorted);
    }

    private Engine.SceneObject Mark(Vector2 place)
    {
        var mark = World.Scenes.Make("point");
        mark.Position = place;
        return mark;
    }
}
