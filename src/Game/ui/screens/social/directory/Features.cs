namespace EmberWilds;

/// <summary>What the directory of features says about each <see cref="FeatureKind"/>.</summary>
public static partial class Features
{
    /// <summary>The highest <see cref="FeatureKind"/> that a task of the day can have.</summary>
    public const int LastTask = 99;

    public const int FreeCoinExchangesADay = 2;

    /// <summary>Null for a number that the directory doesn't know.</summary>
    public static Feature? Of(int code) =>
        Task(code) ?? Growth(code) ?? Shop(code) ?? Daily(code) ?? Game(code);

    /// <summary>Returns the <see cref="Rarity"/> whose frame the feature's picture has.</summary>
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
