/*
 * Shows a score as text that moves up and fades until its timer removes it. Show makes the object,
 * sets its text and starts the timer; after that Update changes value and Position, which Draw
 * reads. A pause stops the movement and the fading.
 */
namespace EmberWilds.SpaceShooter;

/// <summary>The points for an enemy: a number that rises from where it died, and fades.</summary>
public sealed class Points : Drawable
{
    private const float Fades = 0.01f,
        Rises = 0.01f;

    /// <summary>In units.</summary>
    private const float Height = 0.36f;

    /// <summary>In pixels.</summary>
    private const float ScreenLines = 720;

    private static readonly TextStyle Digits = new(Face.Black, Size: 32, OutlineWidth: 2.8f);

    public Colour addcolor = Colour.FromBytes(0xff, 0xd9, 0x3a);

    public float value = 1;
    private string _text = "";

    public override Pass Passes => Pass.Over;

    public static void Show(int points, Vector2 at, float seconds)
    {
        if (PlaneUtil.Make("Global/Points", PlaneGameManager.Instance!.FoesAndPickups, at) is not { } made)
            return;
        var number = made.Get<Points>();
        number._text = $"{points}";
        number.After(seconds, made.Destroy);
    }

    protected override void Update()
    {
        if (PlaneGameManager.Instance is not { isPause: false })
            return;
        // This takes 0.35 a second, so after 2 s the opacity is 0.3; value may fall below 0, which
        // Draw clamps.
        value -= Fades * Clock.ThirtyFifthsPassed;
        Position += new Vector2(0, Rises * Clock.ThirtyFifthsPassed);
    }

    public override void Draw(QuadBatch batch, Pass pass)
    {
        float size = Height / Digits.Size;
        // Scales 32 text units to 0.36 world units; the negative y turns the text upright, as
        // world y points up.
        var place = Matrix3x2.CreateScale(size, -size) * Matrix3x2.CreateTranslation(Position);
        World.Fonts.Draw(
            batch,
            _text,
            Digits,
            place,
            addcolor.Fade(Math.Max(0, value)),
            pixelsInUnit: World.Camera.Screen.Y / ScreenLines
        );
    }
}
