namespace EmberWilds;

/// <summary>Jewel game window and rewards.</summary>
public partial class V_Game_Jewel_UI : Component
{
    public void OpenGame() => NotBuilt.Yet();

    /// <summary>False while the rules lie over the board.</summary>
    public bool canMove;
}
