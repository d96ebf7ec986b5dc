/*
 * Keeps the activity's open flag and an entry point for candy score.
 */
namespace EmberWilds;

/// <summary>Holiday activity.</summary>
public partial class HolidayActivityObj
{
    public bool curHolidayActivityOpenState;

    public void AddCandyScore(int score) => NotBuilt.Yet();
}
