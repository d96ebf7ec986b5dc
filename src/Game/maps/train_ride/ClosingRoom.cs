namespace EmberWilds;

/// <summary>A carriage that was just left. All that is seen in it fades while its roof closes.</summary>
internal sealed class ClosingRoom(SceneObject room)
{
    private readonly (Drawable Picture, float Alpha)[] _pictures =
    [
        .. room.AllBelow<Drawable>().Select(picture => (picture, picture.Tint.A)),
    ];
    private readonly (Lamp Lamp, float Strength)[] _lamps =
    [
        .. room.AllBelow<Lamp>().Select(lamp => (lamp, lamp.Strength)),
    ];

    /// <param name="share">Of what it was; 1 leaves it as it was found.</param>
    public void Show(float share)
    {
        foreach (var (picture, alpha) in _pictures)
            picture.Tint = picture.Tint with { A = alpha * share };
        foreach (var (lamp, strength) in _lamps)
            lamp.Strength = strength * share;
    }
}
