/*
 * Shows the level-up window and keeps it in step with the slots and the raised piece. A subclass
 * supplies Slots, Result and the door, and must have set the first two before the window opens.
 * ToggleLevelUp takes the piece from the item card, empties the slots and calls updateOver, which
 * any later change to the slots must call as well. updateOver lets the rules judge the piece,
 * works out how far the offered experience would carry it, and draws the outcome.
 */
namespace EmberWilds;

public abstract partial class MechGearPanel
{
    public MechStand level_up_stand;
    public Label level_up_cap_txt,
        level_up_advice_txt;
    public UI_Loop_Anim level_up_ring;

    [Count(Feed.Slots)]
    public SceneObject[] level_up_light_arr;

    /// <summary>Hidden once the materials are worth a level: then a comparison is shown.</summary>
    public SceneObject level_up_values;

    public ChangeRow[] level_up_value_arr;
    public ChangeRow[] level_up_change_arr;

    protected MaterialSlots Slots { get; set; }
    protected FeedResult Result { get; set; }
    protected abstract WindowDoor LevelUpDoor { get; }

    public int getCurGiveExp() => MechGear.Experience(Slots.Filled);

    /// <summary>
    /// Returns the row of the level that the piece would reach with this experience, without
    /// changing the piece.
    /// </summary>
    public GDEBodyToolRootData getCurCanUpToBase(int giveExp) => Rules.Climb(Raised, giveExp).Row;

    /// <param name="slot">Counted from 0.</param>
    public void fillOneLevelUpM(int slot) => Slots.ShowSlot(slot);

    /// <param name="slot">Counted from 0.</param>
    public void closeOneM(int slot)
    {
        // Null empties the slot; updateOver then takes its experience out of the preview.
        Slots.Put(slot, material: null);
        updateOver();
    }

    public void updateOver()
    {
        // The verdict steers the whole refresh: materials count, and slots invite, just when it is
        // Raises.
        var verdict = Rules.Judge(Raised);
        int level = Rules.LevelOf(Raised),
            offered = verdict == FeedVerdict.Raises ? getCurGiveExp() : 0;
        var reach = Rules.Climb(Raised, offered);
        // A piece at level 18 whose materials carry it to 21 gives a gain of 3. When nothing is
        // offered, or too little for a level, the gain is 0.
        int gain = reach.Row.level - level;
        ShowRaised();
        Slots.Invite = verdict == FeedVerdict.Raises;
        level_up_advice_txt.Text = verdict switch
        {
            FeedVerdict.AtTop => "已经升到最高级，\n剩下的材料留给别的吧。",
            FeedVerdict.NeedsBreak => "突破之后，才能再放材料。\n每次突破，等级上限提高20级。",
            _ => Rules.Words.Advice,
        };
        // Looked up just for a piece that could otherwise rise, so the messages for the top and
        // for a needed breakthrough aren't replaced by a reason to wait.
        string? mustWait = verdict == FeedVerdict.Raises ? Rules.ReasonToWait(Raised) : null;
        level_up_cap_txt.Text = mustWait ?? CapText(reach.Row.level);
        Result.Preview.Show(level, offered, reach, verdict, Rules.Words.Raise);
        // Stands after Show so that the refusal holds whatever Show has set on the key.
        if (mustWait != null)
            Result.Preview.Key.Refuses = true;
        if (verdict != FeedVerdict.Raises)
            Result.Preview.Gain.Text = "";
        // This and the next line are exact opposites: a gain of 1 or more shows the comparison,
        // and 0 shows the plain values.
        Result.Changes.Active = gain > 0;
        level_up_values.Active = gain <= 0;
        ChangeRow.Show(
            level_up_value_arr,
            [.. Rules.StatsOf(Raised).Select(stat => Rules.Change(Raised, stat, gainedLevels: 0))]
        );
        ShowChanges(gain);
    }

    /// <summary>
    /// Called on each refresh, even with a gain of 0, while the comparison is hidden.
    /// </summary>
    protected abstract void ShowChanges(int gainedLevels);

    protected abstract void ResetSlots();

    protected void ToggleLevelUp()
    {
        if (LevelUpDoor.Close() || !LevelUpDoor.Open())
            return;
        // Set on opening and kept after closing, since the breakthrough window works on the same
        // piece. An item must be on the card at this point.
        Raised = Registry.ItemOnCard!;
        // The portions and the slots are handed over as functions because both change while the
        // window is open: the portion size depends on the piece's level.
        Result.FillKey.RefusesUnlessItFills(
            () => PortionsNow,
            () => Slots.Filled,
            nothing: "没有可放的材料",
            WhyNothingIsFed
        );
        // Must precede updateOver; otherwise materials left from the previous piece would count
        // towards this one.
        ResetSlots();
        updateOver();
        Registry.Hud.SupplyPackWindow.ShowKeysToIt(SupplyPacks);
        Registry.Hud.WeekCardWindow.ShowKeysToIt();
    }

    private void ShowRaised()
    {
        int step = Rules.StepOf(Raised);
        ItemSlot.Show(Result.Frame, Result.Icon, Raised);
        Result.Icon.Art = Rules.Picture(Raised, step);
        ItemSlot.Name(Result.Name, Raised, step);
        ItemSlot.Ring(level_up_ring, Util.RarityOfStep(step));
        level_up_stand.Show(Raised, step);
    }

    /// <summary>Names the level at which level-ups stop, until the next breakthrough or for good.</summary>
    private string CapText(int reached)
    {
        // The cap belongs to the present step, the highest level to the rarity. They are equal
        // once no breakthrough can lift the cap further.
        int cap = MechGear.CapOf(Rules.StepOf(Raised)),
            highest = Rules.HighestLevel(Raised.Record.rarity);
        bool isLeap = reached > Rules.LevelOf(Raised);
        // The order matters, as a climb past the highest level also passes a cap equal to it. With
        // cap 20 and highest 80, a piece at 15 that reaches 21 gets the second text; one that
        // reaches 20 isn't past the cap and gets the third. With cap and highest both 80, a piece
        // that stays below gets the last.
        return isLeap && reached > highest ? LangUtil.getStr("这次升过{0}级，以后不再升", $"{highest}")
            : isLeap && reached > cap ? LangUtil.getStr("这次升过{0}级，再升要先突破", $"{cap}")
            : cap < highest ? LangUtil.getStr("{0}级起，先突破才能再升", $"{cap}")
            : LangUtil.getStr("{0}级起，不能再升", $"{highest}");
    }

    /// <summary>The widgets that show the part or wing, and what the materials would give it.</summary>
    protected readonly record struct FeedResult(
        SceneObject FillKey,
        Image Frame,
        Image Icon,
        Label Name,
        SceneObject Changes,
        FeedPreview Preview
    );
}
