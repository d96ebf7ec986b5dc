namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    private const float MakeBarSeconds = 0.3f;

    /// <summary>
    /// The button for what can only be made one at a time: gear, and all items until the player has reached
    /// <see cref="SeveralAtOnceLevel"/>.
    /// </summary>
    public Button makeUseBtn;

    /// <summary>The button that makes a single piece of an item that can be made several at a time.</summary>
    public Button makeUseBtn_1;

    /// <summary>The button that makes as many as the materials allow.</summary>
    public Button makeUseBtn_10;

    /// <summary>The pause after the player has made something, in seconds.</summary>
    public float makeCd = 0.5f;

    /// <summary>Seconds until the next item can be made; below 0 the workbench is free.</summary>
    public float timeCanMakeCdTip = -1;
    public UI_MakeItem? curMakeItemJs;
    public int curCanMakeCount;

    public void makeUseBtnClick(SceneObject? btn) => MakeChosen(count: 1);

    public void makeUseBtnClick_10(SceneObject? btn) => MakeChosen(curCanMakeCount);

    public void checkMakeCd()
    {
        if (timeCanMakeCdTip < 0)
            return;
        timeCanMakeCdTip -= Clock.RealDelta;
        curMakeItemJs!.UI_CD.Value = timeCanMakeCdTip / MakeBarSeconds;
    }

    private void MakeChosen(int count)
    {
        if (timeCanMakeCdTip >= 0 || count == 0 || Registry.ChosenRecipe is not { } row)
            return;
        (curMakeItemJs, timeCanMakeCdTip) = (row, makeCd);
        if (row.makeThisItem(count))
            makeCard.Celebrate();
        showMakeInfo(row);
    }
}
