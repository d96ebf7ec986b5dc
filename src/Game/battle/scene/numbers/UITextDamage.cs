namespace EmberWilds;

/// <summary>One floating number.</summary>
public sealed class UITextDamage : Drawable
{
    /// <summary>Height of the digits at scale 1, in pixels at 720 lines.</summary>
    private const float BaseSize = 10;
    private const float Swerve = 0.2f,
        GreatHitLean = 0.09f;

    /// <summary>Share of the upper half of the screen that numbers may use; above it are the bars.</summary>
    private const float BelowTheBars = 0.7f;

    /// <summary>All numbers are stretched from the same few glyphs.</summary>
    private static readonly TextStyle Digits = new(Face.Black, 32, Ink: 2.8f);

    public string label = "";

    private NumberFlight _flight;
    private float _age;
    private bool _leans;

    /// <summary>1 or -1: the side to which it swerves.</summary>
    public int Side { get; set; } = 1;

    public override Pass Passes => Pass.Over;

    public void Show(string text, Vector2 atkPos, DamageObj damageObj, Vector2 bloodPos, bool isMonster)
    {
        int kind = damageObj.damageType;
        var swerve = new Vector2(Side * Util.rndFloat(0, Swerve), Util.rndFloat(-Swerve, Swerve));
        Begin(
            text,
            kind,
            NumberColours.OfTarget(kind),
            NumberFlight.OfTarget(kind, atkPos, bloodPos, isMonster, swerve)
        );
    }

    public void ShowPlayerDamage(string text, DamageObj damageObj, int isFollowFight)
    {
        int kind = damageObj.damageType;
        Begin(text, kind, NumberColours.OfFriend(kind), NumberFlight.OfFriend(kind, MiddleOf(isFollowFight)));
    }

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

    private void Begin(string text, int hitKind, Colour colour, NumberFlight flight)
    {
        label = text;
        Tint = colour;
        _leans = hitKind == HitKind.Critical;
        _flight = flight;
        _age = 0;
        Fly();
    }

    private void Fly()
    {
        var place = _flight.PlaceAt(_age);
        float highest = World.Camera.Position.Y + World.Camera.HalfHeight * BelowTheBars;
        bool isFromOffScreen = _flight.End.Y > highest;
        Position = isFromOffScreen ? place : place with { Y = Math.Min(place.Y, highest) };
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
