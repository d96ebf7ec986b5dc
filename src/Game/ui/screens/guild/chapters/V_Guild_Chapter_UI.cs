namespace EmberWilds;

/// <summary>Window of the chapters that a guild passes together.</summary>
public partial class V_Guild_Chapter_UI : Component
{
    public void openGuildChapter(SceneObject? btn) => NotBuilt.Yet();
}
