/*
 * Tells apart the activities that can be swept by the numbers 1 to 8, and keeps 0 for none.
 */
namespace EmberWilds;

/// <summary>What a sweep was for.</summary>
public static class SweepKind
{
    public const int NoneOpen = 0;

    public const int Chapter = 1;
    public const int Abyss = 2;

    public const int ShelterRaid = 3;

    public const int BrokenUpMeeting = 4;

    public const int Headquarters = 5;
    public const int Mine = 6;
    public const int SpecialQuest = 7;
    public const int Graveyard = 8;
}
