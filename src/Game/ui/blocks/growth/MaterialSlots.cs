namespace EmberWilds;

/// <summary>The slots into which the player puts materials.</summary>
/// <remarks>Nothing leaves the bag before <see cref="Spend"/>.</remarks>
/// <param name="held">The window's own list, with one entry for each slot.</param>
public sealed class MaterialSlots(List<CollectObj?> held, Image[] frames, Image[] icons)
{
    public Label[]? Names { get; init; }
    public Label[]? Counts { get; init; }
    public SceneObject[]? RemoveKeys { get; init; }
    public SceneObject[]? PlusMarks { get; init; }

    /// <summary>Whether the empty slots show a plus mark.</summary>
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

    public SceneObject[]? Lights { get; init; }

    public Func<CollectObj, string> Corner { get; init; } = material => ItemSlot.Times(material.count);

    public Func<CollectObj, string> Caption { get; init; } = material => material.ShownName;

    public IEnumerable<CollectObj> Filled => held.OfType<CollectObj>();

    public bool IsFree(int slot) => held[slot] == null;

    /// <summary>
    /// Sets what happens when a slot or its remove button is tapped. Both methods get the slot's index, from 0.
    /// </summary>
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

    public void Fill(IReadOnlyList<CollectObj?> materials)
    {
        for (int i = 0; i < held.Count; i++)
            Put(i, materials.ElementAtOrDefault(i));
    }

    public void Clear() => Fill([]);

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

    /// <summary>Takes the materials from the bag, or none of them when any is gone or locked.</summary>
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
