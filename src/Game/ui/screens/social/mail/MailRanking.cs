namespace EmberWilds;

/// <summary>
/// The rankings whose rewards come by mail, by the kind that the mail names: an <see cref="EventRankType"/>, or one
/// of the two rankings of a new server.
/// </summary>
public static class MailRanking
{
    public const int FirstWeek = 101;
    public const int HalfMonth = 102;

    /// <summary>The period that a mail names for a ranking that is held only once.</summary>
    public const int HeldOnce = 1;

    public static readonly Colour StrengthTint = Colour.FromBytes(255, 231, 41);

    /// <summary>Returns the server's name for a ranking; null for one that can't be looked at.</summary>
    public static string? KeyOf(int kind, int id) =>
        kind switch
        {
            EventRankType.Power => $"power_rank_{id}",
            EventRankType.Headquarters => $"b_floor_level_{id}",
            EventRankType.Blessing => $"prayer_rank_{id}",
            EventRankType.Holiday => $"holiday_rank_{id}",
            EventRankType.Fun => $"fun_rank_{id}",
            EventRankType.VendingMachine => $"lottery_rank_{id}",
            FirstWeek => "new_server_score",
            HalfMonth => "new_server_score_2",
            _ => null,
        };

    /// <summary>
    /// Whether the ranking shows each player's zone. For such a ranking the server sends the number of the zone in place of
    /// the likes.
    /// </summary>
    public static bool TellsZones(int kind) => kind is EventRankType.Blessing or EventRankType.Holiday;

    /// <param name="contest">What a one-day contest counts, a <see cref="FunContestKind"/>.</param>
    public static string ValueOf(int kind, int contest, int value)
    {
        return (kind, contest) switch
        {
            (EventRankType.Power, _) => LangUtil.getStr("战力:{0}", Util.powerToStr(value)),
            (EventRankType.Headquarters, _) => Filled("总部层级:{0}"),
            (EventRankType.Blessing or EventRankType.VendingMachine, _) => Filled("积分:{0}"),
            (EventRankType.Holiday, _) => Filled("糖果:{0}"),
            (EventRankType.Fun, FunContestKind.PickingUp) => Filled("拾取数:{0}+"),
            (EventRankType.Fun, FunContestKind.LongestCombo) => Filled("连击数:{0}"),
            (EventRankType.Fun, FunContestKind.Searching) => Filled("搜索数:{0}+"),
            (EventRankType.Fun, FunContestKind.Defeating) => Filled("击败数:{0}+"),
            (FirstWeek, _) => Filled("新服积分:{0}"),
            (HalfMonth, _) => Filled("半月积分:{0}"),
            _ => $"{value}",
        };

        string Filled(string text) => LangUtil.getStr(text, $"{value}");
    }
}
