/*
 * Moves each map's two modes from closed to open as the player's days pass. UpdateDataStatus
 * compares the day with OpensOn and lets NextState choose; the constructor and BeginDay both run
 * it.
 */
namespace EmberWilds;

public partial class GameAdventureObj
{
    /// <summary>
    /// Maps that open per day in each mode, a divisor that mustn't be 0. With 2 a day and 45 maps,
    /// simple map 3 opens on day (3 + 1) / 2 = 2 and difficult map 3 another 45 / 2 = 22 days
    /// later.
    /// </summary>
    public int openCountOneDay = 2;

    public void BeginDay()
    {
        UpdateDataStatus();
        Announce.To(() => Registry.AdventureGameWindow?.BeginDay());
    }

    public void UpdateDataStatus()
    {
        int day = Registry.PlayerDay;
        bool isOpenToAll = Registry.IsAllOfAdventureOpen;
        foreach (var map in Levels)
        {
            map.simpleState = NextState(
                map.simpleState,
                map.simpleStar,
                isOpenToAll,
                isItsDay: day >= OpensOn(map, isDifficult: false)
            );
            map.difficultState = NextState(
                map.difficultState,
                map.difficultStar,
                isOpenToAll,
                isItsDay: day >= OpensOn(map, isDifficult: true)
            );
        }
    }

    /// <summary>Returns the player's day on which a map opens.</summary>
    public int OpensOn(AdventureObj map, bool isDifficult) =>
        (map.Number + openCountOneDay - 1) / openCountOneDay
        + (isDifficult ? LevelCount / openCountOneDay : 0);

    public string? OpensAt(AdventureObj map, bool isDifficult)
    {
        if ((isDifficult ? map.difficultState : map.simpleState) != AdventureObj.Closed)
            return null;
        int day = OpensOn(map, isDifficult);
        return Registry.PlayerDay == day - 1 ? "明日开启" : $"登录第{day}天开启";
    }

    private static int NextState(int state, int stars, bool isOpenToAll, bool isItsDay)
    {
        // Stars show that the map was played, so this comes before the test for Closed, which
        // would only open it.
        if (isOpenToAll && stars > 0)
            return AdventureObj.Played;
        return state == AdventureObj.Closed && (isOpenToAll || isItsDay) ? AdventureObj.Open : state;
    }
}
