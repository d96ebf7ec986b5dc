namespace EmberWilds;

/// <summary>Shows how a jewel bursts: a flash, seven pieces in its colour, a spark.</summary>
public sealed class Shatter : Component
{
    private const float Seconds = 0.35f,
        Way = 45,
        FallWay = 26,
        FlashScale = 0.3f;

    /// <summary>In degrees: a piece's turn during its flight, and the angle between one piece and the next.</summary>
    private const float Spin = 260,
        Apart = 50;

    public Image blast,
        spark;

    [Count(7)]
    public Image[] shards;

    private float _at;

    public void Play(string shard)
    {
        foreach (var piece in shards)
            piece.Art = shard;
        (_at, Object.Active) = (0, true);
        Show(at: 0);
    }

    protected override void Update()
    {
        _at += Clock.Delta / Seconds;
        if (_at < 1)
            Show(_at);
        else
            Object.Active = false;
    }

    private void Show(float at)
    {
        float flown = Easing.Apply(Ease.OutCubic, at),
            fades = 1 - at * at;
        foreach (var (i, piece) in shards.Index())
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * (i + 0.4f) / shards.Length);
            piece.Object.LocalPosition =
                new Vector2(cos, sin) * (10 + Way * flown) - new Vector2(0, FallWay * at * at);
            piece.Object.LocalAngle = Spin * at + Apart * i;
            piece.Alpha = fades;
        }
        blast.Object.LocalScale = new(FlashScale * (0.5f + 0.6f * flown));
        spark.Object.LocalPosition = new Vector2(0.5f, -0.6f) * (Way * flown);
        spark.Object.LocalScale = new(1.2f - at);
        blast.Alpha = fades * fades;
    }
}
