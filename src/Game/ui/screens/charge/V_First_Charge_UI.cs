/*
 * Keeps the first-charge windows and the offer buttons, two of which other code can switch on
 * here.
 */
namespace EmberWilds;

/// <summary>First-charge window, and the buttons of running offers.</summary>
public partial class V_First_Charge_UI : Component
{
    public Button sp_sell_main_btn,
        sp_sell_main_btn_2,
        eq_group_charge_main_btn;

    /// <summary>
    /// Activates the button's scene object, not the Button component; calling it again changes
    /// nothing.
    /// </summary>
    public void ShowSaleButton() => sp_sell_main_btn.Object.Active = true;

    public void ShowSecondSaleButton() => sp_sell_main_btn_2.Object.Active = true;

    /// <summary>
    /// These may be null, so check before use.
    /// </summary>
    public SceneObject? first_charge_Main,
        first_charge_Main_2,
        pet_first_charge_main,
        eq_group_charge_main,
        sp_sell_main;

    /// <summary>Its gifts can be taken now.</summary>
    public void ShowPackBought(int yuan) => NotBuilt.Yet();

    public void ShowRarePackBought() => NotBuilt.Yet();

    public void openFirstChargeClick(SceneObject? btn) => NotBuilt.Yet();

    public void openPetFirstCharge() => NotBuilt.Yet();
}
