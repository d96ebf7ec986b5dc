namespace EmberWilds;

/// <summary>The rankings that mails pay for, by the kind that a mail names.</summary>
public static class MailRanking
{
    public const int Strength = 1;
    private const int Headquarters = 2,
        Blessing = 3,
        Holiday = 4,
        FunContest = 6,
        VendingMachine = 7,
        FirstWeek = 101,
        HalfMonth = 102;

    public static readonly Colour StrengthTint = Colour.FromBytes(255, 231, 41);

    /// <summary>What the server calls it; null for one that can't be looked at.</summary>
    public static string? KeyOf(int kind, int id) =>
        kind switch
        {
            Strength => $"power_rank_{id}",
            Headquarters => $"b_floor_level_{id}",
            Blessing => $"prayer_rank_{id}",
            Holiday => $"holiday_rank_{id}",
            FunContest => $"fun_rank_{id}",
            VendingMachine => $"lottery_rank_{id}",
            FirstWeek => "new_server_score",
            HalfMonth => "new_server_score_2",
            _ => null,
        };

    /// <summary>Their players come from several zones, and the likes carry the zone's number.</summary>
    public static bool TellsZones(int kind) => kind is Blessing or Holiday;

    public static string ValueOf(int kind, int contest, int value)
    {
        return (kind, contest) switch
        {
            (Strength, _) => LangUtil.getStr("战力:{0}", Util.powerToStr(value)),
            (Headquarters, _) => Filled("总部层级:{0}"),
            (Blessing or VendingMachine, _) => Filled("积分:{0}"),
            (Holiday, _) => Filled("糖果:{0}"),
            (FunContest, 1) => Filled("拾取数:{0}+"),
            (FunContest, 2) => Filled("连击数:{0}"),
            (FunContest, 3) => Filled("搜索数:{0}+"),
            (FunContest, 4) => Filled("击败数:{0}+"),
            (FirstWeek, _) => Filled("新服积分:{0}"),
            (HalfMonth, _) => Filled("半月积分:{0}"),
            _ => $"{value}",
        };

        string Filled(string text) => LangUtil.getStr(text, $"{value}");
    }
}
