using System.Numerics;
using Engine;

namespace Preview;

/// <summary>Draws a sheet of still pictures in rows.</summary>
public sealed class Sheet(World world)
{
    private const float Unit = Units.PixelsPerWorldUnit;
    private const int Margin = 20;

    /// <summary>In pixels, from the lower edge of a cell up to the ground.</summary>
    private const int BelowGround = 24;

    /// <summary>In pixels above the ground.</summary>
    private const int ChestHeight = 60;

    /// <summary>An effect's time is divided into equal shares, and a picture is taken at this point of each share.</summary>
    private const float WithinMoment = 0.35f;

    /// <summary>Two time steps, so that the last effect is drawn as well.</summary>
    private const float SecondsToDraw = 2 * Clock.StepSeconds;

    private float _width,
        _height = Margin;

    /// <summary>Ten moments from the beginning of each state to its end.</summary>
    public void AddFigure(string kind, List<string> states)
    {
        const int Moments = 10;
        var found = Find(kind);
        if (states.Count == 0)
            states = [.. found.Clips.Select(c => c.Names[0])];
        var cell = CellOf(found);
        foreach (string state in states)
        {
            for (int i = 0; i < Moments; i++)
                Stand(kind, state.Split('+'), Place(i, cell), i / (Moments - 1f));
            NextRow(Moments, cell);
        }
    }

    private FigureKind Find(string kind) =>
        world.Figures.Find(kind) ?? throw new ArgumentException($"no figure \"{kind}\"");

    public void AddCast(List<string> kinds)
    {
        const int Columns = 8;
        for (int i = 0; i < kinds.Count; i += Columns)
        {
            var row = kinds.GetRange(i, Math.Min(Columns, kinds.Count - i));
            var cell = row.Select(k => CellOf(Find(k))).Aggregate(Vector2.Max);
            for (int k = 0; k < row.Count; k++)
                Stand(row[k], ["idle"], Place(k, cell), moment: 0);
            NextRow(row.Count, cell);
        }
    }

    /// <summary>An effect can be given as "name:ramp", with one of the colour ramps in content/art/effects/colours.xml.</summary>
    public void AddEffects(List<string> names)
    {
        const int Moments = 8;
        var cell = new Vector2(230, 230);
        foreach (string name in names)
        {
            string[] parts = name.Split(':');
            var kind =
                world.Effects.Find(parts[0]) ?? throw new ArgumentException($"no effect \"{parts[0]}\"");
            for (int i = 0; i < Moments; i++)
            {
                float at = kind.Seconds * (i + WithinMoment) / Moments;
                _later.Add((at, parts, Place(i, cell) + new Vector2(0, ChestHeight) / Unit));
            }
            NextRow(Moments, cell);
        }
    }

    /// <summary>The effects to be played, with the age that each has in the picture.</summary>
    private readonly List<(float Age, string[] Name, Vector2 At)> _later = [];

    /// <summary>The limbs of a small figure can reach far beyond its shadow, so a cell has a least size.</summary>
    private static Vector2 CellOf(FigureKind kind) =>
        new(
            Math.Max(110, kind.ShadowWidth * kind.Scale * 0.75f),
            Math.Max(150, kind.ShadowWidth * kind.Scale * 0.9f)
        );

    private Vector2 Place(int column, Vector2 cell) =>
        new Vector2(Margin + (column + 0.5f) * cell.X, -(_height + cell.Y - BelowGround)) / Unit;

    private void NextRow(int columns, Vector2 cell)
    {
        _height += cell.Y;
        _width = Math.Max(_width, 2 * Margin + columns * cell.X);
    }

    private void Stand(string kind, string[] states, Vector2 at, float moment)
    {
        Figure? body = null;
        for (int i = 0; i < states.Length; i++)
        {
            var o = world.Scenes.Make(kind);
            o.Position = at;
            var figure = o.Add(
                new Figure
                {
                    Kind = kind,
                    UnitsInOne = Units.PerWorldUnit,
                    Paused = true,
                    Body = body,
                }
            );
            // A state whose name ends in _A or _B moves only arm A or B
            if (states.Length > 1)
                figure.PartsOf =
                    i == 0 ? "body"
                    : states[i].EndsWith("_A") ? "A"
                    : states[i].EndsWith("_B") ? "B"
                    : "arms A B";
            figure.Play(states[i], moment);
            body ??= figure;
        }
    }

    public void Save(string file)
    {
        int width = (int)_width,
            height = (int)(_height + Margin);
        float longest = _later.Select(l => l.Age).DefaultIfEmpty().Max();
        world.Scenes.Make("ground").Add(new Plain { Size = new Vector2(width, height) / Unit });
        world.Scenes.Make("starter").Add(new Starter { Effects = _later, Longest = longest });
        world.Camera.HalfHeight = height / Unit / 2;
        world.Camera.Position = new Vector2(width, -height) / Unit / 2;
        Window.Run(
            () => world,
            new WindowSetup("preview", width, height)
            {
                ShotFile = file,
                ShotAfterSeconds = longest + SecondsToDraw,
            }
        );
    }

    /// <summary>Starts the effects at such times that all of them reach their moments together.</summary>
    private sealed class Starter : Component
    {
        public List<(float Age, string[] Name, Vector2 At)> Effects = [];
        public float Longest;

        protected override void Update()
        {
            for (int i = Effects.Count - 1; i >= 0; i--)
            {
                var (age, name, at) = Effects[i];
                if (Clock.Now < Longest - age)
                    continue;
                World.Effects.Play(name[0], at, ramp: name.Length > 1 ? name[1] : null, important: true);
                Effects.RemoveAt(i);
            }
        }
    }

    private sealed class Plain : Drawable
    {
        public Vector2 Size;
        public override Pass Passes => Pass.Ground;
        public override float DrawnRadius => 1000;

        public override void Draw(QuadBatch batch, Pass pass) =>
            World.Fonts.Fill(batch, new(0, -Size.Y), Size, Matrix3x2.Identity, Colour.Parse("645e7b"));
    }
}
