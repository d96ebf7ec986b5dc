namespace EmberWilds;

public static class Picker
{
    /// <summary>The cells of two rows. If the list has more, the picture below it is hidden.</summary>
    public const int MostCellsAboveFiller = 8;
}

/// <summary>A list of items to choose one from, with the card of the chosen one beside it.</summary>
public sealed class Picker<TRow>(RowList<TRow> rows, Component cardFrame, SceneObject chooseKey)
    where TRow : ItemCell
{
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
