/*
 * Shows several received items as a grid of cards in a window. ShowGetRewardList clones a card for
 * each item and has CentreRewards fit the grid and the view to their number; closeGetRewardList
 * hides the window. IsNextRewardListAlone has to be set before the list is shown: it decides
 * whether the HUD moves aside on opening and back on closing, and closing clears it.
 */
namespace EmberWilds;

// The list only shows the items: other code puts them into the bag
public partial class V_Gameing_UI_Root_2
{
    /// <summary>With more items the cards are smaller, so that three rows of eight fit.</summary>
    private const int MostLargeRewards = 12;
    private const float SmallRewards = 0.8f;
    private const float MostRewardRows = 2.5f;

    public SceneObject getRewardShowMain,
        uiGetRewardShowGrid,
        getRewardShowItem;
    public Grid getRewardShowGrid;
    public ScrollView getRewardShowScrollView;
    public Button getRewardShowOkBtn;
    public List<SceneObject> getRewardShowList = [];
    public bool isShoeGetRewardWin;

    public ref bool IsNextRewardListAlone => ref isShoeGetRewardWin;

    public void ListRewardsIfSeveral(List<CollectObj> itemList) => ShowGetRewardList(itemList);

    public void ListRewardsIfSeveral(List<CollectObj> itemList1, List<CollectObj> itemList2) =>
        ShowGetRewardList(itemList1, itemList2);

    public void ShowGetRewardList(List<CollectObj> itemList)
    {
        // A single item, or none, opens no window.
        if (itemList.Count <= 1)
            return;
        if (IsNextRewardListAlone)
            Registry.Hud.MoveHudAside(showsFoodAndWater: false);
        // Closing only hides the window, so the cards of the last list are still there and have to
        // go first.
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

    /// <summary>
    /// The lists are joined before the items are counted, so one item in each still opens the
    /// window.
    /// </summary>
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

    /// <summary>
    /// Needs a count of at least 1, or rows would be 0 and the division by it would fail.
    /// </summary>
    private void CentreRewards(int count)
    {
        bool areSmall = count > MostLargeRewards;
        // Both divisions round up, and the columns are then cut to what the rows need. 13 items
        // give 2 rows and 7 columns, so 7 and 6 cards instead of 8 and 5; 7 items give 2 rows and
        // 4 columns.
        int mostColumns = areSmall ? 8 : 6,
            rows = (count + mostColumns - 1) / mostColumns,
            columns = (count + rows - 1) / rows;
        getRewardShowScrollView.Object.LocalScale = new(areSmall ? SmallRewards : 1);
        getRewardShowGrid.Columns = columns;
        getRewardShowScrollView.Width = columns * getRewardShowGrid.Cell.X;
        // 25 items make 4 rows, but the view is only 2.5 rows high and the rest is reached by
        // scrolling.
        getRewardShowScrollView.Height = (rows > 3 ? MostRewardRows : rows) * getRewardShowGrid.Cell.Y;
        getRewardShowGrid.Reposition();
        getRewardShowScrollView.ScrollToStart();
    }
}
