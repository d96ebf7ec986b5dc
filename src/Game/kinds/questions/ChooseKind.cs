namespace EmberWilds;

/// <summary>The questions of <c>openChoose</c>, whose answers have words of their own.</summary>
public static class ChooseKind
{
    /// <summary>Nothing is asked.</summary>
    public const int None = 0;

    public const int ResumeChapter = 2,
        GoToThirdChapter = 3,
        Download = 4,
        GoOnAfterDeath = 5,
        AccountChanged = 6,
        Revive = 7,
        ExtraSpecialQuest = 8,
        NewVersion = 9,
        MineExit = 10,
        ExtraGraveyard = 12,
        ExtraCoreBattle = 13,
        ExtraSalary = 16,
        ExtraSweep = 18,
        HurryShelter = 19,
        HurryScience = 23;

    /// <summary>For scripts: the game itself never asks these.</summary>
    public const int Television = 20,
        GuestCantBuy = 22;

    /// <summary>For scripts, too. Value: the minutes that are left.</summary>
    public const int GuestTimeLeft = 21,
        MinorsTimeLeft = 24,
        MinorsNightIsNear = 25;

    /// <summary>For scripts: no exit of the game asks it. Values: the next chapter, and a number that tells this use of the exit from the next.</summary>
    public const int ChapterExit = 1;

    /// <summary>Value: <see cref="Choices.ChristmasDice"/> or <see cref="Choices.HolidayDice"/>.</summary>
    public const int Dice = 11;

    /// <summary>Values: the floors that are open today and tomorrow.</summary>
    public const int AbyssLimit = 15;

    /// <summary>Of a survivors' mission. Value: the hours that an advert saves.</summary>
    public const int HurryDispatch = 17;

    /// <summary>Value: how many floors of the archery challenge.</summary>
    public const int SkipFloors = 26;

    /// <summary>Values: the price in yuan, the <see cref="PurchaseKind"/>, and what of it.</summary>
    public const int Vouchers = 27;

    /// <summary>Value: what it costs.</summary>
    public const int StaminaShort = 28;
}
