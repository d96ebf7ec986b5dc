/*
 * Trades boxes upward, as many times at once as the held boxes allow. init binds the two kinds of
 * box, updateInfo shows the number held and enables the button, and clickBuyItem makes all
 * possible trades in one go. After a trade the whole list is redrawn, since the box gained in one
 * row can be the box given in another.
 */
namespace EmberWilds;

/// <summary>The row of a trade: five boxes of one kind for a box of the next kind.</summary>
public class UI_BoxShopItem : Component, IChoosable, ITouched
{
    private const int BoxesForOne = 5;

    /// <summary>The item key of the boxes that the player gives.</summary>
    public string mKey = "";

    /// <summary>The item key of the box that the player gets for his boxes.</summary>
    public string tarKey = "";
    public GDEItemRootData mItemBase = null!,
        tarItemBase = null!;
    public Image item_frame,
        item_icon;

    [Count(BoxesForOne)]
    public Image[] source_icons;
    public Label item_name,
        price_txt,
        held_count;
    public SceneObject choose_img;
    public Button buy_btn;

    /// <summary>
    /// Whole trades only: 13 boxes allow 2, and 4 allow none.
    /// </summary>
    private int Trades => Purse.Held(mKey) / BoxesForOne;

    public void init(string boxKey, string prizeKey)
    {
        (this.mKey, this.tarKey) = (boxKey, prizeKey);
        // Both keys must name known items, for updateInfo reads the records at once.
        mItemBase = GdeRootUtil.getRootData<GDEItemRootData>(boxKey)!;
        tarItemBase = GdeRootUtil.getRootData<GDEItemRootData>(prizeKey)!;
        buy_btn.OnClick(clickBuyItem);
        buy_btn.ChosenByEnter = Choose;
        updateInfo();
    }

    public void updateInfo()
    {
        const float LackingAlpha = 0.3f;
        int held = Purse.Held(mKey);
        ItemSlot.Show(item_frame, item_icon, tarItemBase);
        ItemSlot.Name(item_name, tarItemBase);
        foreach (var (i, icon) in source_icons.Index())
        {
            icon.Art = ItemPictures.OnFloor(mItemBase.imgId);
            // One icon for each box needed: with 3 held, the first three are full and the last two
            // faint.
            icon.Alpha = i < held ? 1 : LackingAlpha;
        }
        held_count.Text = $"{Util.getItemNameTxt2(mItemBase)} {LangUtil.getStr("拥有数量:")} {held}";
        price_txt.Text = LangUtil.getStr("价格: {0}兑{1}", $"{BoxesForOne}", "1");
        buy_btn.Usable = Trades > 0;
        buy_btn.Text = LangUtil.getStr("兑换{0}个", $"{Trades}");
    }

    public void OnClick()
    {
        Audio_Util.Play("ui_click");
        Choose();
    }

    public void Choose()
    {
        RowList.Choose(ref Registry.ChosenBoxTrade, this);
        ItemSlot.Preview(new CollectObj(tarKey, count: 1), PreviewKind.Offer);
    }

    public void showChooseBg() => choose_img.Active = true;

    public void hideChooseBg() => choose_img.Active = false;

    public void clickBuyItem(SceneObject? btn)
    {
        if (!Registry.Hud.IsPastWindowChange)
            return;
        Audio_Util.Play("ui_click");
        // Read before the boxes are taken, since Trades counts what is still held. With 13 boxes
        // it is 2: 10 are taken, 2 better ones are gained and 3 stay.
        int trades = Trades;
        SaveUtil.AllOrNothing(() =>
        {
            if (!new Materials([new(mKey, BoxesForOne)]).Take(trades))
                return;
            Announce.Toast("兑换成功", seconds: 1);
            Registry.Player.Bag.Gain(new CollectObj(tarKey, trades), sourceInServerLog: "箱子兑换");
            Cheer.Absorb(source_icons, item_frame);
            Registry.ShelterWindows.updateBoxShopList();
        });
    }
}
