namespace EmberWilds;

/// <summary>Which record of monsters and drops an area uses; see <see cref="PlayerObj.ChooseAreaRecord"/>.</summary>
public static class AreaKind
{
    public const int Chapter = 1;
    public const int Abyss = 2;
    public const int Shelter = 3;
    public const int Camp = 4;
    public const int SpecialQuest = 5;

    /// <summary>The first of the two secret realms, where the hero breaks up a meeting.</summary>
    public const int BrokenUpMeeting = 6;

    /// <summary>The second of the two secret realms, a tower of floors.</summary>
    public const int Headquarters = 7;

    public const int LimitChallenge = 8;
    public const int Mine = 9;
    public const int Forest = 10;
    public const int Other = 11;
    public const int Rescue = 12;
    public const int Graveyard = 13;
    public const int HuntArena = 5001;
    public const int MeleeArena = 5002;
    public const int GunArena = 5003;
}
