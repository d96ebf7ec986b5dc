namespace EmberWilds;

/// <summary>The challenge of twenty stages, one after the other.</summary>
public partial class HolidayUpdateListObj
{
    public List<HolidayUpdateObj> updateObjs = [];

    /// <summary>The first stage that isn't cleared.</summary>
    public int curChapter;

    /// <summary>Tries left today.</summary>
    public int curRemainTime;

    public void skipDay() => NotBuilt.Yet();
    public void UpdateStatus() => NotBuilt.Yet();
}
