/*
 * Takes progress reports for daily quests, and refresh checks with a skip-day flag.
 */
namespace EmberWilds;

/// <summary>The player's daily quests.</summary>
public partial class QuestListObj
{
    public void check_one_quest_progress(int type, int num, int paramVal) => NotBuilt.Yet();
    public void checkTimeToRefresh(bool isSkipDay) => NotBuilt.Yet();
}
