namespace EmberWilds;

/// <summary>The item that a window is about, large and with its name: the parts ItemStand and PetStand.</summary>
public sealed class Stand : Component
{
    public Image frame,
        icon,
        glow,
        burst;
    public UI_Loop_Anim shine;
    public Label title;

    /// <summary>
    /// The moving figure of a pet; null where the window is about other items. Beside it, the item's frame is only a
    /// small badge.
    /// </summary>
    public Puppet? figure;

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

    /// <summary>Lets the item shine in the colour that its breakthroughs have earned.</summary>
    public void ShowHalo(BreakRecord record)
    {
        glow.Tint = Util.getColorByEqBreakStep(record.curLevel);
        ItemSlot.Ring(shine, Util.RarityOfStep(record.curLevel));
    }

    /// <summary>Lets the pictures of what was paid fly into the item. Call it while they are still shown.</summary>
    public void Absorb(params IEnumerable<Image> paid)
    {
        Cheer.Absorb(paid, Subject, burst);
        figure?.Act("action1"); // each pet has a little trick of its own
    }
}
