namespace EmberWilds;

/// <summary>A title for one of the best three in the contests of a new server's first week and first half month.</summary>
/// <param name="ShortName">The title's name in the list of a ranking's rewards, where there is little room.</param>
/// <param name="Kind">The title's <see cref="TitleKind"/>.</param>
public sealed record ContestTitle(string Name, string ShortName, int Rarity, int Kind)
{
    private static readonly Dictionary<string, ContestTitle> All = new()
    {
        ["title_1"] = new(
            Name: "废土冠军",
            ShortName: "冠军称号",
            EmberWilds.Rarity.Red,
            TitleKind.FirstOfFirstWeek
        ),
        ["title_2"] = new(
            Name: "废土亚军",
            ShortName: "亚军称号",
            EmberWilds.Rarity.Orange,
            TitleKind.SecondOfFirstWeek
        ),
        ["title_3"] = new(
            Name: "废土季军",
            ShortName: "季军称号",
            EmberWilds.Rarity.Gold,
            TitleKind.ThirdOfFirstWeek
        ),
        ["title_4"] = new(
            Name: "最强王者",
            ShortName: "最强王者",
            EmberWilds.Rarity.Red,
            TitleKind.FirstOfHalfMonth
        ),
        ["title_5"] = new(
            Name: "至尊星耀",
            ShortName: "至尊星耀",
            EmberWilds.Rarity.Orange,
            TitleKind.SecondOfHalfMonth
        ),
        ["title_6"] = new(
            Name: "永恒钻石",
            ShortName: "永恒钻石",
            EmberWilds.Rarity.Gold,
            TitleKind.ThirdOfHalfMonth
        ),
    };

    /// <param name="reward">The reward text in a ranking's record; the result is null if it is no title.</param>
    public static ContestTitle? Of(string reward) => All.GetValueOrDefault(reward);
}
