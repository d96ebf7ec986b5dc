namespace EmberWilds;

/// <summary>A film made of drawings.</summary>
public sealed class Film : Component
{
    private const float CutSeconds = 0.45f;

    /// <summary>Half of the width for which the film is drawn.</summary>
    private const float HalfWidth = CameraRig.HalfHeightOnFoot * 16 / 9;

    public SceneObject[] shots = [];

    public float[] seconds = [];
    public ScreenCover black;

    public void Play() => World.Routines.Run(this, Shots());

    protected override void LateUpdate() => Object.LocalScale = new(World.Camera.HalfSize.X / HalfWidth);

    private IEnumerator<float> Shots()
    {
        foreach (var (shot, length) in shots.Zip(seconds))
        {
            shot.Active = true;
            World.Tweens.Fade(black, toAlpha: 0, CutSeconds * 2);
            foreach (var layer in shot.AllBelow<FilmLayer>())
                layer.Play(length);
            yield return length - CutSeconds;
            World.Tweens.Fade(black, toAlpha: 1, CutSeconds);
            yield return CutSeconds;
            shot.Active = false;
        }
    }
}

/// <summary>A picture that moves evenly during its shot.</summary>
public sealed class FilmLayer : Component
{
    /// <summary>How far the picture moves during its shot.</summary>
    public Vector2 by;

    /// <summary>By which factor the picture grows during its shot.</summary>
    public float zoom = 1;

    /// <summary>How far the picture tilts before it turns back, in degrees.</summary>
    public float sway;

    /// <summary>Seconds for tilting, and as many for turning back.</summary>
    public float stepSeconds = 0.6f;

    /// <summary>The opacity of the picture at the shot's end; negative if it doesn't change.</summary>
    public float fadesTo = -1;

    public void Play(float seconds)
    {
        if (fadesTo >= 0)
            World.Tweens.Fade(Object.Get<Sprite>(), fadesTo, seconds).Ease(Ease.InOutSine);
        World.Tweens.MoveLocal(Object, Object.LocalPosition + by, seconds).Ease(Ease.Linear);
        World.Tweens.Scale(Object, Object.LocalScale * zoom, seconds).Ease(Ease.Linear);
        if (sway != 0)
            World
                .Tweens.Turn(Object, Object.LocalAngle + sway, stepSeconds)
                .Ease(Ease.InOutSine)
                .Repeat(backAndForth: true);
    }
}
