namespace EmberWilds;

public static class Picker
{
    /// <summary>With more cells than two rows of four, the scene that is drawn below them is hidden.</summary>
    public const int MostCellsAboveFiller = 8;
}

/// <summary>A list of things to choose one from, with the card of the chosen one beside it: the part PickerList.</summary>
/// <param name="cardFrame">The whole card lies in it.</param>
public sealed class Picker<TRow>(RowList<TRow> rows, Component cardFrame, SceneObject chooseKey)
    where TRow : ItemCell
{
    /// <summary>Lists the things and chooses the first. Without any there is no card, and no key to choose with.</summary>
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
