namespace EmberWilds;

// Quests that are no daily ones
public partial class V_Gameing_UI_Root_2
{
    public void openSurviorQuest() => NotBuilt.Yet();
}
