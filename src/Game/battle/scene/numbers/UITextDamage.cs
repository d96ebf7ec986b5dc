namespace EmberWilds;

/// <summary>One floating number.</summary>
public sealed class UITextDamage : Drawable
{
    /// <summary>Height of the digits at scale 1, in pixels at 720 lines.</summary>
    private const float BaseSize = 10;
    private const float GreatHitLean = 0.09f;

    /// <summary>Targets so close to each other share a column, or their numbers would read as one.</summary>
    private static readonly Vector2 Column = new(0.45f, 0.35f);

    /// <summary>In world units a second: how fast it makes room.</summary>
    private const float RiseSpeed = 4;

    /// <summary>Share of the upper half of the screen that numbers may use; above it are the bars.</summary>
    private const float BelowTheBars = 0.7f;

    /// <summary>All numbers are stretched from the same few glyphs.</summary>
    private static readonly TextStyle Digits = new(Face.Black, 32, Ink: 2.8f);

    public string label = "";

    private NumberFlight _flight;
    private float _age;
    private bool _leans;

    /// <summary>The newer number in its column, above which it stays; it is never gone first.</summary>
    private UITextDamage? _newer;
    private float _risen;

    private float Height => _flight.ScaleAt(_age) * BaseSize / Units.PixelsInWorld;

    public override Pass Passes => Pass.Over;

    public UITextDamage Show(string text, Vector2 atkPos, DamageObj damageObj, Vector2 bloodPos, bool isMonster)
    {
        int kind = damageObj.damageType;
        return Begin(
            text,
            kind,
            NumberColours.OfTarget(kind),
            NumberFlight.OfTarget(kind, atkPos, bloodPos, isMonster)
        );
    }

    public UITextDamage ShowPlayerDamage(string text, DamageObj damageObj, int isFollowFight)
    {
        int kind = damageObj.damageType;
        return Begin(text, kind, NumberColours.OfFriend(kind), NumberFlight.OfFriend(kind, MiddleOf(isFollowFight)));
    }

    public bool StandsIn(UITextDamage other)
    {
        var apart = Vector2.Abs(_flight.Start - other._flight.Start);
        return apart.X < Column.X && apart.Y < Column.Y;
    }

    public void StandOn(UITextDamage newer) => _newer = newer;

    public override void Draw(QuadBatch batch, Pass pass)
    {
        float size = _flight.ScaleAt(_age) * BaseSize / Digits.Size / Units.PixelsInWorld;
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
        (_age, _risen, _newer) = (0, 0, null);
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
        {
            float wanted = _newer.Position.Y + (_newer.Height + Height) / 2 - place.Y;
            _risen = Math.Clamp(wanted, 0, _risen + RiseSpeed * Clock.Delta);
        }
        Position = place + new Vector2(0, _risen);
    }

    /// <summary>A fighter who isn't there leaves his number to the player.</summary>
    private static Vector2 MiddleOf(int fighter)
    {
        var middle = fighter switch
        {
            FighterId.Follower => Registry.curFollowerFightViewJs?.blood,
            FighterId.SecondFollower => Registry.curFollowerFightViewJs_2?.blood,
            FighterId.OtherPlayer => Registry.curOtherPlayerJs?.blood,
            _ => null,
        };
        return (middle is { IsAlive: true } ? middle : Registry.playerViewJs!.blood).Position;
    }
}
