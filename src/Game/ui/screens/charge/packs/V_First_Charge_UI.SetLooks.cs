/*
 * Draws the two gear sets side by side at the chosen price: slots, title, bonus texts, pictures
 * and a hero who wears the pieces. updateEqGroupSellView stores the price tier and calls ShowSet
 * once for each group. ShowSet takes the contents through SetOnShow, which depends on that stored
 * tier and on lists that updateEqGroupList must have filled before.
 */
namespace EmberWilds;

public partial class V_First_Charge_UI
{
    /// <summary>The slots of the first set (g1) and of the second (g2): five pieces, and gold in the last slot.</summary>
    [Count(SetSlots)]
    public Image[] eq_group_charge_rarity_arr_g1,
        eq_group_charge_icon_arr_g1,
        eq_group_charge_rarity_arr_g2,
        eq_group_charge_icon_arr_g2;

    [Count(SetSlots)]
    public UI_Loop_Anim[] eq_group_charge_shine_g1,
        eq_group_charge_shine_g2;

    public Image eq_group_charge_body_g1,
        eq_group_charge_body_g2;

    public Image[] eq_group_charge_clothes_g1,
        eq_group_charge_clothes_g2;

    /// <summary>The picture behind the hero, which shows what the set does.</summary>
    public Image eq_group_charge_power_g1,
        eq_group_charge_power_g2;

    public Image eq_group_charge_badge_g1,
        eq_group_charge_badge_g2;

    /// <summary>The texts of the bonuses for two, three and five pieces.</summary>
    [Count(3)]
    public Label[] eq_group_charge_bonus_g1,
        eq_group_charge_bonus_g2;

    public void updateEqGroupSellView(int tierNumber)
    {
        // Must be set before ShowSet runs, because SetOnShow picks its list by this field and not
        // by the tier passed along.
        cur_eq_group_sell_type = tierNumber;
        var tier = SetSale.Tier(tierNumber);
        ShowSet(
            group: 1,
            tier,
            new(eq_group_charge_body_g1, eq_group_charge_clothes_g1),
            eq_group_charge_title_g1,
            eq_group_charge_bonus_g1
        );
        ShowSet(
            group: 2,
            tier,
            new(eq_group_charge_body_g2, eq_group_charge_clothes_g2),
            eq_group_charge_title_g2,
            eq_group_charge_bonus_g2
        );
    }

    private void ShowSet(int group, SetSale tier, Doll hero, Label title, Label[] bonuses)
    {
        var contents = SetOnShow(group);
        var (frames, icons, shines) =
            group == 1
                ? (eq_group_charge_rarity_arr_g1, eq_group_charge_icon_arr_g1, eq_group_charge_shine_g1)
                : (eq_group_charge_rarity_arr_g2, eq_group_charge_icon_arr_g2, eq_group_charge_shine_g2);
        // The contents need an entry for each of the six slots; a shorter list would throw here.
        for (int i = 0; i < SetSlots; i++)
        {
            frames[i].Art = ItemPictures.BagFrame(tier.Rarity);
            icons[i].Art = ItemPictures.Icon(contents[i]);
            shines[i].Object.Active = true;
            shines[i].ShowRedShine();
        }
        // The first entry stands for the whole set, so it must be a piece of gear and not the
        // gold.
        var set = contents[0].GearSetRecord!;
        int kind = contents[0].GearSet;
        (group == 1 ? eq_group_charge_power_g1 : eq_group_charge_power_g2).Art = ItemPictures.SetPower(kind);
        (group == 1 ? eq_group_charge_badge_g1 : eq_group_charge_badge_g2).Art = ItemPictures.SetPatch(kind);
        ItemSlot.Write(title, LangUtil.getStr(set.name) + tier.Suffix, tier.Rarity);
        // Zip pairs the labels with the texts by position: the first label gets desc1, the third
        // desc3.
        foreach (var (label, text) in bonuses.Zip([set.desc1, set.desc2, set.desc3]))
            label.Text = LangUtil.getStr(text);
        var worn = new CollectObj?[hero.Clothes.Length];
        // Gold has no EquipRecord and is left out. The index is the distance from
        // EquipType.Clothes, so a piece of that very type lands at 0 and the next type at 1;
        // places without a piece stay null.
        foreach (var piece in contents.Where(piece => piece.EquipRecord != null))
            worn[piece.EquipRecord!.type - EquipType.Clothes] = piece;
        hero.Show(Registry.Player.ChosenSkin, worn);
    }
}
