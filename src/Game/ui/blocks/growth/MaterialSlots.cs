namespace EmberWilds;

/// <summary>
/// The slots into which the player puts the materials for a level-up, a merge or a new star: copies of the part
/// MaterialSlot.
/// </summary>
/// <remarks>Nothing leaves the bag before <see cref="Spend"/>. From a stack, only a portion is put here, as a stack of
/// its own. Any other item is put here itself.</remarks>
/// <param name="held">The window's own list, with one entry for each slot.</param>
public sealed class MaterialSlots(List<CollectObj?> held, Image[] frames, Image[] icons)
{
    public Label[]? Names { get; init; }
    public Label[]? Counts { get; init; }
    public SceneObject[]? RemoveKeys { get; init; }
    public SceneObject[]? PlusMarks { get; init; }

    /// <summary>Whether empty slots show a plus mark. This is off while more material would be useless.</summary>
    public bool Invite
    {
        get;
        set
        {
            field = value;
            for (int i = 0; i < held.Count; i++)
                ShowPlusMark(i);
        }
    } = true;

    /// <summary>The lights in the window's picture, each of which glows while its slot is filled.</summary>
    public SceneObject[]? Lights { get; init; }

    /// <summary>Returns the text in a slot's corner.</summary>
    public Func<CollectObj, string> Corner { get; init; } = material => ItemSlot.Times(material.count);

    /// <summary>Returns the text below a slot.</summary>
    public Func<CollectObj, string> Caption { get; init; } = material => material.ShownName;

    public IEnumerable<CollectObj> Filled => held.OfType<CollectObj>();

    public bool IsFree(int slot) => held[slot] == null;

    /// <summary>Sets what a tap on a slot and on its remove button calls. Both get the slot's index, from 0.</summary>
    public void Bind(Action<int>? tap, Action<int> remove)
    {
        for (int i = 0; i < frames.Length; i++)
        {
            int index = i;
            if (tap != null)
                frames[i].OnClick(_ => tap(index));
            frames[i].Object.Find<Button>()?.Touchable = tap != null;
            RemoveKeys?[i].OnClick(_ => remove(index));
        }
    }

    public void Put(int slot, CollectObj? material)
    {
        held[slot] = material;
        ShowSlot(slot);
        if (material != null)
            icons[slot].World.Interface.Motions.ShowGain(icons[slot]);
    }

    /// <summary>Fills the slots from the first on, and empties the rest.</summary>
    public void Fill(IReadOnlyList<CollectObj?> materials)
    {
        for (int i = 0; i < held.Count; i++)
            Put(i, materials.ElementAtOrDefault(i));
    }

    public void Clear() => Fill([]);

    /// <summary>Shows or hides a slot. A merge of three uses only the middle ones.</summary>
    public void Offer(int slot, bool isOffered) => frames[slot].Object.Parent!.Active = isOffered;

    public void ShowSlot(int slot)
    {
        var material = held[slot];
        ShowPlusMark(slot);
        RemoveKeys?[slot].Active = material != null;
        Lights?[slot].Active = material != null;
        Counts?[slot].Text = material == null ? "" : Corner(material);
        if (material == null)
            ItemSlot.Empty(frames[slot], icons[slot], Names?[slot]);
        else
            ItemSlot.Show(frames[slot], icons[slot], material);
        if (material != null && Names != null)
            ItemSlot.Write(Names[slot], Caption(material), material.Record.rarity);
    }

    /// <summary>
    /// Takes all materials from the bag, lets their pictures fly into the target, and empties the slots.
    /// Nothing is taken when any material is gone or locked.
    /// </summary>
    /// <returns>False when nothing was taken.</returns>
    public bool Spend(Widget target, Widget? burst = null)
    {
        if (!Feed.Take([.. Filled]))
            return false;
        Cheer.Absorb(icons, target, burst);
        Clear();
        return true;
    }

    private void ShowPlusMark(int slot) => PlusMarks?[slot].Active = Invite && IsFree(slot);
}
