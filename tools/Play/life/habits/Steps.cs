/*
 * Taps the advance key for the first weapon, the worn equipment and the pets, at most 30 times for
 * each and only while it helps. Gear and pets are separate rounds, each skipped when the bag has
 * no advance item for it or its window can't be opened. Both use Raise, which goes from the thing
 * to its card, to the break window and out again.
 */
using EmberWilds;
using Engine;

namespace Play;

/// <summary>He advances and breaks what he wears, and his pets, with the stones for that.</summary>
internal sealed class Steps(Hands hands) : Habit(hands)
{
    private const int MostTaps = 30;

    private static V_Gameing_UI_Root_2 Yard => MyGameGolbal.vGameingUIRoot2!;

    public override void SeeToIt()
    {
        Hands.ComeToRest();
        if (Record.curLevel < Consts.const_eq_break_sys_open_level)
            return;
        if (Bag.getItemCount(ItemKey.GearAdvance, isDuiDie: true) > 0 && Hands.Tap(Hud.btnB))
            foreach (var worn in Hud.player_weapon_arr.Take(1).Concat(Hud.PLAYER_EQ_ARR))
            {
                var gear = Hud.v_Eq_Break_UI;
                Raise(worn, Hud.itemInfoBreakBtn, gear.eq_break_sheet.key, gear.eq_break_close_btn);
                Hands.BackTo(Hud.uiBagSortBtn.Object); // the card lies over the other pieces
            }
        if (Bag.getItemCount(ItemKey.PetAdvance, isDuiDie: true) > 0 && Hands.OpenFromBar(Yard.UI_PET_BTN.Object))
            foreach (var pen in Yard.petPens)
            {
                var pets = Hud.v_PET_SYS_UI;
                Raise(pen, Hud.itemInfoPetBreakBtn, pets.Pet_break_sheet.key, pets.Pet_break_close_btn);
            }
        Hands.ComeToRest();
    }

    /// <summary>
    /// A thing whose card or break key can't be tapped is passed over, and the round goes on with
    /// the next.
    /// </summary>
    private void Raise(Component thing, Button card, Button raise, SceneObject close)
    {
        if (!Hands.Tap(thing) || !Hands.Tap(card))
            return;
        Hands.TapWhileItHelps(raise, MostTaps);
        Hands.Tap(close);
    }
}
