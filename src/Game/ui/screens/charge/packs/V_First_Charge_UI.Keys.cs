namespace EmberWilds;

public partial class V_First_Charge_UI
{
    public SceneObject first_charge_main_btn;
    public SceneObject first_charge_main_btn_alert_point;
    public SceneObject pet_first_charge_main_btn;

    /// <summary>Lit while the gifts of the pet pack's second or third day wait to be taken.</summary>
    public SceneObject pet_first_charge_main_btn_alert_point;

    /// <summary>Lit while the player has paid for a gear set, but not taken it yet.</summary>
    public SceneObject eq_group_charge_main_btn_alert_point;

    public SceneObject sp_sell_main_btn_alert_point,
        sp_sell_main_btn_alert_point_2;

    /// <summary>Updates the buttons of all packs and sales, and offers a gear set if one is due.</summary>
    public void OfferDueSetAndShowKeys()
    {
        ShowSwordPack();
        ShowSecondSwordPack();
        ShowPetPack();
        ShowPackKeys();
        if (!Registry.IsInSurvival && !IsSetOffered)
            Registry.Account.OfferSet();
        ShowSetKey();
        ShowSaleKeys();
    }

    /// <summary>Shows the buttons of the packs and their dots.</summary>
    private void ShowPackKeys()
    {
        first_charge_main_btn.Active =
            !Registry.IsInSurvival
            && (DayPack.Sword.IsBought ? !DayPack.Sword.IsEmpty : Registry.Player.HasLeftFirstMap);
        first_charge_main_btn_alert_point.Active = DayPack.Sword.Waits(fromDay: 1);
        pet_first_charge_main_btn.Active = !Registry.IsInSurvival && !DayPack.Pets.IsEmpty;
        pet_first_charge_main_btn_alert_point.Active = DayPack.Pets.Waits(fromDay: 2);
        Registry.Hud.btnTopBarResetPos2();
    }

    /// <summary>
    /// Shows the buttons of the special sales. A button disappears when its offer ends, unless something that was paid
    /// for still waits there.
    /// </summary>
    public void ShowSaleKeys()
    {
        ShowSaleKey(place: 1, sp_sell_main_btn, sp_sell_main_btn_alert_point);
        ShowSaleKey(place: 2, sp_sell_main_btn_2, sp_sell_main_btn_alert_point_2);
        Registry.Hud.btnTopBarResetPos2();
    }

    public void ShowSetKey()
    {
        eq_group_charge_main_btn_alert_point.Active = IsSetWaiting;
        eq_group_charge_main_btn.Object.Active = !Registry.IsInSurvival && (IsSetWaiting || IsSetOffered);
        Registry.Hud.btnTopBarResetPos2();
    }

    private static void ShowSaleKey(int place, Button key, SceneObject dot)
    {
        var sale = Registry.Account.SaleAt(place);
        dot.Active = sale.State == SpecialSale.Bought;
        key.Object.Active = !Registry.IsInSurvival && (dot.Active || sale.IsOffered(Registry.ServerNow));
    }
}
