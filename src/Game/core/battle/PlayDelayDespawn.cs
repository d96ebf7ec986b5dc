namespace EmberWilds;

public enum Normal_Despawn_Type
{
    despawn,
    out_screen,
    del,

    active_false,
}

/// <summary>Takes an effect or prop away some time after it has appeared, or at the end of its animation.</summary>
public class PlayDelayDespawn : Component
{
    private const float Never = -999,
        Leaving = 999,
        FadeSeconds = 1,
        RestAfterFade = 0.1f;
    private static readonly Vector2 OutOfScreen = new(10000);

    /// <summary>Real seconds that are left until the object leaves.</summary>
    public float disapperTimeTip;

    public Normal_Despawn_Type despawn_Type;

    /// <summary>
    /// Real seconds between the object's appearance and its leaving. -1 = it leaves only at the end of its animation.
    /// 0 and all other negative numbers = the usual time.
    /// </summary>
    public float delayTime = -1;

    public bool isFade;

    public Drawable? sp;

    /// <summary>
    /// Counts how often a pool has handed out this object. A removal that was planned for an earlier use must
    /// not end a later one.
    /// </summary>
    private int _life;

    public void setTime() =>
        disapperTimeTip = delayTime switch
        {
            > 0 => delayTime,
            -1 => Never,
            _ => Consts.const_delay_disappear_normal,
        };

    public void initOuter(float delay)
    {
        delayTime = delay;
        setTime();
    }

    public void animPlayOver() => playOver();

    public void playOver()
    {
        switch (despawn_Type)
        {
            case Normal_Despawn_Type.despawn:
                UltimatePool.despawn(Object, leavesParent: true);
                break;
            case Normal_Despawn_Type.out_screen:
                Position = OutOfScreen;
                break;
            case Normal_Despawn_Type.del:
                Object.Destroy();
                break;
            case Normal_Despawn_Type.active_false:
                Object.Active = false;
                break;
        }
    }

    protected override void OnEnable()
    {
        _life++;
        setTime();
    }

    /// <summary>
    /// Sets the time anew, because the code that made the object may have changed its fields after it was enabled.
    /// </summary>
    protected override void Start()
    {
        setTime();
        if (isFade)
            sp ??= Object.Find<Drawable>();
    }

    protected override void Update()
    {
        if (disapperTimeTip == Never || (disapperTimeTip -= Clock.RealDelta) > 0)
            return;
        disapperTimeTip = Leaving;
        if (isFade && sp != null)
            FadeOut(sp);
        else
            playOver();
    }

    private void FadeOut(Drawable picture)
    {
        int life = _life;
        World.Tweens.Fade(picture, toAlpha: 0, FadeSeconds);
        Timeline.Plan(
            FadeSeconds + RestAfterFade,
            () =>
            {
                if (!Exists)
                    return;
                picture.Tint = Colour.White;
                if (life == _life)
                    playOver();
            }
        );
    }
}
