namespace EmberWilds;

/// <summary>The kinds of critters.</summary>
public enum Worm_All_Pb
{
    /// <summary>A ghost, which the game calls the shadow of a lamp.</summary>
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
