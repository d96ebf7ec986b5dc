/*
 * Opens, closes and wires the window of the pet pack. WirePetPack ties the buttons to their
 * handlers; openPetFirstCharge then passes the door, draws the state of the pack and pops the
 * window up. The player gets there from the pack's own main button or through a button that closes
 * the sword pack's window first.
 */
namespace EmberWilds;

// The pet pack: two pets, food and three tickets for one yuan, taken over three days
public partial class V_First_Charge_UI
{
    public SceneObject pet_first_charge_main;

    public SceneObject pet_first_charge_main_bg,
        pet_first_charge_close_btn,
        pet_first_charge_buy_btn,
        pet_first_charge_day_1_btn,
        pet_first_charge_day_1_btn_alert_point,
        pet_first_charge_day_1_has_get,
        pet_first_charge_day_2_btn,
        pet_first_charge_day_2_btn_alert_point,
        pet_first_charge_day_2_has_get,
        pet_first_charge_day_3_btn,
        pet_first_charge_day_3_btn_alert_point,
        pet_first_charge_day_3_has_get;

    /// <summary>
    /// openFirstCharge shows this button only while the pet pack isn't empty.
    /// </summary>
    public SceneObject pet_first_charge_click_btn;

    [Count(3)]
    public SceneObject[] pet_first_charge_reward;

    private WindowDoor PetPackDoor =>
        new(
            pet_first_charge_main,
            ClosePetFirstCharge,
            DoorOfPacks,
            NewsDot: pet_first_charge_main_btn_alert_point
        );

    public void openPetFirstCharge()
    {
        // If the door refuses to open, nothing is drawn or animated.
        if (!PetPackDoor.Open())
            return;
        ShowPetPack();
        Util.PopUp(pet_first_charge_main_bg);
    }

    public void ClosePetFirstCharge(SceneObject? btn) => PetPackDoor.Close(btn);

    public void pet_first_charge_click_btn_click(SceneObject? btn)
    {
        // The sword window closes first, so that the pet window doesn't open on top of it.
        first_charge_btn_close_click(btn);
        openPetFirstCharge();
    }

    private void WirePetPack()
    {
        pet_first_charge_main_btn.OnClick(_ => openPetFirstCharge());
        pet_first_charge_close_btn.OnClick(ClosePetFirstCharge);
        pet_first_charge_buy_btn.OnClick(pet_first_charge_buy_btn_click);
        pet_first_charge_click_btn.OnClick(pet_first_charge_click_btn_click);
        pet_first_charge_day_1_btn.OnClick(pet_first_charge_day_1_btn_click);
        pet_first_charge_day_2_btn.OnClick(pet_first_charge_day_2_btn_click);
        pet_first_charge_day_3_btn.OnClick(pet_first_charge_day_3_btn_click);
        // Handlers go by position, so the array must hold the panda, the ticket and the dinosaur
        // in this order.
        pet_first_charge_reward.OnClick(
            pet_first_charge_reward_1_click,
            pet_first_charge_reward_2_click,
            pet_first_charge_reward_3_click
        );
    }
}
