/*
 * Guides the player from deploying a first pet to feeding and advancing it. checkGuide calls
 * GuideToFirstPet while the first slot is empty and GuideToGrowth once it is filled, and shows the
 * main hand according to the result. Both methods also set the hands inside the pet windows.
 */
namespace EmberWilds;

// The hands that point to the first pet and its growth
public partial class V_Gameing_UI_Root
{
    /// <summary>
    /// Both level limits are inclusive: a player of level 15 still gets the first lesson, one of
    /// level 25 the second.
    /// </summary>
    private const int LastLevelOfPetGuide = 15,
        LastLevelOfGrowthGuide = 25,
        FoodOfFirstLevel = 10,
        MaterialsOfFirstAdvance = 20;

    public SceneObject guide_for_pet;

    public SceneObject guide_for_pet_eq_1;

    public SceneObject guide_for_pet_info_levelup_btn,
        guide_for_pet_info_break_btn;

    public SceneObject guide_for_pet_use,
        guide_for_pet_blank_1,
        guide_for_pet_levelup_btn,
        guide_for_pet_break_btn;

    /// <summary>
    /// Hides the hands for feeding at once, without waiting for the next check, which works them
    /// out anew and may show them again.
    /// </summary>
    public void EndPetLevelGuide() =>
        guide_for_pet_levelup_btn.Active =
            guide_for_pet_eq_1.Active =
            guide_for_pet_info_levelup_btn.Active =
                false;

    public void EndPetBreakGuide() =>
        guide_for_pet_break_btn.Active =
            guide_for_pet_eq_1.Active =
            guide_for_pet_info_break_btn.Active =
                false;

    /// <summary>True while the player still has to deploy his first pet.</summary>
    private bool GuideToFirstPet()
    {
        // The chained assignment hides both hands and also yields the false that is returned.
        if (Registry.Player.curLevel > LastLevelOfPetGuide || !Registry.Player.Bag.HasSparePet())
            return guide_for_pet_use.Active = guide_for_pet_blank_1.Active = false;
        if (RewardWindows.PetWindow.Active && ItemCardWindow.Active)
            guide_for_pet_use.Active = guide_for_pet_blank_1.Active =
                Registry.ChosenPet?.Item is { IsWorn: false };
        return true;
    }

    /// <summary>True while the player has the items to feed or to advance his first pet.</summary>
    private bool GuideToGrowth(CollectObj pet)
    {
        // A pet is in the slot now, so the hands of the first lesson must go.
        guide_for_pet_use.Active = guide_for_pet_blank_1.Active = false;
        bool isGuided = Registry.Player.OwnsShelter && Registry.Player.curLevel <= LastLevelOfGrowthGuide;
        var pets = Registry.Player.Pets;
        // Needs a record of advancing with no progress yet and at least 20 materials; without a
        // record the pattern fails.
        bool breaks =
            isGuided
            && pets.getPetBreakByItem(pet) is { curExp: <= 0 }
            && Owned(ItemKey.PetAdvance) >= MaterialsOfFirstAdvance;
        // Only a slot at level 0 counts: 10 food start the lesson, 9 don't.
        bool grows = isGuided && pets.SlotLevels[0] == 0 && Owned(ItemKey.PetFood) >= FoodOfFirstLevel;
        bool isListed = RewardWindows.PetWindow.Active;
        bool isViewed = isListed && ItemCardWindow.Active && Registry.ItemOnCard == pet;
        guide_for_pet_eq_1.Active = breaks || grows;
        guide_for_pet_info_levelup_btn.Active = grows && isViewed;
        guide_for_pet_info_break_btn.Active = breaks && isViewed;
        // This hand and the next depend on which page of the pet window is open, so with both
        // kinds of items each page shows its own.
        guide_for_pet_levelup_btn.Active = grows && isListed && PetCentre.Pet_grow_up_main.Active;
        guide_for_pet_break_btn.Active = breaks && isListed && PetCentre.Pet_break_main.Active;
        return breaks || grows;
    }
}
