namespace EmberWilds;

/// <summary>The figure beside the goods in the window that sells supplies.</summary>
/// <param name="Light">The light behind the figure.</param>
public sealed record Supplier([FigureName] string Figure, Colour Light)
{
    private static readonly Supplier[] All =
    [
        new("painter", Colour.Parse("8FE6D0")),
        new("doctor", Colour.Parse("B8D8FF")),
        new("npc_maker", Colour.Parse("FFC890")),
        new("letter_girl", Colour.Parse("FFE08A")),
        new("old_miner", Colour.Parse("C8B09A")),
        new("Girl_Hunter", Colour.Parse("B4E88A")),
        new("Player_jijia_1", Colour.Parse("A8B4D8")),
        new("arcade_kid", Colour.Parse("90C0FF")),
        new("cook", Colour.Parse("FFA890")),
        new("fitter", Colour.Parse("C8AEFF")),
        new("pet_7", Colour.Parse("FFB870")),
        new("npc_guard", Colour.Parse("FF9CA8")),
        new("survival_expert", Colour.Parse("A8D8A0")),
    ];

    /// <param name="kind">From 1.</param>
    public static Supplier Of(int kind) => All[kind - 1];
}
