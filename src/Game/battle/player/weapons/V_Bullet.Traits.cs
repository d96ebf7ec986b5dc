namespace EmberWilds;

// What its shooter has given it along: whose it is, how hard it hits and what its hit sets off
public partial class V_Bullet
{
    /// <summary>Who has shot it: a <see cref="FighterId"/>.</summary>
    public int isPlayerShoot = FighterId.Player;

    /// <inheritdoc cref="isPlayerShoot"/>
    public ref int Shooter => ref isPlayerShoot;

    /// <summary>Factor on the shooter's attack.</summary>
    public float atkRate;

    /// <summary>The main shot of several: only its hit sets things off.</summary>
    public bool isFrontMainArrow;

    /// <inheritdoc cref="isFrontMainArrow"/>
    public ref bool IsMainShot => ref isFrontMainArrow;

    /// <summary>Sure to be critical.</summary>
    public bool mustBaoJi;

    /// <inheritdoc cref="mustBaoJi"/>
    public ref bool SureCritical => ref mustBaoJi;

    /// <summary>Sure to do three times the damage.</summary>
    public bool mustBaoJiX3;

    /// <inheritdoc cref="mustBaoJiX3"/>
    public ref bool SureTriple => ref mustBaoJiX3;

    /// <summary>The first monster it hits strikes less hard for a while.</summary>
    public bool mustMoveSlow;

    /// <inheritdoc cref="mustMoveSlow"/>
    public ref bool WeakensFirstMonster => ref mustMoveSlow;

    /// <summary>It is the ice bolt of a gear set, and freezes.</summary>
    public bool isEqGroupIceArrow;

    /// <inheritdoc cref="isEqGroupIceArrow"/>
    public ref bool IsIceBolt => ref isEqGroupIceArrow;
}
