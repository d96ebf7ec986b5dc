namespace EmberWilds;

/// <summary>An effect that vanishes when it has played to its end.</summary>
public class playOverDespawn : Component
{
    /// <summary>Whether only a call of <see cref="playOver"/> ends the effect.</summary>
    public bool isEvent;

    /// <summary>Whether the effect is only switched off at its end, instead of going back to a pool.</summary>
    public bool isOverActiveFalse;

    /// <summary>Whether the effect is drawn just in front of <see cref="parent_sp"/>.</summary>
    public bool isOrderByParent;
    public Drawable? parent_sp;

    private IAnimator anim;
    private Drawable _picture;

    public void playOver() => Object.Active = false;

    protected override void Start()
    {
        anim = Object.Get<IAnimator>();
        _picture = Object.Get<Drawable>();
    }

    protected override void Update()
    {
        bool isOver = anim.Progress >= 1;
        if (isOverActiveFalse)
        {
            if (isOver)
                playOver();
        }
        else if (isEvent)
            return;
        else if (isOver)
        {
            parent_sp = null;
            UltimatePool.despawn(Object);
        }
        else if (isOrderByParent && parent_sp != null)
            _picture.Order = parent_sp.Order + 1;
    }
}
