using EmberWilds;

namespace Play;

/// <summary>The best pets go into the open slots, and those that are out are fed and advanced.</summary>
internal sealed class Pets(Hands hands) : Habit(hands)
{
    private static V_Gameing_UI_Root_2 Yard => MyGameGolbal.vGameingUIRoot2!;
    private CollectObj?[] Deployed => Record.petListObj.petArr;

    public override void SeeToIt()
    {
        if (!Hands.OpenFromBar(Yard.UI_PET_BTN.Object))
            return;
        for (int slot = 0; slot < PetRules.Slots && PetRules.IsOpen(slot, Record.curLevel); slot++)
        {
            if (BestFor(slot) is { } cell && Hands.TapRow(cell) && Hands.Tap(Hud.itemInfoUsePet))
                Hands.Tap(Yard.petChooseBtnArr[slot]);
            if (Deployed[slot] != null && Hands.Tap(Yard.petPens[slot]))
                Raise(slot);
        }
        Hands.ComeToRest();
    }

    /// <summary>A rarer one than the pet that is there.</summary>
    private UI_PetItem? BestFor(int slot) =>
        Yard
            .uiPetItemJsList.Where(cell => cell.IsRunning)
            .Where(cell => PetRules.Refusal(cell.collectObj, slot, Deployed, Record.curLevel) == null)
            .Where(cell => cell.collectObj.baseData.rarity > (Deployed[slot]?.baseData.rarity ?? 0))
            .MaxBy(cell => cell.collectObj.baseData.rarity);

    /// <summary>They share the food, since each level costs as much as the last.</summary>
    private void Raise(int slot)
    {
        var growth = Hud.v_PET_SYS_UI;
        int meals =
                Bag.getItemCount(ItemKey.PetFood, isDuiDie: true)
                / PetGrowth.FoodAt(Record.petListObj.petLevelArr[slot]),
            hungry = Deployed.Skip(slot).Count(pet => pet != null);
        if (meals == 0 || !Hands.Tap(Hud.itemInfoPetLevelUpBtn))
            return;
        Hands.TapWhileItHelps(growth.Pet_grow_up_btn, (meals + hungry - 1) / hungry);
        Hands.Tap(growth.Pet_grow_up_close_btn);
    }
}
