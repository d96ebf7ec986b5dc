namespace EmberWilds;

/// <summary>Turns the reward texts in the records of quests and events into items.</summary>
public static class EventRewards
{
    public static CollectObj? Read(string reward) =>
        reward is "" or Noted.None or Noted.NoReward ? null : Util.ToItemObj(reward);

    /// <summary>The terms are numbers with "*" between them. The second number is the count.</summary>
    public static CollectObj Item(string key, string terms) => new(key, Count(terms));

    public static int Count(string terms) =>
        new SavedRecord("count of a reward", terms, separator: '*').Amount(1);

    public static bool IsNone(string key) => key is "" or Noted.None;

    public static IEnumerable<CollectObj> Of(GDESellRootData row, int slots = 4)
    {
        (string Key, string Terms)[] all =
        [
            (row.item_key, row.item_str),
            (row.item_key_2, row.item_str_2),
            (row.item_key_3, row.item_str_3),
            (row.item_key_4, row.item_str_4),
        ];
        return all.Take(slots)
            .Where(r =>
                !IsNone(r.Key) && !r.Key.StartsWith("title", StringComparison.Ordinal) && Count(r.Terms) > 0
            )
            .Select(r => Item(r.Key, r.Terms));
    }

    public static void Give(CollectObj item, string sourceInServerLog) =>
        Registry.Player.Bag.Gain(item, sourceInServerLog);
}
