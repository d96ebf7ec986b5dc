namespace EmberWilds;

/// <summary>Row of a list: wings in the wardrobe.</summary>
public partial class UI_EqWingItem : Component
{
    public void showInfo(SceneObject? button) => NotBuilt.Yet();
}
