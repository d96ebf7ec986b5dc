using System.Globalization;
using System.Numerics;
using System.Xml.Linq;
using EmberWilds;
using EmberWilds.KorruEngine;
using EmberWilds.Rehearsal;

namespace Play;

/// <summary>What a level's file says about the way through it.</summary>
internal sealed class LevelSource
{
    /// <summary>
    /// A stop of a <c>&lt;route&gt;</c>: a cell through which the hero comes, or keystrokes that the level's maker has
    /// found by playing.
    /// </summary>
    public readonly record struct Stop(Vector2 Cell, Hold[]? Keys);

    private readonly XElement _level;
    private readonly string _signs;

    private static string Folder => Path.Combine(Folders.Content, "../../content/scenes");

    private LevelSource(XElement level)
    {
        _level = level;
        _signs = string.Concat(
            level
                .Elements()
                .Where(static part => part.Name == "grid" || part.Name == "difficult")
                .Select(static part => part.Value)
        );
    }

    public static IEnumerable<int> All =>
        Directory
            .GetFiles(Folder, $"{KorruSceneManager.LevelPrefix}*.xml")
            .Select(static file =>
                int.Parse(Path.GetFileNameWithoutExtension(file).AsSpan(KorruSceneManager.LevelPrefix.Length))
            )
            .Order();

    public static string NameOf(int level) => $"{KorruSceneManager.LevelPrefix}{level:00}";

    public static string FileOf(int level) => Path.Combine(Folder, $"{NameOf(level)}.xml");

    public static LevelSource Of(int level) => new(XElement.Load(FileOf(level)));

    public IEnumerable<string> Keys()
    {
        string[] can =
        [
            .. ((string?)_level.Attribute("can") ?? "").Split(' '),
            .. _level.Elements("button").Attributes("gives").Select(static gift => gift.Value),
        ];
        return Useful
            .Where(each => _signs.AsSpan().ContainsAny(each.Signs) || each.Can.Split(' ').Intersect(can).Any())
            .SelectMany(static each => each.Keys.Split(' '))
            .Prepend("-")
            .Distinct();
    }

    /// <summary>
    /// Which keys are worth a try if a level has one of these signs, or lets the hero do one of these things.
    /// content/maps/adventure.xml explains the signs, and <see cref="Hold"/> the letters of the keys.
    /// </summary>
    private static readonly (string Signs, string Can, string Keys)[] Useful =
    [
        ("@", "", "R RJ L LJ J"),
        ("HZN", "", "U D RU LU"),
        ("-", "", "DJ"),
        ("", "crouch", "D RD LD"),
        ("", "pound", "D"),
        ("ry", "wrench", "H RH LH"),
        ("b", "gun", "G"),
        ("", "tools", "Q H RH"),
        ("", "run dash", "RF LF RFJ LFJ"),
        ("B", "glide climb ledge", "U D RU LU"),
        ("", "wings", "U D RU RD"),
    ];

    /// <summary>A level whose way simply leads from the start to the exit has no stops.</summary>
    public IEnumerable<Stop> Route(Game_Adventure_Type difficulty) =>
        _level
            .Elements("route")
            .Where(route => (string?)route.Attribute("on") is not { } only || only == difficulty.ToString())
            .SelectMany(static route =>
                route.Value.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries)
            )
            .Select(static stop => Read(stop));

    private static Stop Read(string stop)
    {
        string[] words = stop.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        return char.IsAsciiDigit(stop[0])
            ? new(
                new(
                    int.Parse(words[0], CultureInfo.InvariantCulture),
                    int.Parse(words[1], CultureInfo.InvariantCulture)
                ),
                Keys: null
            )
            : new(Cell: default, [.. words.Select(Hold.Parse)]);
    }
}
