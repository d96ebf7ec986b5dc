namespace EmberWilds;

public enum Worm_All_Pb
{
    worm_ghost,

    /// <summary>A scorpion.</summary>
    worm_xiezi,
    worm_ant,
    worm_spider,
    worm_beetle,
    worm_bat,

    /// <summary>The girl who runs about the shelter.</summary>
    worm_girl,
    worm_beetle_2,
}
