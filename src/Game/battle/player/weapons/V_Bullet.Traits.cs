namespace EmberWilds;

// What a bullet has got from its shooter: whose it is, how hard it hits and what its hit sets off
public partial class V_Bullet
{
    /// <summary>The <see cref="FighterId"/> of the shooter.</summary>
    public int isPlayerShoot = FighterId.Player;

    /// <inheritdoc cref="isPlayerShoot"/>
    public ref int Shooter => ref isPlayerShoot;

    /// <summary>The factor by which the shooter's attack is multiplied.</summary>
    public float atkRate;

    /// <summary>Whether this is the main shot of several. Only the main shot's hit can set off effects.</summary>
    public bool isFrontMainArrow;

    /// <inheritdoc cref="isFrontMainArrow"/>
    public ref bool IsMainShot => ref isFrontMainArrow;

    /// <summary>Whether the bullet is sure to be critical.</summary>
    public bool mustBaoJi;

    /// <inheritdoc cref="mustBaoJi"/>
    public ref bool SureCritical => ref mustBaoJi;

    /// <summary>Whether the bullet is sure to do three times the damage.</summary>
    public bool mustBaoJiX3;

    /// <inheritdoc cref="mustBaoJiX3"/>
    public ref bool SureTriple => ref mustBaoJiX3;

    /// <summary>Whether the first monster that the bullet hits strikes less hard for a while.</summary>
    public bool mustMoveSlow;

    /// <inheritdoc cref="mustMoveSlow"/>
    public ref bool WeakensFirstMonster => ref mustMoveSlow;

    /// <summary>Whether this is the ice bolt of a gear set, which freezes.</summary>
    public bool isEqGroupIceArrow;

    /// <inheritdoc cref="isEqGroupIceArrow"/>
    public ref bool IsIceBolt => ref isEqGroupIceArrow;
}
