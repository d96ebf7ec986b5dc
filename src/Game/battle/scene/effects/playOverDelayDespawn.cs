namespace EmberWilds;

/// <summary>An effect that lives for a time after it is taken from its pool.</summary>
public class playOverDelayDespawn : Component
{
    private const float Unset = -1,
        FadeSeconds = 1,
        RestAfterFade = 0.1f;

    /// <summary>Seconds that are left; below 0 while the effect fades.</summary>
    public float disapperTimeTip;
    public Normal_Despawn_All normalDespawnItem;

    /// <summary>The seconds for which the effect lives; -1 = the usual time.</summary>
    public float delayTime = Unset;
    public bool isFade = true;

    /// <summary>For how many seconds before its end the effect makes no more sparks and puffs; -1 = it makes them to its end.</summary>
    public float isPaticleEmStopTime = Unset;
    public ref float SecondsWithoutSparks => ref isPaticleEmStopTime;

    public bool isEmStop;

    private Effect[] _effects = [];
    private Drawable? _fadingPicture;
    private SortLiveUtil? mySortLiveUtil;

    public void setTime() =>
        disapperTimeTip = delayTime == Unset ? Consts.const_delay_disappear_normal : delayTime;

    protected override void Start()
    {
        setTime();
        _fadingPicture = isFade ? Object.Find<Drawable>() : null;
        _effects = SecondsWithoutSparks == Unset ? [] : [.. Object.AllBelow<Effect>()];
        mySortLiveUtil = Object.Find<SortLiveUtil>();
    }

    protected override void OnSpawned()
    {
        setTime();
        isEmStop = false;
        if (_fadingPicture != null)
            _fadingPicture.Tint = _fadingPicture.Tint with { A = 1 };
    }

    protected override void Update()
    {
        disapperTimeTip -= Clock.Delta;
        if (!isEmStop && SecondsWithoutSparks != Unset && disapperTimeTip <= SecondsWithoutSparks)
            StopSparks();
        if (disapperTimeTip > 0)
            return;
        float faded = -disapperTimeTip;
        if (_fadingPicture != null && faded < FadeSeconds + RestAfterFade)
            _fadingPicture.Tint = _fadingPicture.Tint with { A = Math.Max(0, 1 - faded / FadeSeconds) };
        else
            Finish();
    }

    private void StopSparks()
    {
        isEmStop = true;
        foreach (var effect in _effects)
            effect.Stop();
    }

    private void Finish()
    {
        if (normalDespawnItem == Normal_Despawn_All.floorBlood)
            Registry.BloodStains--;
        mySortLiveUtil?.StopBeingSorted();
        UltimatePool.despawn(Object);
    }
}
