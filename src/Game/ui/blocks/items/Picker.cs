namespace EmberWilds;

public static class Picker
{
    /// <summary>
    /// The highest number of cells, two rows of four, with which the picture below the list is still shown. With more
    /// cells, it is hidden.
    /// </summary>
    public const int MostCellsAboveFiller = 8;
}

/// <summary>
/// A list of items to choose one from, with the card of the chosen one beside it. The layout part PickerList draws
/// it.
/// </summary>
/// <param name="cardFrame">The frame that holds the whole card.</param>
public sealed class Picker<TRow>(RowList<TRow> rows, Component cardFrame, SceneObject chooseKey)
    where TRow : ItemCell
{
    /// <summary>
    /// Lists the items and chooses the first. Without any item, the card and the button to choose with are hidden.
    /// </summary>
    /// <param name="showCard">Draws the card; the rows call the same when they are tapped.</param>
    public void Offer(IEnumerable<CollectObj> things, ref TRow? chosen, Action<CollectObj> showCard)
    {
        rows.Fill(things, (row, thing) => row.init(thing));
        RowList.Choose(ref chosen, rows.First);
        cardFrame.Object.Active = chooseKey.Active = chosen != null;
        if (chosen != null)
            showCard(chosen.Item);
    }

    public void Clear(ref TRow? chosen)
    {
        chosen = null;
        rows.Clear();
    }
}
