namespace EmberWilds;

/// <summary>The numbers that <see cref="MyHttpUtil.ReportAdLog"/> gets for each step of an advert.</summary>
public static class AdvertSteps
{
    public static readonly int[] Requested = [1, 2],
        Watched = [3, 4, 5],
        Failed = [6],
        Tapped = [7];

    public static void Report(string advert, int[] steps)
    {
        foreach (int step in steps)
            MyHttpUtil.ReportAdLog(advert, step);
    }
}
