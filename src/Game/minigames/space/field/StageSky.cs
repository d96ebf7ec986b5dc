namespace EmberWilds.SpaceShooter;

/// <summary>Gives each stage a sky of its own colour, from the evening to the fire before the last boss.</summary>
public sealed class StageSky : Component
{
    private const float ChangeSeconds = 1.5f;

    private static readonly Colour[] Colours =
    [
        Colour.White,
        Colour.Parse("86B8FF"),
        Colour.Parse("FFA07A"),
        Colour.Parse("7CFFC8"),
        Colour.Parse("FF7088"),
    ];

    public Backdrop sky;

    private Colour _colour = Colour.White;

    protected override void Update()
    {
        int stage = Math.Min(PlaneGameManager.Instance!.mainController.GetMapIndex(), Colours.Length - 1);
        _colour = Colour.Lerp(_colour, Colours[stage], 1 - MathF.Exp(-Clock.Delta / ChangeSeconds));
        sky.Tint = _colour;
        foreach (var strip in Object.Children)
            strip.Get<Backdrop>().Tint = _colour;
    }
}
