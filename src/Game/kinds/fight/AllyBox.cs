namespace EmberWilds;

/// <summary>What a hit box of the player's side does besides its damage: its <c>bs_skill_id</c>.</summary>
public static class AllyBox
{
    public const int Plain = 0;

    /// <summary>A mine that lies in wait. Like all mines, it hurts only by its blast.</summary>
    public const int Mine = -1;
    public const int LightningBall = 10201;
    public const int FireBall = 10202;
    public const int IceBall = 10203;

    /// <summary>One of three pieces of a <see cref="SplittingBlade"/>.</summary>
    public const int Splinter = 10204;

    public const int WhiteSword = 10205;

    /// <summary>A light sword that turns back after a while: see <see cref="ReturningSword"/>.</summary>
    public const int YellowSword = 10206;

    /// <summary>A light sword that breaks on what it hits, so that three splinters fly on.</summary>
    public const int SplittingBlade = 10207;

    /// <summary>Spares the monster that the bullet itself has hit.</summary>
    public const int RevolverBlast = 10208;

    public const int StaggeringShot = 10209;

    /// <summary>A box that does no damage, but sometimes freezes the monsters that it touches.</summary>
    public const int Chill = 10210;

    /// <summary>A box that hurts, and freezes about half of the monsters that it hits.</summary>
    public const int Frost = 10212;
    public const int StunningShot = 10213;

    /// <summary>A mine that lies in wait, and whose blast scatters balls of lightning.</summary>
    public const int LightningMine = 10215;
    public const int FrostMine = 10216;

    public const int FuryBlast = 10217;

    /// <summary>
    /// Does no damage, but a monster that stands in it takes more damage from every hit of the player's side.
    /// </summary>
    public const int Smoke = 10218;

    /// <summary>A box that takes a quarter of the monster's full health instead of doing its own damage.</summary>
    public const int QuarterOfHealth = 10219;

    public const int BlastThatLaysMine = 10222;

    public static bool IsLaidMine(int id) => id is Mine or LightningMine or FrostMine;

    public static bool Staggers(int id) => id is StaggeringShot or StunningShot or FuryBlast;
}
