using System.Text.Json;

namespace EmberWilds;

// The window with another player's gear, pets, followers and values
public partial class V_Gameing_UI_Root_3
{
    private const int GearDepth = 1780,
        GearDepthOnTop = 2780;

    public SceneObject other_player_main;
    public SceneObject other_player_close_layer,
        other_player_close_btn,
        other_player_equip_bg,
        other_player_ji_jia_bg,
        other_player_view_armor_btn;
    public Panel other_player_main_panel;
    public Label other_player_name;

    [Count(8)]
    public Label[] other_player_p_arr;

    /// <summary>The profile of the player who was looked at last; null once that player's card has closed.</summary>
    public JsonElement? curOtherPlayerData;

    private WindowDoor OthersGearDoor =>
        new(
            other_player_main,
            closeOtherPlayerInfo,
            Door.ClosesOnBackKey | Door.ClosesPreview,
            Sound: "ui_alert"
        );

    /// <param name="data">The other player's profile; null for the player whose card is open.</param>
    /// <param name="playerName">The player's name as a label shows it: see <see cref="ShownName.Of"/>.</param>
    /// <param name="isAboveOtherWindows">
    /// Whether the window is opened from a window on a high layer, and so needs an even higher one.
    /// </param>
    public void showOtherPlayerInfo(JsonElement? data, string playerName, bool isAboveOtherWindows)
    {
        if (data != null)
        {
            curOtherPlayerData = data;
            other_player_name.Text = playerName;
        }
        if (curOtherPlayerData is not { } shown)
            return;
        OthersGearDoor.Open();
        Registry.Hud.MoveHudAside(showsFoodAndWater: false);
        if (isAboveOtherWindows)
            other_player_main_panel.Depth = GearDepthOnTop;

        var profile = new OtherProfile(shown);
        ShowOthersValues(profile.Fields("prop_info"));
        ShowOthersGear(profile);
        ShowOthersCompanions(profile);
        ShowOthersMech(profile);
        IsGearPageShown = false;
        other_player_ji_jia_btn_click();
    }

    public void showOtherPlayerInfoClick(SceneObject? btn) =>
        showOtherPlayerInfo(data: null, playerName: "", IsCardAboveOtherWindows);

    public void closeOtherPlayerInfo(SceneObject? btn)
    {
        if (!OthersGearDoor.Close(btn))
            return;
        // only the script of a patch sets this
        if (Registry.isCloseWindow)
        {
            Registry.isCloseWindow = false;
            Registry.Hud.MoveHudBack(lowersFoodAndWaterBars: true, playsClick: false);
        }
        other_player_main_panel.Depth = GearDepth;
        Registry.Hud.closeItemInfo();
        // The buttons of other windows act on the item that was tapped last, and must not act on another player's
        // item
        Registry.ItemOnCard = null;
    }

    private void WireOtherPlayer()
    {
        other_player_close_layer.OnClick(closeOtherPlayerInfo);
        other_player_close_btn.OnClick(closeOtherPlayerInfo);
        other_player_ji_jia_btn.OnClick(other_player_ji_jia_btn_click);
        other_player_view_armor_btn.OnPress(other_player_view_armor_btn_press);
        other_player_view_armor_btn_press(btn: null, isPressed: false);
        WireOthersGear();
        WireOthersCard();
    }

    private void ShowOthersValues(SavedRecord told)
    {
        (string Title, string Value)[] values =
        [
            ("战力:", $"{told.Long(8)}"),
            ("防御:", $"{told.Long(2)}"),
            ("闪避:", SheetRules.Rate(told.Float(4))),
            ("命中:", SheetRules.Rate(told.Float(5))),
            ("攻击:", $"{told.Long(1)}"),
            ("生命:", $"{told.Long(3)}"),
            ("暴击:", SheetRules.Rate(told.Float(6))),
            ("暴击伤害:", SheetRules.Rate(told.Float(7))),
        ];
        foreach (var (label, (title, value)) in other_player_p_arr.Zip(values))
            label.Text = $"[B9ADD0]{LangUtil.getStr(title)}[-] {value}";
    }
}
