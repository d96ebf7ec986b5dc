namespace Engine;

/// <summary>The parts of a picture, from the ground up. The renderer draws one after the other.</summary>
[Flags]
public enum Pass
{
    None = 0,

    /// <summary>The baked ground, before the light falls on it.</summary>
    Ground = 1,

    /// <summary>Lies on the lit ground: danger areas, marks, shadows.</summary>
    Floor = 2,

    /// <summary>Figures, props and what stands among them, by sorting layer and order.</summary>
    Standing = 4,

    /// <summary>Above all figures, not touched by the world's light: shots, hits, muzzle flashes, numbers.</summary>
    Over = 8,

    /// <summary>Right before the lens, where neither haze nor dust lies on it: films, and the black that hides a change of place.</summary>
    Lens = 16,
}

/// <summary>A component that the renderer draws in the world.</summary>
public abstract class Drawable : Component, ITinted
{
    /// <summary>Colour and alpha laid over the picture.</summary>
    public Colour Tint { get; set; } = Colour.White;

    /// <summary>0 = the picture's own colours, 1 = all white.</summary>
    public float Flash { get; set; }

    /// <summary>Name of the sorting layer; the world's list says which is above which.</summary>
    public string Layer
    {
        get => _layer;
        set
        {
            _layer = value;
            LayerIndex = NotLookedUp;
        }
    }

    /// <summary>Within a layer the higher order is drawn later, that is, in front.</summary>
    public int Order { get; set; }

    [CopiedToClones]
    private string _layer = SortingLayers.Standard;

    /// <summary>Stands in <see cref="LayerIndex"/> after the layer has changed, until its place is looked up.</summary>
    internal const int NotLookedUp = -1;

    /// <summary>The layer's place in the world's list, from <see cref="SortingLayers.IndexOf"/>.</summary>
    internal int LayerIndex = NotLookedUp;

    /// <summary>The drawable's place in <see cref="Drawables"/>; -1 while it isn't there.</summary>
    internal int Index = -1;

    /// <summary>A running number, higher for younger drawables: of two with the same order the younger is drawn later.</summary>
    internal int JoinedAs;

    /// <summary>What the picture covers in the world, from its lower left to its upper right corner.</summary>
    public virtual (Vector2 Low, Vector2 High) Bounds => (Position, Position);

    /// <summary>The passes in which <see cref="Draw"/> is called.</summary>
    public virtual Pass Passes => Pass.Standing;

    /// <summary>Radius around the object's place, in world units, outside of which nothing is drawn.</summary>
    public virtual float DrawnRadius => 3;

    public abstract void Draw(QuadBatch batch, Pass pass);

    /// <summary>The object's place as it is to be drawn now, between two fixed steps.</summary>
    protected Matrix3x2 DrawnToWorld
    {
        get
        {
            var place = Object.ToWorld;
            place.Translation += Object.DrawOffset;
            return place;
        }
    }

    protected internal override void OnEnable() => World.Drawables.Add(this);

    protected internal override void OnDisable() => World.Drawables.Remove(this);
}
