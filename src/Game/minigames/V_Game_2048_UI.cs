namespace EmberWilds;

/// <summary>2048 window.</summary>
public partial class V_Game_2048_UI : Component
{
    public void OpenGame() => NotBuilt.Yet();

    /// <summary>False while the rules lie over the board.</summary>
    public bool canMove;
}
