namespace Engine;

/// <summary>
/// A rectangle of the interface. Its object's place is local to the parent's, in layout units with y up.
/// </summary>
public class Widget : Component, ITinted
{
    public Vector2 Size { get; set; }
    public float Width
    {
        get => Size.X;
        set
        {
            Size = Size with { X = value };
            if (Place is { Width: { } own } && own != value) // otherwise the layout's width would come back when the size of the screen changes
                Place = Place with { Width = value };
        }
    }
    public float Height
    {
        get => Size.Y;
        set
        {
            Size = Size with { Y = value };
            if (Place is { Height: { } own } && own != value)
                Place = Place with { Height = value };
        }
    }

    /// <summary>The point of the rectangle that lies at the object's place: 0 0 is the lower left corner, and 0.5 0.5 the middle.</summary>
    public Vector2 Pivot { get; set; } = new(0.5f);

    /// <summary>Multiplies the colours of the picture or text. The alpha also holds for all children.</summary>
    public Colour Tint { get; set; } = Colour.White;
    public float Alpha
    {
        get => Tint.A;
        set => Tint = Tint with { A = value };
    }

    /// <summary>Widgets of the same depth are drawn in the order of the tree.</summary>
    public int Depth { get; set; }

    /// <summary>Whether everything below the widget is drawn and touched only inside it.</summary>
    public bool Clips { get; set; }

    /// <summary>Null when only code places the widget.</summary>
    public Placement? Place { get; set; }

    /// <summary>The rectangle of the widget in its own units, seen from its object's place.</summary>
    public virtual Box Area => new(-Pivot * Size, (Vector2.One - Pivot) * Size);

    internal virtual Box Room => Area;

    /// <summary>A movement of what is drawn, not of the object.</summary>
    internal Motion Motion = Motion.None;

    internal bool StandsInLine;

    internal virtual string ShownPicture => "";

    /// <summary>The size that the content asks for; 0 in a direction = the content takes any size there.</summary>
    /// <param name="width">The width that the widget will have; 0 when none is given.</param>
    internal virtual Vector2 Natural(float width) => Size;

    /// <summary>Whether the widget gets the whole width of its column, or the whole height of its row.</summary>
    internal virtual bool Stretches(bool inColumn) => false;

    /// <param name="fixedWidth">False when the width came from the content, and may change with it.</param>
    internal virtual void Resize(Vector2 size, bool fixedWidth) => Size = size;

    internal virtual void OnPlaced() { }

    protected internal virtual void Draw(Canvas canvas) { }

    internal virtual Widget FrozenCopy() => (Widget)MemberwiseClone();

    internal virtual void DrawOver(Canvas canvas) { }

    /// <summary>A widget that code moves returns to its resting place when its window is laid out again.</summary>
    public void SetRestingPlace(Vector2 place) => Place = (Place ?? new()) with { At = place };

    public void PutAt(Vector2 place)
    {
        Place = null;
        Object.LocalPosition = place;
    }

    public void Arrange() => Arranger.Arrange(this);
}
