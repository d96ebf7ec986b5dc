namespace EmberWilds;

// Several things that were gained at once. The list only shows them: they are in the bag already
public partial class V_Gameing_UI_Root_2
{
    /// <summary>More than these, and the cards are smaller: three rows of eight fit then.</summary>
    private const int MostLargeRewards = 12;
    private const float SmallRewards = 0.8f;

    /// <summary>Half of the next row shows that the list goes on.</summary>
    private const float MostRewardRows = 2.5f;

    public SceneObject getRewardShowMain,
        uiGetRewardShowGrid,
        getRewardShowItem;
    public Grid getRewardShowGrid;
    public ScrollView getRewardShowScrollView;
    public Button getRewardShowOkBtn;
    public List<SceneObject> getRewardShowList = [];

    /// <summary>No other window is open below the next list, so it is the one for which the HUD steps aside.</summary>
    public bool isShoeGetRewardWin;

    /// <summary>No other window is open below the next list, so it is the one for which the HUD steps aside.</summary>
    public ref bool IsNextRewardListAlone => ref isShoeGetRewardWin;

    /// <summary>Of a single thing there is no list.</summary>
    public void ListRewardsIfSeveral(List<CollectObj> itemList) => ShowGetRewardList(itemList);

    public void ListRewardsIfSeveral(List<CollectObj> itemList1, List<CollectObj> itemList2) =>
        ShowGetRewardList(itemList1, itemList2);

    public void ShowGetRewardList(List<CollectObj> itemList)
    {
        if (itemList.Count <= 1)
            return;
        if (IsNextRewardListAlone)
            Registry.Hud.MoveHudAside(showsFoodAndWater: false);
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
        ListRewardsIfSeveral([.. itemList1, .. itemList2]);

    public void closeGetRewardList(SceneObject? btn)
    {
        if (IsNextRewardListAlone)
            Registry.Hud.MoveHudBack(lowersFoodAndWaterBars: false, playsClick: false);
        IsNextRewardListAlone = false;
        getRewardShowMain.Active = false;
        OpenWindows.Remove(closeGetRewardList);
    }

    private void WireRewardList() => getRewardShowOkBtn.OnClick(closeGetRewardList);

    /// <summary>The view is only as large as its cards, in rows that are about equally full.</summary>
    private void CentreRewards(int count)
    {
        bool areSmall = count > MostLargeRewards;
        int mostColumns = areSmall ? 8 : 6,
            rows = (count + mostColumns - 1) / mostColumns,
            columns = (count + rows - 1) / rows;
        getRewardShowScrollView.Object.LocalScale = new(areSmall ? SmallRewards : 1);
        getRewardShowGrid.Columns = columns;
        getRewardShowScrollView.Width = columns * getRewardShowGrid.Cell.X;
        getRewardShowScrollView.Height = (rows > 3 ? MostRewardRows : rows) * getRewardShowGrid.Cell.Y;
        getRewardShowGrid.Reposition();
        getRewardShowScrollView.ScrollToStart();
    }
}
