/*
 * One window in which a pet is picked for a breakthrough, a new look or a star. openPetList notes
 * the purpose and offers the pets that fit it, showPetInfo shows the tapped one, and
 * petInfoBtnClick hands it to the method for that purpose and closes the window. The place that
 * the pet is meant for isn't known here: callers note it in cur_click_idx or cur_star_up_click_idx
 * before they open the list.
 */
namespace EmberWilds;

public partial class V_PET_SYS_UI
{
    /// <summary>What the pet is chosen for.</summary>
    public const int ForBreak = 1,
        ForLook = 2,
        ForStars = 3;

    public SceneObject petListMain;

    public SceneObject petListCloseBtn,
        petPickerPb,
        petListNothing,
        petRoom;

    public Button petInfoBtn;
    public Grid petPickerGrid;
    public Stand petInfoStand;
    public Label petNullTxt,
        petInfoLabel;

    /// <summary>
    /// Decides where the chosen pet goes and whether its lock counts, so it must match the pets on
    /// offer.
    /// </summary>
    public int pet_list_type = ForBreak;
    public List<UI_PetItem2> uiPetItemJsList = [];

    private Picker<UI_PetItem2> _picker;

    private WindowDoor PickerDoor =>
        new(petListMain, petListCloseClick, Door.ClosesOnBackKey, Sound: "ui_open_bag");

    /// <param name="purpose"><see cref="ForBreak"/>, <see cref="ForLook"/> or <see cref="ForStars"/>.</param>
    /// <param name="materialRarity">The rarity of the materials for a breakthrough or a star.</param>
    public void openPetList(int purpose, int materialRarity)
    {
        if (!PickerDoor.Open())
            return;
        // Set before the pets are offered, because showPetInfo, which the picker is given below,
        // reads it through IsKept.
        pet_list_type = purpose;
        string rarity = ItemSlot.RarityName(materialRarity);
        (var pets, petNullTxt.Text) = purpose switch
        {
            ForBreak => (
                Spare(Registry.PetBreakMaterials),
                LangUtil.getStr("暂无其它空闲的{0}宠物用作突破材料", rarity)
            ),
            ForStars => (
                Spare(Registry.PetStarMaterials),
                LangUtil.getStr("暂无其它空闲的{0}宠物用作升星材料", rarity)
            ),
            ForLook => (
                Registry.Player.Pets.InSlots.Take(PetRules.BattleSlots).OfType<CollectObj>(),
                "无上阵宠物"
            ),
            _ => ([], ""),
        };
        _picker.Offer(pets, ref Registry.ChosenPetOfPicker, showPetInfo);

        // Leaves out pets already chosen, so that one pet can't fill two places. Nulls among the
        // chosen, which mark empty places, match no pet.
        IEnumerable<CollectObj> Spare(IEnumerable<CollectObj?> chosen) =>
            PetGrowth.Spare(materialRarity).Where(pet => !chosen.Contains(pet));
    }

    public void showPetInfo(CollectObj pet)
    {
        petInfoStand.Show(pet);
        petInfoLabel.Text = pet.Record.desc;
        // The caption on the next line is taken from this state, so the order matters.
        petInfoBtn.Refuses = IsKept(pet);
        petInfoBtn.Text = LangUtil.getStr(petInfoBtn.Refuses ? "已锁定" : "选择");
    }

    /// <summary>A new look doesn't use the pet up, so it ignores the lock.</summary>
    private bool IsKept(CollectObj pet) => pet.IsLocked && pet_list_type != ForLook;

    public void petInfoBtnClick(SceneObject? btn)
    {
        // Without a chosen cell, as in an empty list, a click does nothing.
        if (Registry.ChosenPetOfPicker?.Item is not { } pet)
            return;
        // A locked pet is answered with a message and the window stays open, so that another can
        // be picked.
        if (IsKept(pet))
        {
            Announce.Toast(LockedPet);
            return;
        }
        if (pet_list_type == ForLook)
            updatePetChangeInfo(pet);
        else if (pet_list_type == ForStars)
            OfferForStar(pet);
        else
            update_m_for_pet_break(pet);
        petListCloseClick();
    }

    public void petListCloseClick(SceneObject? btn = null)
    {
        // Forgets the chosen cell only when the door really closes, so a later click can't use a
        // pet from an earlier list.
        if (PickerDoor.Close(btn))
            _picker.Clear(ref Registry.ChosenPetOfPicker);
    }

    private void WirePicker()
    {
        // Must run before openPetList, which offers its pets through _picker.
        _picker = new(
            new(petPickerPb, petPickerGrid, uiPetItemJsList)
            {
                Empty = petListNothing,
                Filler = petRoom,
                MostRowsAboveFiller = Picker.MostCellsAboveFiller,
            },
            petInfoStand,
            petInfoBtn.Object
        );
        petListCloseBtn.OnClick(petListCloseClick);
        petInfoBtn.OnClick(petInfoBtnClick);
    }
}
