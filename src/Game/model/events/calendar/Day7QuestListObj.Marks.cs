/*
 * Works out the marks on the event's window: days with something to take, a score reward that
 * waits, and likes that are left. checkShowPointMain first updates the level quests and the free
 * gifts, because both can change the marks, and then tells the window if there is one.
 */
using System.Globalization;

namespace EmberWilds;

public partial class Day7QuestListObj
{
    private string Score => IsFirstWeek ? ItemKey.FirstWeekScore : ItemKey.HalfMonthScore;

    public void checkShowPointMain()
    {
        if (hasOver)
            return;
        CheckLevelQuests();
        RenewFreeGifts();
        if (Registry.Hud?.NewServerWindow is { } window)
            Announce.To(() => window.ShowMarks(DaysWithNews(), HasScoreReward(), canLike: LikesLeft > 0));
    }

    public void RefreshMarks() => checkShowPointMain();

    /// <summary>
    /// The second week counts from its own first day: with seven days in a week, server day 10
    /// gives 3. A result below 1 simply leaves the loops over days empty.
    /// </summary>
    private int OpenDays => Math.Min(DaysOfWeek, Registry.ServerDay - (IsFirstWeek ? 0 : DaysOfWeek));

    private void RenewFreeGifts()
    {
        // The free gift must be first in its day's list; a missing or empty day is passed over.
        for (int day = 1; day <= OpenDays; day++)
            if (allDay7ChargeList.GetValueOrDefault(day) is [var gift, ..])
                Renew(gift);
    }

    /// <summary>Renews a free gift if it is due: once a day, from a certain hour on.</summary>
    public void Renew(Day7ShopObj gift)
    {
        if (!IsDue(gift))
            return;
        (gift.TimesBought, gift.reset_day) = (0, Registry.ServerDay);
        SaveUtil.saveDay7ChargeAbout();
    }

    /// <summary>
    /// With reset_time 5, a gift last renewed on server day 3 is due on day 4 from 05:00. Renew
    /// then notes day 4, so it isn't due again that day.
    /// </summary>
    private static bool IsDue(Day7ShopObj gift)
    {
        var now = Registry.LastServerTime;
        return gift.reset_day < Registry.ServerDay && now >= now.Date.AddHours(gift.Record.reset_time);
    }

    public List<int> DaysWithNews()
    {
        var days = new List<int>();
        for (int day = 1; day <= OpenDays; day++)
        {
            // Days are consecutive blocks of the list, so sorting allDay7QuestList would assign
            // quests to wrong days.
            var quests = allDay7QuestList.Skip((day - 1) * QuestsOfDay).Take(QuestsOfDay);
            if (
                quests.Any(q => q.canGetReward())
                || IsFirstOfferLeft(allDay7ShopList, day)
                || IsFirstOfferLeft(allDay7ChargeList, day)
            )
                days.Add(day);
        }
        return days;
    }

    public static bool IsFirstOfferLeft(Dictionary<int, List<Day7ShopObj>> offers, int day) =>
        offers.GetValueOrDefault(day) is [{ WantsRedDot: true }, ..];

    /// <summary>Whether the score has earned a reward that wasn't claimed yet.</summary>
    public bool HasScoreReward()
    {
        int score = Registry.Player.Bag.getItemCount(Score);
        // Both lists share one index: entry i of allDay7ScoreGetList is 1 once reward i was
        // claimed.
        for (int i = 0; i < allDay7ScoreGetList.Count; i++)
        {
            if (
                allDay7ScoreGetList[i] != 1
                // sell_info holds the score that a reward needs
                && int.Parse(allDay7ScoreRewardList[i].sell_info, CultureInfo.InvariantCulture) <= score
            )
                return true;
        }
        return false;
    }
}
