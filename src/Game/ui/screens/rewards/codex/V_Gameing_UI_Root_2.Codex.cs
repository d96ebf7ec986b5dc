namespace EmberWilds;

// The window of the collection book, with pages of pets, accessories and cores
public partial class V_Gameing_UI_Root_2
{
    public SceneObject honor_bg_main,
        honorItemPb,
        honor_close_btn;
    public Grid honorGrid;

    [Count(3)]
    public SceneObject[] honor_tab_arr,
        honor_tab_choose_arr;

    [Count(3)]
    public SceneObject[] honor_tab_alert_pint_arr;
    public Label honor_all_point_txt;

    public List<UI_HonorItem> uiHonorItemList = [];

    private WindowDoor HonorDoor =>
        new(
            honor_bg_main,
            honorCloseBtnClick,
            Door.OpensWhileNoneIsOpen | Door.PausesGame,
            Sound: "ui_open_achieve",
            NewsDot: ui_honor_btn_alert_point
        );

    private RowList<UI_HonorItem> HonorRows => field ??= new(honorItemPb, honorGrid, uiHonorItemList);

    private TabBar HonorTabs => new(honor_tab_arr, honor_tab_choose_arr) { List = honorGrid };

    public void openHonor(SceneObject? btn)
    {
        if (!HonorDoor.Open())
            return;
        checkHonorTabPoint();
        ShowHonorPoints();
        HonorTabs.Offer(
            HonorPages.Cores,
            Registry.IsCoreUpdateOut && Registry.Player.curLevel >= Consts.CoresOpenAt
        );
        openHonorTab(HonorPages.Pets);
    }

    public void honorCloseBtnClick(SceneObject? btn)
    {
        if (!HonorDoor.Close(btn))
            return;
        if (
            Registry.Player.CollectionBook.PetsToLight
                + Registry.Player.CollectionBook.StonesToLight
                + Registry.Player.CollectionBook.CoresToLight
            > 0
        )
            MarkHonorButton();
    }

    public void openHonorTab(int tab)
    {
        HonorTabs.Show(tab);
        HonorRows.Fill(
            HonorPages.Of(tab),
            (cell, shown) => cell.init(shown.Row, shown.Rarity, shown.State, shown.IsSetOn)
        );
        HonorRows.First?.Choose();
    }

    public void checkHonorTabPoint()
    {
        honor_tab_alert_pint_arr[0].Active = Registry.Player.CollectionBook.PetsToLight > 0;
        honor_tab_alert_pint_arr[1].Active = Registry.Player.CollectionBook.StonesToLight > 0;
        honor_tab_alert_pint_arr[2].Active = Registry.Player.CollectionBook.CoresToLight > 0;
    }

    private void ShowHonorPoints() =>
        honor_all_point_txt.Text = $"图鉴总点数:{Registry.Player.CollectionBook.allPoint}";

    private void WireCodex()
    {
        honor_close_btn.OnClick(honorCloseBtnClick);
        honor_info_fire_btn.OnClick(honor_info_fire_btn_click);
        HonorTabs.Bind(openHonorTab);
    }
}
