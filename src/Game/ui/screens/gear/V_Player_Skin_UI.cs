/*
 * Starts with an empty list of wing rows, which openPlayerWingList leaves untouched.
 */
namespace EmberWilds;

/// <summary>Wardrobe.</summary>
public partial class V_Player_Skin_UI : Component
{
    public List<UI_EqWingItem> uiEqWingJsList = [];

    public void openPlayerWingList(SceneObject? button) => NotBuilt.Yet();
}
