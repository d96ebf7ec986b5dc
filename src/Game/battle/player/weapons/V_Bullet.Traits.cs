namespace EmberWilds;

public partial class V_Bullet
{
    /// <summary>The <see cref="FighterId"/> of the shooter.</summary>
    public int isPlayerShoot = FighterId.Player;
    public ref int Shooter => ref isPlayerShoot;

    /// <summary>The factor by which the shooter's attack is multiplied.</summary>
    public float atkRate;

    /// <summary>Whether this is the first bullet of a shot, and not a further one.</summary>
    public bool isFrontMainArrow;
    public ref bool IsMainShot => ref isFrontMainArrow;

    public bool mustBaoJi;
    public ref bool SureCritical => ref mustBaoJi;

    public bool mustBaoJiX3;
    public ref bool SureTriple => ref mustBaoJiX3;

    public bool mustMoveSlow;
    public ref bool WeakensFirstMonster => ref mustMoveSlow;

    public bool isEqGroupIceArrow;
    public ref bool IsIceBolt => ref isEqGroupIceArrow;

    /// <summary>The number of the mech's salvo to which the bullet belongs; 0 = none.</summary>
    public int Salvo;
}
