namespace EmberWilds;

// Choosing the slot for the pet whose card is open
public partial class V_Gameing_UI_Root_2
{
    public SceneObject petChooseMain,
        petChooseCloseBtn,
        petChooseVeil;
    public Puppet petChooseFigure;
    public Label petChooseName;

    [Count(PetRules.Slots)]
    public Button[] petChooseBtnArr;

    [Count(PetRules.Slots)]
    public SceneObject[] petChooseAddArr,
        petChooseLockArr;

    /// <summary>Who would have to make room, or what opens the slot.</summary>
    [Count(PetRules.Slots)]
    public Puppet[] petChooseHolders;

    [Count(PetRules.Slots)]
    public Label[] petChooseNotes;

    public void openPetChoose()
    {
        var pet = Registry.ItemOnCard!;
        petChooseMain.Active = true;
        petChooseFigure.Kind = Doll.PetFigure(pet.Record);
        ItemSlot.Name(petChooseName, pet);
        foreach (var (slot, holder) in DeployedPets.Index())
        {
            bool isOpen = PetRules.IsOpen(slot, Registry.Player!.curLevel);
            petChooseAddArr[slot].Active = MayGoTo(slot, pet);
            petChooseLockArr[slot].Active = !isOpen;
            petChooseHolders[slot].Kind = holder == null ? "" : Doll.PetFigure(holder.Record);
            petChooseNotes[slot].Text = isOpen
                ? holder?.ShownName ?? LangUtil.getStr("未上阵")
                : PetRules.OpensAt(slot);
        }
    }

    /// <param name="slotFromOne">1 is the first slot.</param>
    public void petChooseClick(int slotFromOne)
    {
        int slot = slotFromOne - 1;
        if (Registry.ItemOnCard is not { Record.type: ItemKind.Pet, IsWorn: false } pet)
            return;
        if (slot == 0)
            Registry.Hud!.guide_for_pet_eq_1.Active = false;
        if (PetRules.Refusal(pet, slot, DeployedPets, Registry.Player!.curLevel) is var (refusal, seconds))
        {
            Announce.Toast(refusal, seconds);
            return;
        }
        Registry.Player.Pets.changeOnePet(pet, slot);
        Hub.Here?.UpdateOwnPets();
        Registry.Hud!.closeItemInfo();
        Announce.Toast(slot < PetRules.BattleSlots ? "上阵成功！" : "助战成功！");
        updatePetList(choosesFirst: true, listsAnew: true);
        petChooseCloseBtnClick();
        Cheer.Flash(petPens[slot].figure);
    }

    public void petChooseCloseBtnClick(SceneObject? btn = null) => petChooseMain.Active = false;

    private void WirePetChooser()
    {
        petChooseBtnArr.OnClickAt(slot => petChooseClick(slot + 1));
        petChooseCloseBtn.OnClick(petChooseCloseBtnClick);
        ClosesOnBack.Bind(petChooseMain, petChooseCloseBtnClick);
        petChooseVeil.OnClick(petChooseCloseBtnClick);
    }
}
