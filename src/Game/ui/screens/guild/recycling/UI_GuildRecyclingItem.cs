/*
 * Shows one trade of scrap for coins and carries it out. The window calls init, which binds the
 * trade, wires the button and draws the row; updateInfo draws it again from data.hasGet and from
 * what the player holds. A press on the button runs clickBuyItem, which chooses the row, checks
 * the trade, swaps the goods in one SaveUtil.AllOrNothing step, redraws and then calls the window
 * back.
 */
namespace EmberWilds;

/// <summary>A row of the guild's scrapyard, where the player trades scrap for coins.</summary>
public sealed class UI_GuildRecyclingItem : Component, IChoosable, ITouched
{
    public GuildRecyclingData data = null!;
    public CollectObj itemData = null!;
    public Image rairty_img,
        item_icon,
        need_Icon;
    public Label countLabel,
        priceLabel,
        itemName,
        haveCountTxt,
        hasBuyLbl;
    public SceneObject choose_img;
    public SceneObject buyBtn;
    public SceneObject made_bg;

    private Action? _made;

    /// <summary>
    /// Built from data at each use, so it follows the trade that init set last and can't be read
    /// before init.
    /// </summary>
    private Materials Scrap => new([new(data.needKey, data.needCount)]);

    public void init(GuildRecyclingData trade)
    {
        data = trade;
        itemData = new(trade.itemKey, trade.itemCount);
        buyBtn.OnClick(clickBuyItem);
        buyBtn.RefusesWhile(() => !Scrap.AreHeld, redraw: updateInfo);
        updateInfo();
    }

    public void SetCallBack(Action made) => _made = made;

    public void updateInfo()
    {
        bool isMade = data.hasGet == 1;
        var material = ClacUtil.CopyOfItemRecord(data.needKey);
        ItemSlot.Show(rairty_img, item_icon, countLabel, itemData);
        ItemSlot.Write(
            itemName,
            LangUtil.getStr("可获得硬币: x{0}", $"{data.itemCount}"),
            itemData.Record.rarity
        );
        need_Icon.Art = ItemPictures.Icon(material.imgId);
        priceLabel.Text = $"{LangUtil.getStr(material.name)} x{data.needCount}";
        // The warning colour is only for a trade that is still open. Once made, the trade has used
        // up scrap, and a low count no longer matters.
        string shade = isMade || Scrap.AreHeld ? "" : Purse.NotEnoughColour;
        haveCountTxt.Text = shade + LangUtil.getStr("拥有: {0}", $" {Purse.Held(data.needKey)}");
        buyBtn.Active = need_Icon.Object.Active = !isMade;
        made_bg.Active = isMade;
        hasBuyLbl.Text = isMade ? LangUtil.getStr("已回收") : "";
    }

    public void OnClick()
    {
        Audio_Util.Play("ui_click");
        Choose();
    }

    public void Choose()
    {
        RowList.Choose(ref Registry.ChosenPress, this);
        ItemSlot.Preview(itemData, PreviewKind.Offer);
    }

    public void showChooseBg() => choose_img.Active = true;

    public void hideChooseBg() => choose_img.Active = false;

    public void clickBuyItem(SceneObject? btn = null)
    {
        if (!Registry.Hud.IsPastWindowChange)
            return;
        // Runs before the checks, so a press also chooses and previews a row whose trade is made
        // or can't be paid for.
        OnClick();
        if (data.hasGet == 1)
            return;
        if (!Scrap.AreHeld)
        {
            Announce.Toast("物品不足", seconds: 1);
            return;
        }
        SaveUtil.AllOrNothing(() =>
        {
            Scrap.Take();
            // Set before the save on the next line, so that the mark is already there when the
            // day's trades are written.
            data.hasGet = 1;
            SaveUtil.saveGuildRecyclingToday();
            Registry.Player.Bag.Gain(itemData, sourceInServerLog: "回收");
            Registry.Player.ThemeDays.CountDeed(EventQuestKind.GuildRecycling);
        });
        Announce.Toast("回收成功");
        Cheer.Absorb([need_Icon], item_icon);
        itemData = new(data.itemKey, data.itemCount); // the old object is in the bag now
        updateInfo();
        _made?.Invoke();
    }
}
