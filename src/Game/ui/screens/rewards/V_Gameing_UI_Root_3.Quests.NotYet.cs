namespace EmberWilds;

// Daily quests get ready
public partial class V_Gameing_UI_Root_3
{
    public void initQuest() => NotBuilt.Yet();

    private void WireDailyQuests() => NotBuilt.Yet();
}
