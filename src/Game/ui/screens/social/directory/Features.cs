namespace EmberWilds;

/// <summary>The words that the directory has for each <see cref="FeatureKind"/>.</summary>
public static partial class Features
{
    /// <summary>Tasks of the day have the numbers up to here.</summary>
    public const int LastTask = 99;

    public const int FreeCoinExchangesADay = 2;

    /// <summary>As it stands now; null for a number that the directory has no words for.</summary>
    public static Feature? Of(int code) =>
        Task(code) ?? Growth(code) ?? Shop(code) ?? Daily(code) ?? Game(code);

    /// <summary>The rarity of its frame.</summary>
    public static int FrameOf(int code) =>
        code switch
        {
            FeatureKind.ChapterSweep => Rarity.Blue,
            FeatureKind.Graveyard or FeatureKind.Television or FeatureKind.HuntTomorrow => Rarity.Purple,
            FeatureKind.SecretRealm => Rarity.Gold,
            FeatureKind.Tent or FeatureKind.Dispatch => Rarity.Orange,
            FeatureKind.Forest => Rarity.Red,
            _ => Rarity.White,
        };
}
