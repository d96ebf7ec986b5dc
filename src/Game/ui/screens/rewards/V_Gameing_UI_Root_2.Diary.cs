namespace EmberWilds;

// The sign of a new diary page
public partial class V_Gameing_UI_Root_2
{
    public void openNewDiaryPoint() => NotBuilt.Yet();

    public void openDiary(SceneObject? btn) => NotBuilt.Yet();
}
