namespace EmberWilds;

/// <summary>What a kind of the camp's plots yields, and its texts.</summary>
/// <param name="FirstSlot">The place of the first plot of this kind among the saved harvest times.</param>
/// <param name="Growing">The beginning of the message for a plot that isn't ripe; null for no message.</param>
/// <param name="IsSown">Whether the plot shows seedlings until it is ripe.</param>
public sealed record PlotKind(
    [ItemKey] string Item,
    int ItemsAnHour,
    int PassQuest,
    int FirstSlot,
    string Ripe,
    string? Growing,
    bool IsSown
)
{
    private static readonly PlotKind Tomatoes =
            new(
                ItemKey.Tomato,
                ItemsAnHour: 1,
                PassQuestKind.PickFruit,
                FirstSlot: 0,
                Ripe: "果实已成熟",
                Growing: "生长中 ",
                IsSown: true
            ),
        Rain =
            new(
                ItemKey.RainWater,
                ItemsAnHour: 1,
                PassQuestKind.FetchRain,
                FirstSlot: 11,
                Ripe: "雨水已集满",
                Growing: "收集中 ",
                IsSown: false
            ),
        Apples =
            new(
                ItemKey.AppleJuice,
                ItemsAnHour: 1,
                PassQuestKind.PressJuice,
                FirstSlot: 14,
                Ripe: "果实已成熟",
                Growing: "生长中 ",
                IsSown: true
            ),
        Wood =
            new(
                ItemKey.Wood,
                ItemsAnHour: 2,
                PassQuestKind.FetchWood,
                FirstSlot: 18,
                Ripe: "新采集的木材",
                Growing: null,
                IsSown: false
            );

    /// <param name="foodType">A <see cref="PlotType"/>.</param>
    public static PlotKind Of(int foodType) =>
        foodType switch
        {
            PlotType.Rain => Rain,
            PlotType.Apples => Apples,
            PlotType.Wood => Wood,
            _ => Tomatoes,
        };
}
