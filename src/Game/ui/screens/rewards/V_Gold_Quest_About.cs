using Engine;

namespace EmberWilds;

/// <summary>The quests that pay gold.</summary>
public class V_Gold_Quest_About : Component
{
    /// <summary>In the workshop of looks.</summary>
    public SceneObject btn_skin,
        btn_skin_new_icon;

    public void btn_skin_click(SceneObject? btn) => NotBuilt.Yet();

    /// <summary>In the craftsman's window.</summary>
    public SceneObject btn_npcMaker,
        btn_npcMaker_new_icon;

    public void btn_npcMaker_click(SceneObject? btn) => NotBuilt.Yet();

    /// <summary>In the pet list.</summary>
    public SceneObject btn_pet;

    /// <summary>In the mech battle's window.</summary>
    public SceneObject btn_jijia,
        btn_jijia_new_icon;

    public void btn_jijia_click(SceneObject? btn) => NotBuilt.Yet();

    /// <summary>In the list of worn wings.</summary>
    public SceneObject btn_wing,
        btn_wing_new_icon;

    public void btn_wing_click(SceneObject? btn) => NotBuilt.Yet();

    /// <summary>In the merge of crystals, and in the core window.</summary>
    public SceneObject btn_rock,
        btn_core;

    public void btn_rock_click(SceneObject? btn) => NotBuilt.Yet();

    public void btn_core_click(SceneObject? btn) => NotBuilt.Yet();

    public void checkShowNewIcon(int type) => NotBuilt.Yet();

    public void updateListView() => NotBuilt.Yet();

    public void checkShowBtn() => NotBuilt.Yet();

    public void btn_pet_click(SceneObject? btn) => NotBuilt.Yet();
}
