namespace EmberWilds;

public static partial class SaveUtil
{
    public static string loadAdCountAbout() =>
        Saved("View_Ad_Count_About", whenEmpty: "2|2|2|3|2|0|0|0|0|0|0|0");

    public static void SaveAdverts() => saveAdCountAbout();

    public static void saveAdCountAbout() =>
        Save(
            "View_Ad_Count_About",
            Row(
                Registry.Account.ShelterAdvertsLeft,
                Registry.Account.ChapterSweepAdvertsLeft,
                Registry.Account.TelevisionAdvertsLeft,
                Registry.Account.VisitedTelevisionAdvertsLeft,
                Registry.Account.ResearchAdvertsLeft
            ) + SixSpareFields
        );

    /// <summary>
    /// The last parcel of free supplies: whether it was opened, whether it was taken, when it came, after how many seconds
    /// it is gone, and which of the five parcels it was.
    /// </summary>
    public static string loadGiftAdAbout() =>
        Saved(
            "gift_Ad_About",
            whenEmpty: $"false|false|{ClacUtil.timeToStr(Registry.LastServerTime.AddDays(-1))}|0|4"
        );

    /// <param name="parcel">Which parcel it is, from 1.</param>
    public static void saveGiftAdAbout(
        bool isSeen,
        bool isTaken,
        DateTime lastOffered,
        int secondsLeft,
        int parcel
    ) => Save("gift_Ad_About", $"{isSeen}|{isTaken}|{ClacUtil.timeToStr(lastOffered)}|{secondsLeft}|{parcel}");
}
