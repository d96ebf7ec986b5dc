/*
 * Keeps the nests of the merge window in step with Pet_level_up_m_list. Changes made here go
 * through OfferPets, which replaces the whole list, redraws the nests and then calls
 * updateOverPet.
 */
namespace EmberWilds;

public partial class V_PET_SYS_UI
{
    [Count(PetSynthesis.Need)]
    public PetNest[] petNests;

    public void resetPetLevelUp() => OfferPets([]);

    public void fillPetLevelUpM()
    {
        // A nest past the end of the list gets null and shows itself empty, as the third does with
        // two pets.
        foreach (var (slot, nest) in petNests.Index())
            nest.Show(Pet_level_up_m_list.ElementAtOrDefault(slot));
    }

    /// <param name="slot">Counted from 0.</param>
    public void clickOnePetM(int slot)
    {
        // The list has no gaps, so a slot below Count is filled and a tap there does nothing.
        if (slot >= Pet_level_up_m_list.Count)
            Registry.RewardWindows.openPetList(ItemView.PetPicker);
    }

    /// <summary>
    /// The pets behind the removed one move up: without slot 0, the pets of slots 1 and 2 take
    /// slots 0 and 1.
    /// </summary>
    public void closeOnePetM(int slot) =>
        OfferPets([.. Pet_level_up_m_list.Where((_, index) => index != slot)]);

    public void PetOneKeyClick(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        OfferPets(Registry.Player.Bag.PickPetsToMerge());
        if (Pet_level_up_m_list.Count == 0)
            Announce.Toast("未找到任何绿色或绿色以上品质的宠物", seconds: 1);
        else if (IsGuided && Pet_level_up_one_key_guide.Active)
            (Pet_level_up_one_key_guide.Active, Pet_level_up_btn_guide.Active) = (false, true);
    }

    private void OfferPets(List<CollectObj> pets)
    {
        Pet_level_up_m_list = pets;
        fillPetLevelUpM();
        updateOverPet();
    }
}
