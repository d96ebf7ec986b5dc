namespace EmberWilds;

public static class ItemPictures
{
    // Only code uses the numbers 9031 to 9034 (packs of coins), 90512 (an advert ticket) and 242011 (a jewel)
    [PictureName]
    public static string Icon([CheckedWith("Item.imgId, 9031..9034, 90512, 242011")] int imgId) =>
        $"Res_Texture/item/item_{imgId}";

    /// <summary>
    /// The picture of an item as it looks now: gear that counts for a set is drawn with the set's decoration.
    /// </summary>
    public static string Icon(CollectObj item) =>
        WearsTrim(item) ? Pictures.Layered(Icon(item.Record.imgId), Trim(item)) : Icon(item.Record.imgId);

    [PictureName]
    public static string OnFloor([CheckedWith("Item.imgId")] int imgId) => Icon(imgId) + "_s";

    public static string OnFloor(CollectObj item) =>
        WearsTrim(item)
            ? Pictures.Layered(OnFloor(item.Record.imgId), Trim(item) + "_s")
            : OnFloor(item.Record.imgId);

    [PictureName]
    public static string InHand([CheckedWith("Item.imgId type=4")] int imgId) => Icon(imgId) + "_held";

    [PictureName]
    public static string Worn([CheckedWith("Item.imgId type=7")] int imgId) =>
        $"Res_Texture/ui/#player_clothes/item_{imgId}";

    /// <param name="plain">The picture of the worn piece without a set's decoration.</param>
    public static string Worn(CollectObj item, string plain) =>
        WearsTrim(item)
            ? Pictures.Layered(plain, TrimWorn(item.GearSet, item.Record.subType, item.Record.rarity))
            : plain;

    private static bool WearsTrim(CollectObj item) => item.CountsForSet() && item.GearSetRecord != null;

    private static string Trim(CollectObj item) => Trim(item.GearSet, item.Record.subType, item.Record.rarity);

    /// <summary>What a set adds to the picture of a piece.</summary>
    /// <param name="part">The kind of the piece, an <see cref="EquipType"/>.</param>
    [PictureName]
    private static string Trim(
        [CheckedWith("1..5")] int set,
        [CheckedWith("11..15")] int part,
        [CheckedWith("6..7")] int rarity
    ) => $"Res_Texture/item/set_{set}/{part}_{rarity}";

    [PictureName]
    private static string TrimWorn(
        [CheckedWith("1..5")] int set,
        [CheckedWith("11..15")] int part,
        [CheckedWith("6..7")] int rarity
    ) => $"Res_Texture/ui/#player_clothes/set_{set}/{part}_{rarity}";

    /// <summary>The picture behind a player who wears the set.</summary>
    [PictureName]
    public static string SetPower([CheckedWith("1..5")] int set) => $"Res_Texture/ui/set_power_{set}";

    [PictureName]
    public static string SetPatch([CheckedWith("1..5")] int set) => $"Res_Texture/ui/eq_group_{set}";

    [PictureName]
    public static string MechPart(
        [CheckedWith("Item.imgId type=27")] int imgId,
        [CheckedWith("2..8")] int rarity
    ) => $"Res_Texture/item/ji_jia_group_1/item_{imgId}_{rarity}";

    [PictureName]
    public static string OnMech([CheckedWith("1..6")] int number, [CheckedWith("1..8")] int rarity) =>
        $"Res_Texture/ui/#player_Ji_Jia_Equip/Ji_Jia_1/{number}_light_{rarity}";

    [PictureName]
    public static string WingOnMech([CheckedWith("1..3")] int kind) =>
        $"Res_Texture/ui/#player_Ji_Jia_Equip/wing/wing_{kind}";

    [PictureName]
    public static string GemMark([CheckedWith("1..8")] int rarity) => $"Res_Texture/ui/rock_tip_{rarity}";

    [PictureName]
    public static string StoneMark([CheckedWith("1..8")] int rarity) => $"Res_Texture/ui/stone_tip_{rarity}";

    [PictureName]
    public static string BagFrame([CheckedWith("1..8")] int rarity) =>
        $"Res_Texture/ui/ui_mobile_bag_rarity_{rarity}";

    /// <summary>The frame of a thing without the ornaments of the high rarities.</summary>
    [PictureName]
    public static string PlainFrame([CheckedWith("1..8")] int rarity) =>
        $"Res_Texture/ui/ui_item_rarity_mini_{rarity}";

    [PictureName]
    public static string BlankFrame => "Res_Texture/ui/ui_mobile_bag_rarity_blank";

    [PictureName]
    public static string ChosenFrame([CheckedWith("1..8")] int rarity) =>
        $"Res_Texture/ui/ui_mobile_bag_choose_{rarity}";

    [PictureName]
    public static string EquipFrame([CheckedWith("1..8")] int rarity) =>
        $"Res_Texture/ui/ui_mobile_equip_rarity_{rarity}";

    [PictureName]
    public static string Skin([CheckedWith("0..2")] int number) =>
        $"Res_Texture/ui/#player_skin/player_skin_{number}";

    [PictureName]
    public static string Card([CheckedWith("1..8")] int rarity) => $"Res_Texture/ui/result_card_{rarity}";
}
