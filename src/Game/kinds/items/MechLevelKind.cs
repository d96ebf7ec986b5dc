namespace EmberWilds;

/// <summary>What the mech gains when all its parts have reached a level. In <see cref="MechKind"/> some of these numbers mean other things.</summary>
public static class MechLevelKind
{
    public const int Attack = 92001;
    public const int Defence = 92002;
    public const int Health = 92003;

    public const int FormSeconds = 92004;
    public const int BlowDamage = 92005;
    public const int BulletDamage = 92006;
}
