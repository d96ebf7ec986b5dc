namespace EmberWilds;

/// <summary>Season pass window.</summary>
public partial class V_Gameing_UI_Pass_Sys : Component
{
    public void getExp(int exp) => NotBuilt.Yet();
}
