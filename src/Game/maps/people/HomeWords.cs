namespace EmberWilds;

/// <summary>What the people at home say: first about the player's last chapter, and then something else each day.</summary>
public static class HomeWords
{
    private const int WordsADay = 3;

    /// <param name="who">The keys of this person's lines in barks.csv begin with this.</param>
    /// <param name="said">How many lines the player has heard from this person on this visit.</param>
    public static TextRow Next(string who, int said = 0)
    {
        var reached = Registry.Player.Reached;
        string key = $"{who}_news_{reached.LastWon}";
        return TextTable.Of("barks")[key] is [var news, ..] && Util.MarkFirstTime(key)
            ? news
            : Usual(who, Registry.PlayerDay * WordsADay + said, reached);
    }

    public static TextRow Usual(string who, int turn, Reached reached)
    {
        var words = Rows(who)
            .Where(row => row["after"] is "" || reached.HasWon(int.Parse(row["after"])))
            .ToList();
        return words[turn % words.Count];
    }

    private static IEnumerable<TextRow> Rows(string who)
    {
        for (int i = 1; TextTable.Of("barks")[$"{who}_say_{i}"] is [var row, ..]; i++)
            yield return row;
    }
}
