/*
 * Moves the event tests through server days: OnServerDay sets the day and logs in again, whereas
 * Wait moves the clock and leaves the session running, so a test about saved state needs the
 * former.
 */
using System.Text.Json;

namespace EmberWilds.Tests;

public abstract class EventGame : AccountGame
{
    protected static readonly DateTime FirstDay = new(2026, 3, 1);

    protected void OnServerDay(int day, int hour = 12)
    {
        Registry.ServerFirstDay = FirstDay;
        Registry.ServerDay = Registry.RegionDay = day;
        Login(FirstDay.AddDays(day - 1).AddHours(hour));
    }

    protected static void Wait(TimeSpan time)
    {
        SetTime(Registry.LastServerTime + time);
        // Day 1 is FirstDay itself, so noon three days later lies on day 3 + 1 = 4.
        Registry.ServerDay = Registry.RegionDay = (Registry.LastServerTime.Date - FirstDay).Days + 1;
    }

    protected int Held(string key) => Player.Bag.getItemsByOneKey(key).Sum(i => i.count);

    protected void Give(string key, int count) => Player.Bag.addItem(new CollectObj(key, count));

    protected static (string, int)[] Rewards(IEnumerable<CollectObj> items) =>
        [.. items.Select(i => (i.Key, i.count))];

    protected static JsonElement Json(string text) => JsonDocument.Parse(text).RootElement;
}
