using System.Globalization;

namespace EmberWilds.Wire;

/// <summary>A session of play, from entering the game until it ends.</summary>
/// <param name="Mark">A random mark.</param>
/// <param name="Steps">
/// How often level, experience or bag have changed in it. Null when the session was played with an older version of the
/// game, which didn't count.
/// </param>
public readonly record struct Sitting(string Mark, long? Steps = null)
{
    private const char Separator = '*';

    /// <summary>Reads a session from a text such as "3f07a1c2*812". Further fields are ignored.</summary>
    public static Sitting Read(string text)
    {
        string[] fields = text.Split(Separator);
        bool isCounted = long.TryParse(
            fields.ElementAtOrDefault(1),
            NumberStyles.None,
            CultureInfo.InvariantCulture,
            out long steps
        );
        return new(fields[0], isCounted ? steps : null);
    }

    public override string ToString() => Steps == null ? Mark : $"{Mark}{Separator}{Steps}";
}

/// <summary>
/// All sessions of play that a save contains, the latest last. They say whose save it is, and which other saves it
/// contains.
/// </summary>
public sealed class Sittings(IReadOnlyList<Sitting> all)
{
    /// <summary>The keys of the records: the marks, how far the latest session has gone, and how far the others went.</summary>
    public const string MarksKey = "Player_Sittings",
        LatestKey = "Player_Latest_Steps",
        EarlierKey = "Player_Earlier_Steps";

    private const char Separator = '|';

    public IReadOnlyList<Sitting> All => all;

    /// <summary>The latest session; null in saves of the first versions.</summary>
    public Sitting? Last => all.Count > 0 ? all[^1] : null;

    public Sittings WithoutLast => new([.. all.SkipLast(1)]);

    /// <param name="read">Gives the save's record with a certain key; "" when it has none.</param>
    public static Sittings Read(Func<string, string> read)
    {
        string[] marks = Split(read(MarksKey));
        var counted = Split(read(EarlierKey))
            .Append(read(LatestKey))
            .Select(Sitting.Read)
            .ToLookup(sitting => sitting.Mark);
        return new([.. marks.Select(mark => new Sitting(mark, counted[mark].LastOrDefault().Steps))]);
    }

    private static string[] Split(string record) =>
        record.Split(Separator, StringSplitOptions.RemoveEmptyEntries);

    public string Marks => string.Join(Separator, all.Select(sitting => sitting.Mark));

    public string Steps => string.Join(Separator, all.Where(sitting => sitting.Steps != null));

    /// <summary>
    /// Adds a session. Of very many, the second oldest is forgotten: the oldest one is the mark of the hero.
    /// </summary>
    public Sittings With(Sitting latest)
    {
        // If fewer sessions were kept, a player who comes back to his second computer after some weeks would be asked which save is right
        const int Most = 500;
        return new([.. all.Take(1), .. all.Skip(1).TakeLast(Most - 2), latest]);
    }

    /// <summary>
    /// Whether a save with these sessions contains all of another save. Null when it contains at least a part of the other
    /// save's latest session, and an older version didn't count how much.
    /// </summary>
    /// <param name="last">The other save's latest session.</param>
    public bool? Contain(Sitting last) =>
        all.LastOrDefault(sitting => sitting.Mark == last.Mark) is not { Mark: not null } same ? false
        : same.Steps == null || last.Steps == null ? null
        : same.Steps >= last.Steps;

    public bool ShareOneWith(Sittings other) =>
        all.Select(sitting => sitting.Mark).Intersect(other.All.Select(sitting => sitting.Mark)).Any();
}
