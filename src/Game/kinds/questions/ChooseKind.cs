namespace EmberWilds;

/// <summary>The questions of <c>openChoose</c>.</summary>
public static class ChooseKind
{
    public const int None = 0;

    public const int ResumeChapter = 2;
    public const int GoToThirdChapter = 3;

    /// <summary>Whether to give up another chapter, which the player has left halfway.</summary>
    public const int GiveUpProgress = 29;

    /// <summary>Whether the player really wants to replace his save with one from the server.</summary>
    public const int Download = 4;

    /// <summary>The hero has got up again: does he pay stamina to go on, or does he go home?</summary>
    public const int GoOnAfterDeath = 5;

    /// <summary>Only a notice: the player must log in again.</summary>
    public const int AccountChanged = 6;

    /// <summary>The hero lies dead: does he get up at the save point, or here for an advert?</summary>
    public const int Revive = 7;

    /// <summary>Whether to watch an advert for one more sweep of the quest.</summary>
    public const int ExtraSpecialQuest = 8;
    public const int NewVersion = 9;

    /// <summary>A floor of the mine is won: on to the next, or back to its entrance?</summary>
    public const int MineExit = 10;

    public const int ExtraGraveyard = 12;

    public const int ExtraCoreBattle = 13;

    public const int ExtraSalary = 16;

    public const int ExtraSweep = 18;

    public const int HurryShelter = 19;

    public const int HurryScience = 23;

    /// <summary>For scripts: the game itself never asks these questions.</summary>
    public const int Television = 20,
        GuestCantBuy = 22;

    /// <summary>For scripts only. Value: the minutes that are left to play.</summary>
    public const int GuestTimeLeft = 21,
        MinorsTimeLeft = 24,
        MinorsNightIsNear = 25;

    /// <summary>For scripts only. Values: the next chapter, and a number for this use of the exit.</summary>
    public const int ChapterExit = 1;

    /// <summary>Value: <see cref="Choices.ChristmasDice"/> or <see cref="Choices.HolidayDice"/>.</summary>
    public const int Dice = 11;

    /// <summary>Values: the floors that are open today and tomorrow.</summary>
    public const int AbyssLimit = 15;

    /// <summary>Value: the hours that an advert saves.</summary>
    public const int HurryDispatch = 17;

    /// <summary>Value: the number of floors of the archery challenge that are skipped.</summary>
    public const int SkipFloors = 26;

    /// <summary>Values: the price in yuan, the <see cref="PurchaseKind"/>, and the purchase's detail.</summary>
    public const int Vouchers = 27;

    /// <summary>The player lacks stamina: to the tent, or to the daily deals? Value: the stamina that he needs.</summary>
    public const int StaminaShort = 28;
}
