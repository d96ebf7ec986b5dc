namespace Engine;

/// <summary>The passes in which a picture is drawn, one after the other, from the ground up.</summary>
[Flags]
public enum Pass
{
    None = 0,

    /// <summary>The painted ground, before the light falls on it.</summary>
    Ground = 1,

    /// <summary>Things that lie on the lit ground: danger areas, marks, shadows.</summary>
    Floor = 2,

    /// <summary>Figures, props and what stands among them, by sorting layer and order.</summary>
    Standing = 4,

    /// <summary>Things above all figures.</summary>
    Over = 8,

    /// <summary>Things in front of the camera, above haze and dust.</summary>
    Lens = 16,
}

/// <summary>A component that the renderer draws in the world.</summary>
public abstract class Drawable : Component, ITinted
{
    /// <summary>Multiplies the picture's colours and alpha.</summary>
    public Colour Tint { get; set; } = Colour.White;

    /// <summary>0 = the picture's own colours, 1 = all white.</summary>
    public float Flash { get; set; }

    /// <summary>The name of the sorting layer.</summary>
    public string Layer
    {
        get => _layer;
        set
        {
            _layer = value;
            LayerIndex = NotLookedUp;
        }
    }

    /// <summary>The order within the sorting layer.</summary>
    public int Order { get; set; }

    [CopiedToClones]
    private string _layer = SortingLayers.Standard;

    /// <summary>The value of <see cref="LayerIndex"/> after the layer has changed, until the new index is looked up.</summary>
    internal const int NotLookedUp = -1;

    /// <summary>The index of the layer in the world's list, from <see cref="SortingLayers.IndexOf"/>.</summary>
    internal int LayerIndex = NotLookedUp;

    /// <summary>The drawable's place in <see cref="Drawables"/>; -1 while it isn't there.</summary>
    internal int Index = -1;

    /// <summary>A number that is higher for younger drawables.</summary>
    internal int JoinedAs;

    /// <summary>The rectangle that the picture covers in the world: its lower left and its upper right corner.</summary>
    public virtual (Vector2 Low, Vector2 High) Bounds => (Position, Position);

    /// <summary>The passes in which <see cref="Draw"/> is called.</summary>
    public virtual Pass Passes => Pass.Standing;

    /// <summary>How far the picture can reach from the object's place, in world units.</summary>
    public virtual float DrawnRadius => 3;

    public abstract void Draw(QuadBatch batch, Pass pass);

    /// <summary>The object's place as it is to be drawn now, between two time steps.</summary>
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
