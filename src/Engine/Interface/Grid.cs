namespace Engine;

/// <summary>
/// Lays its children out in cells, row by row from the upper left. Code must call <see cref="Reposition"/> after it has
/// added or removed children.
/// </summary>
public sealed class Grid : Widget
{
    /// <summary>Cells in a row; 0 = as many as fit into the width.</summary>
    public int Columns { get; set; }

    /// <summary>The way from one cell to the next, across and down.</summary>
    public Vector2 Cell { get; set; } = new(68);

    public bool SkipHidden { get; set; } = true;
    public bool FromRight { get; set; }

    /// <summary>Null = each child takes the next cell.</summary>
    public Func<SceneObject, int>? CellOf { get; set; }

    public int Count { get; private set; }

    /// <summary>In a scroll view, the area that the used cells need.</summary>
    public override Box Area =>
        Object.Parent?.Find<ScrollView>() is { } view && Place is not { IsFree: true }
            ? Below(view)
            : base.Area;

    internal override Vector2 Natural(float width) =>
        Columns > 0
            ? new(Columns * Cell.X, (Object.Children.Count + Columns - 1) / Columns * Cell.Y)
            : default;

    private readonly List<SceneObject> _before = [];

    public void Reposition()
    {
        var area = Area;
        int columns = ColumnsIn(area.Size.X);
        Count = 0;
        foreach (var child in Object.Children)
        {
            if (SkipHidden && !child.Active)
                continue;
            int cell = CellOf?.Invoke(child) ?? Count,
                column = FromRight ? columns - 1 - cell % columns : cell % columns,
                row = cell / columns;
            child.LocalPosition = new(
                area.Low.X + (column + 0.5f) * Cell.X,
                area.High.Y - (row + 0.5f) * Cell.Y
            );
            Count++;
            if (child.Find<Widget>() is { Place: { } place, Size: { X: 0 } } widget)
                Arranger.Size(widget, new(place.Width ?? Cell.X, place.Height ?? Cell.Y));
        }
        Move(columns);
    }

    /// <summary>In a window that has just appeared, the first rows come up after the window.</summary>
    private void Move(int columns)
    {
        const int Rows = 6;
        const float JustUp = 0.1f; // seconds
        if (!IsSwitchedOn)
            return;
        int same = 0,
            shown = 0;
        foreach (var child in Object.Children)
        {
            if (!child.Active)
                continue;
            shown++;
            if (_before.Contains(child))
                same++;
        }
        var motions = World.Interface.Motions;
        bool isNew = Object.FindInParents<Panel>() is { Pops: true, ShownSeconds: < JustUp };
        if (isNew)
        {
            int cell = 0;
            foreach (var child in Object.Children)
                if (child.Active && cell / columns < Rows && child.Find<Widget>() is { } row)
                    motions.FollowWindow(row, cell++ / columns);
        }
        else if (shown > 0 && same < shown / 2)
            World.Interface.FadeToOtherRows(this);
        _before.Clear();
        foreach (var child in Object.Children)
            if (child.Active)
                _before.Add(child);
    }

    /// <summary>Returns the area that the cells fill.</summary>
    private Box Below(ScrollView view)
    {
        Vector2 low = view.Room.Low - Object.LocalPosition,
            high = view.Room.High - Object.LocalPosition;
        if (!view.Vertical)
            return new(low, new(low.X + Math.Min(Count, ColumnsIn(width: 0)) * Cell.X, high.Y));
        int columns = ColumnsIn(high.X - low.X),
            rows = (Count + columns - 1) / columns;
        return new(new(low.X, high.Y - rows * Cell.Y), high);
    }

    private int ColumnsIn(float width)
    {
        if (Columns > 0)
            return Columns;
        return Object.Parent?.Find<ScrollView>() is { Vertical: false }
            ? int.MaxValue
            : Math.Max(1, (int)((width + 0.5f) / Cell.X));
    }
}
