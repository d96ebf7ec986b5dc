/*
 * Connects the pet pack's buttons to the pack logic that the sword packs use too: buying, taking
 * the gifts of a day, and explaining a reward. A day button goes through TakePets, which takes the
 * gifts and then redraws the three day buttons, their dots and their taken marks from
 * DayPack.Pets.
 */
namespace EmberWilds;

public partial class V_First_Charge_UI
{
    public void pet_first_charge_buy_btn_click(SceneObject? btn) => Buy(DayPack.Pets);

    public void pet_first_charge_day_1_btn_click(SceneObject? btn) => TakePets(day: 1);

    public void pet_first_charge_day_2_btn_click(SceneObject? btn = null) => TakePets(day: 2);

    public void pet_first_charge_day_3_btn_click(SceneObject? btn = null) => TakePets(day: 3);

    public void pet_first_charge_reward_1_click(SceneObject? btn) => Explain(PetKey.PurplePanda);

    public void pet_first_charge_reward_2_click(SceneObject? btn) => Explain(ItemKey.PetTicket);

    public void pet_first_charge_reward_3_click(SceneObject? btn) => Explain(PetKey.PurpleDinosaur);

    private void ShowPetPack() =>
        Show(
            DayPack.Pets,
            pet_first_charge_buy_btn,
            new(
                pet_first_charge_day_1_btn,
                pet_first_charge_day_1_btn_alert_point,
                pet_first_charge_day_1_has_get
            ),
            new(
                pet_first_charge_day_2_btn,
                pet_first_charge_day_2_btn_alert_point,
                pet_first_charge_day_2_has_get
            ),
            new(
                pet_first_charge_day_3_btn,
                pet_first_charge_day_3_btn_alert_point,
                pet_first_charge_day_3_has_get
            )
        );

    /// <summary>
    /// The redraw has to follow Take, because it reads the state that the taking leaves behind. The
    /// outcome of Take isn't checked, so the window is redrawn either way.
    /// </summary>
    private void TakePets(int day)
    {
        Take(DayPack.Pets, day);
        ShowPetPack();
    }
}
