namespace EmberWilds;

/// <summary>The seven gifts of the archery challenge. The player can take one on each day on which he reaches floor 15.</summary>
public static class ArcheryWeek
{
    public const int Days = 7;

    private const int LastDaysGift = 5,
        OddDaysGift = 2,
        EvenDaysGift = 1;

    /// <summary>The number of the gift that is due now, in the cycle of seven.</summary>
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

    public static void MarkToday()
    {
        Registry.Account.IsArcheryRewardTaken = Registry.Account.IsNextArcheryDayDue = true;
        SaveUtil.saveBattleSpeedRewardInfo();
    }

    /// <summary>Makes today's gift ready to claim.</summary>
    public static void EarnTodaysGift()
    {
        Registry.Account.IsArcheryRewardEarned = true;
        SaveUtil.saveBattleSpeedRewardInfo();
    }
}
