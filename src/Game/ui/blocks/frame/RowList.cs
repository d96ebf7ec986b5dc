namespace EmberWilds;

/// <summary>A row that shows whether it is the chosen row of its list.</summary>
public interface IChoosable
{
    void showChooseBg();
    void hideChooseBg();
}

public static class RowList
{
    /// <summary>Marks a row as the chosen one; null marks none. Call this before you draw the row's details.</summary>
    public static void Choose<TRow>(ref TRow? chosen, TRow? row)
        where TRow : Component, IChoosable
    {
        if (chosen is { Exists: true })
        {
            if (row != null)
                row.World.Interface.BlendChanges();
            chosen.hideChooseBg();
        }
        chosen = row;
        row?.showChooseBg();
    }

    public static void ChooseNone<TRow>(ref TRow? chosen)
        where TRow : Component, IChoosable => Choose(ref chosen, row: null);
}

/// <summary>
/// The rows of a grid. Rows that are no longer needed are used again, so drawing a row must set everything that it
/// shows.
/// </summary>
/// <param name="shown">The window's own list, which this class keeps up to date.</param>
public sealed class RowList<TRow>(SceneObject template, Grid grid, List<TRow> shown)
    where TRow : Component
{
    /// <summary>
    /// A long list first draws <see cref="RowsAtOnce"/> rows, and then <see cref="RowsAFrame"/> more in each frame.
    /// </summary>
    private const int RowsAtOnce = 10,
        RowsAFrame = 5;

    private readonly Stack<TRow> _spare = [];

    /// <summary>Changes with the list's content. Rows of older content that weren't drawn yet are left out.</summary>
    private int _content;

    public SceneObject? Empty
    {
        get;
        init => field = Softly(value);
    }

    /// <summary>Fills the space below a short list. Hidden while there is no row.</summary>
    public SceneObject? Filler
    {
        get;
        init => field = Softly(value);
    }

    /// <summary>With more rows than this, <see cref="Filler" /> is hidden.</summary>
    public int MostRowsAboveFiller { get; init; } = int.MaxValue;

    public IReadOnlyList<TRow> Rows => shown;

    public TRow? First => shown.Find(row => row.Object.Active);

    public void FillInParts<T>(Component owner, IReadOnlyList<T> items, Action<TRow, T> draw)
    {
        Fill(items.Take(RowsAtOnce), draw);
        if (items.Count > RowsAtOnce)
            grid.World.Routines.Run(owner, AddOthers(_content, items, draw));
    }

    private IEnumerator<float> AddOthers<T>(int content, IReadOnlyList<T> items, Action<TRow, T> draw)
    {
        for (int next = RowsAtOnce; next < items.Count; )
        {
            yield return Routines.NextFrame;
            if (content != _content)
                yield break;
            for (int end = Math.Min(next + RowsAFrame, items.Count); next < end; next++)
                draw(Add(), items[next]);
            LayOut(backToStart: false);
        }
    }

    public void Fill<T>(IEnumerable<T> items, Action<TRow, T> draw)
    {
        _content++;
        int count = 0;
        foreach (var item in items)
        {
            var row = count < shown.Count ? Reset(shown[count]) : Add();
            draw(row, item);
            count++;
        }
        while (shown.Count > count)
            RemoveAt(shown.Count - 1);
        LayOut();
    }

    /// <summary>
    /// Adds a row to the list. The caller draws it, and calls <see cref="LayOut"/> after the last one.
    /// </summary>
    public TRow Add()
    {
        if (_spare.TryPop(out var row))
            row.Object.SetParent(grid.Object, keepWorldPlace: false);
        else
            row = template.Clone(grid.Object).Get<TRow>();
        shown.Add(Reset(row));
        return row;
    }

    public void Reserve(int count)
    {
        while (_spare.Count + shown.Count < count)
        {
            var row = template.Clone(template.Parent);
            row.Active = false;
            _spare.Push(row.Get<TRow>());
        }
    }

    public TRow AddFirst() => Insert(0);

    public TRow Insert(int index)
    {
        var row = Add();
        shown.RemoveAt(shown.Count - 1);
        shown.Insert(index, row);
        row.Object.SiblingIndex = index;
        return row;
    }

    public void Remove(TRow row)
    {
        if (shown.IndexOf(row) is >= 0 and var index)
            RemoveAt(index);
    }

    public void Clear()
    {
        _content++;
        if (shown.Count > 0)
            grid.World.Interface.FadeOldLook(grid.Object);
        while (shown.Count > 0)
            RemoveAt(shown.Count - 1);
        grid.Reposition(); // otherwise the scroll bar would still count the removed rows
        Filler?.Active = false;
    }

    public void Filter(Predicate<TRow> belongs)
    {
        foreach (var row in shown)
            row.Object.Active = belongs(row);
        LayOut();
    }

    public void LayOut(bool backToStart = true)
    {
        grid.Reposition();
        Empty?.Active = First == null;
        Filler?.Active = First != null && shown.Count <= MostRowsAboveFiller;
        if (backToStart)
            grid.Object.Parent?.Find<ScrollView>()?.ScrollToStart();
    }

    private static SceneObject? Softly(SceneObject? o)
    {
        if (o?.Find<Widget>() != null && o.Find<Fades>() == null)
            o.Add<Fades>();
        return o;
    }

    private static TRow Reset(TRow row)
    {
        row.Object.Active = true;
        (row as IChoosable)?.hideChooseBg();
        return row;
    }

    private void RemoveAt(int index)
    {
        var row = shown[index];
        shown.RemoveAt(index);
        row.Object.Active = false;
        row.Object.SetParent(template.Parent, keepWorldPlace: false);
        _spare.Push(row);
    }
}
