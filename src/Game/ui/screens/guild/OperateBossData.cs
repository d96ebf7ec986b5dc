namespace EmberWilds;

/// <summary>One of the bosses that a guild finds and fights together.</summary>
public sealed record OperateBossData(string name, int star, int rarity, float hp);

public static partial class GuildConst
{
    public static readonly Dictionary<string, OperateBossData> dictOperateBossData = new()
    {
        ["1"] = new("终结者I型", 4, 3, 2),
        ["2"] = new("终结者II型", 5, 4, 3),
        ["3"] = new("终结者III型", 6, 5, 4),
        ["4"] = new("终结者IV型", 7, 6, 5),
        ["5"] = new("终结者V型", 8, 7, 6),
    };
}
