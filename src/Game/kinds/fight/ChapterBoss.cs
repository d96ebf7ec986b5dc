namespace EmberWilds;

/// <summary>The bosses at the ends of the chapters, each with the <see cref="Map_Area_Boss_Service.bossId"/> of its fight.</summary>
public static class ChapterBoss
{
    public const int Foundry = 1;
    public const int Pit = 2;

    /// <summary>Two bosses who guard one door.</summary>
    public const int Doormen = 3;
    public const int Spider = 4;
    public const int Subway = 5;
    public const int Chinatown = 6;
    public const int WaterWorks = 7;
    public const int NorthWall = 8;
    public const int Laboratory = 9;

    /// <summary>Two bosses who only talk, and leave.</summary>
    public const int Riders = 10;
    public const int SpaceStation = 11;

    /// <summary>A boss who gets up once more.</summary>
    public const int TwoStages = 101;
}
