namespace EmberWilds;

/// <summary>Makes items of what the rows of quests and events promise.</summary>
public static class EventRewards
{
    /// <summary>Null where a row has no reward.</summary>
    public static CollectObj? Read(string reward) =>
        reward is "" or Noted.None or Noted.NoReward ? null : Util.ToItemObj(reward);

    /// <summary>For rows that keep key and count apart; the count is the second number of the terms.</summary>
    public static CollectObj Item(string key, string terms) => new(key, Count(terms));

    /// <summary>The second number of a row's terms beside a key.</summary>
    public static int Count(string terms) =>
        new SavedRecord("count of a reward", terms, separator: '*').Amount(1);

    /// <summary>The place of a row for this thing is empty.</summary>
    public static bool IsNone(string key) => key is "" or Noted.None;

    /// <summary>The things of a row's first places. A title is no thing: whoever pays the row bestows it.</summary>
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

    /// <summary>Into the bag, with the words that the player reads.</summary>
    public static void Give(CollectObj item, string sourceInServerLog) =>
        Registry.Player.Bag.Gain(item, sourceInServerLog);
}
