/*
 * Turns a drawing made of text into a small physics level that a test can play. The constructor
 * reads the rows, makes a collider for each cell that isn't blank, builds the figure last and lets
 * a few frames pass. After that a test presses or releases keys, calls Run to let time pass, and
 * reads State, Feet or Body to see what came of it. All of this acts on the one World inside the
 * TestGame, which lives until Dispose.
 */
using System.Numerics;
using EmberWilds.KorruEngine;
using Engine;
using static EmberWilds.KorruEngine.TagLayerHelper;

namespace EmberWilds.Tests;

/// <summary>A few cells of ground and a figure that runs and jumps on them, moved by real keys.</summary>
internal sealed class TinyLevel : IDisposable
{
    private readonly TestGame _game = new();

    public KorruActor Duzu { get; }
    public KorruPhysics Body => Duzu.slots.physicsObject!;
    public string State => Duzu.slots.controller!.StateID();
    /// <summary>
    /// The figure's collider is 2 high around Position, so its soles are 1 below. An @ in the
    /// lowest row gives Position.Y = 1 and Feet.Y = 0.
    /// </summary>
    public Vector2 Feet => Duzu.Position - new Vector2(0, 1);
    public World World => _game.World;

    /// <summary>
    /// One character is one cell, and the lowest row lies at 0: # is ground, - a plank, / and \ are slopes, and @ is
    /// where the figure stands.
    /// </summary>
    public TinyLevel(params string[] rows)
    {
        World.Camera.HalfHeight = 100; // the view shows the whole level
        World.Scenes.Make("Input").Add(new AxisInputManager());
        // Without an @ the figure starts at the origin, and if there are several, the last one
        // read counts.
        Vector2 start = default;
        for (int row = 0; row < rows.Length; row++)
        for (int x = 0; x < rows[row].Length; x++)
        {
            // Rows are written from the top down but heights count upwards: of three rows, row 0
            // gets y = 2.
            int y = rows.Length - 1 - row;
            if (rows[row][x] == '@')
                start = new(x + 0.5f, y + 1);
            else if (rows[row][x] != ' ')
                Ground(rows[row][x], new(x, y));
        }
        Duzu = MakePlayer(start);
        Run(0.1f);
    }

    private void Ground(char sign, Vector2 corner)
    {
        var o = World.Scenes.Make("ground");
        o.Tag = Tag_Name.Terrain;
        o.Position = corner + new Vector2(0.5f);
        // Offsets and points are measured from the middle of the cell. The plank's top is at 0.35
        // + 0.15 = 0.5, level with the top of a full block. Any sign without a case of its own
        // becomes a full block.
        o.Add(
            sign switch
            {
                '-' => new Collider
                {
                    Size = new(1, 0.3f),
                    Offset = new(0, 0.35f),
                    Layer = Layer_name.OneWayPlatform,
                },
                '/' => Wedge(new(-0.5f), new(0.5f, -0.5f), new(0.5f)),
                '\\' => Wedge(new(-0.5f), new(0.5f, -0.5f), new(-0.5f, 0.5f)),
                _ => new Collider { Size = Vector2.One, Layer = Layer_name.Terrain },
            }
        );
    }

    private static Collider Wedge(params Vector2[] points) =>
        new()
        {
            Shape = ColliderShape.Polygon,
            Points = points,
            Layer = Layer_name.Terrain,
        };

    private KorruActor MakePlayer(Vector2 place)
    {
        var o = World.Scenes.Make("duzu");
        // The object stays inactive until its components and the states on "land" are all in
        // place.
        o.Active = false;
        o.Tag = Tag_Name.Player;
        o.Position = place;
        o.Add(new Collider { Size = new(1, 2), Layer = Layer_name.Player });
        o.Add(
            new KorruPhysics
            {
                // Speeds are in cells a second.
                gravitySettings = new() { gravity = 1.3f, maxFallSpeed = 20 },
            }
        );
        o.Add(new KorruInput());
        var actor = o.Add(new KorruActor());
        var ways = new SceneObject(World, "land", o);
        ways.Add(
            new MovingState
            {
                movementProperties = new()
                {
                    speed = 9,
                    acceleration = 1.5f,
                    deceleration = 2,
                },
            }
        );
        ways.Add(
            new JumpState
            {
                speed = 14,
                minFrames = 3,
                maxFrames = 11,
                graceFrames = 10,
                multipleJumpNumber = 2,
            }
        );
        ways.Add(new KorruController());
        o.Active = true;
        return actor;
    }

    /// <summary>
    /// Time passes in whole frames, rounded to the nearest count: 0.1 s at 50 frames a second is 5
    /// frames, while 0.01 s is none.
    /// </summary>
    public void Run(float seconds, float framesASecond = 50)
    {
        for (int frames = (int)MathF.Round(seconds * framesASecond); frames > 0; frames--)
            World.Frame(1 / framesASecond);
    }

    public void Hold(Key key) => World.Input.Press(key);

    public void LetGo(Key key) => World.Input.Release(key);

    /// <summary>
    /// Samples the height after each single frame, so a short peak isn't skipped. The height at the
    /// start counts too, so a figure that only falls returns that.
    /// </summary>
    public float PeakWithin(float seconds)
    {
        float peak = Feet.Y;
        for (float end = World.Clock.Now + seconds; World.Clock.Now < end; peak = MathF.Max(peak, Feet.Y))
            Run(0.02f);
        return peak;
    }

    public void Dispose() => _game.Dispose();
}
