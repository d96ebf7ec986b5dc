/*
 * Draws what the level-up window says about the kit and about the materials offered to it.
 * updateOverKit adds up the offered experience, has Climb find the level it reaches and Judge give
 * the verdict, and writes the level, button, cap and advice from these. Last it writes the kit's
 * three lines twice over, as they are and as they would be after feeding.
 */
namespace EmberWilds;

public partial class V_UI_KIT_ROOT
{
    public Image kit_level_up_over_rarity,
        kit_level_up_over_icon,
        kit_level_up_burst;
    public Label kit_level_up_btn_txt,
        kit_level_up_over_name,
        kit_level_up_over_level,
        kit_cap_txt,
        kit_advice_txt,
        kit_then_txt;

    public Label kit_level_up_over_exp;

    public Label kit_level_up_over_next_level;

    public Bar kit_level_up_over_pro;

    /// <summary>Shown while the chosen materials aren't worth a level.</summary>
    public SceneObject kit_values_now;

    /// <summary>Shown once the chosen materials are worth a level.</summary>
    public SceneObject kit_values_then;
    public Label[] kit_value_arr;

    /// <summary>
    /// The labels whose names end in 1 show the present values; those that end in 2 show the values after feeding.
    /// </summary>
    public Label kit_level_up_val_1_1,
        kit_level_up_val_1_2,
        kit_level_up_val_2_1,
        kit_level_up_val_2_2,
        kit_level_up_val_3_1,
        kit_level_up_val_3_2;

    private FeedPreview Preview =>
        new(
            kit_level_up_over_level,
            kit_level_up_over_exp,
            kit_level_up_over_next_level,
            kit_level_up_over_pro,
            kit_level_up_btn_txt
        );

    public void updateOverKit()
    {
        // The cap is the smaller of two limits: if the step allowed 40 and the rarity 30, the
        // window would say 30.
        int offered = getCurKitGiveExp(),
            level = _kit.KitRecord!.level,
            cap = Math.Min(Kits.Rules.Caps[_kit.kit_step], getKitLvMaxByRarity(_kit.Record.rarity));
        var reach = Kits.Rules.Climb(_kit, offered);
        ItemSlot.Show(kit_level_up_over_rarity, kit_level_up_over_icon, _kit);
        ItemSlot.Name(kit_level_up_over_name, _kit);
        _slots.Invite = !Kits.Rules.IsAtTop(_kit);
        kit_advice_txt.Text = Kits.Rules.Advice(_kit);
        kit_cap_txt.Text = LangUtil.getStr("等级上限{0}级", $"{cap}");
        var verdict = Kits.Rules.Judge(_kit, offered);
        Preview.Show(level, offered, reach, verdict, action: "套件升级");
        kit_then_txt.Text = FeedPreview.Promise(verdict);
        // Just one of the two groups is active. At level 7, materials that still leave the kit at
        // level 7 keep the present values in view.
        kit_values_then.Active = reach.Row.level > level;
        kit_values_now.Active = !kit_values_then.Active;
        // Two sets of labels show the present lines, so both are written, whichever group is
        // active.
        FeedPreview.Write(Kits.Lines(_kit), kit_value_arr);
        FeedPreview.Write(Kits.Lines(_kit), kit_level_up_val_1_1, kit_level_up_val_2_1, kit_level_up_val_3_1);
        var then = Kits.AtLevel(_kit, reach.Row);
        FeedPreview.Write(Kits.Lines(then), kit_level_up_val_1_2, kit_level_up_val_2_2, kit_level_up_val_3_2);
    }
}
