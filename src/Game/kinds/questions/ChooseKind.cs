namespace EmberWilds;

/// <summary>The questions of <c>openChoose</c>, whose answers have words of their own.</summary>
public static class ChooseKind
{
    /// <summary>Nothing is asked.</summary>
    public const int None = 0;

    public const int ChapterExit = 1,
        ResumeChapter = 2,
        ThirdChapter = 3,
        Download = 4,
        AfterDeath = 5,
        AccountChanged = 6,
        Relive = 7,
        ExtraSpecialQuest = 8,
        NewVersion = 9,
        MineExit = 10,
        Dice = 11,
        ExtraGraveyard = 12,
        ExtraCoreBattle = 13,
        AbyssLimit = 15,
        ExtraSalary = 16,
        HurryDispatch = 17,
        ExtraSweep = 18,
        HurryShelter = 19,
        Television = 20,
        GuestTime = 21,
        GuestCharge = 22,
        HurryScience = 23,
        PlayTimeLeft = 24,
        NightIsNear = 25,
        SkipFloors = 26,
        Vouchers = 27,
        StaminaShort = 28;
}
