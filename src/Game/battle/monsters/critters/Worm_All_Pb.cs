namespace EmberWilds;

/// <summary>The kinds of critters.</summary>
public enum Worm_All_Pb
{
    worm_ghost,
    worm_xiezi,
    worm_ant,
    worm_spider,
    worm_beetle,
    worm_bat,
    worm_girl,
    worm_beetle_2,
}
