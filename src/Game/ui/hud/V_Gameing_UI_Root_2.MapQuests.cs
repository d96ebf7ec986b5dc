namespace EmberWilds;

// The three quests of a chapter's map
public partial class V_Gameing_UI_Root_2
{
    public Label mapQuestTxt1,
        mapQuestTxt2,
        mapQuestTxt3;
}
