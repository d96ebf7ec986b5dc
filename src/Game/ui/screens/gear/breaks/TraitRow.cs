/*
 * Turns a break record into lines of text and draws each line on a row. TraitLine.Of yields a
 * title, the gains of the advances, a second title and then one line per tier in rising order.
 * TraitRow.Show sets all its widgets on each call, so a reused row keeps nothing of its former
 * line.
 */
namespace EmberWilds;

/// <summary>A line in the list of a slot's bonuses.</summary>
/// <param name="Step">The tier that brings the bonus; 0 if the line belongs to no tier.</param>
public readonly record struct TraitLine(
    string Text,
    Colour Colour,
    bool IsTitle = false,
    bool IsEarned = true,
    int Step = 0
)
{
    /// <summary>
    /// Only Of can set this, and at the last tier no line has it.
    /// </summary>
    public bool IsNext { get; private init; }

    private static readonly Colour Title = Colour.Parse("47FFF0"),
        Advanced = Colour.Parse("47FF7E"),
        Earned = Colour.Parse("5DFF47"),
        Ahead = Colour.Parse("929292");

    public static IEnumerable<TraitLine> Of(CollectObj item, BreakLadder ladder, BreakRecord record)
    {
        yield return new("-进阶属性-", Title, IsTitle: true);
        foreach (string value in ladder.GainsOfAdvances(item, record))
            yield return new(value, Advanced);
        yield return new("-进阶特性-", Title, IsTitle: true);
        for (int level = 1; level <= BreakLadder.LastLevel; level++)
        {
            // With curLevel 4, tiers 1 to 4 are earned, tier 5 is white and marked as next, and
            // later tiers are grey.
            string text = LangUtil.getStr("进阶{0}:{1}", $"{level}", ladder.Gains(item, level));
            yield return level <= record.curLevel
                ? new(text + "（已激活）", Earned, Step: level)
                : new(text, level == record.curLevel + 1 ? Colour.White : Ahead, IsEarned: false, Step: level)
                {
                    IsNext = level == record.curLevel + 1,
                };
        }
    }
}

/// <summary>The row that shows a <see cref="TraitLine"/>.</summary>
public sealed class TraitRow : Component
{
    public Label text;
    public SceneObject heading;
    public SceneObject title_icon;
    public SceneObject next,
        rail,
        climbed,
        lit;

    public void Show(TraitLine line)
    {
        text.Text = line.Text;
        text.Tint = line.Colour;
        heading.Active = line.IsTitle;
        title_icon.Active = !line.IsTitle;
        lit.Active = line.IsEarned;
        next.Active = line.IsNext;
        // Tier 1 and lines without a tier (Step 0) get no rail.
        rail.Active = line.Step > 1;
        climbed.Active = line is { Step: > 1, IsEarned: true };
    }
}
