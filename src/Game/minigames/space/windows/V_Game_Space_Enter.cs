namespace EmberWilds;

/// <summary>Entry of the space shooter.</summary>
public partial class V_Game_Space_Enter : Component
{
    public void openSpace() => NotBuilt.Yet();
}
