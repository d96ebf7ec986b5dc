/*
 * Runs the daily sign-up for supplies and mails the rewards of days that are over. The constructor
 * reads the saved entries, one for each day. GetCurSupplieObj then finds or makes today's entry
 * and settles one older entry, so several missed days need several calls. Settling removes the
 * entry from wholeSupplies and saves the list, which keeps a day from being paid twice.
 */
using System.Globalization;

namespace EmberWilds;

/// <summary>An event on a server's first eight days, in which players sign up for supplies.</summary>
public partial class WholeSupplieListObj
{
    public const int LastDay = 8;

    private const string DateForm = "yyyyMMdd";

    /// <summary>Today's entry, and the entries of past days that aren't settled yet.</summary>
    public List<WholeSupplieObj> wholeSupplies = [];

    public WholeSupplieListObj()
    {
        string saved = SaveUtil.loadWholeSupplieData();
        // Without a save the list starts with today's entry. It isn't written here.
        if (saved.Length == 0)
            wholeSupplies.Add(createSupplieObj());
        foreach (string entry in saved.Split('|', StringSplitOptions.RemoveEmptyEntries))
        {
            var supplies = new WholeSupplieObj(entry);
            // Dates are checked here because getTimeByKey throws on a bad key, and
            // haveNoReceiveLast calls it for every entry. Days below 1 are refused too, since the
            // day is part of the key of the reward rows.
            if (!TryDate(supplies.key, out _) || supplies.serverOpenDay < 1)
                Log.Warn($"supplies: \"{entry}\" is no day");
            else if (supplies.serverOpenDay <= LastDay)
                wholeSupplies.Add(supplies);
        }
    }

    /// <summary>Returns today's entry. Each call also settles one day that is over.</summary>
    public WholeSupplieObj GetCurSupplieObj()
    {
        // Entries are found by the calendar date of the server's clock, not by the number of the
        // server's day.
        var today = GetSupplieObj(getKeyByTime(Registry.ServerNow));
        if (today == null)
        {
            wholeSupplies.Add(today = createSupplieObj());
            SaveUtil.saveWholeSupplieData();
        }
        if (haveNoReceiveLast(today) is { } past)
            sendLastReward(past);
        return today;
    }

    /// <inheritdoc cref="GetCurSupplieObj"/>
    public WholeSupplieObj SettleAndGetToday() => GetCurSupplieObj();

    public WholeSupplieObj createSupplieObj() =>
        new() { key = getKeyByTime(Registry.ServerNow), serverOpenDay = Registry.ServerDay };

    public WholeSupplieObj? GetSupplieObj(string key) => wholeSupplies.Find(s => s.key == key);

    /// <summary>
    /// Returns the first entry in the list with an earlier date, which needn't be the oldest, or
    /// null if no day is waiting.
    /// </summary>
    public WholeSupplieObj? haveNoReceiveLast(WholeSupplieObj supplies) =>
        wholeSupplies.Find(s => getTimeByKey(s.key) < getTimeByKey(supplies.key));

    public void sendLastReward(WholeSupplieObj supplies)
    {
        // The entry leaves the list before either save below, so that the saved list no longer
        // holds it.
        wholeSupplies.Remove(supplies);
        // A day without a sign-up earns nothing: its entry is only dropped.
        if (supplies.isSignUp != 1)
        {
            SaveUtil.saveWholeSupplieData();
            return;
        }
        // A letter has room for three rewards, so the five need two letters
        MailInfoData[] mails = [Letter(supplies, "一", 0, 1, 2), Letter(supplies, "二", 3, 4)];
        // The shortened list and both letters are saved together. If only a part were kept, the
        // rewards could be lost or sent again.
        SaveUtil.AllOrNothing(() =>
        {
            SaveUtil.saveWholeSupplieData();
            foreach (var mail in mails)
                SaveUtil.saveOneMail(mail);
        });
        Announce.Toast("全民物资奖励已发送至邮箱", seconds: 4);
    }

    private MailInfoData Letter(WholeSupplieObj supplies, string number, params ReadOnlySpan<int> rewards)
    {
        var mail = new MailInfoData(
            Util.genMailLocalKey(),
            $"[72EEFF]全民物资奖励{number}[-]",
            "恭喜全民物资支援人数达到10000人，请查收！"
        );
        foreach (int index in rewards)
            mail.rewardList.Add(getItemByIndex(supplies, index));
        return mail;
    }

    public string getKeyByTime(DateTime time) => time.ToString(DateForm, CultureInfo.InvariantCulture);

    /// <summary>
    /// A key of four characters or fewer gets "2020" in front before it is read. An empty key thus
    /// becomes "2020", which doesn't fit the form, and this throws.
    /// </summary>
    public DateTime getTimeByKey(string key) =>
        TryDate(key, out var date) ? date : throw new FormatException($"supplies: \"{key}\" is no day");

    /// <summary>Reads the date in an entry's key. The first keys had no year: they are of 2020.</summary>
    private static bool TryDate(string key, out DateTime date) =>
        DateTime.TryParseExact(
            key.Length <= 4 ? "2020" + key : key,
            DateForm,
            CultureInfo.InvariantCulture,
            DateTimeStyles.None,
            out date
        );

    /// <summary>Draws how many items a reward has.</summary>
    public CollectObj getItemByIndex(WholeSupplieObj supplies, int index)
    {
        // Row "a" gives the item and its least count, row "b" the upper bound. For server day 3
        // these are "sign_day_3_a" and "sign_day_3_b".
        var (least, bound) = (Rewards(supplies, "a"), Rewards(supplies, "b"));
        // An index out of range or an unreadable reward gives five biscuits instead of failing, so
        // a letter still gets its item.
        if (index < 0 || index >= least.Length || EventRewards.Read(least[index]) is not { } item)
            return new CollectObj(ItemKey.Biscuit, 5);
        int below = EventRewards.Count(bound[index]);
        // A count is drawn only if the bound is above the least count; otherwise the least count
        // stays.
        if (below > item.count)
            item.count = Util.rndInt(item.count, below);
        return item;
    }

    public static string[] Rewards(WholeSupplieObj supplies, string part)
    {
        var row = GdeRootUtil.Needed<GDENormalRewardRootData>($"sign_day_{supplies.serverOpenDay}_{part}");
        return [row.reward1, row.reward2, row.reward3, row.reward4, row.reward5];
    }
}
