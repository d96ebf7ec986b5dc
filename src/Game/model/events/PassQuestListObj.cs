/*
 * Takes progress reports with a number and a text parameter, and daily refresh checks.
 */
namespace EmberWilds;

/// <summary>Quests of the season pass.</summary>
public partial class PassQuestListObj
{
    public void check_one_quest_progress(int type, int num, int param_val_1, string param_val_2) => NotBuilt.Yet();
    public void checkTimeToRefreshDaily(bool isSkipDay) => NotBuilt.Yet();
}
