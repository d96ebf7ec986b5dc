/*
 * Checks how colliders report touches to the components of their objects, and how solid colliders
 * stop, turn aside or let through a moving body. Each test builds its own TestWorld, places things
 * by hand or with Disc and MakeWalker, lets time pass with Frame or Run, and then reads positions
 * or the Heard list of an Ear. Heard keeps its entries from the start of a test until it is
 * cleared, so an expected list is the whole history in order. The expected places follow from the
 * set-up: Size is a full width, Radius half of one.
 */
namespace Engine.Tests;

public class ContactTests
{
    /// <summary>Shorter than a time step of 0.02 s.</summary>
    private const float ShortFrame = 0.007f;

    /// <summary>
    /// Two short frames last 0.014 s and three last 0.021 s, so the first time step of 0.02 s falls
    /// due in the third. The smoothness tests skip the differences up to this frame and compare
    /// from the fifth on, when motion is under way.
    /// </summary>
    private const int FramesOfFirstStep = 4;

    /// <summary>
    /// Writes down what its object is told: "+name" when a touch with that object begins and
    /// "-name" when it ends. The name is that of the other object, so two colliders of one visitor
    /// give equal entries.
    /// </summary>
    private sealed class Ear : Component
    {
        public readonly List<string> Heard = [];
        /// <summary>
        /// Runs after the entry is in Heard, inside the report itself, so a test can change a
        /// collider while touches are still being handed out.
        /// </summary>
        public Action<Collider>? OnEnter;
        public Action<Collider, Collider>? OnTouch;

        protected override void OnTriggerEnter(Collider mine, Collider other)
        {
            Heard.Add($"+{other.Object.Name}");
            OnEnter?.Invoke(mine);
            OnTouch?.Invoke(mine, other);
        }

        protected override void OnTriggerExit(Collider mine, Collider other) =>
            Heard.Add($"-{other.Object.Name}");
    }

    /// <summary>
    /// Puts an Ear and a circle on one object, so each disc hears its own touches. Two discs of the
    /// default radius touch when their centres are at most 1 apart.
    /// </summary>
    private static (SceneObject Object, Ear Ear, Collider Collider) Disc(
        TestWorld test,
        string name,
        float x,
        float y = 0,
        float radius = 0.5f,
        SceneObject? parent = null
    )
    {
        var o = test.Make(name, x, y, parent);
        var ear = o.Add<Ear>();
        return (o, ear, o.Add(new Collider { Shape = ColliderShape.Circle, Radius = radius }));
    }

    /// <summary>
    /// Compares the reported touches with a plain check of all pairs, after every frame of a long
    /// random run.
    /// </summary>
    [Fact]
    public void In_a_crowd_only_overlapping_bodies_touch()
    {
        using var test = new TestWorld();
        // The fixed seed makes each run repeat the same moves, so a failure can be reproduced.
        var random = new Random(4);
        // Every twelfth disc, five of the 60, starts with a radius of 4, and the others with 0.1
        // to 1.1, so that large and small ones mix.
        var crowd = Enumerable
            .Range(0, 60)
            .Select(i => Disc(test, $"{i}", 0, radius: i % 12 == 0 ? 4 : 0.1f + random.NextSingle()))
            .ToArray();
        // All discs are made at the same place; this scatters them before the first frame.
        foreach (var one in crowd)
            Jump(one.Object);
        for (int step = 0; step < 300; step++)
        {
            // In each step a disc jumps with a chance of 1 in 20; otherwise it may be switched on
            // or off, or else get a new radius. One disc gets at most one change per step.
            foreach (var (o, _, collider) in crowd)
                if (random.Next(20) == 0)
                    Jump(o);
                else if (random.Next(60) == 0)
                    collider.Enabled ^= true;
                else if (random.Next(60) == 0)
                    collider.Radius = 0.1f + random.NextSingle();
            test.Frame();
            foreach (var (o, ear, mine) in crowd)
            {
                var touched = crowd
                    .Where(c =>
                        c.Object != o
                        && mine.Enabled
                        && c.Collider.Enabled
                        && Vector2.Distance(c.Object.Position, o.Position) <= c.Collider.Radius + mine.Radius
                    )
                    .Select(c => c.Object.Name);
                // The last entry for a name tells whether that touch still lasts: "+7", "-7", "+7"
                // counts as touching, "+7", "-7" does not. Both sides are sorted because the order
                // of the reports does not matter here.
                Assert.Equal(
                    touched.Order(),
                    ear.Heard.GroupBy(h => h[1..]).Where(g => g.Last()[0] == '+').Select(g => g.Key).Order()
                );
            }
        }

        // The grid repeats every 64 units, so the test uses places on both sides of the line at x = -64
        void Jump(SceneObject o) =>
            o.Position = new(random.NextSingle() * 12 - 70, random.NextSingle() * 12 - 6);
    }

    /// <summary>
    /// The tween brings the disc from 5 to 0.5 within 0.1 s, and the run goes on to 0.3 s. The
    /// overlap therefore lasts over several frames and must still give a single entry.
    /// </summary>
    [Fact]
    public void Both_colliders_are_told_once_that_a_touch_begins_and_once_that_it_ends()
    {
        using var test = new TestWorld();
        var still = Disc(test, "still", 0);
        var moved = Disc(test, "moved", 5);
        test.Frame();
        test.World.Tweens.MoveX(moved.Object, 0.5f, seconds: 0.1f);
        test.Run(0.3f);
        Assert.Equal(["+moved"], still.Ear.Heard);
        moved.Object.Position = new(9, 0);
        test.Frame();
        Assert.Equal(["+moved", "-moved"], still.Ear.Heard);
        Assert.Equal(["+still", "-still"], moved.Ear.Heard);
    }

    [Fact]
    public void A_touch_ends_when_one_of_its_colliders_is_switched_off_or_destroyed()
    {
        using var test = new TestWorld();
        var still = Disc(test, "still", 0);
        // Four ways to end a touch, the last of them through the parent. Each round leaves its
        // disc without a working collider, so the next round hears its own disc and no earlier
        // one.
        foreach (
            Action<SceneObject> end in new Action<SceneObject>[]
            {
                o => o.Active = false,
                o => o.Get<Collider>().Enabled = false,
                o => o.DestroyNow(),
                o => o.Parent!.Active = false,
            }
        )
        {
            // The still disc serves all rounds, so the entries of the round before have to go.
            still.Ear.Heard.Clear();
            var other = Disc(test, "other", 0.2f, parent: test.Make("holder"));
            test.Frame();
            end(other.Object);
            test.Frame();
            Assert.Equal(["+other", "-other"], still.Ear.Heard);
        }
    }

    /// <summary>
    /// At both frames the discs overlap and are switched on, so comparing the state of one frame
    /// with the next would show no change. The switch in between must count all the same.
    /// </summary>
    [Fact]
    public void A_collider_switched_off_and_on_within_a_frame_touches_again()
    {
        using var test = new TestWorld();
        var still = Disc(test, "still", 0);
        var other = Disc(test, "other", 0.2f);
        test.Frame();
        other.Collider.Enabled = false;
        other.Collider.Enabled = true;
        test.Frame();
        Assert.Equal(["+other", "-other", "+other"], still.Ear.Heard);
    }

    /// <summary>
    /// The walker leaves one disc and reaches the other in a single jump. Because the new touch
    /// comes first, a listener that counts its touches goes from 1 to 2 and back to 1, without
    /// passing 0.
    /// </summary>
    [Fact]
    public void A_new_touch_is_reported_before_the_end_of_an_old_one()
    {
        using var test = new TestWorld();
        Disc(test, "left", 0);
        Disc(test, "right", 2);
        var walker = Disc(test, "walker", 0.1f, radius: 0.1f);
        test.Frame();
        walker.Object.Position = new(2, 0);
        test.Frame();
        Assert.Equal(["+left", "+right", "-left"], walker.Ear.Heard);
    }

    /// <summary>
    /// Both colliders of the visitor lie in the zone in the same frame. The zone switches off
    /// during the first report, so the second must be dropped, and the end is told once too.
    /// </summary>
    [Fact]
    public void A_zone_that_switches_itself_off_reports_a_visitor_with_two_colliders_once()
    {
        using var test = new TestWorld();
        var zone = Disc(test, "zone", 0, radius: 2);
        zone.Ear.OnEnter = mine => mine.Enabled = false;
        var visitor = Disc(test, "visitor", 0.5f);
        visitor.Object.Add(new Collider { Size = new(0.4f, 0.4f) });
        test.Run(0.1f);
        Assert.Equal(["+visitor", "-visitor"], zone.Ear.Heard);
    }

    /// <summary>
    /// The victim takes one shot per step and asks to be told again of the others. In step 1 it
    /// takes "first" and asks again for "second" and "third"; in step 2 it takes "second" and asks
    /// again for "third".
    /// </summary>
    [Fact]
    public void A_lasting_touch_is_reported_again_on_request()
    {
        using var test = new TestWorld();
        var victim = Disc(test, "victim", 0);
        var shots = new[] { Disc(test, "first", 0.1f), Disc(test, "second", 0.2f), Disc(test, "third", 0.3f) };
        int taken = 0,
            steps = 0;
        victim.Ear.OnTouch = (mine, other) =>
        {
            // Equal numbers mean that this step's shot is already taken, so the touch is put off
            // until the next frame; otherwise this shot is taken.
            if (taken == steps)
                test.World.Contacts.TellAgain(mine, other);
            else
                taken = steps;
        };
        // Two rounds, one for each shot that is taken. The names themselves are not used.
        foreach (string _ in new[] { "first", "second" })
        {
            steps++;
            test.Frame();
        }
        // The request for "third" is still open here. Switching that shot off must cancel it, so
        // its end follows with no further "+third". The ends come in the order of switching off,
        // and "first" still touches.
        shots[2].Collider.Enabled = false;
        shots[1].Collider.Enabled = false;
        test.Run(0.1f);
        Assert.Equal(
            ["+first", "+second", "+third", "+second", "+third", "-third", "-second"],
            victim.Ear.Heard
        );
        Assert.Single(shots[1].Ear.Heard, "+victim"); // only the victim had asked again, so the shot was told of the touch only once
    }

    /// <summary>
    /// All three discs lie at the same place, so their layers alone decide. The bystander keeps the
    /// default layer, which has not been set to meet "shots" or "targets".
    /// </summary>
    [Fact]
    public void Colliders_touch_only_if_their_layers_are_set_to_meet()
    {
        using var test = new TestWorld();
        test.World.ContactLayers.Meet("shots", "targets");
        var shot = Disc(test, "shot", 0);
        var target = Disc(test, "target", 0);
        var bystander = Disc(test, "bystander", 0);
        shot.Collider.Layer = "shots";
        target.Collider.Layer = "targets";
        test.Frame();
        Assert.Equal(["+target"], shot.Ear.Heard);
        Assert.Empty(bystander.Ear.Heard);
    }

    /// <summary>
    /// The collider sits on a child, the listening Ear on the actor above it. With either kind of
    /// mover on the actor, the report must reach that Ear.
    /// </summary>
    [Theory]
    [InlineData(typeof(Body))]
    [InlineData(typeof(PathAgent))]
    public void An_actor_is_told_what_its_parts_touch(Type mover)
    {
        using var test = new TestWorld();
        var actor = test.Make("actor");
        actor.Add((Component)Activator.CreateInstance(mover)!);
        var ear = actor.Add<Ear>();
        Disc(test, "hurt box", 0, parent: actor);
        Disc(test, "shot", 0.3f);
        test.Frame();
        Assert.Equal(["+shot"], ear.Heard);
    }

    /// <summary>
    /// At 100 units per second the bullet covers 2 units in a step of 0.02 s and would stand at 0,
    /// 2, 4 and 6. Things at 1 and 5 lie between these places, so without Swept it would jump over
    /// them.
    /// </summary>
    [Theory]
    [InlineData(ColliderShape.Circle, 1)] // the thing is touched in the very first time step
    [InlineData(ColliderShape.Circle, 5)]
    [InlineData(ColliderShape.Box, 1)]
    public void A_fast_thing_touches_what_it_flies_through(ColliderShape shape, float x)
    {
        using var test = new TestWorld();
        var thin = test.Make("thin", x);
        thin.Add(new Collider { Size = new(0.05f, 1) });
        var bullet = Disc(test, "bullet", 0, radius: 0.05f);
        (bullet.Collider.Shape, bullet.Collider.Size) = (shape, new(0.1f));
        bullet.Collider.Swept = true;
        bullet.Object.Add(new Body { Velocity = new(100, 0) });
        test.Run(0.1f);
        Assert.Equal(["+thin", "-thin"], bullet.Ear.Heard);
    }

    /// <summary>
    /// The bullet covers 4 units per step, so all three obstacles fall into the first one. They are
    /// made in the order far, near, between, so reports in order of making would fail.
    /// </summary>
    [Fact]
    public void A_fast_thing_touches_near_obstacles_before_far_ones()
    {
        using var test = new TestWorld();
        Disc(test, "far", 1.5f, radius: 0.1f);
        Disc(test, "near", 0.5f, radius: 0.1f);
        var bullet = Disc(test, "bullet", 0, radius: 0.05f);
        test.Make("between", 1).Add(new Collider { Size = new(0.1f, 9) });
        bullet.Collider.Swept = true;
        bullet.Object.Add(new Body { Velocity = new(200, 0) });
        test.Run(0.1f);
        // Ends of touches follow later in the list and are left out.
        Assert.Equal(["+near", "+between", "+far"], bullet.Ear.Heard.Take(3));
    }

    /// <summary>
    /// At speed 60 a step is 1.2 units long and takes the feet from 1.2 to 2.4, past the middle of
    /// the wall at 2. The shortest way out would then lead to the far side, yet they must stop at
    /// the near one.
    /// </summary>
    [Theory]
    [InlineData(ColliderShape.Circle, 4)]
    [InlineData(ColliderShape.Box, 4)]
    [InlineData(ColliderShape.Circle, 60)]
    public void Feet_slide_along_walls(ColliderShape shape, float speed)
    {
        using var test = new TestWorld();
        test.Make("wall", 2).Add(new Collider { Size = new(1, 10), Solid = true });
        var walker = test.Make("walker");
        var body = walker.Add(new Body { Velocity = new(speed, 2) });
        test.Make("feet", parent: walker)
            .Add(
                new Collider
                {
                    Shape = shape,
                    Radius = 0.2f,
                    Size = new(0.4f, 0.4f),
                    Solid = true,
                }
            );
        test.Run(1);
        // The near face of the wall is at 2 - 0.5 and the feet reach 0.2 ahead of the walker. The
        // motion along the wall goes on at full speed, and the body keeps the velocity it was
        // given.
        Assert.Equal(2 - 0.5f - 0.2f, walker.Position.X, 2);
        Assert.Equal(2f, walker.Position.Y, 2);
        Assert.Equal(new(speed, 2), body.Velocity);
    }

    /// <summary>
    /// The walker meets the obstacle head on. To get round it he has to move aside by half its
    /// width plus his radius: 0.15 + 0.07 = 0.22 for the post, within the sidestep of 0.3, but 0.5
    /// + 0.07 = 0.57 for the wall.
    /// </summary>
    [Theory]
    [InlineData(0.3f, 0.3f, true)] // a thin post, which the walker goes round
    [InlineData(0.3f, 0, false)] // a walker who never steps aside
    [InlineData(1, 0.3f, false)]
    public void A_sidestep_takes_a_walker_round_a_post_but_not_along_a_wall(
        float width,
        float sidestep,
        bool passes
    )
    {
        using var test = new TestWorld();
        test.Make("wall", 2).Add(new Collider { Size = new(0.3f, width), Solid = true });
        var walker = test.Make("walker");
        walker.Add(new Body { Velocity = new(4, 0), Sidestep = sidestep });
        test.Make("feet", parent: walker)
            .Add(
                new Collider
                {
                    Shape = ColliderShape.Circle,
                    Radius = 0.07f,
                    Solid = true,
                }
            );
        test.Run(1);
        // Unhindered he would get to x = 4. One who is stopped must also stay on his line, hence
        // the same expected value for both checks.
        Assert.Equal((passes, passes), (walker.Position.X > 3, MathF.Abs(walker.Position.Y) > 0.01f));
    }

    /// <summary>
    /// Being pushed out of the wall puts the walker's feet into a cabinet, which must not push him back through the
    /// wall.
    /// </summary>
    [Fact]
    public void A_walker_pushed_out_of_a_cabinet_stays_on_his_side_of_the_wall()
    {
        // The cabinets leave a gap from x = -0.1 to 0.1, narrower than the feet, which are 0.28
        // across. The wall begins at y = 0.51, just behind them.
        using var test = new TestWorld();
        test.Make("wall", 0, 0.595f).Add(new Collider { Size = new(8, 0.17f), Solid = true });
        test.Make("cabinet", -0.36f, 0.405f).Add(new Collider { Size = new(0.52f, 0.17f), Solid = true });
        test.Make("cabinet", 0.74f, 0.41f).Add(new Collider { Size = new(1.28f, 0.18f), Solid = true });
        // A step moves the walker by about 0.063 along each axis. Starts 0.02 apart make the steps
        // end at different depths in the obstacles.
        for (float start = -0.1f; start < 0.4f; start += 0.02f)
        {
            var walker = MakeWalker(test, new(-0.04f, start));
            walker.Get<Body>().Velocity = new(-3.13f, 3.13f);
            test.Run(0.5f);
            Assert.True(walker.Position.Y < 0.5f, $"beyond the wall at {walker.Position}");
        }
    }

    /// <summary>
    /// The table's upper edge is at y = 0.41 and the cliffs hang unevenly above it. The walker runs
    /// left into the narrowing space for a second, then right for a second, and must come out past
    /// x = 2.
    /// </summary>
    [Fact]
    public void A_walker_can_leave_every_gap_between_obstacles_that_he_gets_into()
    {
        using var test = new TestWorld();
        test.Make("table", 0.4f, 0.34f).Add(new Collider { Size = new(1.46f, 0.14f), Solid = true });
        foreach (
            var cliff in (ReadOnlySpan<Vector2[]>)
                [
                    [new(2.07f, 0.65f), new(0.73f, 0.6f), new(0.72f, 0.85f), new(2.06f, 0.9f)],
                    [new(0.77f, 0.59f), new(0.58f, 0.71f), new(0.72f, 0.92f), new(0.91f, 0.8f)],
                    [new(0.62f, 0.7f), new(0.23f, 0.75f), new(0.27f, 1), new(0.66f, 0.94f)],
                    [new(0.27f, 0.81f), new(-0.27f, 0.64f), new(-0.34f, 0.88f), new(0.2f, 1.05f)],
                    [new(-0.23f, 0.6f), new(-0.87f, 0.6f), new(-0.87f, 0.85f), new(-0.23f, 0.85f)],
                ]
        )
            test.Make("cliff")
                .Add(
                    new Collider
                    {
                        Shape = ColliderShape.Polygon,
                        Points = cliff,
                        Solid = true,
                    }
                );
        var walker = MakeWalker(test, new(1.49f, 0.416f), sidestep: 0.45f);
        foreach (float speed in (ReadOnlySpan<float>)[-4.2f, 4.2f])
        {
            walker.Get<Body>().Velocity = new(speed, 0);
            test.Run(1);
        }
        Assert.True(walker.Position.X > 2, $"shut in at {walker.Position}");
    }

    /// <summary>
    /// The wall's lower edge is at y = 0.58 and the carton's left one at x = 0.292. Each later
    /// position is compared with the first one, so a slow drift would add up and be found too.
    /// </summary>
    [Fact]
    public void A_walker_who_runs_into_a_corner_comes_to_rest_there()
    {
        using var test = new TestWorld();
        test.Make("wall", 0, 0.77f).Add(new Collider { Size = new(4, 0.38f), Solid = true });
        test.Make("carton", 0.5f, 0.466f).Add(new Collider { Size = new(0.416f, 0.192f), Solid = true });
        var walker = MakeWalker(test, new(-0.05f, 0.1f), sidestep: 0.45f);
        walker.Get<Body>().Velocity = new(2.95f, 2.95f);
        test.Run(1);
        var corner = walker.Position;
        for (int step = 0; step < 4; step++)
        {
            test.Run(Clock.StepSeconds);
            Assert.True(
                Vector2.Distance(corner, walker.Position) < 0.01f,
                $"{corner}, then {walker.Position}"
            );
        }
    }

    /// <summary>The walls push him to and fro, so that each second step is free.</summary>
    [Theory]
    [InlineData(0.2f)]
    [InlineData(0.137f)] // he arrives a step later
    public void A_walker_who_runs_into_a_crack_comes_to_rest_there(float start)
    {
        // Between the table's top at 0.398 and the wall at 0.615 there is room for 0.217, less
        // than the 0.28 that the feet need. The bar closes the far end.
        using var test = new TestWorld();
        test.Make("wall", 0, 0.7f).Add(new Collider { Size = new(4, 0.17f), Solid = true });
        test.Make("table", 0, 0.334f).Add(new Collider { Size = new(0.735f, 0.128f), Solid = true });
        test.Make("bar", -0.4f, 0.516f).Add(new Collider { Size = new(0.767f, 0.192f), Solid = true });
        var walker = MakeWalker(test, new(0.4f + start, start), sidestep: 0.45f);
        walker.Get<Body>().Velocity = new(-3.13f, 3.13f);
        test.Run(1.5f);
        var rest = walker.Position;
        test.Run(Clock.StepSeconds);
        Assert.True(Vector2.Distance(rest, walker.Position) < 0.001f, $"{rest}, then {walker.Position}");
    }

    /// <summary>
    /// After a second the walker is at the wall. From then on each step must equal the one before
    /// it within 0.002, so neither jitter nor stops pass.
    /// </summary>
    [Theory]
    [InlineData(10)]
    [InlineData(20)]
    [InlineData(30)]
    public void A_walker_slides_evenly_along_a_slanted_wall(float degrees)
    {
        using var test = new TestWorld();
        var wall = test.Make("wall", 1.5f);
        wall.Add(new Collider { Size = new(0.2f, 12), Solid = true });
        wall.Angle = degrees;
        var walker = MakeWalker(test, default, sidestep: 0.45f);
        walker.Get<Body>().Velocity = new(4.2f, 0);
        test.Run(1);
        var (at, way) = (walker.Position, default(Vector2?));
        for (int step = 0; step < 20; step++)
        {
            test.Run(Clock.StepSeconds);
            var next = walker.Position - at;
            // The first step has no predecessor and is compared with itself.
            Assert.True(Vector2.Distance(next, way ?? next) < 0.002f, $"{way}, then {next}");
            (at, way) = (walker.Position, next);
        }
        // A free step would be 0.084 long. Along a wall slanted by 10 degrees about 0.015 of it
        // remains, by 30 degrees 0.042; the range also rules out a walker who stands still.
        Assert.InRange(way!.Value.Length(), 0.01f, 0.05f);
    }

    /// <summary>
    /// The posts reach to 0.1 on either side of the middle, which leaves 0.2 for feet 0.28 across.
    /// He starts 0.05 off the middle, so he does not meet both posts at the same moment.
    /// </summary>
    [Fact]
    public void A_walker_rests_between_two_posts_that_stand_too_close_for_him()
    {
        using var test = new TestWorld();
        foreach (float y in (ReadOnlySpan<float>)[0.35f, -0.35f])
            test.Make("post", 1, y)
                .Add(
                    new Collider
                    {
                        Shape = ColliderShape.Circle,
                        Radius = 0.25f,
                        Solid = true,
                    }
                );
        var walker = MakeWalker(test, new(0, 0.05f), sidestep: 0.45f);
        walker.Get<Body>().Velocity = new(4.4f, 0);
        test.Run(1);
        var rest = walker.Position;
        for (int step = 0; step < 6; step++)
        {
            test.Run(Clock.StepSeconds);
            Assert.True(Vector2.Distance(rest, walker.Position) < 0.001f, $"{rest}, then {walker.Position}");
        }
    }

    /// <summary>
    /// He rests with his feet against the wall at y = 0.3 and the gate at x = 0.4. His velocity is
    /// not set again, so the vanished gate alone must set him going along the wall.
    /// </summary>
    [Fact]
    public void A_walker_who_rests_in_a_corner_goes_on_when_one_side_of_it_opens()
    {
        using var test = new TestWorld();
        test.Make("wall", 0, 0.5f).Add(new Collider { Size = new(12, 0.4f), Solid = true });
        var gate = test.Make("gate", 0.5f, 0);
        gate.Add(new Collider { Size = new(0.2f, 2), Solid = true });
        var walker = MakeWalker(test, default, sidestep: 0.45f);
        walker.Get<Body>().Velocity = new(3, 3);
        test.Run(1);
        gate.Active = false;
        test.Run(1);
        Assert.True(walker.Position.X > 2, $"still at {walker.Position}");
    }

    /// <summary>
    /// Makes a body with round, solid feet on a child object. The result is the parent, which
    /// carries the Body and whose position the tests read.
    /// </summary>
    private static SceneObject MakeWalker(TestWorld test, Vector2 at, float sidestep = 0)
    {
        var walker = test.Make("walker", at.X, at.Y);
        walker.Add(new Body { Sidestep = sidestep });
        test.Make("feet", parent: walker)
            .Add(
                new Collider
                {
                    Shape = ColliderShape.Circle,
                    Radius = 0.14f,
                    Solid = true,
                }
            );
        return walker;
    }

    /// <summary>
    /// The blade's collider lies 0.5 + 0.5 = 1 ahead of the actor, so double size brings it to 2,
    /// and mirroring to -2.
    /// </summary>
    [Fact]
    public void A_mirrored_actor_of_double_size_strikes_to_the_other_side_and_twice_as_far()
    {
        using var test = new TestWorld();
        var actor = test.Make("actor");
        var blade = test.Make("blade", 0.5f, 0, actor);
        blade.Add(new Collider { Offset = new(0.5f, 0), Size = new(0.2f, 0.2f) });
        var (right, left) = (Disc(test, "right", 2, radius: 0.1f), Disc(test, "left", -2, radius: 0.1f));
        actor.LocalScale = new(2, 2);
        test.Frame();
        Assert.Equal((1, 0), (right.Ear.Heard.Count, left.Ear.Heard.Count));
        actor.LocalScale = new(-2, 2);
        test.Frame();
        // The right disc has now heard a beginning and an end, the left one a beginning.
        Assert.Equal((2, 1), (right.Ear.Heard.Count, left.Ear.Heard.Count));
    }

    /// <summary>
    /// The polygon is shaped like a U, with a dent from x = 2 to 4 above y = 2. The dot first lies
    /// in the dent, inside the outline's bounds but 1 from the nearest edge, and then in the left
    /// arm.
    /// </summary>
    [Fact]
    public void A_polygon_with_dents_touches_only_what_is_inside_it()
    {
        using var test = new TestWorld();
        var zone = test.Make("zone");
        var ear = zone.Add<Ear>();
        zone.Add(
            new Collider
            {
                Shape = ColliderShape.Polygon,
                Points =
                [
                    new(0, 0),
                    new(6, 0),
                    new(6, 6),
                    new(4, 6),
                    new(4, 2),
                    new(2, 2),
                    new(2, 6),
                    new(0, 6),
                ],
            }
        );
        var dot = Disc(test, "dot", 3, 4, radius: 0.3f);
        test.Frame();
        Assert.Empty(ear.Heard);
        dot.Object.Position = new(1, 5);
        test.Frame();
        Assert.Equal(["+dot"], ear.Heard);
    }

    /// <summary>
    /// The ray runs at y = 0.25. It enters the box at x = 3 - 1 = 2, through the face that looks to
    /// the left, and passes the disc at y = 3. The far disc is made first, so the order must come
    /// from the distance.
    /// </summary>
    [Fact]
    public void A_ray_meets_everything_on_its_way_in_order()
    {
        using var test = new TestWorld();
        Disc(test, "far", 8);
        test.Make("near", 3).Add(new Collider { Size = new(2, 2) });
        Disc(test, "aside", 4, 3);
        test.Frame();
        var hits = new List<RayHit>();
        test.World.Contacts.AllHits(new(0, 0.25f), Vector2.UnitX, hits);
        Assert.Equal(["near", "far"], hits.Select(h => h.Collider.Object.Name));
        Assert.Equal((2f, new Vector2(-1, 0)), (hits[0].Distance, hits[0].Normal));
    }

    /// <summary>
    /// The position advances by 0.2 in a time step and stands still in frames without one.
    /// DrawOffset has to even this out to 0.07 in every frame.
    /// </summary>
    [Fact]
    public void A_moving_body_is_drawn_smoothly_between_time_steps()
    {
        using var test = new TestWorld();
        var o = test.Make("runner");
        o.Add(new Body { Velocity = new(10, 0) });
        float last = 0;
        const float everyFrame = 10 * ShortFrame;
        for (int i = 1; i <= 50; i++)
        {
            test.World.Frame(ShortFrame);
            float drawn = o.Position.X + o.DrawOffset.X;
            if (i > FramesOfFirstStep)
                Assert.Equal(everyFrame, drawn - last, 3);
            last = drawn;
        }
    }

    /// <summary>
    /// The lift is moved by a tween and the rider by its body, so both motions must be smoothed
    /// together. The 50 frames last 0.35 s, and the lift is still moving at the end.
    /// </summary>
    [Fact]
    public void A_walker_on_a_lift_glides_with_it()
    {
        using var test = new TestWorld();
        var lift = test.Make("lift");
        var rider = test.Make("rider", parent: lift);
        rider.Add(new Body { Velocity = new(10, 0) });
        test.World.Tweens.MoveY(lift, 7, seconds: 1).Ease(Ease.Linear);
        Vector2 last = default,
            everyFrame = new Vector2(10, 7) * ShortFrame;
        for (int i = 1; i <= 50; i++)
        {
            test.World.Frame(ShortFrame);
            var drawn = rider.Position + rider.DrawOffset;
            if (i > FramesOfFirstStep)
                Assert.True(Vector2.Distance(everyFrame, drawn - last) < 1e-3f, $"frame {i}: {drawn - last}");
            last = drawn;
        }
    }
}
