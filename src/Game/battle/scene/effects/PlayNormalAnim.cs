namespace EmberWilds;

/// <summary>An effect that plays once and goes back to its pool.</summary>
public class PlayNormalAnim : Component
{
    /// <summary>The values of <see cref="animType"/>.</summary>
    public const int Animated = 1,
        Still = 2,
        SelfStarting = 3;
    private const float FadeSeconds = 1,
        OfItsKind = -1;

    /// <summary>Decides how long the effect stays.</summary>
    public Normal_Despawn_All normalDespawnItem;

    /// <summary>Whether the effect is only switched off at its end, instead of going back to a pool.</summary>
    public bool isOverActiveFalse;
    public bool isDelayDespawn;

    /// <summary>The seconds for which the effect stays; -1 = the usual time.</summary>
    public float delayTime = OfItsKind;
    public int animType = Animated;
    public Drawable sp;
    public float despawnDelayTime;

    /// <summary>A new number each time the effect is played.</summary>
    public int effect_lk;

    private IAnimator? anim;

    /// <summary>Game time at which the effect's lifetime began; null before it begins.</summary>
    private float? _bornAt;
    private bool _isCountedStain;

    public void init()
    {
        anim ??= Object.Find<IAnimator>();
        sp ??= Object.Find<Drawable>()!;
        if (animType == Still && sp != null)
            sp.Tint = Colour.White;
    }

    /// <param name="state">The state to play; null for an effect without states.</param>
    public void playAnim(string? state)
    {
        init();
        if (animType == SelfStarting)
            return;
        effect_lk = Util.genEffectLocalKey();
        EndLife();
        if (animType == Animated)
            anim?.Play(state ?? "", from: 0);
        else if (isDelayDespawn)
            despawn();
    }

    public void despawn()
    {
        if (!isDelayDespawn)
        {
            UltimatePool.despawn(Object);
            return;
        }
        if (delayTime == OfItsKind)
            setTime();
        else
            despawnDelayTime = delayTime;
        _bornAt = Clock.Now;
    }

    public void setTime()
    {
        if (normalDespawnItem == Normal_Despawn_All.floorBlood && !_isCountedStain)
        {
            _isCountedStain = true;
            Registry.BloodStains++;
        }
        despawnDelayTime = Leftovers.Seconds(normalDespawnItem, Leftovers.PlaceOfPlayer, Registry.BloodStains);
    }

    public void playAnimEnd()
    {
        if (isOverActiveFalse)
            Object.Active = false;
        else
            despawn();
    }

    /// <summary>Does nothing for the bomber's blasts, which are only for show.</summary>
    public void openHitBox()
    {
        if (!Object.Name.Contains("enemyFlyBulletBoom"))
            SwitchHitBoxes(true);
    }

    public void closeHitBox() => SwitchHitBoxes(false);

    protected override void Start() => init();

    protected override void OnEnable()
    {
        if (animType != SelfStarting || !isDelayDespawn)
            return;
        effect_lk = Util.genEffectLocalKey();
        despawn();
    }

    protected override void OnDisable() => EndLife();

    protected override void Update()
    {
        if (_bornAt is not { } bornAt)
            return;
        float left = bornAt + despawnDelayTime - Clock.Now;
        if (left <= 0)
            UltimatePool.despawn(Object);
        else if (
            left < FadeSeconds
            && despawnDelayTime > FadeSeconds
            && animType != SelfStarting
            && sp != null
        )
            sp.Tint = sp.Tint with { A = left / FadeSeconds };
    }

    private void EndLife()
    {
        if (_isCountedStain)
            Registry.BloodStains--;
        if (_bornAt != null && sp != null)
            sp.Tint = sp.Tint with { A = 1 };
        _isCountedStain = false;
        _bornAt = null;
    }

    /// <summary>Opens or shuts the hit boxes. Round ones are left to the code that sets their radius.</summary>
    private void SwitchHitBoxes(bool isOpen)
    {
        for (int i = 0; i < Object.Components.Count; i++)
            if (Object.Components[i] is Collider { Shape: not ColliderShape.Circle } box)
                box.Enabled = isOpen;
    }
}
