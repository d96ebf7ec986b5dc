/*
 * Moves the same monsters and bullets among the same boxes in two worlds, the engine's and the
 * physics library's, and compares time and trigger counts. Run makes one array of movers, with the
 * monsters first and the bullets after them, and both worlds copy their positions from it at each
 * step. Neither world steers the movement; it only finds the contacts. The layers and categories
 * have to allow the same pairs on both sides, or the counts drift apart. The engine's side must
 * also run without allocating.
 */
using System.Numerics;
using Engine;
using nkast.Aether.Physics2D.Dynamics;
using AetherVector = Microsoft.Xna.Framework.Vector2;
using AetherWorld = nkast.Aether.Physics2D.Dynamics.World;
using Body = nkast.Aether.Physics2D.Dynamics.Body;
using World = Engine.World;

namespace Bench;

/// <summary>Measures one time step (0.02 s) of a crowded fight, against a physics library that does the same work with triggers.</summary>
public static class TriggerBench
{
    private const double MostRatio = 1 / 8.0;

    private const float Width = 30,
        Height = 20,
        MonsterRadius = 0.25f,
        BulletRadius = 0.08f,
        MonsterSpeed = 1.5f,
        BulletSpeed = 11,
        BoxSize = 0.6f,
        LibrarySkin = 0.01f;

    private const Category Boxes = Category.Cat1,
        Monsters = Category.Cat2,
        Bullets = Category.Cat3;

    /// <summary>
    /// Counts the engine's contacts. The fields are static so that all monsters share them, and Run
    /// has to reset them.
    /// </summary>
    private sealed class Counter : Component
    {
        public static int Enters,
            Exits;

        protected override void OnTriggerEnter(Collider mine, Collider other) => Enters++;

        protected override void OnTriggerExit(Collider mine, Collider other) => Exits++;
    }

    private struct Mover
    {
        public Vector2 At,
            Speed;
    }

    public static Result Run(BenchOptions options)
    {
        int monsters = options.Get("monsters", otherwise: CrowdedFight.DefaultMonsters),
            bullets = options.Get("bullets", otherwise: 500),
            boxes = 200;
        // The fixed seed gives the same places and directions in each run, so that results can be
        // compared.
        var random = new Random(5);
        var movers = new Mover[monsters + bullets];
        for (int i = 0; i < movers.Length; i++)
        {
            float turn = random.NextSingle() * MathF.Tau,
                speed = i < monsters ? MonsterSpeed : BulletSpeed;
            movers[i] = new Mover
            {
                At = new(random.NextSingle() * Width, random.NextSingle() * Height),
                Speed = new Vector2(MathF.Cos(turn), MathF.Sin(turn)) * speed,
            };
        }
        var places = Enumerable
            .Range(0, boxes)
            .Select(_ => new Vector2(random.NextSingle() * Width, random.NextSingle() * Height))
            .ToArray();

        using var world = new World(new WorldSetup(ContentFolder: ""));
        // Monsters meet bullets and boxes, and bullets meet boxes; nothing meets its own kind. The
        // category masks below repeat these pairs.
        world.ContactLayers.Meet("monster", "bullet", "box").Meet("bullet", "box");
        // The library's skin lies on both sides, so 0.6 becomes 0.62 here. Without it, contacts
        // would begin and end at different steps.
        foreach (var place in places)
            Add(world, place, "box").Size = new(BoxSize + 2 * LibrarySkin); // the library adds this skin round each box
        var objects = new SceneObject[movers.Length];
        for (int i = 0; i < movers.Length; i++)
        {
            var collider = Add(world, movers[i].At, i < monsters ? "monster" : "bullet");
            (collider.Shape, collider.Radius) = (
                ColliderShape.Circle,
                i < monsters ? MonsterRadius : BulletRadius
            );
            objects[i] = collider.Object;
            // Only monsters count. A bullet that hits a monster is thus counted once, and a bullet
            // that hits a box costs time but isn't counted.
            if (i < monsters)
                collider.Object.Add<Counter>();
        }

        int otherEnters = 0,
            otherExits = 0;
        // Without gravity, nothing moves the bodies except the positions that are set at each
        // step.
        var other = new AetherWorld(AetherVector.Zero);
        foreach (var place in places)
            Sensor(
                other.CreateRectangle(BoxSize, BoxSize, density: 1, new(place.X, place.Y)),
                Boxes,
                Monsters | Bullets
            );
        var bodies = new Body[movers.Length];
        for (int i = 0; i < movers.Length; i++)
        {
            var at = new AetherVector(movers[i].At.X, movers[i].At.Y);
            bodies[i] = other.CreateCircle(
                i < monsters ? MonsterRadius : BulletRadius,
                density: 1,
                at,
                BodyType.Dynamic
            );
            // The bodies have no velocity of their own, so the library could put them to sleep and
            // stop updating their contacts.
            bodies[i].SleepingAllowed = false;
            Sensor(
                bodies[i],
                i < monsters ? Monsters : Bullets,
                i < monsters ? Boxes | Bullets : Boxes | Monsters
            );
            if (i >= monsters)
                continue;
            bodies[i].OnCollision += (_, _, _) =>
            {
                otherEnters++;
                // Returning false would disable the contact.
                return true;
            };
            bodies[i].OnSeparation += (_, _, _) => otherExits++;
        }

        Counter.Enters = Counter.Exits = 0;
        int steps = 0;
        // Advances all movers by one step and turns them round beyond an edge. A bullet moves 11 *
        // 0.02 = 0.22 a step: from X 29.9 it gets to 30.12, its speed is reversed, and the next
        // step brings it back to 29.9. The position isn't clamped.
        void Move()
        {
            for (int i = 0; i < movers.Length; i++)
            {
                // By reference, so that the changes reach the array and not a copy of the struct.
                ref var m = ref movers[i];
                m.At += m.Speed * Clock.StepSeconds;
                if (m.At.X < 0 || m.At.X > Width)
                    m.Speed.X = -m.Speed.X;
                if (m.At.Y < 0 || m.At.Y > Height)
                    m.Speed.Y = -m.Speed.Y;
            }
            steps++;
        }

        long bytes = 0;
        const int StepsOfRound = 60;
        var (own, reference) = Measure.InTurn(
            () =>
            {
                // Copied before the byte count begins, so the copy isn't charged to the engine.
                var saved = (Mover[])movers.Clone();
                long before = GC.GetAllocatedBytesForCurrentThread();
                for (int s = 0; s < StepsOfRound; s++)
                {
                    Move();
                    for (int i = 0; i < movers.Length; i++)
                        objects[i].LocalPosition = movers[i].At;
                    world.Frame(Clock.StepSeconds);
                }
                // Overwritten in each round, so the last one counts, long after the warm-up.
                bytes = GC.GetAllocatedBytesForCurrentThread() - before;
                // Puts the movers back, so that the library's round can walk the same path. That
                // round doesn't restore them, and the fight moves on from there.
                saved.CopyTo(movers, 0);
            },
            () =>
            {
                for (int s = 0; s < StepsOfRound; s++)
                {
                    Move();
                    for (int i = 0; i < movers.Length; i++)
                        bodies[i].Position = new(movers[i].At.X, movers[i].At.Y);
                    other.Step(Clock.StepSeconds);
                }
            },
            rounds: 40,
            warmUp: 40
        );

        Console.WriteLine(
            // "steps" is the number for both measurements together
            $"steps {steps / 2}, enters {Counter.Enters} and {otherEnters}, exits {Counter.Exits} and {otherExits}, {bytes / StepsOfRound} bytes a step"
        );
        // Allows a difference of 0.2 %: with 50000 enters in the library, up to 100 more or fewer
        // pass. The counts include the warm-up rounds on both sides.
        bool differ =
            Math.Abs(Counter.Enters - otherEnters) > otherEnters * 0.002
            || Math.Abs(Counter.Exits - otherExits) > otherExits * 0.002;
        // A round has 60 steps, so the times are divided by 60. The bytes are divided as whole
        // numbers, so fewer than 60 in a round count as none.
        return new Result(
            "triggers",
            own / StepsOfRound,
            reference / StepsOfRound,
            MostRatio,
            HasFailed: differ || bytes / StepsOfRound > 0
        );
    }

    private static Collider Add(World world, Vector2 at, string layer)
    {
        var o = world.Scenes.Make(layer);
        o.LocalPosition = at;
        return o.Add(new Collider { Layer = layer });
    }

    /// <summary>
    /// A sensor reports contacts but pushes nothing, so the bodies stay where the movers put them.
    /// The library checks the masks of both fixtures, so each side has to name the other.
    /// </summary>
    private static void Sensor(Body body, Category own, Category meets)
    {
        foreach (var fixture in body.FixtureList)
            (fixture.IsSensor, fixture.CollisionCategories, fixture.CollidesWith) = (true, own, meets);
    }
}
