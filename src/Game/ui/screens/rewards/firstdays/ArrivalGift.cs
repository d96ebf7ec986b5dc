namespace EmberWilds;

/// <summary>The gift for reaching the camp or the shelter for the first time.</summary>
/// <param name="Taken">The field in the account that is 1 when the gift was taken.</param>
/// <param name="Things">The items in the gift, each as its item key, "*" and the count.</param>
public sealed record ArrivalGift(
    Func<PlayerObj, bool> IsReached,
    ArrivalGift.Field Taken,
    string MainThing,
    params string[] Things
)
{
    public delegate ref int Field(SysObj account);

    public static readonly ArrivalGift Camp = new(
        player => player.KnowsCamp,
        account => ref account.CampGiftTaken,
        "stone17_0_3",
        "stone15_0_3*2",
        "stone16_0_3*2",
        "stone17_0_3*2"
    );

    public static readonly ArrivalGift Shelter = new(
        player => player.OwnsShelter,
        account => ref account.ShelterGiftTaken,
        "pet1_0_3",
        "pet1_0_3*1",
        $"{ItemKey.Electronics}*3",
        $"{ItemKey.Cloth}*11",
        $"{ItemKey.Rope}*9",
        $"{ItemKey.OldRadio}*10",
        $"{ItemKey.Gravel}*18",
        $"{ItemKey.Wood}*56",
        $"{ItemKey.Biscuit}*4",
        $"{ItemKey.MineralWater}*19",
        $"{ItemKey.HandgunBullets}*70",
        $"{ItemKey.RifleBullets}*70",
        $"{ItemKey.Bandage}*11",
        $"{ItemKey.Screws}*3"
    );

    /// <summary>Common things in the gift, which go into the bag without a message.</summary>
    private static readonly string[] Unsaid =
    [
        ItemKey.Cloth,
        ItemKey.Rope,
        ItemKey.OldRadio,
        ItemKey.Gravel,
        ItemKey.Wood,
        ItemKey.Biscuit,
        ItemKey.MineralWater,
    ];

    public ClaimState State =>
        Claim.StateOf(IsReached(Registry.Player), isClaimed: Taken(Registry.Account) != 0);

    public bool Take() =>
        Claim.MarkAndGrant(
            State,
            () =>
            {
                Taken(Registry.Account) = 1;
                SaveUtil.saveNewDayRewardInfo();
                foreach (var thing in RewardSlots.Read(Things))
                    Registry.Player.Bag.Gain(
                        thing,
                        PlayerItemListObj.NotInServerLog,
                        isTold: !Unsaid.Contains(thing.Key)
                    );
            }
        );
}
