namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public void openRushResult(int type) => NotBuilt.Yet();

    public int ChosenCopyLevel() => NotBuilt.Yet<int>();

    public void DownloadChosenCopy() => NotBuilt.Yet();

    public V_Week_Bonus_UI v_Week_Bonus_UI;
}
