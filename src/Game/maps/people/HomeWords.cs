namespace EmberWilds;

/// <summary>What the people at home have to say: what they have heard of the player's last chapter, and another word each day.</summary>
public static class HomeWords
{
    /// <summary>Who has heard so many hears others on the next day.</summary>
    private const int WordsADay = 3;

    /// <param name="who">His rows of barks.csv begin with it.</param>
    /// <param name="said">So many words the player has had from him on this visit.</param>
    public static TextRow Next(string who, int said = 0)
    {
        var reached = Registry.Player.Reached;
        string key = $"{who}_news_{reached.LastWon}";
        return TextTable.Of("barks")[key] is [var news, ..] && Util.MarkFirstTime(key)
            ? news
            : Usual(who, Registry.PlayerDay * WordsADay + said, reached);
    }

    /// <summary>Some of it makes sense only after a chapter.</summary>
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
