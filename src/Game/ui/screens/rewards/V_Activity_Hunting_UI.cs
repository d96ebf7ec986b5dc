namespace EmberWilds;

/// <summary>Window of the hunting event.</summary>
public partial class V_Activity_Hunting_UI : Component
{
    public void checkShowBtn() => NotBuilt.Yet();

    public void goBattleNow() => NotBuilt.Yet();
}
