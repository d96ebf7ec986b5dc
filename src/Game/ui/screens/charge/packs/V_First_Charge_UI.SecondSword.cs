/*
 * Runs the window of the pack with a sword and pets, whose gifts are taken over two days. It
 * follows the same path as the first sword pack: the door opens, the figure is made if needed, and
 * the state is drawn from DayPack.SwordAndPets. Its buttons are wired in WireSwordPacks together
 * with those of the first pack, and both packs take their gifts through TakeSwords.
 */
namespace EmberWilds;

public partial class V_First_Charge_UI
{
    /// <summary>The window of the pack that holds a sword and pets.</summary>
    public SceneObject first_charge_Main_2;

    public SceneObject first_charge_buy_btn_2,
        first_charge_btn_close_2,
        first_charge_btn_help_2,
        first_charge_btn_icon_2_2,
        first_charge_day_1_get_btn_2,
        first_charge_day_1_get_btn_alert_point_2,
        first_charge_day_1_has_get_2,
        first_charge_day_2_get_btn_2,
        first_charge_day_2_get_btn_alert_point_2,
        first_charge_day_2_has_get_2,
        first_charge_showPlayerParent_2;

    /// <summary>
    /// Built anew at each use from the current fields; unlike SwordDoor, it names no dot.
    /// </summary>
    private WindowDoor SecondSwordDoor =>
        new(
            first_charge_Main_2,
            first_charge_btn_close_click_2,
            Door.HidesHud | Door.ClosesOnBackKey | Door.ClosesPreview,
            Sound: "ui_alert"
        );

    public void openFirstCharge_2()
    {
        if (!SecondSwordDoor.Open())
            return;
        // The figure is cloned at the first opening that succeeds and reused later, so repeated
        // openings don't pile up copies under the parent.
        first_charge_showPlayer_2 ??= player_guang_jian.Clone(first_charge_showPlayerParent_2);
        ShowSecondSwordPack();
    }

    public void first_charge_btn_close_click_2(SceneObject? btn) => SecondSwordDoor.Close(btn);

    public void first_charge_buy_btn_click_2(SceneObject? btn) => Buy(DayPack.SwordAndPets);

    public void first_charge_day_1_get_btn_click_2(SceneObject? btn) =>
        TakeSwords(DayPack.SwordAndPets, day: 1);

    public void first_charge_day_2_get_btn_click_2(SceneObject? btn) =>
        TakeSwords(DayPack.SwordAndPets, day: 2);

    public void first_charge_btn_icon_2_click_2(SceneObject? btn) => Explain(ItemKey.OrangeLightSwordBox);

    public void first_charge_btn_help_click_2(SceneObject? btn) =>
        TellOfSword(
            $"仅需9元即可获赠1把橙色品质光剑、1个橙色品质光剑箱，3张{Consts.AdvertTicketName}，紫色品质熊猫、小恐龙，以及大量金币"
        );

    /// <summary>
    /// The groups stand in the order of the days. OfferDueSetAndShowKeys and TakeSwords call this
    /// too, so it may run while the window is closed.
    /// </summary>
    private void ShowSecondSwordPack() =>
        Show(
            DayPack.SwordAndPets,
            first_charge_buy_btn_2,
            new(
                first_charge_day_1_get_btn_2,
                first_charge_day_1_get_btn_alert_point_2,
                first_charge_day_1_has_get_2
            ),
            new(
                first_charge_day_2_get_btn_2,
                first_charge_day_2_get_btn_alert_point_2,
                first_charge_day_2_has_get_2
            )
        );
}
