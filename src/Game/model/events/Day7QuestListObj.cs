namespace EmberWilds;

/// <summary>The seven-day event.</summary>
public partial class Day7QuestListObj
{
    public void check_one_quest_progress_for_day7(int type, int num, int value_ps) => NotBuilt.Yet();
}
