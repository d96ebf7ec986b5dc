/*
 * Fills the window of a special sale with its goods, title and scene, and previews an item when
 * its slot is clicked. updateSpSellList draws the sale at a given place and ends with
 * ShowSaleState, which sets the buy button and the taken marks. The click handlers read the place
 * from cur_main_sp_sell_idx instead, so that must match the sale last drawn.
 */
namespace EmberWilds;

public partial class V_First_Charge_UI
{
    /// <summary>The titles of the special sales, by kind from 1.</summary>
    private static readonly string[] SaleTitles =
    [
        "宠物成长礼包",
        "外观稀有礼包",
        "配件稀有礼包",
        "晶石稀有礼包",
        "核心稀有礼包",
        "十字弓稀有礼包",
        "宠物稀有礼包",
        "晶石稀有礼包",
    ];

    [Count(8)]
    public SceneObject[] sp_sell_scene_arr;

    public Image sp_sell_crossbow;

    [Count(SaleSlots)]
    public SceneObject[] sp_sell_row_arr;

    [Count(SaleSlots)]
    public Image[] sp_sell_item_rarity_arr,
        sp_sell_item_icon_arr;

    [Count(SaleSlots)]
    public Label[] sp_sell_item_name_arr,
        sp_sell_item_count_arr;

    [Count(SaleSlots)]
    public UI_Loop_Anim[] sp_sell_item_shine_arr;

    public void updateSpSellList(int place)
    {
        var sale = SaleAt(place);
        var goods = sale.GoodsAsShown;
        for (int i = 0; i < SaleSlots; i++)
        {
            // With three goods, rows 0 to 2 are shown and rows 3 and 4 are hidden. Goods beyond
            // the fifth get no row.
            sp_sell_row_arr[i].Active = i < goods.Count;
            if (i >= goods.Count)
                continue;
            var item = goods[i];
            ItemSlot.Show(
                sp_sell_item_rarity_arr[i],
                sp_sell_item_icon_arr[i],
                sp_sell_item_count_arr[i],
                item
            );
            ItemSlot.Name(sp_sell_item_name_arr[i], item);
            sp_sell_item_shine_arr[i].Object.Active = true;
            sp_sell_item_shine_arr[i].ShowRedShine();
        }
        // Kinds count from 1, so kind 3 takes SaleTitles[2]. A kind outside 1 to 8 leaves the
        // earlier title in place, while the loop below then hides all scenes.
        if (sale.Kind >= 1 && sale.Kind <= SaleTitles.Length)
            sp_sell_title.Text = SaleTitles[sale.Kind - 1];
        foreach (var (i, scene) in sp_sell_scene_arr.Index())
            scene.Active = i + 1 == sale.Kind;
        // Only a weapon in first place changes the crossbow picture.
        if (goods is [{ Record: { type: ItemKind.Weapon } crossbow }, ..])
            sp_sell_crossbow.Art = ItemPictures.Icon(crossbow.imgId);
        // Clears the time left by the sale shown before, until TickSale writes the new one.
        sp_sell_tip_time_txt.Text = "";
        ShowSaleState(sale);
    }

    public void sp_sell_item_click_1(SceneObject? btn) => showSpSellItemInfo(itemIndex: 0);

    public void sp_sell_item_click_2(SceneObject? btn) => showSpSellItemInfo(itemIndex: 1);

    public void sp_sell_item_click_3(SceneObject? btn) => showSpSellItemInfo(itemIndex: 2);

    public void sp_sell_item_click_4(SceneObject? btn) => showSpSellItemInfo(itemIndex: 3);

    public void showSpSellItemInfo(int itemIndex)
    {
        // ElementAtOrDefault gives null past the end of the goods, so such a click does nothing.
        if (SaleAt(cur_main_sp_sell_idx).GoodsAsShown.ElementAtOrDefault(itemIndex) is { } item)
            ItemSlot.Preview(item, PreviewKind.Pack);
    }
}
