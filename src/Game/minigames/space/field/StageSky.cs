/*
 * Blends the tint of the backdrop and of all child strips towards the stage's colour, and swaps
 * the pictures of the strips listed in Pictures while they are invisible. Update works out tint,
 * opacity and picture index once a frame. Show then applies them to each child.
 */
namespace EmberWilds.SpaceShooter;

/// <summary>Gives each stage a sky of its own.</summary>
public sealed class StageSky : Component
{
    private const float ChangeSeconds = 1.5f,
        FadeSeconds = 0.8f;

    private static readonly Colour[] Colours =
    [
        Colour.White,
        Colour.Parse("86B8FF"),
        Colour.Parse("FFA07A"),
        Colour.Parse("7CFFC8"),
        Colour.Parse("FF7088"),
    ];

    /// <summary>
    /// Must stay below Colours, whose length it reads: static fields are initialised in the order
    /// in which they are written.
    /// </summary>
    private static readonly Dictionary<string, string[]> Pictures = new[] { 2, 3 }.ToDictionary(
        static strip => $"Layer{strip}",
        static strip => Enumerable.Range(1, Colours.Length).Select(stage => Picture(strip, stage)).ToArray()
    );

    public Backdrop sky;

    private Colour _colour = Colour.White;
    private int _shown;
    private float _opacity = 1;

    protected override void Update()
    {
        int stage = Math.Min(PlaneGameManager.Instance!.mainController.GetStageIndex(), Colours.Length - 1);
        // The exponential makes the blend independent of the frame rate: after 1.5 seconds about
        // 63% of the way is done.
        _colour = Colour.Lerp(_colour, Colours[stage], 1 - MathF.Exp(-Clock.Delta / ChangeSeconds));
        float change = Clock.Delta / FadeSeconds;
        // The old picture fades out for 0.8 seconds, then the new one fades in; the clamp makes
        // the test for exactly 0 work.
        _opacity = Math.Clamp(_opacity + (_shown == stage ? change : -change), 0, 1);
        if (_opacity == 0)
            _shown = stage;
        sky.Tint = _colour;
        foreach (var strip in Object.Children)
            Show(strip);
    }

    private void Show(SceneObject strip)
    {
        var picture = strip.Get<Backdrop>();
        picture.Tint = _colour;
        if (!Pictures.TryGetValue(strip.Name, out string[]? ofStages))
            return;
        picture.Tint = _colour with { A = _opacity };
        if (picture.Art != ofStages[_shown])
            picture.Art = ofStages[_shown];
    }

    [PictureName]
    private static string Picture([CheckedWith("2..3")] int strip, [CheckedWith("1..5")] int stage) =>
        stage == 1 ? $"space#layer_{strip}" : $"space#layer_{strip}_{stage}";
}
