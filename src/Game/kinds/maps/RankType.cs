/*
 * Numbers the rankings and sorts them by scope: one method turns three all-zones rankings into
 * their one-zone partners, the other picks out the rankings that tell zones.
 */
namespace EmberWilds;

/// <summary>The rankings that windows with <see cref="UI_RankItem"/> rows show.</summary>
public static class RankType
{
    public const int None = -1;
    public const int ShelterLevel = 0;
    public const int SeasonLevel = 1;

    /// <summary>The champions: the best players in the ranking of power.</summary>
    public const int Hall = 2;
    public const int LimitChallenge = 3;
    public const int Mine = 4;

    public const int ChapterTime = 5;
    public const int WorldBoss = 6;
    public const int Rescue = 7;
    public const int MechBattle = 8;
    public const int Jewels = 9;
    public const int Archery = 10;
    public const int Game2048 = 11;
    public const int Abyss = 12;
    public const int SpaceShooter = 13;
    public const int Adventure = 14;
    public const int PowerInAllZones = 15;

    public const int Chapters = 16;

    public const int ChaptersInAllZones = 17;
    public const int NightmareAbyss = 18;
    public const int NightmareMine = 19;
    public const int SurvivalBoss = 20;

    /// <summary>Players of the player's own zone with the levels closest to his.</summary>
    public const int ClosestInLevel = 21;

    /// <summary>
    /// These three and the next three must keep the same order and a constant distance of 10, since
    /// InOneZone converts by one subtraction.
    /// </summary>
    public const int Attack = 31;
    public const int Defence = 32;
    public const int Health = 33;
    public const int AttackInAllZones = 41;
    public const int DefenceInAllZones = 42;
    public const int HealthInAllZones = 43;

    /// <summary>
    /// Takes 10 from numbers of 41 and up, so 42 (defence in all zones) becomes 32. Lower numbers
    /// come back unchanged, even PowerInAllZones (15) and ChaptersInAllZones (17).
    /// </summary>
    public static int InOneZone(int rankType) =>
        rankType >= AttackInAllZones ? rankType - (AttackInAllZones - Attack) : rankType;

    /// <summary>
    /// True for 15, 17, 18, 19 and 41 to 43; the plain Abyss (12) and Mine (4) give false.
    /// </summary>
    public static bool TellsZones(int rankType) =>
        rankType
            is PowerInAllZones
                or ChaptersInAllZones
                or NightmareAbyss
                or NightmareMine
                or (>= AttackInAllZones and <= HealthInAllZones);
}
