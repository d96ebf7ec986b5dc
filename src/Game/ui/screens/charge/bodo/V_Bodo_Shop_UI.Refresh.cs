namespace EmberWilds;

public sealed partial class V_Bodo_Shop_UI
{
    public Button uiRefreshBtn;

    /// <summary>How many more times the player can have new offers today.</summary>
    public int curRefreshCount;

    /// <summary>True while new offers were asked for and the server hasn't answered yet.</summary>
    public bool isRefreshNow;

    public void uiRefreshBtnClick(SceneObject? btn)
    {
        if (Bodo_ShopService.RefreshesLeft < 1)
            Registry.Hud.showErrTxt(LangUtil.getStr("次数不足"));
        else
            Registry.Hud.Confirm(ConfirmKind.RefreshBodoShop);
    }

    /// <summary>
    /// Asks the server's time, and then draws new offers. An answer that comes after the shop has closed changes
    /// nothing.
    /// </summary>
    public void refreshNow()
    {
        isRefreshNow = true;
        MyHttpUtil.checkSkipOneDay(
            SaveUtil.loadBodoShopRefreshTime(),
            (isSkipDay, time) =>
            {
                if (isRefreshNow)
                    openBodoShopSucc(isSkipDay, time);
            }
        );
    }

    public void ShowRefreshCount(int count)
    {
        if (!ShopDoor.IsOpen)
            return;
        curRefreshCount = count;
        uiRefreshTxt.Text = $"次数: {count}";
        uiRefreshBtnAlertPoint.Active = count > 0;
    }

    /// <summary>Draws new offers, but keeps the gifts that the player has already earned with a payment.</summary>
    private void RollAgain()
    {
        int left = Bodo_ShopService.RefreshesLeft;
        if (left < 1)
            return;
        SaveUtil.AllOrNothing(() =>
        {
            Shop.clearByRefresh();
            Shop.genNewShopList(serverTime);
            Shop.KeepEndedALittleLonger(serverTime);
            SaveUtil.saveBodoShopRefreshCount(left - 1);
        });
    }
}
