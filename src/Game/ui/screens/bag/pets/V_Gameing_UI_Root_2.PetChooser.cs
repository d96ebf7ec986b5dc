/*
 * Puts the pet on the item card into one of the pet slots. openPetChoose draws each slot with its
 * holder or the reason for a refusal, and petChooseClick asks PetRules again before it fills the
 * slot. Both take the pet from Registry.ItemOnCard, so it must still be on the card when a slot is
 * clicked.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_2
{
    public SceneObject petChooseMain,
        petChooseCloseBtn,
        petChooseVeil;
    public Puppet petChooseFigure;
    public Label petChooseName;

    [Count(PetRules.Slots)]
    public Button[] petChooseBtnArr;

    /// <summary>Lit on the slots to which the pet may go.</summary>
    [Count(PetRules.Slots)]
    public SceneObject[] petChooseAddArr;

    [Count(PetRules.Slots)]
    public SceneObject[] petChooseLockArr;

    [Count(PetRules.Slots)]
    public Puppet[] petChooseHolders;

    /// <summary>The name of the pet in the slot, or why the new pet can't go there.</summary>
    [Count(PetRules.Slots)]
    public Label[] petChooseNotes;

    public void openPetChoose()
    {
        var pet = Registry.ItemOnCard!;
        petChooseMain.Active = true;
        petChooseFigure.Kind = Doll.PetFigure(pet.Record);
        ItemSlot.Name(petChooseName, pet);
        bool hasFreeSlot = false;
        foreach (var (slot, holder) in DeployedPets.Index())
        {
            int level = Registry.Player.curLevel;
            string? refusal = PetRules.Refusal(pet, slot, DeployedPets, level)?.Text;
            petChooseBtnArr[slot].Refuses = refusal != null;
            bool isFree = refusal == null && holder == null;
            // With slot 0 held and slots 1 and 2 free for this pet, only slot 1 gets Enter,
            // because hasFreeSlot is raised after this test.
            petChooseBtnArr[slot].Keys = isFree && !hasFreeSlot ? [Key.Enter] : []; // the first free slot
            hasFreeSlot |= isFree;
            petChooseAddArr[slot].Active = refusal == null;
            petChooseLockArr[slot].Active = !PetRules.IsOpen(slot, level);
            petChooseHolders[slot].Kind = holder == null ? "" : Doll.PetFigure(holder.Record);
            // The refusal comes first, so a held slot that the pet can't enter shows the reason
            // and not the holder's name.
            petChooseNotes[slot].Text = refusal ?? holder?.ShownName ?? LangUtil.getStr("未上阵");
        }
    }

    /// <param name="slotFromOne">1 is the first slot.</param>
    public void petChooseClick(int slotFromOne)
    {
        int slot = slotFromOne - 1;
        if (Registry.ItemOnCard is not { Record.type: ItemKind.Pet, IsWorn: false } pet)
            return;
        if (slot == 0)
            Registry.Hud.guide_for_pet_eq_1.Active = false;
        // The positional pattern doesn't match null, so the body runs only when there is a
        // refusal.
        if (PetRules.Refusal(pet, slot, DeployedPets, Registry.Player.curLevel) is var (refusal, seconds))
        {
            Announce.Toast(refusal, seconds);
            return;
        }
        Registry.Player.Pets.PutIntoSlot(pet, slot);
        Hub.Here?.UpdateOwnPets();
        Registry.Hud.closeItemInfo();
        Announce.Toast(slot < PetRules.BattleSlots ? "上阵成功！" : "助战成功！");
        // This moves the choice to the pet in the first slot, or else to the first spare one, so
        // the flash below is what points out the slot just filled.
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
