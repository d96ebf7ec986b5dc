/*
 * Presents one item with its frame, icon, title and glow, and with a moving figure where the
 * window is about pets. Show fills everything by the item's rarity; ShowHalo then recolours glow
 * and shine by the breakthrough level, so it has to come after Show.
 */
namespace EmberWilds;

public sealed class Stand : Component
{
    public Image frame,
        icon,
        glow,
        burst;
    public UI_Loop_Anim shine;
    public Label title;

    /// <summary>Null where the window isn't about pets.</summary>
    public Puppet? figure;

    /// <summary>
    /// Paid pictures fly to the pet's figure if there is one, otherwise to the item's frame.
    /// </summary>
    private Widget Subject => (Widget?)figure ?? frame;

    public void Show(CollectObj item, string afterName = "")
    {
        int rarity = item.Record.rarity;
        ItemSlot.Show(frame, icon, item);
        ItemSlot.Shine(shine, item);
        ItemSlot.Write(title, item.ShownName + afterName, rarity);
        glow.Tint = Util.getColor32ByRarity(rarity);
        figure?.Kind = Doll.PetFigure(item.Record);
    }

    public void ShowHalo(BreakRecord record)
    {
        glow.Tint = Util.getColorByEqBreakStep(record.curLevel);
        ItemSlot.Ring(shine, Util.RarityOfStep(record.curLevel));
    }

    /// <summary>Call this while the pictures of what was paid are still shown.</summary>
    public void Absorb(params IEnumerable<Image> paid)
    {
        Cheer.Absorb(paid, Subject, burst);
        figure?.Act("action1");
    }
}
