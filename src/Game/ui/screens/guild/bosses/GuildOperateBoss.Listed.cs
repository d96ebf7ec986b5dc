/*
 * Turns the server's rows into bosses and decides which of them the window lists, and in what
 * order. Read fills the raw fields only; status stays at its default until Listed works it out
 * from those fields and the given time. Bosses of unknown kind, fled ones and those beaten too
 * long ago are left out.
 */
using System.Text.Json;

namespace EmberWilds;

public sealed partial class GuildOperateBoss
{
    private const int HoursShownBeaten = 24;

    /// <summary>
    /// A killer's name or a kill time is each enough to count as beaten; bossHP isn't looked at
    /// here.
    /// </summary>
    private bool IsAlive => killerName == "" && killTime < 1;

    public static GuildOperateBoss Read(JsonElement row)
    {
        // Created outside the callback, so that the fields read before a bad one are kept. As data
        // is set near the end, a row that stops earlier has null there and Listed drops it.
        var boss = new GuildOperateBoss();
        GuildRows.ReadUntilBadField(() =>
        {
            boss.bossId = row.RequiredText("boss_id");
            boss.IdOnServer = row.RequiredText("cache_id");
            boss.bossHP = (float)row.NumberOrZero("remaining_hp");
            boss.bossMaxHP = (float)row.NumberOrZero("boss_hp");
            boss.escapeTime = (long)row.NumberOrZero("expire_time");
            boss.finderName = row.RequiredText("find_username");
            boss.killerId = row.TextOrEmpty("kill_userid");
            boss.killerName = row.RequiredText("kill_username");
            boss.killTime = (long)row.NumberOrZero("kill_time");
            boss.data = GuildConst.dictOperateBossData[boss.bossId];
            boss.TriesLeftHere = row.IntegerOrZero("boss_times");
        });
        return boss;
    }

    /// <summary>Returns the bosses as the window lists them.</summary>
    public static List<GuildOperateBoss> Listed(List<GuildOperateBoss> bosses, DateTime now)
    {
        // Every status must be set before the query, because both the filter and the sorting read
        // it. Open bosses then come first, the soonest to flee on top; tried and beaten ones
        // follow in the server's order, since the sort is stable and their second key is 0.
        bosses.ForEach(boss => boss.status = boss.StatusAt(now));
        return
        [
            .. bosses
                .Where(boss => boss.data != null && boss.IsListedAt(now))
                .OrderBy(boss => boss.status)
                .ThenBy(boss => boss.status == Open ? boss.escapeTime : 0),
        ];
    }

    /// <summary>
    /// The order of the tests matters: a beaten boss stays Beaten after his time to flee has
    /// passed, and a fled one is never Open, even with tries left.
    /// </summary>
    private int StatusAt(DateTime now) =>
        !IsAlive ? Beaten
        : now > FleesAt ? Fled
        : TriesLeftHere >= 1 ? Open
        : TriedByPlayer;

    /// <summary>
    /// Needs status to be up to date. A boss beaten 23.5 hours ago is still listed, one beaten
    /// exactly 24 hours ago is not.
    /// </summary>
    private bool IsListedAt(DateTime now) =>
        status switch
        {
            Fled => false,
            Beaten => (now - ClacUtil.intToTime(killTime)).TotalHours < HoursShownBeaten,
            _ => true,
        };
}
