using System.Globalization;

namespace EmberWilds;

/// <summary>
/// What a box, a spirit, an elite or a boss owes the player from the moment it opens or falls until he has picked it up.
/// The save knows it: it comes home however he leaves, also when the program ends while it still flies, and by letter while his bag is full.
/// </summary>
public static class OwedLoot
{
    private const char BetweenThings = '|',
        BeforeCount = '*';

    /// <summary>On the islands everything flies to him by itself, and stays there.</summary>
    public static bool IsFrom(SceneObject dropper) =>
        !Registry.isInLivePlaying
        && (
            dropper.Find<GuardedBox>() != null
            || dropper.Find<Map_Ghost_One>() != null
            || dropper.Find<V_Monster>()?.isBoss() == true
        );

    public static void Add(IEnumerable<CollectObj> things)
    {
        var owed = Read();
        foreach (var thing in things)
            owed[thing.data_key] = owed.GetValueOrDefault(thing.data_key) + thing.count;
        Write(owed);
    }

    /// <summary>He has it.</summary>
    public static void Settle(CollectObj thing)
    {
        var owed = Read();
        int left = owed.GetValueOrDefault(thing.data_key) - thing.count;
        if (left > 0)
            owed[thing.data_key] = left;
        else
            owed.Remove(thing.data_key);
        Write(owed);
    }

    /// <summary>Pays all that he hasn't picked up, and tells him on arrival.</summary>
    public static void BringHome()
    {
        var things = Read().Select(thing => Util.ToItemObj(Text(thing))).OfType<CollectObj>().ToList();
        if (things.Count == 0)
            return;
        SaveUtil.SaveOwedLoot("");
        Registry.playerObj!.itemListObj.updateCount(); // after a start it still counts what he wears
        var taken = things.TakeWhile(TakesAlong).Count();
        if (taken < things.Count)
            ForgottenRewards.Mail("战利品寄送", "背包已满，没能带走的战利品随信寄到，请查收。", things.Skip(taken));
        string news = taken < things.Count ? "背包已满，没能带走的战利品已寄到邮箱" : "没来得及捡的战利品已放进背包";
        Announce.To(() => Registry.vGameingUIRoot?.TellOnArrival(LangUtil.getStr(news)));
    }

    private static bool TakesAlong(CollectObj thing)
    {
        if (V_Collect.IsBagFull)
            return false;
        V_Collect.PutIntoBag(thing, isTold: true);
        return true;
    }

    private static Dictionary<string, int> Read()
    {
        var owed = new Dictionary<string, int>();
        foreach (string text in SaveUtil.LoadOwedLoot().Split(BetweenThings, StringSplitOptions.RemoveEmptyEntries))
        {
            var thing = new SavedRecord("owed loot", text, BeforeCount);
            owed[thing.Text(0)] = thing.Amount(1);
        }
        return owed;
    }

    private static void Write(Dictionary<string, int> owed) =>
        SaveUtil.SaveOwedLoot(string.Join(BetweenThings, owed.Select(Text)));

    private static string Text(KeyValuePair<string, int> thing) =>
        string.Create(CultureInfo.InvariantCulture, $"{thing.Key}{BeforeCount}{thing.Value}");
}
