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
        !Registry.IsInSurvival
        && (
            dropper.Find<GuardedBox>() != null
            || dropper.Find<Map_Ghost_One>() != null
            || dropper.Find<V_Monster>()?.isBoss() == true
        );

    public static void Add(IEnumerable<CollectObj> things)
    {
        var owed = Read();
        foreach (var thing in things)
            Add(owed, thing, thing.count);
        Write(owed);
    }

    /// <summary>He has it.</summary>
    public static void Settle(CollectObj thing)
    {
        var owed = Read();
        if (thing.IsToldApart)
            owed.RemoveAll(text => SavedThing.IsOf(text, thing));
        else
            Add(owed, thing, -thing.count);
        Write(owed);
    }

    /// <summary>Pays all that he hasn't picked up, and tells him on arrival.</summary>
    public static void BringHome()
    {
        WonBox.BringHome();
        var things = Read().Select(SavedThing.Read).OfType<CollectObj>().ToList();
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

    /// <summary>Things of one kind lie on one stack; pieces stay apart.</summary>
    private static void Add(List<string> owed, CollectObj thing, int count)
    {
        if (thing.IsToldApart)
        {
            owed.Add(SavedThing.Text(thing));
            return;
        }
        string stack = thing.data_key + BeforeCount;
        int place = owed.FindIndex(text => text.StartsWith(stack, StringComparison.Ordinal));
        int held = place < 0 ? 0 : owed[place][stack.Length..].ToWhole();
        if (place >= 0)
            owed.RemoveAt(place);
        if (held + count > 0)
            owed.Add(stack + (held + count).ToString(CultureInfo.InvariantCulture));
    }

    private static List<string> Read() =>
        [.. SaveUtil.LoadOwedLoot().Split(BetweenThings, StringSplitOptions.RemoveEmptyEntries)];

    private static void Write(List<string> owed) => SaveUtil.SaveOwedLoot(string.Join(BetweenThings, owed));
}
