/*
 * Draws a merge on screen: the pieces in their slots, the expected result and one of four states.
 * Bind has to run first, because it creates the MaterialSlots through which Lay, LayBySlot and
 * Clear work. Those slots write into the same list that Held exposes. Afterwards Show or
 * ShowUnknown presents the result, and Succeed plays the ending and empties the slots.
 */
namespace EmberWilds;

/// <summary>The slots of a merge, its result and the text about it: the parts MergeSlot, MergeResult and MergeSheet.</summary>
public sealed class MergeBench : Component
{
    [Count(Feed.Slots)]
    public Image[] rarity_arr,
        icon_arr;

    [Count(Feed.Slots)]
    public Label[] name_arr,
        count_arr;

    [Count(Feed.Slots)]
    public SceneObject[] remove_arr;

    [Count(Feed.Slots)]
    public SceneObject[] add_arr;

    [Count(Feed.Slots)]
    public SceneObject[] light_arr;

    public Image over_rarity,
        over_icon,
        glow,
        burst;
    public UI_Loop_Anim over_shine;
    public SceneObject over_wenhao,
        waiting,
        sure,
        uncertain,
        made;
    public Label over_name,
        over_count;

    public Label over_note;

    [Count(2)]
    public Label[] over_desc;

    /// <summary>
    /// Spreading no pieces gives one null for each slot. MaterialSlots keeps this very list, so
    /// change its entries and never its length.
    /// </summary>
    private readonly List<CollectObj?> _held = Merge.Spread([]);
    private MaterialSlots _slots;
    /// <summary>
    /// How many of each piece the merge takes; shown in the corner of each filled slot.
    /// </summary>
    private int _each = 1;

    public IReadOnlyList<CollectObj?> Held => _held;

    /// <summary>
    /// Built anew on each use, which is harmless because it only refers to the bench's own widgets.
    /// </summary>
    private MergeResult Result => new(over_rarity, over_icon, over_wenhao, over_name) { Shine = over_shine };

    /// <summary>
    /// Sets what happens when a slot or its remove button is tapped. Both methods get the slot's index, from 0.
    /// </summary>
    public void Bind(Action<int> tap, Action<int> remove)
    {
        _slots = new(_held, rarity_arr, icon_arr)
        {
            Names = name_arr,
            Counts = count_arr,
            RemoveKeys = remove_arr,
            PlusMarks = add_arr,
            Lights = light_arr,
            Corner = _ => ItemSlot.Times(_each),
        };
        _slots.Bind(tap, remove);
    }

    public void Clear()
    {
        // Also sets the number per slot back to 1.
        Lay([]);
        Result.Clear();
        Tell(waiting, Rarity.White, ("", ""));
    }

    public void Lay(IReadOnlyList<CollectObj> pieces, int each = 1)
    {
        // Must come before laying, because the slots read this field when they draw their corner
        // text.
        _each = each;
        LayBySlot(Merge.Spread(pieces));
    }

    /// <summary>Lays each piece into the slot with the same index.</summary>
    public void LayBySlot(IReadOnlyList<CollectObj?> pieces)
    {
        // The first filled slot decides which slots are offered; with all empty, white offers all
        // of them.
        int rarity = pieces.FirstOrDefault(piece => piece != null)?.Record.rarity ?? Rarity.White;
        for (int i = 0; i < _held.Count; i++)
        {
            _slots.Offer(i, Merge.Uses(i, rarity));
            // An unchanged piece is only redrawn, since its corner number may differ, so the gain
            // motion plays for new pieces alone. The list needs an entry for each slot.
            if (_held[i] == pieces[i])
                _slots.ShowSlot(i);
            else
                _slots.Put(i, pieces[i]);
        }
    }

    public void Show(CollectObj result, (string, string) effects)
    {
        Result.Show(result);
        // Tell blanks the count and the note, so both are written after it.
        Tell(sure, result.Record.rarity, effects);
        over_count.Text = ItemSlot.Times(result.count);
        over_note.Text = ItemSlot.Description(result.Record);
    }

    public void ShowUnknown(int rarity, string noun, (string, string) effects)
    {
        Result.ShowUnknown(rarity, Util.QualityName(rarity) + noun);
        // Leaves count and note blank, as the exact item isn't settled yet.
        Tell(uncertain, rarity, effects);
    }

    public void Succeed()
    {
        Audio_Util.Play("ui_talent_level_up");
        // Has to run before Lay, which hides the icons that are being absorbed.
        Cheer.Absorb(icon_arr, over_rarity, burst);
        Cheer.Bounce(over_icon);
        Lay([]);
        // Switches the state alone, without Tell, so the result's count, note and effects stay
        // readable.
        ShowState(made);
    }

    private void Tell(SceneObject state, int rarity, (string First, string Second) effects)
    {
        ShowState(state);
        glow.Tint = Util.getColor32ByRarity(rarity);
        glow.Object.Active = state != waiting;
        over_count.Text = over_note.Text = "";
        (over_desc[0].Text, over_desc[1].Text) = effects;
        // Hides the whole row of an empty effect: ("A", "") leaves just the first row visible.
        foreach (var line in over_desc)
            line.Object.Parent!.Active = line.Text != "";
    }

    /// <summary>
    /// Exactly one of the four marks is active afterwards, provided the state is one of them.
    /// </summary>
    private void ShowState(SceneObject state)
    {
        foreach (var one in (ReadOnlySpan<SceneObject>)[waiting, sure, uncertain, made])
            one.Active = one == state;
    }
}
