namespace EmberWilds;

/// <summary>The thing that a window is about, large and with its name: the parts ItemStand and PetStand.</summary>
public sealed class Stand : Component
{
    public Image frame,
        icon,
        glow,
        burst;
    public UI_Loop_Anim shine;
    public Label title;

    /// <summary>A pet stands here alive, and its slot is only a badge.</summary>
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

    /// <summary>It shines in the colour that its breaks have earned.</summary>
    public void ShowHalo(BreakRecord record)
    {
        glow.Tint = Util.getColorByEqBreakStep(record.curLevel);
        ItemSlot.Ring(shine, Util.RarityOfStep(record.curLevel));
    }

    /// <summary>What was paid flies into it. Call it while the pictures still show that.</summary>
    public void Absorb(params IEnumerable<Image> paid)
    {
        Cheer.Absorb(paid, Subject, burst);
        figure?.Act("action1"); // a little trick, each has its own
    }
}
