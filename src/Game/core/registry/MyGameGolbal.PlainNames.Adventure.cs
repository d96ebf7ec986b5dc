namespace EmberWilds;

// Plain names for the adventure, the game of running and jumping
public static partial class MyGameGolbal
{
    /// <inheritdoc cref="curAdventure"/>
    public static ref AdventureObj? AdventureLevel => ref curAdventure;

    /// <inheritdoc cref="curAdventureType"/>
    public static ref Game_Adventure_Type? AdventureMode => ref curAdventureType;

    /// <summary>Every level of the adventure is open, whatever the day.</summary>
    public static ref bool IsAllOfAdventureOpen => ref gb_is_open_all_adventure;

    /// <summary>For testers: the adventure's hero has a health of 1000.</summary>
    public static ref bool HasTestHealthInAdventure => ref isAddLifeInAdventure;

    /// <summary>Bolts that lie in this level of the adventure.</summary>
    public static ref int BoltsInLevel => ref curMapAllScore;

    /// <summary>Bolts that the player has taken in this level of the adventure.</summary>
    public static ref int BoltsTaken => ref curMapGetScore;
}
