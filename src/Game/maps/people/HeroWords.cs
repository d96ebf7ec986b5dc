namespace EmberWilds;

/// <summary>What the hero remarks on things that happen anywhere: each word once in his life, and none while others talk.</summary>
public static class HeroWords
{
    private const float LineSeconds = 3,
        SilentSeconds = 40;

    /// <summary>He is no chatterbox.</summary>
    private static float _silentUntil;

    /// <summary>The save knows them, too, but it isn't asked at every blow.</summary>
    private static readonly List<int> Said = [];

    /// <param name="moment">A <see cref="HeroMoment"/>.</param>
    public static void RemarkOn(int moment)
    {
        if (Registry.CurrentMap is not { Words: { IsIdle: true } words } map)
            return;
        if (map.Clock.RealNow < _silentUntil || Said.Contains(moment) || (map.Fight.IsOn && !IsOfFight(moment)))
            return;
        string key = $"player_say_{moment}";
        var row = TextTable.Of("barks")[key][0];
        if (!MakesSense(row))
            return;
        Said.Add(moment);
        if (!Util.MarkFirstTime(key))
            return;
        _silentUntil = map.Clock.RealNow + SilentSeconds;
        words.Add(new PassingWords.Line(row["text"], LineSeconds));
    }

    private static bool IsOfFight(int moment) =>
        moment is HeroMoment.NoRounds or HeroMoment.Wounded or HeroMoment.NearDeath;

    /// <summary>He names nobody whom he hasn't met.</summary>
    private static bool MakesSense(TextRow row) =>
        row["after"] is "" || Registry.Player?.Reached.HasWon(int.Parse(row["after"])) == true;
}
