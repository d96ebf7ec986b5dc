namespace EmberWilds;

/// <summary>A carriage that the player has just left. Its pictures and lamps fade while its roof closes.</summary>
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

    /// <param name="share">The share of the usual brightness; 1 restores it.</param>
    public void Show(float share)
    {
        foreach (var (picture, alpha) in _pictures)
            picture.Tint = picture.Tint with { A = alpha * share };
        foreach (var (lamp, strength) in _lamps)
            lamp.Strength = strength * share;
    }
}
