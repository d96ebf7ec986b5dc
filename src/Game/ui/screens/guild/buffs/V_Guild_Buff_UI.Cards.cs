/*
 * Fills the cards in the window of ore vein buffs and debuffs. updateGuildMineBuffShow passes each
 * offer with its slot to Offer, which sets the pictures, effect, price and button. The arrays run
 * in parallel, so one slot number finds the parts of one card in all of them. buffType must be set
 * before a card is filled.
 */
namespace EmberWilds;

public partial class V_Guild_Buff_UI
{
    private static readonly Colour Burden = Colour.FromBytes(255, 109, 84);

    [Count(Offers)]
    public Image[] buff_choose_rarity_arr,
        buff_choose_icon_arr,
        buff_chooset_icon_arr;

    [Count(Offers)]
    public Button[] buff_choose_btn_arr;

    [Count(Offers)]
    public SceneObject[] buff_choose_has_get_arr;

    [Count(Offers)]
    public Label[] buff_choose_effect_txt_arr,
        buff_chooset_price_txt_arr;

    private void Offer(int slot, GDEJiXianBuffRootData buff)
    {
        bool isOwn = buffType == BuffType.Add;
        buff_choose_rarity_arr[slot].Art = ItemPictures.EquipFrame(buff.rarity);
        buff_choose_icon_arr[slot].Art = Picture(buff.icon);
        buff_choose_effect_txt_arr[slot].Text = GuildConst.GetBuffInfo(buff.type, buff.value_float, buffType);
        // Only a buff is paid for: a debuff gets one fixed colour, and its price and icon are
        // hidden below.
        buff_choose_effect_txt_arr[slot].Tint = isOwn ? Util.getColor32ByRarity(buff.rarity) : Burden;
        PriceOf(buff).Show(buff_chooset_price_txt_arr[slot], buff_chooset_icon_arr[slot]);
        buff_chooset_price_txt_arr[slot].Object.Active = buff_chooset_icon_arr[slot].Object.Active = isOwn;
        buff_choose_has_get_arr[slot].Active = false;
        buff_choose_btn_arr[slot].Usable = true;
        // The test reads Left and the price afresh whenever it runs, so it follows tries and money
        // spent after the card was filled.
        buff_choose_btn_arr[slot]
            .RefusesWhile(
                () => Left <= 0 || (isOwn && !PriceOf(buff).IsAffordable),
                redraw: () => PriceOf(buff).Show(buff_chooset_price_txt_arr[slot])
            );
    }

    [PictureName]
    private static string Picture([CheckedWith("1,2,3,65,222")] int icon) => $"Res_Texture/talent/{icon}";

    private static Price PriceOf(GDEJiXianBuffRootData buff) => new(buff.price, buff.price_type);
}
