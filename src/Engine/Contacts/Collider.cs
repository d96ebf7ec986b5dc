namespace Engine;

public enum ColliderShape
{
    Box,
    Circle,
    Polygon,
}

/// <summary>The outline by which an object touches others.</summary>
public sealed class Collider : Component
{
    public ColliderShape Shape
    {
        get => _shape;
        set
        {
            _shape = value;
            Changed();
        }
    }

    /// <summary>In the object's own space.</summary>
    public Vector2 Offset
    {
        get => _offset;
        set
        {
            _offset = value;
            Changed();
        }
    }

    public Vector2 Size
    {
        get => _size;
        set
        {
            _size = value;
            Changed();
        }
    }

    public float Radius
    {
        get => _radius;
        set
        {
            _radius = value;
            Changed();
        }
    }

    /// <summary>The polygon may have dents.</summary>
    public Vector2[] Points
    {
        get => _points;
        set
        {
            _points = value;
            Changed();
        }
    }

    /// <summary>Whether the collider is a wall, or the feet of a body that can't pass through walls.</summary>
    public bool Solid { get; set; }

    /// <summary>Whether the collider touches everything on its way in a time step, not only where it arrives.</summary>
    public bool Swept
    {
        get => _swept;
        set
        {
            _swept = value;
            Changed();
        }
    }

    /// <summary>The place from which a <see cref="Swept"/> collider starts when it is switched on; null = the place where it was put.</summary>
    public Vector2? ComesFrom { get; set; }

    /// <summary>The middle in the world; for a polygon, the mean of its corners.</summary>
    public Vector2 Middle
    {
        get
        {
            bool isPolygon = _shape == ColliderShape.Polygon;
            var middle = isPolygon ? _points.Aggregate(Vector2.Add) / _points.Length : _offset;
            return Vector2.Transform(middle, Object.ToWorld);
        }
    }

    public string Layer
    {
        get => _layer;
        set
        {
            _layer = value;
            Changed();
        }
    }

    [CopiedToClones]
    private ColliderShape _shape;

    [CopiedToClones]
    private Vector2 _offset,
        _size = Vector2.One;

    [CopiedToClones]
    private float _radius = 0.5f;

    [CopiedToClones]
    private bool _swept;

    [CopiedToClones]
    private Vector2[] _points = [];

    [CopiedToClones]
    private string _layer = ContactLayers.Standard;

    /// <summary>The collider's place in <see cref="Contacts"/>; -1 while it is switched off.</summary>
    internal int Slot = -1;
    internal Outline Outline;

    /// <summary>Whether the outline covers the whole way of this time step.</summary>
    internal bool Stretched;

    /// <summary>Only valid while <see cref="Stretched"/> is true.</summary>
    internal Vector2 WayBegan;
    private Vector2 _last;
    private bool _hasLast;
    private Vector2[] _corners = new Vector2[4];

    protected internal override void OnEnable()
    {
        _hasLast = false;
        World.Contacts.Add(this);
    }

    protected internal override void OnDisable()
    {
        ComesFrom = null;
        World.Contacts.Remove(this);
    }

    private void Changed()
    {
        if (Slot >= 0)
            World.Contacts.Changed(this);
    }

    internal void Launch()
    {
        Place();
        _last = ComesFrom ?? _last;
        ComesFrom = null;
    }

    internal void Place()
    {
        ref readonly var m = ref Object.ToWorld;
        float round = 0;
        int count;
        switch (_shape)
        {
            case ColliderShape.Circle:
                MakeRoom(2);
                _corners[0] = Vector2.Transform(_offset, m);
                round = _radius * MathF.Sqrt(MathF.Abs(m.M11 * m.M22 - m.M12 * m.M21));
                count = 1;
                break;
            case ColliderShape.Box:
                var half = _size / 2;
                MakeRoom(4);
                _corners[0] = Vector2.Transform(_offset - half, m);
                _corners[1] = Vector2.Transform(_offset + new Vector2(half.X, -half.Y), m);
                _corners[2] = Vector2.Transform(_offset + half, m);
                _corners[3] = Vector2.Transform(_offset + new Vector2(-half.X, half.Y), m);
                count = 4;
                break;
            default:
                MakeRoom(_points.Length);
                for (int i = 0; i < _points.Length; i++)
                    _corners[i] = Vector2.Transform(_points[i], m);
                count = _points.Length;
                break;
        }
        bool upright = _shape == ColliderShape.Box && m is { M12: 0, M21: 0 };
        var at = m.Translation;
        Stretched = Swept && _hasLast && _last != at;
        if (Stretched)
            (count, upright) = (Sweep(count, _last - at), false);
        (WayBegan, _last, _hasLast) = (_last, at, true);
        Outline = new Outline(_corners, count, round, upright);
    }

    /// <summary>When the array has to grow, the old corners are lost.</summary>
    private void MakeRoom(int points)
    {
        if (_corners.Length < points)
            _corners = new Vector2[points];
    }

    private int Sweep(int count, Vector2 back)
    {
        if (_shape == ColliderShape.Circle)
        {
            _corners[1] = _corners[0] + back;
            return 2;
        }
        Span<Vector2> all = stackalloc Vector2[count * 2];
        for (int i = 0; i < count; i++)
            (all[i], all[count + i]) = (_corners[i], _corners[i] + back);
        MakeRoom(all.Length + 1);
        return Hull.Around(all, _corners);
    }
}
