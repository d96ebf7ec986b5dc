/*
 * Gives a world of objects and a set of bare arrays the same starting places and speeds, then
 * times rounds of 30 frames of each in turn. In the world, Walk moves, Flicker animates and Count
 * notes touches reported by the colliders; BareScene does all three in one method. Touches are
 * counted on both sides over the whole run, warm-up included, and must nearly agree, which shows
 * that the two did comparable work. Memory allocated by the world's frames also fails the result.
 */
using System.Numerics;
using Engine;

namespace Bench;

/// <summary>Measures a frame of objects with components against bare arrays that do the same work: moving, animating and touching.</summary>
public static class SceneBench
{
    private const double MostRatio = 2;

    private const float Width = 40,
        Height = 30,
        Radius = 0.25f,
        PicturesASecond = 12;
    private const int Pictures = 8;

    private sealed class Walk : Component
    {
        public Vector2 speed;

        protected override void Update()
        {
            // Only the speed is turned at a border, and the place beyond it is kept. An object can
            // thus lie outside by up to one step, until the next step brings it back.
            var at = Object.LocalPosition + speed * Clock.Delta;
            if (at.X is < 0 or > Width)
                speed.X = -speed.X;
            if (at.Y is < 0 or > Height)
                speed.Y = -speed.Y;
            Object.LocalPosition = at;
        }
    }

    private sealed class Flicker : Component
    {
        public float at;
        public int frame;

        protected override void Update()
        {
            at += Clock.Delta * PicturesASecond;
            frame = (int)at % Pictures;
        }
    }

    private sealed class Count : Component
    {
        /// <summary>
        /// Static, so that the components of all objects add to one sum.
        /// </summary>
        public static int Enters;

        protected override void OnTriggerEnter(Collider mine, Collider other) => Enters++;
    }

    public static Result Run(BenchOptions options)
    {
        int count = options.Get("entities", otherwise: 1000);
        var random = new Random(3);
        var bare = new BareScene(count);
        using var world = new World(new WorldSetup(ContentFolder: ""));
        for (int i = 0; i < count; i++)
        {
            Vector2 at = new(random.NextSingle() * Width, random.NextSingle() * Height);
            float turn = random.NextSingle() * MathF.Tau;
            var speed = new Vector2(MathF.Cos(turn), MathF.Sin(turn)) * 1.5f;
            (bare.At[i], bare.Speed[i]) = (at, speed);
            var o = world.Scenes.Make("walker");
            o.LocalPosition = at;
            o.Add(new Walk { speed = speed });
            o.Add<Flicker>();
            o.Add<Count>();
            o.Add(new Collider { Shape = ColliderShape.Circle, Radius = Radius });
        }
        const int FramesOfRound = 30;
        long bytes = 0;
        var (own, reference) = Measure.InTurn(
            () =>
            {
                long before = GC.GetAllocatedBytesForCurrentThread();
                for (int i = 0; i < FramesOfRound; i++)
                    world.Frame(Clock.StepSeconds);
                // Overwritten in each round, so the report and the check see the last round, when
                // the warm-up is long over.
                bytes = GC.GetAllocatedBytesForCurrentThread() - before;
            },
            () =>
            {
                for (int i = 0; i < FramesOfRound; i++)
                    bare.Frame(Clock.StepSeconds);
            },
            rounds: 150,
            warmUp: 150
        );
        // each touch was counted twice: by both of its objects
        Console.WriteLine(
            $"enters {Count.Enters / 2} and {bare.Enters}, {bytes / FramesOfRound} bytes a frame"
        );
        // The whole-number division lets fewer than 30 bytes a round pass as 0 a frame. The
        // touches may differ by 1 %: for 5000 in the bare scene, by 50.
        return new Result(
            "scene",
            own / FramesOfRound,
            reference / FramesOfRound,
            MostRatio,
            HasFailed: bytes / FramesOfRound > 0
                || Math.Abs(Count.Enters / 2 - bare.Enters) > bare.Enters * 0.01
        );
    }

    /// <summary>Does the same work in the cheapest way, with arrays and a uniform grid.</summary>
    private sealed class BareScene(int count)
    {
        public readonly Vector2[] At = new Vector2[count],
            Speed = new Vector2[count];
        public int Enters;
        /// <summary>
        /// Cells are 1 wide, and the extra 3 leave room for objects just outside and for their
        /// neighbours: x = 40.02 falls into column 41, its right neighbour into 42, the last of 43.
        /// </summary>
        private const int Columns = (int)Width + 3,
            Rows = (int)Height + 3;
        private readonly float[] _frame = new float[count];
        /// <summary>
        /// Linked lists without allocation: _heads has the last object put into a cell, _next the
        /// one before it, and -1 ends the list. If 4 and then 9 fall into one cell, its head is 9,
        /// _next[9] is 4 and _next[4] is -1.
        /// </summary>
        private readonly int[] _next = new int[count],
            _heads = new int[Columns * Rows];
        private HashSet<int> _now = [],
            _before = [];

        public void Frame(float seconds)
        {
            Array.Fill(_heads, -1);
            for (int i = 0; i < At.Length; i++)
            {
                var at = At[i] + Speed[i] * seconds;
                if (at.X is < 0 or > Width)
                    Speed[i].X = -Speed[i].X;
                if (at.Y is < 0 or > Height)
                    Speed[i].Y = -Speed[i].Y;
                At[i] = at;
                _frame[i] += seconds * PicturesASecond;
                ref int head = ref _heads[Cell(at.X, at.Y)];
                _next[i] = head;
                head = i;
            }
            (_now, _before) = (_before, _now);
            // After the swap this is the set from two frames ago, which is emptied and used again
            // instead of making a new one.
            _now.Clear();
            // Two circles touch at a distance of up to 0.5, less than a cell, so the cell and its
            // eight neighbours are enough. All objects must be in the grid before this search
            // starts. With j > i a pair is taken from one side only.
            for (int i = 0; i < At.Length; i++)
            for (int dy = -1; dy <= 1; dy++)
            for (int dx = -1; dx <= 1; dx++)
            for (int j = _heads[Cell(At[i].X + dx, At[i].Y + dy)]; j >= 0; j = _next[j])
                if (j > i && Vector2.DistanceSquared(At[i], At[j]) <= 4 * Radius * Radius)
                {
                    // Unique for a pair, as j is less than the count: among 1000 objects, 3 and 17
                    // give 3017.
                    int key = i * At.Length + j;
                    // Counts a touch when it begins, not while it lasts. Add also refuses a pair
                    // met twice in a frame, which can happen at the border: for x = -0.02, the
                    // cell and its left neighbour are both column 0.
                    if (_now.Add(key) && !_before.Contains(key))
                        Enters++;
                }
        }

        private static int Cell(float x, float y) =>
            Math.Clamp((int)y + 1, 0, Rows - 1) * Columns + Math.Clamp((int)x + 1, 0, Columns - 1);
    }
}
