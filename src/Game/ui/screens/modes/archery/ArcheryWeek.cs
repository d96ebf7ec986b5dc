namespace EmberWilds;

/// <summary>Seven gifts, one for each day on which floor 15 is reached. Who takes none today finds the same one tomorrow.</summary>
public static class ArcheryWeek
{
    public const int Days = 7;

    private const int LastDaysGift = 5,
        OddDaysGift = 2,
        EvenDaysGift = 1;

    /// <summary>The gift's place in the cycle of seven. It moves on at midnight, once the gift was taken.</summary>
    public static int DayInTurn => Registry.Account.ArcheryDay;

    public static ClaimState StateOf(int day) =>
        Claim.StateOf(
            progress: Registry.Account.IsArcheryRewardEarned ? 1 : 0,
            goal: 1,
            isClaimed: day < DayInTurn || (day == DayInTurn && Registry.Account.IsArcheryRewardTaken),
            isOpen: day == DayInTurn
        );

    public static CollectObj GiftOf(int day) =>
        new(
            ItemKey.PetBreak,
            day == Days ? LastDaysGift
                : int.IsOddInteger(day) ? OddDaysGift
                : EvenDaysGift
        );

    /// <summary>From now on the strip may move on at midnight.</summary>
    public static void MarkToday()
    {
        Registry.Account.IsArcheryRewardTaken = Registry.Account.IsNextArcheryDayDue = true;
        SaveUtil.saveBattleSpeedRewardInfo();
    }

    /// <summary>Today's gift can be taken; a sweep, or skipping more than ten floors, counts as having been there.</summary>
    public static void EarnTodaysGift()
    {
        Registry.Account.IsArcheryRewardEarned = true;
        SaveUtil.saveBattleSpeedRewardInfo();
    }
}
