namespace EmberWilds;

/// <summary>Fades the pictures and lamps of a carriage that the player has just left.</summary>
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

    /// <param name="share">1 restores the usual brightness.</param>
    public void Show(float share)
    {
        foreach (var (picture, alpha) in _pictures)
            picture.Tint = picture.Tint with { A = alpha * share };
        foreach (var (lamp, strength) in _lamps)
            lamp.Strength = strength * share;
    }
}
