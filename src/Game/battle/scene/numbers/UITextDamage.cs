namespace EmberWilds;

/// <summary>One floating number.</summary>
public sealed class UITextDamage : Drawable
{
    /// <summary>Height of the digits at scale 1, in pixels at 720 lines.</summary>
    private const float BaseSize = 10;
    private const float GreatHitLean = 0.09f;

    /// <summary>Numbers so close to each other share a column, or they would read as one: the gap between two digits beside each other, and the height of a great hit.</summary>
    private const float LeastGap = 0.06f,
        ColumnHeight = 0.35f;

    /// <summary>Share of the upper half of the screen that numbers may use; above it are the bars.</summary>
    private const float BelowTheBars = 0.7f;

    /// <summary>All numbers are stretched from the same few glyphs.</summary>
    private static readonly TextStyle Digits = new(Face.Black, Size: 32, OutlineWidth: 2.8f);

    public string label = "";

    private NumberFlight _flight;
    private float _age;
    private bool _leans;

    /// <summary>The newer number in its column, above which it stays; it is never gone first.</summary>
    private UITextDamage? _newer;

    /// <summary>In world units, at its largest.</summary>
    private float _width;

    private float Height => _flight.ScaleAt(_age) * BaseSize / Units.PixelsPerWorldUnit;

    public override Pass Passes => Pass.Over;

    /// <summary>The number of a hit on a monster or a thing that breaks.</summary>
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

    /// <summary>The number of a hit on one of the player's side.</summary>
    public UITextDamage ShowPlayerDamage(string text, DamageObj damageObj, int fighter)
    {
        int kind = damageObj.damageType;
        return Begin(text, kind, NumberColours.OfFriend(kind), NumberFlight.OfFriend(kind, MiddleOf(fighter)));
    }

    /// <summary>They rise so close to each other that one would cover the other.</summary>
    public bool SharesColumnWith(UITextDamage other)
    {
        var apart = Vector2.Abs(_flight.Start - other._flight.Start);
        return apart.X < (_width + other._width) / 2 + LeastGap && apart.Y < ColumnHeight;
    }

    /// <summary>Makes room for a newer number, and stays above it.</summary>
    public void StandOn(UITextDamage newer)
    {
        _newer = newer;
        Fly(); // makes room at once
    }

    public override void Draw(QuadBatch batch, Pass pass)
    {
        float size = _flight.ScaleAt(_age) * BaseSize / Digits.Size / Units.PixelsPerWorldUnit;
        var place =
            Matrix3x2.CreateScale(size, -size)
            * Matrix3x2.CreateRotation(_leans ? GreatHitLean : 0)
            * Matrix3x2.CreateTranslation(Position);
        float screenScale = World.Camera.Screen.Y / 720;
        World.Fonts.Draw(batch, label, Digits, place, Tint.Fade(NumberFlight.AlphaAt(_age)), screenScale);
    }

    protected override void Update()
    {
        _age += Clock.Delta;
        if (_age >= NumberFlight.Seconds)
            Object.Active = false;
        else
            Fly();
    }

    private UITextDamage Begin(string text, int hitKind, Colour colour, NumberFlight flight)
    {
        label = text;
        Tint = colour;
        _leans = hitKind == HitKind.Critical;
        _flight = flight;
        (_age, _newer) = (0, null);
        float size = flight.PeakScale * BaseSize / Digits.Size / Units.PixelsPerWorldUnit;
        _width = World.Fonts.Measure(text, Digits).X * size;
        Fly();
        return this;
    }

    private void Fly()
    {
        var place = _flight.PlaceAt(_age);
        float highest = World.Camera.Position.Y + World.Camera.HalfHeight * BelowTheBars;
        bool isFromOffScreen = _flight.End.Y > highest;
        if (!isFromOffScreen)
            place.Y = Math.Min(place.Y, highest);
        if (_newer != null)
            place.Y = Math.Max(place.Y, _newer.Position.Y + (_newer.Height + Height) / 2);
        Position = place;
    }

    /// <summary>An absent fighter leaves his number to the player.</summary>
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
