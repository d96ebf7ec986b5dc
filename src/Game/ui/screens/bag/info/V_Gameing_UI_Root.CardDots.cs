/*
 * Lights the dots that call the player to a button on the card. ShowCardKeys calls ShowPetDots for
 * a pet, and ShowBreakDot for other items whose slot upgrades are shown.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    private const int LevelOfBreakGuide = 24,
        MaterialsOfBreakGuide = 10;

    private void ShowBreakDot(CollectObj gear, BreakRecord slot)
    {
        itemInfoBreakBtnAlertPoint.Active = BreakLadder.Gear.IsWorthADot(slot);
        // The guide shows only for a weapon slot that has had no upgrade at all, at player level
        // 24 or above and with at least 10 of the material in hand.
        guide_for_eq_break_2.Active =
            gear.Record.type == ItemKind.Weapon
            && Registry.Player.curLevel >= LevelOfBreakGuide
            && slot is { curExp: 0, curLevel: 0 }
            && Owned(ItemKey.GearAdvance) >= MaterialsOfBreakGuide;
    }

    private void ShowPetDots(CollectObj pet, BreakRecord? slot)
    {
        // A null slot puts both break dots out. Otherwise NeedsBreak picks which of the two is
        // lit, so they are never lit together.
        bool advances = slot != null && BreakLadder.Pets.IsWorthADot(slot);
        itemInfoPetBreakBtnAlertPoint.Active = advances && !slot!.NeedsBreak;
        itemInfoPetBreakBtnAlertPoint2.Active = advances && slot!.NeedsBreak;
        itemInfoPetLevelUpBtnAlertPoint.Active =
            Registry.CallsToRaisePets && Registry.Player.Pets.getPetLvByItem(pet) < PetRules.LastLevel;
        itemInfoPetShowBtnAlertPoint.Active =
            pet is { IsWorn: true, IsPetOnShow: false } && PetShowRefusal(pet) == null;
    }
}
