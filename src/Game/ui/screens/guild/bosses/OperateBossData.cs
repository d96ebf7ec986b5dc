namespace EmberWilds;

/// <summary>One of the bosses that a guild finds and fights together.</summary>
/// <param name="hp">How much health the boss has compared with the others.</param>
public sealed record OperateBossData(string name, int star, int rarity, float hp)
{
    private const int LowestRarity = Rarity.Blue;

    public string Figure => Machine(rarity - LowestRarity + 1);

    [FigureName]
    private static string Machine([CheckedWith("1..5")] int type) => $"guild_boss_{type}";
}
