using Engine;

namespace EmberWilds;

/// <summary>The quests that pay gold.</summary>
public class V_Gold_Quest_About : Component
{
    /// <summary>In the craftsman's window.</summary>
    public SceneObject btn_npcMaker,
        btn_npcMaker_new_icon;

    public void btn_npcMaker_click(SceneObject? btn) => NotBuilt.Yet();

    public void checkShowNewIcon(int type) => NotBuilt.Yet();
}
