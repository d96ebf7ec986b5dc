/*
 * Loads the paid gifts of the event's current day and replaces them when the day changes. The rows
 * come from the content, and only the purchases left come from the save, matched by position.
 */
namespace EmberWilds;

public partial class NewYearQuestListObj
{
    private const int GiftDays = 9,
        GiftsOfDay = 5;

    /// <summary>How often each gift can be bought on its day, written as in the save.</summary>
    private const string PurchasesOfDay = "1#1#1#2#2";

    public List<NewYearChargeObj> newYearChargeList = [];

    public void loadChargeAbout() => initChargeList(SaveUtil.loadNewYearChargeAbout());

    public void initChargeList(string loadStr)
    {
        var saved = new SavedRecord(
            "new-year gifts",
            loadStr.Length == 0 ? PurchasesOfDay : loadStr,
            separator: '#'
        );
        // Nine sets of gifts repeat: day 9 shows set 9 and day 10 shows set 1 again.
        int giftDay = (getCurDayForNewYear() - 1) % GiftDays + 1;
        newYearChargeList =
        [
            .. GdeRootUtil
                .Series<GDESellRootData>($"new_year_charge_{giftDay}_", GiftsOfDay)
                .Select((row, i) => new NewYearChargeObj(row, saved.Amount(i))),
        ];
    }

    public NewYearChargeObj? getChargeObjByKey(string dataKey) =>
        newYearChargeList.Find(g => g.Record.Key == dataKey);

    public void checkRefreshChargeAbout()
    {
        if (!isFire || getCurDayForNewYear() == curDay)
            return;
        // An empty text restores the full number of purchases for the new day.
        initChargeList("");
        // Must change before saving: the day is read back from the quest record, so both records
        // are written together.
        curDay = getCurDayForNewYear();
        SaveUtil.saveNewYearQuestAbout();
        SaveUtil.saveNewYearChargeAbout();
    }
}
