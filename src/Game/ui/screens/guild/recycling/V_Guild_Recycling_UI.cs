namespace EmberWilds;

/// <summary>Window in which the guild takes materials for coins.</summary>
public partial class V_Guild_Recycling_UI : Component
{
    public void openWindows(SceneObject? btn) => NotBuilt.Yet();
}
