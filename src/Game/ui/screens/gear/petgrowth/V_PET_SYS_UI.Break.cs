/*
 * Raises a deployed pet's slot step by step up its breakthrough ladder. openBreakPet takes the pet
 * from the item card, and updateBreakOver then redraws the window with one empty place for each
 * pet that the demand asks for. A tap on a place opens the picker, which hands its choice back
 * through update_m_for_pet_break; the key pays and climbs through ClimbStep.
 * Registry.PetBreakMaterials keeps its length all the while, with null in the places not yet
 * filled.
 */
namespace EmberWilds;

public partial class V_PET_SYS_UI
{
    public SceneObject Pet_break_main;

    public SceneObject Pet_break_close_btn,
        Pet_break_help_btn;

    public Stand Pet_break_stand;
    public BreakSheet Pet_break_sheet;
    public Offerings Pet_break_offerings;

    /// <summary>
    /// The place, from 0, for the pet that the player chooses from the list; -1 before he has tapped a place.
    /// </summary>
    public int cur_click_idx = -1;

    /// <summary>
    /// Looked up anew through _pet at each read, so _pet must stand in a slot: the index of a pet
    /// that isn't deployed is negative.
    /// </summary>
    private PetBreakObj curPetBreakObj => Registry.Player.Pets.SlotBreaks[Slot];
    private Demand BreakDemand => PetGrowth.ForBreak(curPetBreakObj);

    public void openBreakPet()
    {
        if (!OpenForShownPet(Pet_break_main))
            return;
        updateBreakOver();
        Registry.Hud.SupplyPackWindow.ShowKeysToIt(V_Pack_Sell_UI.PetBreakPacks);
        Registry.Hud.WeekCardWindow.ShowKeysToIt();
        Audio_Util.Play("ui_open_achieve");
    }

    public void updateBreakOver()
    {
        var record = curPetBreakObj;
        // Each redraw drops the pets chosen so far, because the next step may ask for another
        // number of them.
        Registry.PetBreakMaterials = Feed.EmptySlots(BreakDemand.Count);
        Pet_break_stand.Show(_pet);
        Pet_break_stand.ShowHalo(record);
        Pet_break_sheet.Show(BreakLadder.Pets, _pet, record);
        // The condition reads Registry.PetBreakMaterials when it runs, so pets added after this
        // redraw count without setting it again.
        Pet_break_sheet.key.RefusesWhile(() =>
            !BreakLadder.Pets.CanPay(record) || !BreakDemand.IsMetBy(Registry.PetBreakMaterials)
        );
        Pet_break_sheet.keyDot.Active =
            !record.isMaxLevel && !record.NeedsBreak && BreakLadder.Pets.CanPay(record);
        Pet_break_offerings.Show(BreakDemand, Registry.PetBreakMaterials);
    }

    /// <param name="offering">The place of the pet that is to be given up, from 0.</param>
    public void pet_break_m_add_click(int offering)
    {
        cur_click_idx = offering;
        openPetList(ForBreak, BreakDemand.Rarity);
    }

    public void update_m_for_pet_break(CollectObj pet)
    {
        // Needs cur_click_idx from a tap on a place before; its first value, -1, is no valid
        // index.
        Registry.PetBreakMaterials[cur_click_idx] = pet;
        Pet_break_offerings.Show(BreakDemand, Registry.PetBreakMaterials);
    }

    public void Pet_break_btn_click(SceneObject? btn)
    {
        Registry.Hud.EndPetBreakGuide();
        Audio_Util.Play("ui_click");
        if (curPetBreakObj.isMaxLevel)
            return;
        bool canPay = BreakLadder.Pets.CanPay(curPetBreakObj);
        // The first empty place, or -1 when none is left or no pets are asked for. With one of
        // three places filled it is 1, and the picker opens for the second place.
        int unfilled = Registry.PetBreakMaterials.IndexOf(null);
        if (canPay && unfilled < 0)
        {
            SaveUtil.AllOrNothing(ClimbStep);
            return;
        }
        BreakLadder.Pets.TellLack(curPetBreakObj);
        if (canPay)
            pet_break_m_add_click(unfilled);
    }

    public void Pet_break_close_btn_click(SceneObject? btn) => CloseOverPets(Pet_break_main);

    public void Pet_break_help_btn_click(SceneObject? btn) => Explain(HelpTopic.PetBreak);

    private void ClimbStep()
    {
        // A step that asks for no pets leaves this list empty and skips GiveUp, whose refusal
        // would otherwise stop the climb.
        List<CollectObj> pets = [.. Registry.PetBreakMaterials.OfType<CollectObj>()];
        if (pets.Count > 0 && !GiveUp(pets))
            return;
        BreakLadder.Pets.Climb(curPetBreakObj);
        // Comes before the redraw, while the sheet and the offerings still show what was paid.
        Pet_break_stand.Absorb([Pet_break_sheet.cost.icon, .. Pet_break_offerings.icons]);
        updateBreakOver();
        // No experience after the climb is taken as a breakthrough, and only then are the lists
        // built anew.
        bool hasJustBroken = curPetBreakObj.curExp == 0;
        ShowGrownPet(listsAnew: hasJustBroken);
    }

    private void WireBreak()
    {
        Pet_break_offerings.frames.OnClickAt(pet_break_m_add_click);
        Pet_break_sheet.key.OnClick(Pet_break_btn_click);
        Pet_break_close_btn.OnClick(Pet_break_close_btn_click);
        ClosesOnBack.Bind(Pet_break_main, Pet_break_close_btn_click);
        Pet_break_help_btn.OnClick(Pet_break_help_btn_click);
    }
}
