namespace EmberWilds;

public sealed class GadgetBay : Component
{
    public WornSlot slot;
    public Label title,
        effect;

    public Button fitKey;
    public Button raiseKey;

    /// <summary>The picture of a chest, shown in place of the two buttons while both are hidden.</summary>
    public Image chest;

    public SceneObject light;

    /// <param name="isFitting">Whether the player is choosing a slot for an item from the bag.</param>
    public void Show(Gadgets rules, CollectObj gadget, bool isFitting, bool hasDot)
    {
        slot.Show(gadget, rules.BreakRingRarity(gadget), rules.CornerText(gadget));
        slot.alert.Active = hasDot;
        ItemSlot.Name(title, gadget, rules.StepOf(gadget));
        effect.Text = rules.LevelOf(gadget).desc1;
        fitKey.Text = LangUtil.getStr("更换");
        ShowKeys(fits: isFitting, raises: !isFitting);
        light.Active = true;
    }

    /// <param name="lockedUntil">The level that opens the slot; null when it is open.</param>
    public void Empty(bool isFitting, int? lockedUntil)
    {
        bool isOpen = lockedUntil == null;
        slot.Empty(isLocked: !isOpen);
        slot.alert.Active = isOpen && isFitting;
        ItemSlot.Write(title, isOpen ? "" : lockedUntil + LangUtil.getStr("级解锁"), Rarity.Green);
        effect.Text = isOpen && !isFitting ? LangUtil.getStr("空位。在背包里选一件，就能装上。") : "";
        fitKey.Text = LangUtil.getStr("安装");
        chest.Art = isOpen ? "stores#toolchest_open" : "stores#toolchest";
        ShowKeys(fits: isFitting && isOpen, raises: false);
        light.Active = false;
    }

    /// <param name="reason">Why the chosen item can't be put into this slot; null when it can.</param>
    public void Refuse(string? reason)
    {
        fitKey.Refuses = reason != null;
        if (reason != null && fitKey.Object.Active)
            effect.Text = reason;
    }

    private void ShowKeys(bool fits, bool raises)
    {
        (fitKey.Object.Active, raiseKey.Object.Active) = (fits, raises);
        chest.Object.Active = !fits && !raises;
    }
}
