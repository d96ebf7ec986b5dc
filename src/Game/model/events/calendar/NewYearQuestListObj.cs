namespace EmberWilds;

/// <summary>The new-year event.</summary>
public partial class NewYearQuestListObj
{
    public Dictionary<int, List<NewYearQuestObj>> allNewYearQuestList = [];
    public List<NewYearChargeObj> newYearChargeList = [];

    /// <summary>Day of the event that the gifts belong to.</summary>
    public int curDay;
    public bool isOpenBaseCityShow, isRedFireWorksOpen, isYellowFireWorksOpen, isGreenFireWorksOpen, isPurpleFireWorksOpen,
        isBlueFireWorksOpen, isFlowerFireWorksOpen, isPetChangeOpen;
    public bool isFire;

    public void loadAllData() => NotBuilt.Yet();
    public void checkSFire() => NotBuilt.Yet();
    public List<NewYearQuestObj>? getQuestListByType(int type, int sub_type) => NotBuilt.Yet<List<NewYearQuestObj>?>();
    public void check_one_quest_progress_for_new_year(int type, int sub_type, int num) => NotBuilt.Yet();
    public int getCurDayForNewYear() => NotBuilt.Yet<int>();
    public void loadChargeAbout() => NotBuilt.Yet();
    public void initChargeList(string loadStr) => NotBuilt.Yet();
    public void checkRefreshChargeAbout() => NotBuilt.Yet();
    public void checkRefreshDay() => NotBuilt.Yet();
    public NewYearChargeObj? getChargeObjByKey(string data_key) => NotBuilt.Yet<NewYearChargeObj?>();
}
