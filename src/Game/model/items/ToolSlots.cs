/*
 * Loads, swaps and takes off the items worn in a fixed row of slots, and leaves the marking, the
 * refresh and the save key to subclasses. Wear and TakeOff first change the marks and the slot,
 * then call Changed, which refreshes the slot, recomputes the player's stats and saves.
 */
namespace EmberWilds;

/// <summary>Slots for worn body tools or kits. Only one of each type can be worn.</summary>
public abstract class ToolSlots
{
    protected CollectObj?[] Slots { get; }

    protected ToolSlots(int kind, int count, string[] saved)
    {
        var bag = Registry.Player.Bag.Items;
        Slots = new CollectObj?[count];
        for (int i = 0; i < count; i++)
        {
            Slots[i] = SlotText.Find(bag, kind, saved, i);
            // Mark is called here before the body of a subclass's constructor has run, so an
            // override can't rely on fields set there.
            if (Slots[i] is { } tool)
                Mark(tool, isWorn: true);
        }
    }

    protected abstract string SaveKey { get; }

    public abstract string ClashText { get; }

    protected abstract void Mark(CollectObj tool, bool isWorn);

    protected abstract void Refresh(int slot);

    /// <summary>Returns the item of the same type in another slot; null if there is none.</summary>
    public CollectObj? Rival(CollectObj item, int slot) =>
        Slots.Where((worn, i) => i != slot && worn?.Record.subType == item.Record.subType).FirstOrDefault();

    /// <param name="cell">The cell in the bag in which the player has chosen the item.</param>
    protected bool Wear(CollectObj item, int slot, UI_BagItem? cell)
    {
        if (slot < 0 || slot >= Slots.Length)
            return false;
        // Rival leaves out the target slot, so an item may replace one of its own type there but
        // not clash with another slot.
        if (Rival(item, slot) != null)
        {
            Announce.To(() => Registry.Hud?.showErrTxt(LangUtil.getStr(ClashText), seconds: 3));
            return false;
        }
        var outgoing = Slots[slot];
        if (outgoing != null)
            Mark(outgoing, isWorn: false);
        Slots[slot] = item;
        Mark(item, isWorn: true);
        Changed(slot);
        if (outgoing != null)
            Announce.To(() => Registry.Hud?.ShowReplaced(outgoing, cell));
        return true;
    }

    protected void TakeOff(CollectObj item, string news)
    {
        // IndexOf gives -1 for an item that isn't worn, and nothing happens then.
        int slot = Array.IndexOf(Slots, item);
        if (slot < 0)
            return;
        var hud = Registry.Hud;
        Mark(item, isWorn: false);
        Announce.To(() => hud?.ShowBagChange(item, goesToFrontOfBag: true));
        Slots[slot] = null;
        Changed(slot);
        Announce.To(() => hud?.updatePlayerInfo());
        Announce.To(() => hud?.showAlertTxt(LangUtil.getStr(news)));
    }

    /// <summary>
    /// The slot must already hold its new content, or null, because the save reads Slots.
    /// </summary>
    private void Changed(int slot)
    {
        Refresh(slot);
        Registry.Player.ComputeBonusesAndStats();
        saveToLocal();
    }

    public void saveToLocal() => SaveUtil.WriteRecord(SaveKey, string.Join('|', Slots.Select(SlotText.Of)));
}
