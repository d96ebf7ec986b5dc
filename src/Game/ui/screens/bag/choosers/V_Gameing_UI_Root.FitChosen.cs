namespace EmberWilds;

// Fits the chosen kit or tool, and turns off the slots that don't take it
public partial class V_Gameing_UI_Root
{
    private void FitChosenKit(int slot)
    {
        Registry.KitSlotToFill = slot;
        if (Registry.ChosenCell?.useThisItem() == true)
            openChooseAddKit(ViewSlots);
    }

    private void FitChosenTool(int slot)
    {
        Registry.BodyToolSlotToFill = slot;
        if (Registry.ChosenCell?.useThisItem() == true)
            openChooseAddBodyTool(ViewSlots);
    }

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
