namespace EmberWilds;

/// <summary>Changes a name for gold.</summary>
public class V_Change_Player_Name : Component
{
    public void openChangeName(SceneObject? btn) => NotBuilt.Yet();
}
