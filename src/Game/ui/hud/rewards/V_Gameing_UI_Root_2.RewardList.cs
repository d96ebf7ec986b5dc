namespace EmberWilds;

// Several things that were gained at once. The list only shows them: they are in the bag already
public partial class V_Gameing_UI_Root_2
{
    private const int MostRewardColumns = 6;

    /// <summary>A third row peeps in, to show that the list goes on.</summary>
    private const float MostRewardRows = 2.2f;

    public SceneObject getRewardShowMain,
        uiGetRewardShowGrid,
        getRewardShowItem;
    public Grid getRewardShowGrid;
    public ScrollView getRewardShowScrollView;
    public Button getRewardShowOkBtn;
    public List<SceneObject> getRewardShowList = [];

    /// <summary>No other window is open below the next list, so it is the one for which the HUD steps aside.</summary>
    public bool isShoeGetRewardWin;

    public void ShowGetRewardList(List<CollectObj> itemList)
    {
        if (itemList.Count <= 1)
            return;
        if (isShoeGetRewardWin)
            Registry.Hud!.openWindow(showsFoodAndWater: false);
        getRewardShowList.ForEach(card => card.DestroyNow());
        getRewardShowList.Clear();
        OpenWindows.Add(closeGetRewardList);
        getRewardShowMain.Active = true;
        foreach (var item in itemList)
        {
            var card = getRewardShowItem.Clone(uiGetRewardShowGrid);
            card.Get<UI_GetShowItem>().init(item);
            getRewardShowList.Add(card);
        }
        CentreRewards(itemList.Count);
        Util.PopUp(getRewardShowMain);
    }

    public void ShowGetRewardList(List<CollectObj> itemList1, List<CollectObj> itemList2) =>
        ShowGetRewardList([.. itemList1, .. itemList2]);

    public void closeGetRewardList(SceneObject? btn)
    {
        if (isShoeGetRewardWin)
            Registry.Hud!.closeWindow(returnsFoodAndWater: false, clicks: false);
        isShoeGetRewardWin = false;
        getRewardShowMain.Active = false;
        OpenWindows.Remove(closeGetRewardList);
    }

    private void WireRewardList() => getRewardShowOkBtn.OnClick(closeGetRewardList);

    /// <summary>The view is only as large as its cards, in rows that are about equally full.</summary>
    private void CentreRewards(int count)
    {
        int rows = (count + MostRewardColumns - 1) / MostRewardColumns,
            columns = (count + rows - 1) / rows;
        getRewardShowGrid.Columns = columns;
        getRewardShowScrollView.Width = columns * getRewardShowGrid.Cell.X;
        getRewardShowScrollView.Height = Math.Min(rows, MostRewardRows) * getRewardShowGrid.Cell.Y;
        getRewardShowGrid.Reposition();
        getRewardShowScrollView.ScrollToStart();
    }
}
