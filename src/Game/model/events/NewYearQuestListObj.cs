/*
 * Takes progress reports made of a type, sub-type and number.
 */
namespace EmberWilds;

/// <summary>The new-year event.</summary>
public partial class NewYearQuestListObj
{
    public void check_one_quest_progress_for_new_year(int type, int sub_type, int num) => NotBuilt.Yet();
}
