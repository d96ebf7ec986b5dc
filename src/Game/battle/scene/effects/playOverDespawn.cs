namespace EmberWilds;

/// <summary>An effect that goes when it has played to its end.</summary>
public class playOverDespawn : Component
{
    /// <summary>Its own state ends it, by <see cref="playOver"/>.</summary>
    public bool isEvent;

    /// <summary>It is only switched off: it belongs to somebody, not to a pool.</summary>
    public bool isOverActiveFalse;

    /// <summary>Stays just in front of <see cref="parent_sp"/>.</summary>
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
