using System.Globalization;
using System.Numerics;
using System.Text.RegularExpressions;
using System.Xml.Linq;

namespace ContentBuild.Maps;

internal static partial class Rooms
{
    public const float Thickness = 0.17f;
    private const float Half = Thickness / 2;

    /// <summary>In world units; a low wall hides nothing.</summary>
    private const float Full = 1.1f,
        Low = 0.26f;

    /// <summary>The shortest piece of wall between two doors, in world units.</summary>
    private const float Shortest = 0.05f;

    /// <summary>The front wall is low, so that the room can be seen.</summary>
    /// <remarks>
    /// Things hang on the first of the walls: the back wall, or the outside of the house if the room has a roof.
    /// </remarks>
    public static (List<Wall> Walls, List<Footprint> Doors) Of(XElement room, string skin)
    {
        var box = Shapes.Box((string?)room.Attribute("box") ?? "");
        float height = (float?)room.Attribute("h") ?? Full;
        var doors = DoorPattern()
            .Matches((string?)room.Attribute("door") ?? "")
            .Select(m =>
                (
                    Side: m.Groups[1].Value[0],
                    At: Number(m.Groups[2]),
                    Width: m.Groups[3].Success ? Number(m.Groups[3]) : 1
                )
            )
            .ToList();
        IEnumerable<(float At, float Width)> On(char side) =>
            doors
                .Where(d => d.Side == side)
                .Select(d => (d.At + (side is 'n' or 's' ? box.Left : box.Low), d.Width));

        bool covered = (string?)room.Attribute("roof") == "yes";
        if (covered && doors.Count == 0)
            return ([Closed(box, skin, height, isShell: false)], Doors: []);

        var back = new Wall(skin, height, box.High - Half);
        List<Wall> walls = covered ? [Closed(box, skin, height, isShell: true), back] : [back];
        back.Feet.AddRange(
            Parts(box.Left - Half, box.Right + Half, On('n'))
                .Select(p => new Footprint(p.From, box.High - Half, p.To, box.High + Half))
        );
        foreach (var (side, x) in new[] { ('w', box.Left), ('e', box.Right) })
        {
            var parts = Parts(box.Low - Half, box.High - Half, On(side))
                .Select(p => new Footprint(x - Half, p.From, x + Half, p.To))
                .ToList();
            back.Feet.Add(parts[^1]);
            // the parts of a side wall that are nearer to the viewer than a door are low
            walls.AddRange(parts.SkipLast(1).Select(part => Single(skin, Low, part.High, part)));
        }
        var front = new Wall(skin, Low, box.Low - Half);
        front.Feet.AddRange(
            Parts(box.Left + Half, box.Right - Half, On('s'))
                .Select(p => new Footprint(p.From, box.Low - Half, p.To, box.Low + Half))
        );
        if (front.Feet.Count > 0)
            walls.Add(front);
        return (walls, doors.ConvertAll(d => Gap(box, d.Side, d.At, d.Width)));
    }

    private static Footprint Gap(Footprint box, char side, float at, float width) =>
        side switch
        {
            'n' or 's' => Door(new(box.Left + at, side == 'n' ? box.High : box.Low), width, lies: true),
            _ => Door(new(side == 'w' ? box.Left : box.Right, box.Low + at), width, lies: false),
        };

    private static Footprint Door(Vector2 middle, float width, bool lies) =>
        lies
            ? new(middle.X - width / 2, middle.Y - Half, middle.X + width / 2, middle.Y + Half)
            : new(middle.X - Half, middle.Y - width / 2, middle.X + Half, middle.Y + width / 2);

    private static Wall Closed(Footprint box, string skin, float height, bool isShell)
    {
        // the outside of a house must be a little nearer to the viewer than the front wall of the room in it
        var wall = new Wall(skin, height, box.Low - Half - (isShell ? 0.002f : 0))
        {
            Roof = box.Grown(Half),
            IsShell = isShell,
        };
        wall.Feet.Add(new(box.Left - Half, box.Low - Half, box.Right + Half, box.Low + Half));
        wall.Feet.Add(new(box.Left - Half, box.Low + Half, box.Left + Half, box.High - Half));
        wall.Feet.Add(new(box.Right - Half, box.Low + Half, box.Right + Half, box.High - Half));
        wall.Feet.Add(new(box.Left - Half, box.High - Half, box.Right + Half, box.High + Half));
        return wall;
    }

    private static Wall Single(string skin, float height, float line, Footprint foot)
    {
        var wall = new Wall(skin, height, line);
        wall.Feet.Add(foot);
        return wall;
    }

    /// <summary>The places of doors are measured along the whole line.</summary>
    public static (List<Wall> Walls, List<Footprint> Doors) Along(
        Vector2[] line,
        string skin,
        float? height,
        string doorText
    )
    {
        var doors = FreeDoorPattern()
            .Matches(doorText)
            .Select(m => (At: Number(m.Groups[1]), Width: m.Groups[2].Success ? Number(m.Groups[2]) : 1))
            .ToList();
        var walls = new List<Wall>();
        var gaps = new List<Footprint>();
        float passed = 0;
        for (int i = 1; i < line.Length; i++)
        {
            Vector2 from = line[i - 1],
                way = line[i] - from;
            bool lies = MathF.Abs(way.X) > MathF.Abs(way.Y);
            if (MathF.Min(MathF.Abs(way.X), MathF.Abs(way.Y)) > 0.01f)
                throw new FormatException("walls run straight across or up");
            float length = way.Length();
            way /= length;
            foreach (var (start, end) in Parts(from: 0, length, doors.Select(d => (d.At - passed, d.Width))))
            {
                Vector2 a = from + way * start,
                    b = from + way * end,
                    low = Vector2.Min(a, b),
                    high = Vector2.Max(a, b);
                walls.Add(
                    Single(
                        skin,
                        height ?? Full,
                        lies ? low.Y - Half : high.Y - Half,
                        new(low.X - Half, low.Y - Half, high.X + Half, high.Y + Half)
                    )
                );
            }
            gaps.AddRange(
                doors
                    .Where(d => d.At >= passed && d.At < passed + length)
                    .Select(d => Door(from + way * (d.At - passed), d.Width, lies))
            );
            passed += length;
        }
        return (walls, gaps);
    }

    private static List<(float From, float To)> Parts(
        float from,
        float to,
        IEnumerable<(float At, float Width)> doors
    )
    {
        var parts = new List<(float From, float To)> { (from, to) };
        foreach (var (at, width) in doors)
            parts = parts
                .SelectMany(p =>
                    new[]
                    {
                        (p.From, To: Math.Min(p.To, at - width / 2)),
                        (From: Math.Max(p.From, at + width / 2), p.To),
                    }
                )
                .Where(p => p.To - p.From > Shortest)
                .ToList();
        return parts;
    }

    private static float Number(Group text) => float.Parse(text.ValueSpan, CultureInfo.InvariantCulture);

    /// <summary>
    /// A door such as "s2.5/1.4": the side of the room, the middle of the door along that side, and possibly its width.
    /// </summary>
    [GeneratedRegex(@"([nsew])([\d.]+)(?:/([\d.]+))?")]
    private static partial Regex DoorPattern();

    /// <summary>A door such as "2.5/1.4": its middle along the wall, and possibly its width.</summary>
    [GeneratedRegex(@"([\d.]+)(?:/([\d.]+))?")]
    private static partial Regex FreeDoorPattern();
}
