/*
 * Collects a card's lines in _written and spreads them over a fixed set of rows. Begin empties the
 * list, Write adds to it, and Finish calls ShowWritten and then Arrange to measure the result.
 * Reveal animates just the rows that are active, so it belongs after Finish.
 */
namespace EmberWilds;

public sealed partial class ItemCard
{
    private const float Gap = 7,
        TightGap = 3;

    [Count(7)]
    public ItemCardStat[] stats;

    [Count(10)]
    public Label[] lines;

    private readonly List<ItemLine> _written = [];

    public IReadOnlyList<ItemLine> Written => _written;

    /// <summary>Adds lines to the card; <see cref="Finish"/> shows them.</summary>
    public void Write(IEnumerable<ItemLine> more) => _written.AddRange(more);

    /// <summary>Shows the values one after the other, for a piece that has just been identified.</summary>
    public void Reveal()
    {
        const float Apart = 0.08f;
        Audio_Util.Play("level_up");
        Widget[] rows = [quality, .. stats.Select(stat => stat.Object.Get<Widget>()), .. lines];
        // Index counts the active rows alone, so hidden ones leave no pause: the third visible row
        // gets 2 * 0.08 = 0.16.
        foreach (var (index, row) in rows.Where(row => row.Object.Active).Index())
            World.Interface.Motions.ShowGain(row, index * Apart);
    }

    private void ShowWritten()
    {
        // Both groups keep the order in which they were written; entries beyond the length of
        // stats or lines aren't shown.
        StatLine[] values = [.. _written.OfType<StatLine>()];
        ItemLine[] texts = [.. _written.Where(line => line is not StatLine)];
        // A single difference turns the comparison on in every value row, even in rows without
        // one.
        bool isCompared = values.Any(value => value.Difference.Length > 0);
        for (int i = 0; i < stats.Length; i++)
        {
            stats[i].Object.Active = i < values.Length;
            if (i < values.Length)
                stats[i].Show(values[i], isCompared);
        }
        for (int i = 0; i < lines.Length; i++)
        {
            lines[i].Object.Active = i < texts.Length;
            if (i >= texts.Length)
                continue;
            (lines[i].Text, lines[i].Tint) = (texts[i].Text, texts[i].Colour);
            lines[i].Object.Child("bullet")!.Get<Image>().Tint = texts[i].Colour;
        }
        statBlock.Active = values.Length > 0;
        lineBlock.Active = texts.Length > 0;
        // The divider needs lines below it and values or a description above it, so Describe has
        // to run before Finish.
        divider.Active = lineBlock.Active && (statBlock.Active || description.Object.Active);
    }

    /// <param name="mostLines">How many lines each text may take; 0 for as many as it needs.</param>
    private void Arrange(float gap, int mostLines)
    {
        body.Gap = gap;
        foreach (var line in lines)
            line.MostLines = mostLines;
        body.Arrange();
    }
}
