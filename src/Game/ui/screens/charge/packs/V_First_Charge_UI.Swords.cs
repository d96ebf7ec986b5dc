/*
 * Runs the window of the six yuan sword pack, and holds what it shares with the second sword pack:
 * the help text, the taking of gifts and the wiring of buttons. openFirstCharge passes the door,
 * makes the figure if needed, draws the state from DayPack.Sword and pops the window up. Taking
 * the gifts of a day goes through TakeSwords, which redraws both packs. WireSwordPacks must run
 * before the buttons of either window respond.
 */
namespace EmberWilds;

// The sword pack, which costs six yuan: a light sword, a box with another one, and gold
public partial class V_First_Charge_UI
{
    public SceneObject first_charge_Main;

    public SceneObject first_charge_bg,
        first_charge_buy_btn,
        first_charge_btn_close,
        first_charge_btn_help,
        first_charge_btn_icon_1,
        first_charge_btn_icon_2,
        first_charge_day_1_get_btn,
        first_charge_day_1_get_btn_alert_point,
        first_charge_day_1_has_get,
        first_charge_day_2_get_btn,
        first_charge_day_2_get_btn_alert_point,
        first_charge_day_2_has_get,
        first_charge_showPlayerParent;

    /// <summary>
    /// Null until the window in question first opens; each window keeps its own clone of
    /// player_guang_jian.
    /// </summary>
    public SceneObject? first_charge_showPlayer,
        first_charge_showPlayer_2;
    public SceneObject player_guang_jian;

    /// <summary>
    /// Made anew at each use, so it takes the fields as they are at that moment.
    /// </summary>
    private WindowDoor SwordDoor =>
        new(
            first_charge_Main,
            first_charge_btn_close_click,
            DoorOfPacks,
            Sound: "ui_alert",
            NewsDot: first_charge_main_btn_alert_point
        );

    public void openFirstChargeClick(SceneObject? btn = null) => openFirstCharge();

    public void openFirstCharge()
    {
        // A refused opening leaves here, before the figure is cloned or anything is drawn.
        if (!SwordDoor.Open())
            return;
        // Cloned only while the field is null, so later openings reuse the same figure.
        first_charge_showPlayer ??= player_guang_jian.Clone(first_charge_showPlayerParent);
        // Checked at each opening, since the pet pack may have become empty since the last one.
        pet_first_charge_click_btn.Active = !DayPack.Pets.IsEmpty;
        ShowSwordPack();
        Util.PopUp(first_charge_bg);
    }

    public void first_charge_btn_close_click(SceneObject? btn) => SwordDoor.Close(btn);

    public void first_charge_buy_btn_click(SceneObject? btn) => Buy(DayPack.Sword);

    public void first_charge_day_1_get_btn_click(SceneObject? btn) => TakeSwords(DayPack.Sword, day: 1);

    public void first_charge_day_2_get_btn_click(SceneObject? btn) => TakeSwords(DayPack.Sword, day: 2);

    public void first_charge_btn_icon_2_click(SceneObject? btn) => Explain(ItemKey.OrangeLightSwordBox);

    public void first_charge_btn_help_click(SceneObject? btn) =>
        TellOfSword(
            $"仅需6元即可获赠1把橙色品质光剑、1个橙色品质光剑箱，2张{Consts.AdvertTicketName}，以及大量金币。"
        );

    /// <summary>
    /// Joins the light sword text that both packs share with the offer of the one pack, with an
    /// empty line between them. The text is the first entry under "light_sword", so that entry must
    /// exist in the table.
    /// </summary>
    private static void TellOfSword(string offer)
    {
        Registry.Hud.openPaperMsg(
            TextTable.Of("help_texts")["light_sword"][0]["text"] + "\n\n" + offer,
            wordsAfter: "",
            wordSeconds: 0,
            V_Gameing_UI_Root.HandwrittenPaper
        );
    }

    private void ShowSwordPack() =>
        Show(
            DayPack.Sword,
            first_charge_buy_btn,
            new(
                first_charge_day_1_get_btn,
                first_charge_day_1_get_btn_alert_point,
                first_charge_day_1_has_get
            ),
            new(first_charge_day_2_get_btn, first_charge_day_2_get_btn_alert_point, first_charge_day_2_has_get)
        );

    /// <summary>
    /// Serves both sword packs, and so redraws both whichever one was passed. The redraws follow
    /// Take because they read the state that it leaves.
    /// </summary>
    private void TakeSwords(DayPack pack, int day)
    {
        Take(pack, day);
        ShowSwordPack();
        ShowSecondSwordPack();
    }

    /// <summary>
    /// Covers both windows; the handlers ending in _2 belong to the second pack. A button added to
    /// either window needs its line here.
    /// </summary>
    private void WireSwordPacks()
    {
        first_charge_main_btn.OnClick(openFirstChargeClick);
        first_charge_btn_close.OnClick(first_charge_btn_close_click);
        first_charge_btn_help.OnClick(first_charge_btn_help_click);
        first_charge_buy_btn.OnClick(first_charge_buy_btn_click);
        first_charge_btn_icon_2.OnClick(first_charge_btn_icon_2_click);
        first_charge_day_1_get_btn.OnClick(first_charge_day_1_get_btn_click);
        first_charge_day_2_get_btn.OnClick(first_charge_day_2_get_btn_click);
        first_charge_btn_close_2.OnClick(first_charge_btn_close_click_2);
        first_charge_btn_help_2.OnClick(first_charge_btn_help_click_2);
        first_charge_buy_btn_2.OnClick(first_charge_buy_btn_click_2);
        first_charge_btn_icon_2_2.OnClick(first_charge_btn_icon_2_click_2);
        first_charge_day_1_get_btn_2.OnClick(first_charge_day_1_get_btn_click_2);
        first_charge_day_2_get_btn_2.OnClick(first_charge_day_2_get_btn_click_2);
    }
}
