namespace EmberWilds;

public static partial class SaveUtil
{
    private const string VisitsKey = "Player_Daily_Visit_Count_Str",
        InvitationsKey = "Player_Daily_Invite_Count_Str";
    private const string VisitorsKey = "Player_New_Visit_List",
        InvitersKey = "Player_New_Invite_List";
    private const int RewardedInvitationsOfDay = 40;
    private const int MostNames = 20;

    private const int MostNewNames = 21;

    private const int VisitsOfDay = 2,
        RewardedVisitorsOfDay = 30;

    /// <summary>The index of the record's field that counts how many visitors still bring a reward.</summary>
    public const int SlotOfRewardedVisitors = 2;

    private const int SlotOfPlayersNearBy = 1;

    /// <summary>The first entry of each list of users visited today.</summary>
    private const string Nobody = "-1";

    public static void refreshDailyVisitNum()
    {
        int more = Math.Max(0, (int)MathF.Round(VisitBonus(Registry.Account.Skins)));
        Save(
            VisitsKey,
            $"{VisitsOfDay + more},{Nobody}|{VisitsOfDay},{Nobody}|{RewardedVisitorsOfDay},{Nobody}"
        );
    }

    public static void AddVisitsOfToday(int count)
    {
        string[] visits = Visits();
        visits[0] = $"{VisitsLeft(visits[0]) + count},{visits[0].Split(',').ElementAtOrDefault(1) ?? Nobody}";
        Save(VisitsKey, string.Join('|', visits));
    }

    private static float VisitBonus(SkinService skins)
    {
        foreach (int effect in (ReadOnlySpan<int>)[RankingLook.MoreVisits, RankingLook.MoreVisitsAndRedName])
        {
            if (skins.HasBonus(SkinGroup.Ranking, effect))
                return skins.BonusOf(SkinGroup.Ranking, effect);
        }
        return 0;
    }

    private static string[] Visits()
    {
        if (Load(VisitsKey).Length == 0)
            refreshDailyVisitNum();
        return Load(VisitsKey).Split('|');
    }

    private static int VisitsLeft(string slot) =>
        new SavedRecord("visits of the day", slot, separator: ',').Int(0);

    /// <summary>
    /// How many visits are left today: in the ranking of shelters, and in that of players with nearly the same level.
    /// </summary>
    public static List<int> loadAllDailyVisitNum() =>
        [.. Visits().Take(SlotOfRewardedVisitors).Select(VisitsLeft)];

    public static List<int> LoadVisitsLeft() => loadAllDailyVisitNum();

    public static int loadDailyVisitByRewardNum() => VisitsLeft(Visits()[SlotOfRewardedVisitors]);

    /// <summary>
    /// How many visits are left today in a ranking, and whom the player has visited there; null for a ranking without a
    /// field in the record.
    /// </summary>
    public static string[]? loadDailyVisitNum(int rankType) =>
        Visits().ElementAtOrDefault(Slot(rankType))?.Split(',');

    private static int Slot(int rankType) =>
        rankType == RankType.ClosestInLevel ? SlotOfPlayersNearBy : rankType;

    /// <param name="rankType">A <see cref="RankType"/>; <see cref="SlotOfRewardedVisitors"/> when somebody has visited the player.</param>
    public static void saveDailyVisitNumByOnce(int rankType, string userid)
    {
        string[] visits = Visits();
        int slot = Slot(rankType);
        if (slot < 0 || slot >= visits.Length)
            return;
        string visited =
            slot == SlotOfRewardedVisitors
                ? Nobody
                : $"{visits[slot].Split(',').ElementAtOrDefault(1) ?? Nobody}#{userid}";
        visits[slot] = $"{VisitsLeft(visits[slot]) - 1},{visited}";
        Save(VisitsKey, string.Join('|', visits));
    }

    public static void refreshDailyInviteNum() => Save(InvitationsKey, RewardedInvitationsOfDay);

    public static void saveDailyInviteNumByOnce(int rewardsLeft) => Save(InvitationsKey, rewardsLeft);

    public static int loadDailyInviteByRewardNum() =>
        new SavedRecord(InvitationsKey, Load(InvitationsKey)).Amount(0, RewardedInvitationsOfDay);

    /// <summary>Names of visitors that the window hasn't shown yet.</summary>
    public static string getNewVisitList() => Names(VisitorsKey);

    public static string getNewInviteList() => Names(InvitersKey);

    public static void saveNewVisitList(IReadOnlyCollection<string> visitors) =>
        AddNames(VisitorsKey, visitors);

    public static void saveNewInviteList(IReadOnlyCollection<string> inviters) =>
        AddNames(InvitersKey, inviters);

    public static void clearNewVisitList() => Save(VisitorsKey, "");

    public static void clearNewInviteList() => Save(InvitersKey, "");

    private static string Names(string key)
    {
        string saved = Load(key);
        string[] names = saved.Split(',', StringSplitOptions.RemoveEmptyEntries);
        return names.Length <= MostNames
            ? saved
            : string.Concat(names.Take(MostNames).Select(name => name + ","));
    }

    private static void AddNames(string key, IReadOnlyCollection<string> names)
    {
        string known = Names(key);
        string added =
            string.Join(',', names.Take(MostNewNames).Select(name => WithoutSeparators(name, ",")))
            + (names.Count > MostNewNames ? "," : "");
        Save(key, known.Length == 0 ? added : $"{known},{added}");
    }
}
