namespace EmberWilds.SpaceShooter;

/// <summary>What all bosses share: hit points on the boss bar, hits, and the long death.</summary>
public abstract class AttackBoss : Component
{
    public float life = 25,
        maxLife;

    /// <summary>Its own movement runs.</summary>
    public bool canMove = true;

    /// <summary>It is dying, and nothing touches it any more.</summary>
    public bool isDead;

    /// <summary>Its patterns of shots.</summary>
    public ShotController? bulletSpawner;
    public Drawable? renderer;

    protected static PlaneGameManager Field => PlaneGameManager.Instance!;
    protected static V_Game_Space_UI? Hud => MyGameGolbal.vGameSpaceUIRoot;

    protected override void Start() => NotBuilt.Yet();

    protected override void OnTriggerEnter(Collider mine, Collider other) => NotBuilt.Yet();
}
