namespace EmberWilds;

/// <summary>Window of what the player learns from the guild.</summary>
public partial class V_Guild_Skill_UI : Component
{
    public void openSkillPanel(SceneObject? btn) => NotBuilt.Yet();
}
