namespace EmberWilds;

public sealed partial class V_Guild_Shop_UI
{
    public Button uiRefreshBtn;

    /// <summary>How many more times the player can have new offers today.</summary>
    public int curRefreshCount;

    public void uiRefreshBtnClick(SceneObject? btn)
    {
        if (RefreshesLeft() < 1)
            Announce.Toast("次数不足");
        else
            Registry.Hud.Confirm(ConfirmKind.RefreshGuildShop);
    }

    /// <summary>Draws new offers, but keeps the gifts that the player has already earned with a payment.</summary>
    public void refreshNow()
    {
        int left = RefreshesLeft();
        if (left < 1)
            return;
        SaveUtil.AllOrNothing(() =>
        {
            SaveUtil.saveGuildShopRefreshCount(left - 1);
            Shop.clearByRefresh();
            Shop.genNewShopList();
        });
        ShowOffers();
        Audio_Util.Play("ui_open_shop");
    }

    private static int RefreshesLeft() =>
        SaveUtil.loadGuildShopRefreshCount() is { Length: > 0 } saved
            ? saved.ToWhole()
            : Shop.resetRefrehCount();
}
