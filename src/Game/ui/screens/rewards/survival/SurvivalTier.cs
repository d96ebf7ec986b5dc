namespace EmberWilds;

/// <summary>The daily reward of the survival mode grows with the highest difficulty that was beaten.</summary>
/// <param name="From">The lowest difficulty of this tier.</param>
/// <param name="Rarity">Gives its name a colour.</param>
public sealed record SurvivalTier(int Number, int From, string Name, int Rarity)
{
    private static readonly SurvivalTier[] All =
    [
        new(1, 1, "简单", EmberWilds.Rarity.Green),
        new(2, 3, "困难", EmberWilds.Rarity.Purple),
        new(3, 5, "噩梦", EmberWilds.Rarity.Gold),
        new(4, 7, "地狱", EmberWilds.Rarity.Orange),
        new(5, 9, "无情", EmberWilds.Rarity.Red),
        new(6, 10, "首领", EmberWilds.Rarity.Pink),
    ];

    public string Colour => Util.getColorByRarity(Rarity);

    /// <summary>Whoever hasn't beaten any looks forward to the first.</summary>
    public static SurvivalTier Of(int beaten) => All.Last(tier => tier.From <= Math.Max(1, beaten));
}
