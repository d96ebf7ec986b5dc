namespace EmberWilds;

// Monster waves
public partial class V_Gameing_UI_Root
{
    public void openMonsterWave() => NotBuilt.Yet();
}
