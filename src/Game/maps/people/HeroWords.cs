namespace EmberWilds;

/// <summary>The player's remarks on things that can happen anywhere, each made once in his life.</summary>
public static class HeroWords
{
    private const float LineSeconds = 3,
        SilentSeconds = 40;

    private static float _silentUntil;

    /// <summary>
    /// The remarks that were made. The save has them, too, but asking it at every blow would take too long.
    /// </summary>
    private static readonly List<int> Said = [];

    /// <param name="moment">A <see cref="HeroMoment"/>.</param>
    public static void RemarkOn(int moment)
    {
        bool isAdvice = moment == HeroMoment.FellWithoutDodging; // the advice to dodge
        if (Registry.CurrentMap is not { PassingWords: var words } map || !(words.IsIdle || isAdvice))
            return;
        if (Said.Contains(moment) || (map.Fight.IsOn && !IsOfFight(moment)))
            return;
        if (map.Clock.RealNow < _silentUntil && !isAdvice)
            return;
        string key = $"player_say_{moment}";
        var row = TextTable.Of("barks")[key][0];
        if (!MakesSense(row))
            return;
        Said.Add(moment);
        if (!Util.MarkFirstTime(key))
            return;
        _silentUntil = map.Clock.RealNow + SilentSeconds;
        var line = new PassingWords.Line(row["text"], LineSeconds);
        if (isAdvice)
            words.AddAtOnce(line);
        else
            words.Add(line);
    }

    private static bool IsOfFight(int moment) =>
        moment
            is HeroMoment.NoRounds
                or HeroMoment.Wounded
                or HeroMoment.NearDeath
                or HeroMoment.FellWithoutDodging;

    private static bool MakesSense(TextRow row) =>
        row["after"] is "" || Registry.Player?.Reached.HasWon(int.Parse(row["after"])) == true;
}
