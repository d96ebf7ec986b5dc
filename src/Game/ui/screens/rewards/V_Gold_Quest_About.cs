using Engine;

namespace EmberWilds;

/// <summary>The quests that pay gold.</summary>
public class V_Gold_Quest_About : Component
{
    public void checkShowNewIcon(int type) => NotBuilt.Yet();
}
