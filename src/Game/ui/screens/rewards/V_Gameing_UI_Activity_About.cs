namespace EmberWilds;

/// <summary>Login and newbie rewards.</summary>
public partial class V_Gameing_UI_Activity_About : Component
{
    public void openLoginReward() => NotBuilt.Yet();
}
