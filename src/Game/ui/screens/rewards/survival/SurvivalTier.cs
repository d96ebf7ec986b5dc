namespace EmberWilds;

/// <summary>A tier of the survival mode's daily reward.</summary>
/// <param name="From">The number of the tier's first island.</param>
public sealed record SurvivalTier(int Number, int From, string Name, int Rarity)
{
    private static readonly SurvivalTier[] All =
    [
        new(Number: 1, From: 1, "简单", EmberWilds.Rarity.Green),
        new(Number: 2, From: 3, "困难", EmberWilds.Rarity.Purple),
        new(Number: 3, From: 5, "噩梦", EmberWilds.Rarity.Gold),
        new(Number: 4, From: 7, "地狱", EmberWilds.Rarity.Orange),
        new(Number: 5, From: 9, "无情", EmberWilds.Rarity.Red),
        new(Number: 6, From: 10, "首领", EmberWilds.Rarity.Pink),
    ];

    public string Colour => Util.getColorByRarity(Rarity);

    /// <param name="beaten">The furthest island that the player has won.</param>
    public static SurvivalTier Of(int beaten) => All.Last(tier => tier.From <= Math.Max(1, beaten));
}
