/*
 * Runs a countdown through the volleys of the current pattern, then through its rest, and moves on
 * to the next pattern, starting over after the last. StartShotRoutine sets it going, and Update
 * fires at most one volley a frame. WaitFor chooses the next wait, and Fire can also be called on
 * its own.
 */
namespace EmberWilds.SpaceShooter;

/// <summary>Fires patterns of shots one after the other.</summary>
public sealed class ShotController : Component
{
    public List<ShotPattern> patterns = [];

    /// <summary>In the object's own axes.</summary>
    public Vector2 muzzle;

    public event Action? Finished;

    public event Action? Fired;

    public bool IsShooting { get; private set; }

    /// <summary>Seconds until the next volley; infinite while no volley is planned.</summary>
    public float UntilVolley => IsShooting && !Rests ? _left : float.PositiveInfinity;

    private int _pattern,
        _volley;
    private float _left;

    private ShotPattern Current => patterns[_pattern];
    /// <summary>
    /// An index one past the last volley stands for the rest, so a pattern without volleys only
    /// rests.
    /// </summary>
    private bool Rests => _volley == Current.volleys.Count;

    public void StartShotRoutine()
    {
        if (IsShooting || patterns.Count == 0)
            return;
        IsShooting = true;
        _left = 0;
        WaitFor(volley: 0);
    }

    /// <summary>
    /// Keeps _pattern, so a later start begins the same pattern again from its first volley.
    /// </summary>
    public void StopShotRoutine() => IsShooting = false;

    private void WaitFor(int volley)
    {
        _volley = volley;
        // Adding keeps the overshoot of the last frame: with -0.02 left, a wait of 1 becomes 0.98,
        // so volleys don't drift.
        _left += Rests ? Current.rest : Current.volleys[volley].wait;
    }

    protected override void Update()
    {
        if (!IsShooting || PlaneGameManager.Instance is not { isPause: false })
            return;
        _left -= Clock.Delta;
        if (_left > 0)
            return;
        if (!Rests)
        {
            Fire(Current.volleys[_volley]);
            WaitFor(_volley + 1);
            return;
        }
        _pattern = (_pattern + 1) % patterns.Count;
        _left = 0;
        WaitFor(volley: 0);
        // Raised last, when the next pattern is already set up, so a handler may stop the routine.
        Finished?.Invoke();
    }

    public void Fire(Volley volley)
    {
        var from = Vector2.Transform(muzzle, Object.ToWorld);
        float toShip = PlaneUtil.AngleOf(PlaneGameManager.Instance!.Player.Position - from);
        var template = World.Templates.Find(volley.aimed ? "Bullet/BossNeedle" : "Bullet/BossShot");
        foreach (float way in volley.Ways(toShip))
        {
            // Without a free bullet the rest of the fan is dropped, and Fired is not raised.
            if (AdvancedObjectPooler.GetAvailableObject(template) is not { } bullet)
                return;
            var (sin, cos) = MathF.SinCos(way * MathF.PI / 180);
            bullet.Position = from;
            if (volley.aimed)
                bullet.Angle = way;
            bullet.Get<Bullet_Enemy>().velocity = new Vector2(cos, sin) * volley.speed;
            AdvancedObjectPooler.Launch(bullet);
        }
        Fired?.Invoke();
    }
}
