/*
 * Checks how PathAgents find their way, avoid each other and report their arrival. Most tests lay
 * the ground Rooms into a TestWorld, put agents on it with Walker, set a destination and let time
 * pass before they look at the positions. The ground has to be added before a destination is set,
 * because the way is looked for on it. One test uses ground that is tied to a moving object
 * instead.
 */
namespace Engine.Tests;

public class PathTests
{
    /// <summary>Two rooms of 4 x 4 side by side, joined by a door in the upper end of the wall.</summary>
    private static readonly Vector2[] Rooms =
    [
        new(0, 0),
        new(4, 0),
        new(4, 3),
        new(5, 3),
        new(5, 0),
        new(9, 0),
        new(9, 4),
        new(0, 4),
    ];

    private static PathAgent Walker(TestWorld test, float x, float y, float speed = 2)
    {
        var agent = test.Make("walker", x, y).Add<PathAgent>();
        agent.MaxSpeed = speed;
        return agent;
    }

    [Fact]
    public void An_agent_walks_through_the_door_and_says_when_it_is_there()
    {
        using var test = new TestWorld();
        test.World.Paths.Add(new PathGround(WalkableGround.Of(Rooms)));
        var agent = Walker(test, 1, 1);
        bool? arrived = null;
        Assert.True(agent.SetDestination(new(8, 1), reached => arrived = reached));
        float highest = 0;
        // The way around both door corners is about 8.2 long and takes some 4 seconds at speed 2;
        // the bound of 10 keeps a stuck agent from hanging the test.
        for (float seconds = 0; seconds < 10 && arrived == null; seconds += Clock.StepSeconds)
        {
            test.Frame();
            highest = Math.Max(highest, agent.Position.Y);
            Assert.True(test.World.Paths.IsWalkable(agent.Position), $"left the ground at {agent.Position}");
        }
        Assert.Equal((true, new Vector2(8, 1)), (arrived, agent.Position));
        // Below 3 the agent would have crossed the wall; above 3.5 it would have made a needless
        // detour.
        Assert.InRange(highest, 3, 3.5f);
    }

    [Fact]
    public void A_shut_door_makes_the_goal_unreachable_until_it_opens()
    {
        using var test = new TestWorld();
        test.World.Paths.Add(new PathGround(WalkableGround.Of(Rooms)));
        var door = test.Make("door", 4.5f, 3.5f);
        // The opening is 1 high, so a collider of 1.2 at its middle closes it completely.
        door.Add(new Collider { Size = new(0.5f, 1.2f) });
        door.Add<PathObstacle>();
        var agent = Walker(test, 1, 1);
        // With this off, a goal behind the shut door makes SetDestination return false.
        agent.GoesAsNearAsItCan = false;
        Assert.False(agent.SetDestination(new(8, 1)));
        var way = new List<Vector2>();
        Assert.True(test.World.Paths.Grounds[0].Find(new(1, 1), new(8, 1), way, throughObstacles: true));
        // The corners of the wall are about 0.71 from the door's middle, so they don't count here:
        // the way must have a corner close to the obstacle itself.
        Assert.Contains(way, corner => Vector2.Distance(corner, door.Position) < 0.5f);
        door.Active = false;
        Assert.True(agent.SetDestination(new(8, 1)));
    }

    [Fact]
    public void Agents_with_one_goal_keep_their_distance()
    {
        using var test = new TestWorld();
        test.World.Paths.Add(new PathGround(WalkableGround.Of(Rooms)));
        var agents = Enumerable.Range(0, 6).Select(i => Walker(test, 0.5f + i * 0.5f, 0.5f)).ToList();
        // The goal is set again every 0.2 seconds, for 4 seconds in all, so the crowd keeps
        // pressing towards one point.
        for (int i = 0; i < 20; i++)
        {
            foreach (var agent in agents)
                agent.SetDestination(new(2, 2));
            test.Run(0.2f);
        }
        foreach (var a in agents)
        foreach (var b in agents)
            if (a != b)
                Assert.True(
                    Vector2.Distance(a.Position, b.Position) > a.AvoidRadius,
                    $"{a.Position} and {b.Position}"
                );
    }

    [Fact]
    public void Ground_that_rides_on_a_train_takes_its_passengers_along()
    {
        using var test = new TestWorld();
        var train = test.Make("train", 100);
        // The corners are relative to the train: at x = 100 the ground reaches from 100 to 105.
        test.World.Paths.Add(
            new PathGround(
                WalkableGround.Of([
                    [new(0, 0), new(5, 0), new(5, 2), new(0, 2)],
                ]),
                train
            )
        );
        var agent = Walker(test, 101, 1);
        agent.Object.SetParent(train);
        // Moves train and passenger before the way is looked for. The train is now at 150 and the
        // agent at 151, so the goal 154 lies at 4 on the train.
        train.Position += new Vector2(50, 0);
        Assert.True(agent.SetDestination(new(154, 1)));
        test.World.Tweens.MoveX(train, 170, seconds: 1).Ease(Ease.Linear);
        test.Run(2);
        // The goal rides along: the train goes 20 further while the agent walks its 3 units, which
        // takes 1.5 of the 2 seconds.
        Assert.True(Vector2.Distance(new(154 + 20, 1), agent.Position) < 0.01f, $"{agent.Position}");
    }

    [Fact]
    public void An_agent_that_is_already_at_its_goal_arrives_and_stands_still()
    {
        using var test = new TestWorld();
        test.World.Paths.Add(new PathGround(WalkableGround.Of(Rooms)));
        var agent = Walker(test, 1, 1);
        int arrivals = 0;
        // There is no way to walk, but the callback must still come, and just once.
        agent.SetDestination(new(1, 1), _ => arrivals++);
        test.Run(0.1f);
        Assert.Equal(1, arrivals);
        agent.SetDestination(new(2, 1));
        test.Run(1);
        Assert.Equal((new Vector2(2, 1), Vector2.Zero, 0f), (agent.Position, agent.Direction, agent.Speed));
    }

    [Fact]
    public void An_agent_that_was_knocked_back_by_a_tween_finds_its_way_again()
    {
        using var test = new TestWorld();
        test.World.Paths.Add(new PathGround(WalkableGround.Of(Rooms)));
        var agent = Walker(test, 5.5f, 1);
        agent.SetDestination(new(8, 1));
        // Drags the agent through the wall into the other room while it is walking. The way it had
        // from (5.5, 1) is useless there, so it needs a new one through the door.
        test.World.Tweens.Move(agent.Object, new(1, 1), seconds: 0.2f);
        test.Run(9);
        Assert.Equal(new(8, 1), agent.Position);
    }

    [Fact]
    public void A_follower_walks_through_his_leader_in_a_door_and_standing_agents_keep_their_distance()
    {
        using var test = new TestWorld();
        test.World.Paths.Add(new PathGround(WalkableGround.Of(Rooms)));
        // Stands at the edge of the door, in the way of anyone who cuts the corner at (4, 3).
        var leader = Walker(test, 4, 3.1f);
        leader.Suspended = true;
        var agent = Walker(test, 1, 1);
        agent.WalksThrough = leader;
        bool hasArrived = false;
        agent.SetDestination(new(8, 1), reached => hasArrived = reached);
        test.Run(8);
        Assert.True(hasArrived, $"held up at {agent.Position}");
        // Puts both on the same spot, where there is no direction between them to push along; they
        // must separate all the same, although WalksThrough is still set.
        agent.Position = leader.Position;
        test.Run(1);
        Assert.True(Vector2.Distance(agent.Position, leader.Position) > 0.45f);
    }
}
