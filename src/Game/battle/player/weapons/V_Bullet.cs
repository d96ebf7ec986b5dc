namespace EmberWilds;

/// <summary>A shot of the player's side.</summary>
public partial class V_Bullet : Component
{
    /// <summary>Factor on the shooter's attack.</summary>
    public float atkRate;

    /// <summary>The main shot of several: only it runs what a hit sets off.</summary>
    public bool isFrontMainArrow;

    /// <summary>Sure to be critical, or to do three times the damage.</summary>
    public bool mustBaoJi,
        mustBaoJiX3;

    public Player_Bullet_All_Pb bullet_type;
    public Vector2 startPos;
    public int isPlayerShoot = FighterId.Player;
    public bool isHit,
        mustMoveSlow,
        isEqGroupIceArrow;

    public void shoot(Vector2 dir, float atkRate_) => NotBuilt.Yet();

    public void destroySelf() => NotBuilt.Yet();
}
