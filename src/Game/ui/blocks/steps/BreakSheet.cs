/*
 * Fills the sheet from a BreakRecord in one of three states: an advance is next, a breakthrough is
 * next, or the last level is reached. The ladder supplies the cost and the gains, and the state
 * decides which notes, rows and key text appear. Show only displays; after a step has been taken
 * it has to be called again.
 */
namespace EmberWilds;

/// <summary>Shows how far an item has come with its advances and breakthroughs, and the button for the next one.</summary>
public sealed class BreakSheet : Component
{
    public Label step,
        exp,
        gains,
        halo,
        obstacle;
    public Bar progress;

    [Count(2)]
    public ChangeRow[] changes;
    public Cost cost;
    public Button key;
    public SceneObject keyDot,
        nextHeading,
        advanceNote,
        topNote;

    /// <param name="whyNot">
    /// Why the player can't take the next step; null if only the cost can keep him from it.
    /// </param>
    public void Show(BreakLadder ladder, CollectObj item, BreakRecord record, string? whyNot = null)
    {
        // Both are false at the last level, whatever NeedsBreak says, and the key then reads as
        // full.
        bool breaks = record.NeedsBreak && !record.isMaxLevel,
            advances = !record.NeedsBreak && !record.isMaxLevel;
        step.Text = LangUtil.getStr("进阶阶数 +{0}", $"{record.curLevel}");
        step.Tint = Util.getColorByEqBreakStep(record.curLevel);
        exp.Text = $"{record.curExp}/{record.maxExp}";
        // Without the cast this would be a division of whole numbers, and the bar would stay empty
        // until full.
        progress.Value = (float)record.curExp / record.maxExp;
        progress.Object.Parent!.Active =
            exp.Object.Active =
            cost.Object.Active =
            key.Usable =
                !record.isMaxLevel;
        nextHeading.Active = !record.isMaxLevel;
        advanceNote.Active = advances;
        topNote.Active = record.isMaxLevel;
        key.Text = LangUtil.getStr(
            breaks ? "突破"
            : advances ? "进阶"
            : "已满阶"
        );
        bool mustWait = KeyRefusals.Tell(whyNot, obstacle);
        // The cost is checked anew whenever the key asks, so material gained meanwhile counts,
        // while mustWait keeps its value until the next Show.
        key.RefusesWhile(() => mustWait || !ladder.CanPay(record));
        cost.Show(ladder.Cost(record));
        // An empty list hides all rows, since a breakthrough tells its gains in a single line
        // instead.
        ChangeRow.Show(changes, advances ? ladder.ChangesByNextAdvance(item, record) : []);
        // Gains looks up the next level in LevelShares, so it is asked only when a next level
        // exists.
        Say(
            gains,
            breaks ? LangUtil.getStr("突破获得属性:{0}", ladder.Gains(item, record.curLevel + 1)) : null
        );
        // Only even levels up to 12 bring a halo: level 4 gives the rarity two above green, level
        // 5 gives none and hides the line.
        Say(halo, breaks && BreakLadder.HaloAfter(record.curLevel) is { } rarity ? Unlocks(rarity) : null);
    }

    private static string Unlocks(int rarity) =>
        LangUtil.getStr("[52CDFF]解锁[-]{0}[52CDFF]光圈！[-]", ItemSlot.RarityName(rarity));

    /// <summary>
    /// Null hides the line together with its parent, so that nothing around the label is left
    /// behind.
    /// </summary>
    private static void Say(Label line, string? text)
    {
        line.Text = text ?? "";
        line.Object.Parent!.Active = text != null;
    }
}
