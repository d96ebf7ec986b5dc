/*
 * Holds the account's four time passes and loads, starts and restarts them. The position in
 * timePasses ties everything together: the named properties refer to it, and the save keeps one
 * group for each position. initTimePassAbout also gives a start day to a pass that has none, and
 * saves only if something changed. Later, RestartFinishedPasses begins a new round of each
 * finished pass.
 */
namespace EmberWilds;

public partial class SysObj
{
    /// <summary>In the order in which they are saved.</summary>
    public readonly TimePass[] timePasses = [new(days: 7), new(days: 30), new(days: 14), new(days: 14)];

    /// <summary>
    /// The properties reach a pass by its index, so reordering the array would make these names,
    /// and existing saves, mean another pass.
    /// </summary>
    public ref int timePassWeekStartDay => ref timePasses[0].StartDay;
    public ref int timePassWeekCoinHasFire => ref timePasses[0].CoinTrackBought;
    public ref int timePassWeekGoldHasFire => ref timePasses[0].GoldTrackBought;
    public ref int timePassWeekCoinHasGetIdx => ref timePasses[0].CoinClaimed;
    public ref int timePassWeekGoldHasGetIdx => ref timePasses[0].GoldClaimed;

    public ref int timePassMonthStartDay => ref timePasses[1].StartDay;
    public ref int timePassMonthCoinHasFire => ref timePasses[1].CoinTrackBought;
    public ref int timePassMonthGoldHasFire => ref timePasses[1].GoldTrackBought;
    public ref int timePassMonthCoinHasGetIdx => ref timePasses[1].CoinClaimed;
    public ref int timePassMonthGoldHasGetIdx => ref timePasses[1].GoldClaimed;

    public ref int timePassTwoWeekStartDay => ref timePasses[2].StartDay;
    public ref int timePassTwoWeekCoinHasFire => ref timePasses[2].CoinTrackBought;
    public ref int timePassTwoWeekGoldHasFire => ref timePasses[2].GoldTrackBought;
    public ref int timePassTwoWeekCoinHasGetIdx => ref timePasses[2].CoinClaimed;
    public ref int timePassTwoWeekGoldHasGetIdx => ref timePasses[2].GoldClaimed;

    public ref int timePassADStartDay => ref timePasses[3].StartDay;
    public ref int timePassADCoinHasFire => ref timePasses[3].CoinTrackBought;
    public ref int timePassADGoldHasFire => ref timePasses[3].GoldTrackBought;
    public ref int timePassADCoinHasGetIdx => ref timePasses[3].CoinClaimed;
    public ref int timePassADGoldHasGetIdx => ref timePasses[3].GoldClaimed;

    public void initTimePassAbout()
    {
        var saved = new SavedRecord("time passes", SaveUtil.loadTimePassAbout(), separator: '#');
        bool isNew = false;
        for (int i = 0; i < timePasses.Length; i++)
        {
            var pass = timePasses[i];
            // A group such as 3|1|0|2|0 is a pass begun on day 3, with the coin track bought and
            // two of its rewards claimed.
            pass.Read(saved.Group(i));
            // With a start day after today, IsOpen would refuse even the first reward. The
            // operator |= makes the call for each pass, which a short-circuiting || would skip
            // once isNew is true.
            isNew |= SavedWaits.CutToLatest(ref pass.StartDay, latest: Registry.PlayerDay);
            if (pass.StartDay != 0)
                continue;
            // Starting today opens the first reward at once, as today - StartDay is then 0.
            pass.StartDay = Registry.PlayerDay;
            isNew = true;
        }
        if (isNew)
            SaveUtil.saveTimePassAbout();
    }

    private void RestartFinishedPasses()
    {
        foreach (var pass in timePasses)
        {
            // Finished means both tracks bought and fully claimed. A pass with one track bought
            // keeps its round, however old it is.
            if (!pass.IsFinished)
                continue;
            // Clears the purchases along with the claims, so both tracks have to be bought again
            // for the new round.
            pass.Restart(Registry.PlayerDay);
            SaveUtil.saveTimePassAbout();
        }
    }
}
