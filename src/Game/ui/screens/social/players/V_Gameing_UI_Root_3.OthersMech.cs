namespace EmberWilds;

// From another player's gear to his mech, and back
public partial class V_Gameing_UI_Root_3
{
    /// <summary>Turns from his gear to his mech, or back.</summary>
    public Button other_player_ji_jia_btn;

    /// <summary>The gear page is shown, and the key leads to the mech.</summary>
    public bool isChangeToJiJia;

    /// <summary>Another player's sheet shows his gear, not his mech.</summary>
    public ref bool IsGearPageShown => ref isChangeToJiJia;

    /// <summary>Turns from the gear to the mech, or back.</summary>
    public void other_player_ji_jia_btn_click(SceneObject? btn = null)
    {
        IsGearPageShown = !IsGearPageShown;
        other_player_equip_bg.Active = IsGearPageShown;
        other_player_ji_jia_bg.Active = !IsGearPageShown;
        other_player_view_armor_btn.Active = IsGearPageShown && other_player_five_equip_obj_arr[^1] != null;
        other_player_ji_jia_btn.Text = LangUtil.getStr(IsGearPageShown ? "机甲" : "装备");
    }
}
