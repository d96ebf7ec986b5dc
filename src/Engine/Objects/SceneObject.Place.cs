namespace Engine;

public sealed partial class SceneObject
{
    public Vector2 LocalPosition
    {
        get => _position;
        set
        {
            if (_position != value)
            {
                _position = value;
                Moved();
            }
        }
    }
    public Vector2 LocalScale
    {
        get => _scale;
        set
        {
            if (_scale != value)
            {
                _scale = value;
                Moved();
            }
        }
    }

    /// <summary>In degrees, counter-clockwise.</summary>
    public float LocalAngle
    {
        get => _angle;
        set
        {
            if (_angle != value)
            {
                _angle = value;
                Moved();
            }
        }
    }

    private Vector2 _position,
        _scale = Vector2.One;
    private float _angle;
    private Matrix3x2 _toWorld;
    private bool _stale = true;

    /// <summary>Grows whenever the object's place in the world may have changed.</summary>
    public int TimesMoved { get; private set; }

    public ref readonly Matrix3x2 ToWorld
    {
        get
        {
            if (_stale)
            {
                float turn = _angle * (MathF.PI / 180),
                    cos = 1,
                    sin = 0;
                if (_angle != 0)
                    (sin, cos) = MathF.SinCos(turn);
                _toWorld = new(
                    cos * _scale.X,
                    sin * _scale.X,
                    -sin * _scale.Y,
                    cos * _scale.Y,
                    _position.X,
                    _position.Y
                );
                if (Parent != null)
                    _toWorld *= Parent.ToWorld;
                _stale = false;
            }
            return ref _toWorld;
        }
    }

    /// <summary>In world units; y is up.</summary>
    public Vector2 Position
    {
        get => ToWorld.Translation;
        set => LocalPosition = Parent == null ? value : Parent.ToLocal(value);
    }

    /// <summary>A mirrored parent turns its children in the opposite direction.</summary>
    public float Angle
    {
        get => Parent == null ? _angle : Parent.Angle + (Parent.IsMirrored ? -_angle : _angle);
        set => LocalAngle = Parent == null ? value : (value - Parent.Angle) * (Parent.IsMirrored ? -1 : 1);
    }

    /// <summary>
    /// The scale in the world. It is only approximate if the object, or a parent of it, is turned inside a stretched parent.
    /// </summary>
    public Vector2 Scale
    {
        get => Parent == null ? _scale : Parent.Scale * _scale;
        set
        {
            var above = Parent?.Scale ?? Vector2.One;
            LocalScale = new(
                above.X == 0 ? value.X : value.X / above.X,
                above.Y == 0 ? value.Y : value.Y / above.Y
            );
        }
    }

    private bool IsMirrored => Scale is var s && s.X * s.Y < 0;

    public Vector2 ToLocal(Vector2 world) =>
        Matrix3x2.Invert(ToWorld, out var back) ? Vector2.Transform(world, back) : _position;

    /// <summary>Must be called after every change of place.</summary>
    private void Moved()
    {
        TimesMoved++;
        if (_stale)
            return; // everything below this object is outdated already
        _stale = true;
        for (int i = 0; i < _children.Count; i++)
            _children[i].Moved();
    }

    /// <summary>Makes things that move at fixed time steps glide at the display's rate.</summary>
    public Vector2 DrawOffset
    {
        get
        {
            var sum = OwnDrawOffset;
            for (var above = Parent; above != null; above = above.Parent)
                sum += above.OwnDrawOffset;
            return sum;
        }
    }

    public Vector2 OwnDrawOffset { get; set; }
}
