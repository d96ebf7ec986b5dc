namespace EmberWilds;

/// <summary>What an add-on of a mech part, or a set of parts, improves: the <c>type</c> of their records.</summary>
public static class MechKind
{
    // Add-ons: the first three strengthen their own part
    public const int OwnAttack = 91001;

    public const int OwnDefence = 91002;

    public const int OwnHealth = 91003;

    public const int DarkPiercing = 91004;

    public const int DarkDefence = 91005;
    public const int BlowDamage = 91006;
    public const int BulletDamage = 91007;

    // Sets, which are numbered from here
    public const int FirstSet = HealOnChange;

    public const int HealOnChange = 92001;
    public const int Defence = 92002;
    public const int Health = 92003;
    public const int Attack = 92004;
    public const int MoreBullets = 92005;
}
