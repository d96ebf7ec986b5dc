namespace EmberWilds;

/// <summary>A black cover over the world while the player is put elsewhere.</summary>
public sealed class ScreenCover : Sprite
{
    public float darkenSeconds = 0.5f,
        clearSeconds = 0.5f;

    private bool _wasBlack;

    /// <summary>The frame in which the cover was told to clear; null at all other times.</summary>
    private int? _clearsAfter;

    /// <summary>Whether nothing can be seen through the cover.</summary>
    public bool IsBlack => Object.ActiveInHierarchy && Tint.A >= 1 && _wasBlack;

    public override float DrawnRadius => float.MaxValue;
    public override Pass Passes => Tint.A > 0 ? Pass.Lens : Pass.None;

    public void Darken()
    {
        Object.Active = true;
        _clearsAfter = null;
        World.Tweens.Kill(this);
        World.Tweens.Fade(this, toAlpha: 1, darkenSeconds).Ease(Ease.InCubic);
        FadeDisplay(alpha: 0, darkenSeconds);
    }

    public void ClearFromBlack()
    {
        Object.Active = true;
        Tint = Tint with { A = 1 };
        Lighten();
    }

    /// <summary>Fades from black to clear, as soon as all pictures of the new place are there.</summary>
    public void Lighten()
    {
        World.Tweens.Kill(this);
        _clearsAfter = World.Clock.FrameNumber;
        FadeDisplay(alpha: 1, clearSeconds);
    }

    protected override void Update()
    {
        if (World.IsSceneOpening || !(World.Clock.FrameNumber > _clearsAfter))
            return;
        _clearsAfter = null;
        World.Tweens.Fade(this, toAlpha: 0, clearSeconds).InRealTime();
    }

    /// <summary>Draws the cover round the camera.</summary>
    public override void Draw(QuadBatch batch, Pass pass)
    {
        if (Picture is not { } disc)
            return;
        var camera = World.Camera;
        float diameter = 4 * camera.HalfSize.Length();
        var place =
            Matrix3x2.CreateScale(diameter / disc.Width) * Matrix3x2.CreateTranslation(camera.Position);
        batch.Draw(disc, place, Tint);
        _wasBlack = Tint.A >= 1;
    }

    private void FadeDisplay(float alpha, float seconds)
    {
        if (Registry.Hud?.hud_main is not { } display)
            return;
        World.Tweens.Kill(display);
        World.Tweens.Fade(display, alpha, seconds).InRealTime();
    }
}
