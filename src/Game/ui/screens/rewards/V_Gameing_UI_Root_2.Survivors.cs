/*
 * Passes the count of free survivors and a mission's details to NotBuilt.Yet.
 */
namespace EmberWilds;

// Survivors on missions
public partial class V_Gameing_UI_Root_2
{
    public void updateSurviorFreePeople() => NotBuilt.Yet();

    public void showSurviorQuestInfo(UI_SurviorQuestItem surviorQuestItemJs) => NotBuilt.Yet();
}
