/*
 * Covers the piece of gear in the idle window. Icon, frame, title and preview all start from
 * getCurEq, so they show the same piece as the haul does.
 */
namespace EmberWilds;

public partial class V_GUA_JI_UI
{
    public Image gua_ji_eq_icon;
    public Image gua_ji_eq_fly_icon,
        gua_ji_eq_rarity;
    public Label gua_ji_eq_title_txt,
        gua_ji_eq_time_txt;

    /// <summary>
    /// The piece follows IdleGearTaken, so call updateEqReward again after that count changes.
    /// </summary>
    public CollectObj getCurEq() => new(IdlePay.Piece(Registry.Account.IdleGearTaken), count: 1);

    public void updateEqReward()
    {
        var piece = getCurEq().AsPromised();
        gua_ji_eq_icon.Art = gua_ji_eq_fly_icon.Art = ItemPictures.Icon(piece);
        gua_ji_eq_rarity.Art = ItemPictures.BagFrame(piece.Record.rarity);
        ItemSlot.Write(gua_ji_eq_title_txt, "完美" + piece.ShownName, piece.Record.rarity);
    }

    public void gua_ji_eq_click(SceneObject? btn) => ItemSlot.Preview(getCurEq().AsPromised());
}
