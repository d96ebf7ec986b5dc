/*
 * Offers a pet from the bag as material in the pet level-up, or tells why it can't be offered.
 * RefusalToOffer only checks, so the item card can ask it as well.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    /// <summary>
    /// Returns false even on success: the pet isn't used up, and the calling cell must not treat it
    /// as used.
    /// </summary>
    private bool OfferAsMaterial(CollectObj pet)
    {
        if (RefusalToOffer(pet) is { } refusal)
        {
            Announce.Toast(refusal, seconds: 1);
            return false;
        }
        var materials = PetCentre.Pet_level_up_m_list;
        // Offering the same pet twice leaves it in the list once.
        if (!materials.Contains(pet))
            materials.Add(pet);
        PetCentre.fillPetLevelUpM();
        PetCentre.updateOverPet();
        RewardWindows.petCloseBtnClick();
        return false;
    }

    /// <summary>
    /// The first pet in the list sets the rarity for those that follow; an empty list takes any pet
    /// that isn't locked.
    /// </summary>
    private string? RefusalToOffer(CollectObj pet) =>
        pet.IsLocked ? V_PET_SYS_UI.LockedPet
        : PetCentre.Pet_level_up_m_list is [var first, ..]
        && PetSynthesis.RarityUpToRed(first) != PetSynthesis.RarityUpToRed(pet)
            ? "必须与已添加的宠物品质相同"
        : null;
}
