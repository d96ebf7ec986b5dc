namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    public Button other_player_ji_jia_btn;

    /// <summary>
    /// True while the page with the other player's mech is hidden and the page with the gear is shown.
    /// </summary>
    public bool isChangeToJiJia;

    /// <inheritdoc cref="isChangeToJiJia"/>
    public ref bool IsGearPageShown => ref isChangeToJiJia;

    public void other_player_ji_jia_btn_click(SceneObject? btn = null)
    {
        IsGearPageShown = !IsGearPageShown;
        other_player_equip_bg.Active = IsGearPageShown;
        other_player_ji_jia_bg.Active = !IsGearPageShown;
        other_player_view_armor_btn.Active = IsGearPageShown && other_player_five_equip_obj_arr[^1] != null;
        other_player_ji_jia_btn.Text = LangUtil.getStr(IsGearPageShown ? "机甲" : "装备");
    }
}
