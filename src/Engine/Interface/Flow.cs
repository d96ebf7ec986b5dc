namespace Engine;

/// <summary>A row or a column. Its children stand side by side, and hidden ones take no room.</summary>
public sealed class Flow : Widget
{
    public bool Vertical { get; set; }
    public float Gap { get; set; }

    /// <summary>Where the children stand when there is space left. In a column, Left means the top.</summary>
    public Align Align { get; set; }

    public bool Glides { get; init; }

    private int _state;

    internal override Vector2 Natural(float width) => Arranger.Natural(this, width);

    internal override bool Stretches(bool inColumn) => true;

    internal void CloseUp()
    {
        if (State() == _state)
            return;
        Arrange();
        _state = State();
    }

    private int State()
    {
        var hash = new HashCode();
        for (int i = 0; i < Object.Children.Count; i++)
        {
            var child = Object.Children[i];
            hash.Add(child.Active);
            if (child.Active && child.Find<Widget>() is { } widget)
                hash.Add(widget.Size);
        }
        return hash.ToHashCode() | 1; // never 0, because 0 stands for a row that wasn't arranged yet
    }
}
