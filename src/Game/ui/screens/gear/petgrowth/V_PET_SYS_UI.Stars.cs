/*
 * Adds stars to a deployed pet at the price of other pets. A tap on a frame opens the picker,
 * whose choice arrives in OfferForStar; the key leads to the next missing material and runs
 * AddStar once enough are chosen. Registry.PetStarMaterials has no empty places, unlike the list
 * for breakthroughs, so its Count tells how many are chosen. It is emptied on opening, after each
 * star and on closing.
 */
namespace EmberWilds;

public partial class V_PET_SYS_UI
{
    public SceneObject Pet_star_up_main,
        Pet_star_up_close_btn,
        Pet_star_up_help_btn;
    public Stand Pet_star_up_stand;
    public StarSheet Pet_star_up_sheet;

    /// <summary>
    /// The slot, from 0, that the player has tapped to put a pet into; -1 = none yet.
    /// </summary>
    public int cur_star_up_click_idx = -1;

    /// <summary>
    /// Slots count from 0, so the first BattleSlots of them are for fighting and the later ones for
    /// assisting.
    /// </summary>
    private bool IsAssisting => Slot >= PetRules.BattleSlots;
    /// <summary>
    /// Follows the pet's present stars, so it changes as soon as AddStar has raised them.
    /// </summary>
    private Demand StarDemand => PetGrowth.ForStar(_pet.PetStars);

    public void openPetStarUp()
    {
        if (!OpenForShownPet(Pet_star_up_main))
            return;
        updatePetStarUpOver();
        Audio_Util.Play("ui_open_achieve");
    }

    public void updatePetStarUpOver()
    {
        int stars = _pet.PetStars;
        Pet_star_up_stand.Show(_pet, Util.getStarStrByLv(stars));
        Pet_star_up_sheet.Show(
            stars,
            PetGrowth.StarTrait(_pet, IsAssisting),
            PetGrowth.StarValues(_pet),
            action: "宠物升星"
        );
        resetBreakM();
    }

    /// <summary>
    /// Despite its name, this empties the materials for a star and leaves those for a breakthrough
    /// alone.
    /// </summary>
    public void resetBreakM()
    {
        Registry.PetStarMaterials.Clear();
        update_m_for_star_up();
    }

    public void update_m_for_star_up() => Pet_star_up_sheet.Ask(StarDemand, Registry.PetStarMaterials);

    /// <param name="slot">Counted from 0.</param>
    public void Pet_star_up_m_add_click(int slot)
    {
        cur_star_up_click_idx = slot;
        openPetList(ForStars, StarDemand.Rarity);
    }

    public void Pet_star_up_btn_click(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        var (demand, chosen) = (StarDemand, Registry.PetStarMaterials.Count);
        // The tests run from the pets held, through the pets chosen, to the limit of stars. With
        // three asked for, enough held and one chosen, the picker opens for slot 1, the second
        // frame.
        if (demand.Held < demand.Count)
            Announce.Toast("材料不足");
        else if (chosen < demand.Count)
            Pet_star_up_m_add_click(chosen);
        else if (_pet.PetStars < StarSheet.Most)
            SaveUtil.AllOrNothing(AddStar);
    }

    public void Pet_star_up_close_btn_click(SceneObject? btn)
    {
        Registry.PetStarMaterials.Clear();
        CloseOverPets(Pet_star_up_main);
    }

    public void pet_star_up_help_btn_click(SceneObject? btn) => Explain(HelpTopic.PetStars);

    private void OfferForStar(CollectObj pet)
    {
        // A tap on a filled slot replaces its pet; any later slot appends. With one pet chosen, a
        // tap on slot 2 puts the new one at index 1, so no gap arises.
        if (cur_star_up_click_idx < Registry.PetStarMaterials.Count)
            Registry.PetStarMaterials[cur_star_up_click_idx] = pet;
        else
            Registry.PetStarMaterials.Add(pet);
        update_m_for_star_up();
    }

    private void AddStar()
    {
        // The star is added only once the materials are really given up.
        if (!GiveUp(Registry.PetStarMaterials))
            return;
        _pet.PetStars++;
        SaveUtil.SavePlayerItemList();
        // An assisting pet is created beside the hero when it reaches the last star, not before.
        // createPet takes the slot counted from 1, hence the + 1.
        if (IsAssisting && _pet.PetStars == StarSheet.Most)
        {
            Registry.Hero.createPet(_pet, Slot + 1);
            Hub.Here?.UpdateOwnPets();
        }
        Announce.Toast("宠物升星成功！", seconds: 3);
        Audio_Util.Play("ui_talent_level_up");
        Wearer.Recount();
        // Must run before updatePetStarUpOver, which empties the offerings whose icons fly here.
        Pet_star_up_stand.Absorb(Pet_star_up_sheet.offerings.icons);
        updatePetStarUpOver();
        Pet_star_up_sheet.CheerStar(_pet.PetStars);
        ShowGrownPet(listsAnew: true);
    }

    private void WireStars()
    {
        Pet_star_up_sheet.offerings.frames.OnClickAt(Pet_star_up_m_add_click);
        Pet_star_up_sheet.key.OnClick(Pet_star_up_btn_click);
        Pet_star_up_close_btn.OnClick(Pet_star_up_close_btn_click);
        ClosesOnBack.Bind(Pet_star_up_main, Pet_star_up_close_btn_click);
        Pet_star_up_help_btn.OnClick(pet_star_up_help_btn_click);
    }
}
