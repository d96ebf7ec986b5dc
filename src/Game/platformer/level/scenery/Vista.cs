namespace EmberWilds.KorruEngine;

/// <summary>The view behind one stretch of a level that leads through several worlds.</summary>
public sealed class Vista : Component
{
    /// <summary>How many cells the middle of the screen passes while one view takes the place of the other.</summary>
    private const float Change = 6;

    public float from;

    public float to = float.MaxValue;

    private Drawable[] _pictures = [];

    protected override void Start() => _pictures = [.. Object.AllBelow<Drawable>()];

    protected override void LateUpdate()
    {
        float middle = World.Camera.Position.X,
            share = Math.Clamp((middle - from) / Change + 0.5f, 0, 1);
        bool isSeen = share > 0 && middle < to + Change / 2;
        foreach (var picture in _pictures)
            (picture.Enabled, picture.Tint) = (isSeen, Colour.White.Fade(share));
    }
}
