/*
 * Takes progress reports made of a type and two numbers.
 */
namespace EmberWilds;

/// <summary>The two-day event.</summary>
public partial class TwoDayQuestListObj
{
    public void check_one_quest_progress_for_two_day(int type, int num, int value_ps) => NotBuilt.Yet();
}
