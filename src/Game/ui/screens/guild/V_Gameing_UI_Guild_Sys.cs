namespace EmberWilds;

/// <summary>Guild window shell.</summary>
public partial class V_Gameing_UI_Guild_Sys : Component
{
    /// <summary><paramref name="openType"/>: the number by which quests name the feature.</summary>
    public void jumpToGuild(int openType) => NotBuilt.Yet();
    public void openGuildWindow(SceneObject? button) => NotBuilt.Yet();
}
