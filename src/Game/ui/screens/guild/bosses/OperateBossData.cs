namespace EmberWilds;

/// <summary>One of the bosses that a guild finds and fights together.</summary>
public sealed record OperateBossData(string name, int star, int rarity, float hp);
