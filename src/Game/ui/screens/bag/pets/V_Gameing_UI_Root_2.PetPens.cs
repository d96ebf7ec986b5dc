/*
 * Draws the pet slots and answers clicks on them. A click on a locked slot tells when it opens, on
 * an empty one suggests a spare pet, and on a filled one shows the pet's card. MayGoTo puts the
 * question of which pet fits to PetRules, both for that suggestion and for the alerts on empty
 * slots.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_2
{
    [Count(PetRules.Slots)]
    public PetPen[] petPens;

    /// <param name="slotFromOne">1 is the first slot.</param>
    public void petRarityClick(int slotFromOne)
    {
        int slot = slotFromOne - 1;
        // While pets are picked for a merge, slots don't respond, not even to the call from
        // updatePetList.
        if (IsPickingPet)
            return;
        if (!PetRules.IsOpen(slot, Registry.Player.curLevel))
            Announce.Toast(PetRules.OpensAt(slot), seconds: 1);
        else if (DeployedPets[slot] is not { } pet)
        {
            Announce.Toast("未上阵", seconds: 1);
            if (uiPetItemJsList.Find(cell => MayGoTo(slot, cell.Item)) is { } spare)
                ShowSparePet(spare);
        }
        else
        {
            Registry.ChosenPet?.hideChooseBg();
            ShowPetCard(pet, slot);
            petPens[slot].figure.Act("attack");
        }
    }

    public void hideOrFightChooseShine()
    {
        foreach (var pen in petPens)
            pen.chosen.Active = false;
    }

    private void ShowPetPens()
    {
        var player = Registry.Player;
        // Taken from the bag and not from the cells, because updatePetList calls this before it
        // fills them.
        var spare = player.Bag.Items.FindAll(HasPetCell);
        foreach (var (slot, pen) in petPens.Index())
        {
            if (DeployedPets[slot] is { } pet)
                pen.Show(pet, player.Pets, Registry.CallsToRaisePets);
            else
                pen.Empty(
                    PetRules.IsOpen(slot, player.curLevel) ? null : PetRules.OpensAt(slot),
                    spare.Exists(pet => MayGoTo(slot, pet))
                );
        }
    }

    private bool MayGoTo(int slot, CollectObj pet) =>
        PetRules.Refusal(pet, slot, DeployedPets, Registry.Player.curLevel) == null;
}
