namespace EmberWilds;

// The windows of rewards and quests get ready
public partial class V_Gameing_UI_Root_2
{
    public void initDiary() => NotBuilt.Yet();

    public void initMp3() => NotBuilt.Yet();

    public void initSurviorQuest() => NotBuilt.Yet();

    private void TickDispatch() => NotBuilt.Yet();
}
