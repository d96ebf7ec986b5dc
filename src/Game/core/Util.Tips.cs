using System.Globalization;

namespace EmberWilds;

// Counts events that happen only a limited number of times in a player's life
public static partial class Util
{
    private const string OnceCounters = "Drop_Once_Set_Arr";
    private const int CounterTop = 9000;

    /// <summary>The value to which a counter is set back when it is full.</summary>
    private const int CounterAfterTop = 100;

    /// <summary>Returns true at the first call for the key in the player's life.</summary>
    public static bool MarkFirstTime(string key) => HappensAtMost(key, mostTimes: 1, countsAsUse: true);

    public static void MarkAsHappened(string key) => MarkFirstTime(key);

    public static bool HasNeverHappened(string key) => HappensAtMost(key, mostTimes: 1, countsAsUse: false);

    /// <summary>True while the key has been used less often than <paramref name="mostTimes"/>. With <paramref name="countsAsUse"/>, the call itself counts as one more use.</summary>
    public static bool getLifeOnceTip(string key, int mostTimes, bool countsAsUse)
    {
        if (key.Length == 0)
            return false;
        var counters = new List<(string Key, int Count)>();
        foreach (string entry in SaveUtil.ReadRecord(OnceCounters).Split('|'))
        {
            if (
                entry.Split(',') is [var name, var number]
                && int.TryParse(number, CultureInfo.InvariantCulture, out int count)
            )
                counters.Add((name, count));
        }
        int at = counters.FindIndex(c => c.Key == key);
        int used = at < 0 ? 0 : counters[at].Count;
        if (!countsAsUse)
            return used < mostTimes;

        if (at < 0)
            counters.Add((key, 1));
        else
            counters[at] = (key, used >= CounterTop ? CounterAfterTop : used + 1);
        SaveUtil.WriteRecord(OnceCounters, string.Join('|', counters.Select(c => $"{c.Key},{c.Count}")));
        return used < mostTimes;
    }

    /// <inheritdoc cref="getLifeOnceTip"/>
    public static bool HappensAtMost(string key, int mostTimes, bool countsAsUse) =>
        getLifeOnceTip(key, mostTimes, countsAsUse);
}
