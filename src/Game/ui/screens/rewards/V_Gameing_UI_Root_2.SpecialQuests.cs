namespace EmberWilds;

// The list of special quests
public partial class V_Gameing_UI_Root_2
{
    public List<UI_ActiveQuestItem> uiActiveQuestItemList = [];
}
