namespace EmberWilds;

public partial class V_Gameing_UI_Root_2
{
    public void rushDeepHole1000Now() => NotBuilt.Yet();

    public void goToSpeedBattleNow(int floor) => NotBuilt.Yet();
}
