namespace EmberWilds;

/// <summary>A row in the list of special quests.</summary>
public class UI_ActiveQuestItem : Component
{
    public void updateInfo() => NotBuilt.Yet();
}
