namespace EmberWilds;

/// <summary>A floating number that shows damage, healing or experience.</summary>
public sealed class UITextDamage : Drawable
{
    /// <summary>The height of the digits at scale 1, in pixels on a screen that is 720 pixels high.</summary>
    private const float BaseSize = 10,
        WoundSize = 14;
    private const int FullSizeDigits = 4;
    private const float LeastPeak = 13,
        LeastWoundPeak = 24;
    private const float GreatHitLean = 0.09f;
    private const int MostInColumn = 3;
    private const float BuriedStrength = 0.15f;

    /// <summary>
    /// Numbers that are closer to each other than this, sideways and in height, are put one above the other. In world
    /// units.
    /// </summary>
    private const float LeastGap = 0.06f,
        ColumnHeight = 0.35f;
    private const float BelowTheBars = 0.7f;

    /// <summary>Each number is scaled from this size.</summary>
    private static readonly TextStyle Digits = new(Face.Black, Size: 32, OutlineWidth: 2.8f);

    public string label = "";

    private NumberFlight _flight;
    private float _age;
    private bool _leans,
        _isOwnWound;

    /// <summary>The height of the digits at scale 1, in world units.</summary>
    private float _size;

    /// <summary>The newer number in the same column. This number stays above it, and never outlives it.</summary>
    private UITextDamage? _newer;
    private int _below;

    /// <summary>The width of the number at its largest, and its height now, in world units.</summary>
    private float _width,
        _height;

    private bool IsBuried => _below == MostInColumn;

    /// <summary>Only the numbers of the damage that the hero takes are drawn over everything.</summary>
    public override Pass Passes => _isOwnWound ? Pass.Over : Pass.Standing;

    public bool Hides(Vector2 low, Vector2 high) =>
        !_isOwnWound
        && Math.Abs(Position.X - (low.X + high.X) / 2) < (_width + high.X - low.X) / 2
        && Position.Y > low.Y
        && Position.Y < high.Y;

    public UITextDamage Show(
        string text,
        Vector2 attacker,
        DamageObj damageObj,
        Vector2 body,
        bool isMonster,
        bool isByAlly
    )
    {
        const float paleness = 0.6f,
            smallness = 0.6f;
        int kind = damageObj.damageType;
        var flight = NumberFlight.OfTarget(kind, attacker, body, isMonster);
        var colour = NumberColours.OfTarget(kind);
        return isByAlly
            ? Begin(text, HitKind.Plain, colour.Fade(paleness), flight.Scaled(smallness))
            : Begin(text, kind, colour, flight);
    }

    public UITextDamage ShowPlayerDamage(string text, DamageObj damageObj, int fighter)
    {
        int kind = damageObj.damageType;
        var colour = NumberColours.OfFriend(kind);
        bool isOwnWound = fighter == FighterId.Player && colour == NumberColours.Wound;
        return Begin(text, kind, colour, NumberFlight.OfFriend(kind, MiddleOf(fighter)), isOwnWound);
    }

    public bool SharesColumnWith(UITextDamage other)
    {
        var apart = Vector2.Abs(_flight.Start - other._flight.Start);
        return apart.X < (_width + other._width) / 2 + LeastGap && apart.Y < ColumnHeight;
    }

    public void StandOn(UITextDamage newer)
    {
        _newer = newer;
        Fly();
    }

    public override void Draw(QuadBatch batch, Pass pass)
    {
        float size = _height / Digits.Size;
        var place =
            Matrix3x2.CreateScale(size, -size)
            * Matrix3x2.CreateRotation(_leans ? GreatHitLean : 0)
            * Matrix3x2.CreateTranslation(Position);
        float screenScale = World.Camera.Screen.Y / 720;
        float alpha = NumberFlight.AlphaAt(_age) * (IsBuried ? BuriedStrength : 1);
        World.Fonts.Draw(batch, label, Digits, place, Tint.Fade(alpha), screenScale);
        World.Clutter.Add(
            Position,
            _width * _height * Units.PixelsPerWorldUnit * Units.PixelsPerWorldUnit * alpha
        );
    }

    protected override void Update()
    {
        _age += Clock.Delta;
        if (_age >= NumberFlight.Seconds)
            Object.Active = false;
        else
            Fly();
    }

    protected override void Awake() => Order = SeenInCrowd.BeforeAll - 1;

    private UITextDamage Begin(
        string text,
        int hitKind,
        Colour colour,
        NumberFlight flight,
        bool isOwnWound = false
    )
    {
        label = text;
        Tint = colour;
        _leans = hitKind == HitKind.Critical;
        _flight = flight;
        (_age, _newer, _below) = (0, null, 0);
        _isOwnWound = isOwnWound;
        var (full, leastPeak) = isOwnWound ? (WoundSize, LeastWoundPeak) : (BaseSize, LeastPeak);
        float least = Math.Min(full, leastPeak / flight.PeakScale);
        _size =
            Math.Clamp(full * FullSizeDigits / text.Length, min: least, max: full)
            * (isOwnWound ? 1 : ShareOfSizeInClutter(flight))
            / Units.PixelsPerWorldUnit;
        _width = World.Fonts.Measure(text, Digits).X * flight.PeakScale * _size / Digits.Size;
        Fly();
        return this;
    }

    /// <summary>Where many numbers and effects are, the number of an ordinary hit shrinks more than that of a great one.</summary>
    private float ShareOfSizeInClutter(NumberFlight flight)
    {
        const float ofGreat = 0.85f,
            ofOrdinary = 0.75f;
        return float.Lerp(1, flight.IsOfGreatHit ? ofGreat : ofOrdinary, World.Clutter.At(flight.Start));
    }

    private void Fly()
    {
        _height = _flight.ScaleAt(_age) * _size;
        var place = _flight.PlaceAt(_age);
        float highest = World.Camera.Position.Y + World.Camera.HalfHeight * BelowTheBars;
        bool isFromOffScreen = _flight.End.Y > highest;
        if (!isFromOffScreen)
            place.Y = Math.Min(place.Y, highest);
        if (_newer != null)
        {
            _below = Math.Min(_newer._below + 1, MostInColumn);
            place.Y = Math.Max(place.Y, _newer.Position.Y + (IsBuried ? 0 : (_newer._height + _height) / 2));
        }
        Position = place;
    }

    private static Vector2 MiddleOf(int fighter)
    {
        var middle = fighter switch
        {
            FighterId.Follower => Registry.FollowerActor?.Middle,
            FighterId.SecondFollower => Registry.SecondFollowerActor?.Middle,
            FighterId.OtherPlayer => Registry.OtherPlayerActor?.Middle,
            _ => null,
        };
        return (middle is { Exists: true } ? middle : Registry.Hero.Middle).Position;
    }
}
