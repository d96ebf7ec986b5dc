namespace EmberWilds;

/// <summary>Adventure level select, result and ranking.</summary>
public partial class V_Game_Adventure_UI : Component
{
    public void OpenGame() => NotBuilt.Yet();
}
