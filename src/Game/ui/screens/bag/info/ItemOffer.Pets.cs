/*
 * Chooses what a pet's card offers by what the pet list is open for: the picker gives a choice or
 * a tip, and the loadout gives the buttons for deploying, raising and changing the pet.
 */
namespace EmberWilds;

public sealed partial class ItemOffer
{
    public const int LevelOfPetStars = 65;

    private void OfferPet()
    {
        if (_view.PetList == ItemView.PetPicker && _item.IsWorn)
            (Tip, IsTipGood) = (LangUtil.getStr("已上阵"), true);
        else if (_view.PetList == ItemView.PetPicker)
            OfferUse("选 择");
        if (_view.PetList != ItemView.PetLoadout)
            return;
        // Slots count from 0, and -1 stands for a pet that isn't deployed.
        bool isDeployed = _view.PetSlot >= 0;
        Offer(isDeployed ? CardKey.RaisePet : CardKey.DeployPet);
        Offer(
            CardKey.UndoPetLook,
            when: isDeployed && _view.PetSlot < PetRules.BattleSlots && _item.FormOfPet > PetForm.Unchanged
        );
        Offer(CardKey.BreakPet, when: isDeployed && _view.HasShelter);
        Offer(CardKey.StarPet, when: isDeployed && _view.PlayerLevel >= LevelOfPetStars);
        Offer(CardKey.ShowPetInShelter);
        if (!_view.IsSurvival)
            OfferLock(from: Rarity.Gold);
    }
}
