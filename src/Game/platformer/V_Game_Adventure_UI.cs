namespace EmberWilds;

/// <summary>Adventure level select, result and ranking.</summary>
public partial class V_Game_Adventure_UI : Component
{
    /// <summary>Marks its ranking; null while its window isn't drawn.</summary>
    public SceneObject? rot_rank_alert;

    public void OpenGame() => NotBuilt.Yet();
}
