/*
 * Tells the server what a downloaded save has changed, after PutCopy has put the copy in place:
 * payments returned, a weekly download used up, and the event score and gold that the player now
 * holds.
 */
namespace EmberWilds;

public static partial class MyHttpUtil
{
    private static void AfterDownload(int paid, int levelOfCopy)
    {
        if (paid > 0)
            updateGoldLog(change: 0, "下载存档返还珍贵的代币x" + Text(paid));
        if (levelOfCopy > CloudSave.FreeDownloadLevel)
        {
            Registry.CloudDownloadsLeft = Math.Max(0, Registry.CloudDownloadsLeft - 1);
            SendProfile("download_last_count", Text(Registry.CloudDownloadsLeft));
        }
        // The bag is read from the save, which by now is the downloaded copy.
        var bag = SaveUtil.LoadPlayerItemList();
        int CountOf(string key) => bag.Find(item => item.Key == key)?.count ?? 0;
        // Up to the last day of the first period its score counts, then that of the second; after
        // both, nothing is sent.
        string? points =
            Registry.ServerDay <= ServerWeek.First.LastDay ? ItemKey.FirstWeekScore
            : Registry.ServerDay <= ServerWeek.Second.LastDay ? ItemKey.HalfMonthScore
            : null;
        if (points != null && CountOf(points) is > 0 and var score)
            SendNewServerScore(score);
        if (CountOf(ItemKey.Gold) is > 0 and var gold)
            updateGoldLog(gold, sourceInServerLog: "下载存档", tellsGoldHeld: false);
    }
}
