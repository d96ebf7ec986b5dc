namespace EmberWilds;

/// <summary>What the quests of the new-year event unlock. The number is the <c>day</c> of the quest.</summary>
public static class NewYearGift
{
    public const int ShelterFinery = 1;
    public const int PetLook = 2;
    public const int RedFireworks = 3;
    public const int YellowFireworks = 4;
    public const int GreenFireworks = 5;
    public const int PurpleFireworks = 6;
    public const int BlueFireworks = 7;
    public const int FlowerFireworks = 8;
}
