/*
 * Puts the chosen item into the slot the player picked, and marks the slots that would clash with
 * it. After a successful fit, the chooser is opened again in viewing mode, which redraws its bays
 * and lets taps show details.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    /// <param name="slot">From 0.</param>
    private void FitChosenKit(int slot)
    {
        // The slot is stored first because useThisItem takes no slot number.
        Registry.KitSlotToFill = slot;
        if (Registry.ChosenCell?.useThisItem() == true)
            openChooseAddKit(ViewSlots);
    }

    /// <param name="slot">From 0.</param>
    private void FitChosenTool(int slot)
    {
        Registry.BodyToolSlotToFill = slot;
        // With no chosen cell the comparison is false, so the chooser keeps its mode.
        if (Registry.ChosenCell?.useThisItem() == true)
            openChooseAddBodyTool(ViewSlots);
    }

    /// <summary>Turns off the slots that the chosen item can't go into.</summary>
    private static void TurnOffWhatClashes(GadgetBay[] bays, ToolSlots slots)
    {
        foreach (var (slot, bay) in bays.Index())
            bay.Refuse(
                Registry.ItemOnCard is { } chosen && slots.Rival(chosen, slot) is { } rival
                    ? LangUtil.getStr("要装的和{0}同类，只能换掉它", rival.ShownName)
                    : null
            );
    }
}
