namespace EmberWilds;

public partial class V_Gameing_UI_Root_2
{
    public void rushDeepHole1000Now() => NotBuilt.Yet();

    public void goToSpeedBattleNow(int floor) => NotBuilt.Yet();

    public void openMp3(SceneObject? btn, bool isCheckBag) => NotBuilt.Yet();
}
