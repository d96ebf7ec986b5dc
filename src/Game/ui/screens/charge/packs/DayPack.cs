/*
 * Defines the packs that are paid for once and emptied day by day, and the widgets that show one
 * such day. The packs are shared static records without data of the player: Bought and Taken reach
 * into Registry.Account at each call. StateOf joins the day count with the mark of the day, Take
 * claims by that state, and IsEmpty and Waits sum it up over several days. Refusal words the
 * reason why a day can't be taken yet.
 */
namespace EmberWilds;

/// <summary>A pack that the player pays for once, and whose gifts he takes day by day.</summary>
/// <param name="Bought">The number of days since the purchase, where the day of the purchase is 1; 0 = not
/// bought.</param>
/// <param name="Taken">For each day, 1 once the gifts of that day were taken.</param>
public sealed record DayPack(
    int Yuan,
    DayPack.Field Bought,
    DayPack.Field[] Taken,
    Func<int, (string Source, CollectObj Item)[]> Gifts
)
{
    /// <summary>
    /// Returns a reference into the account, so that the same accessor serves to read a field and,
    /// in Take, to write it.
    /// </summary>
    public delegate ref int Field(SysObj account);

    private const string NotInServerLog = PlayerItemListObj.NotInServerLog;

    /// <summary>
    /// The gifts are worked out at each call, so the sword follows the player's level at that
    /// moment: level 9 gets a sword of level 5, level 15 one by his own level, and level 21 one of
    /// level 20. Only the sword of day 1 is marked NotInServerLog.
    /// </summary>
    public static readonly DayPack Sword = new(
        Yuan: 6,
        account => ref account.DaysWithSwordPack,
        [account => ref account.playerFirstChargeGet1, account => ref account.playerFirstChargeGet2],
        day =>
            day == 1
                ?
                [
                    (NotInServerLog, Some(SwordFor(Registry.Player.curLevel))),
                    ("光剑礼包第1日", Some(ItemKey.Gold, 166)),
                ]
                :
                [
                    ("光剑礼包第2日", Some(ItemKey.OrangeLightSwordBox)),
                    ("光剑礼包第2日", Some(ItemKey.Gold, 366)),
                ]
    );

    /// <summary>
    /// Unlike in Sword, the light sword of day 1 has a source for the server log too, as From gives
    /// one source to all items.
    /// </summary>
    public static readonly DayPack SwordAndPets = new(
        Yuan: 9,
        account => ref account.DaysWithSecondPack,
        [account => ref account.playerFirstChargeGet1_2, account => ref account.playerFirstChargeGet2_2],
        day =>
            day == 1
                ? From(
                    "光剑礼包第1日",
                    Some(SwordFor(Registry.Player.curLevel)),
                    Some(ItemKey.Gold, 266),
                    Some(PetKey.PurplePanda)
                )
                : From(
                    "光剑礼包第2日",
                    Some(ItemKey.OrangeLightSwordBox),
                    Some(PetKey.PurpleDinosaur),
                    Some(ItemKey.Gold, 466)
                )
    );

    /// <summary>
    /// Three accessors in Taken make this a pack of three days, so the last case of the switch
    /// stands for day 3.
    /// </summary>
    public static readonly DayPack Pets = new(
        Yuan: 1,
        account => ref account.DaysWithPetPack,
        [
            account => ref account.playerPetFirstChargeGet1,
            account => ref account.playerPetFirstChargeGet2,
            account => ref account.playerPetFirstChargeGet3,
        ],
        day =>
            day switch
            {
                1 => From("1元首充", Some(PetKey.PurplePanda), Some(ItemKey.PetFood, 20)),
                2 => From("1元首充", Some(ItemKey.PetTicket, 3)),
                _ => From("1元首充", Some(PetKey.PurpleDinosaur)),
            }
    );

    /// <summary>
    /// The number of accessors in Taken sets the length of the pack; Gifts must have an answer for
    /// each of these days.
    /// </summary>
    public int Days => Taken.Length;
    public bool IsBought => Bought(Registry.Account) > 0;

    public bool IsEmpty => Enumerable.Range(1, Days).All(day => StateOf(day) == ClaimState.Claimed);

    /// <summary>
    /// Looks from fromDay to the last day: with 3 days and fromDay 2, the range starts at 2 and has
    /// 3 - 2 + 1 = 2 entries, days 2 and 3. A fromDay of Days + 1 gives an empty range and false;
    /// anything higher makes Range throw.
    /// </summary>
    public bool Waits(int fromDay) =>
        Enumerable.Range(fromDay, Days - fromDay + 1).Any(day => StateOf(day) == ClaimState.Ready);

    /// <param name="day">From 1.</param>
    public ClaimState StateOf(int day) =>
        Claim.StateOf(
            Bought(Registry.Account),
            day,
            isClaimed: Taken[day - 1](Registry.Account) != 0,
            isOpen: IsBought
        );

    /// <summary>
    /// Null means that the day has come, whether or not its gifts were taken. On the day of
    /// purchase, day 1 gives null, day 2 "tomorrow" and day 3 its number. The case 0 must stay
    /// first, or day 1 of an unbought pack would match today == day - 1.
    /// </summary>
    public string? Refusal(int day) =>
        Bought(Registry.Account) switch
        {
            0 => $"请先购买！仅需{Yuan}元！",
            var today when today >= day => null,
            var today when today == day - 1 => "请明日领取",
            _ => $"请第{day}日领取",
        };

    /// <summary>
    /// Gifts(day) is evaluated before MarkAndGrant starts, so the items are settled before the day
    /// is marked.
    /// </summary>
    public bool Take(int day) =>
        Claim.MarkAndGrant(
            StateOf(day),
            () =>
            {
                Taken[day - 1](Registry.Account) = 1;
                SaveUtil.saveFirstChargeAbout();
            },
            Gifts(day)
        );

    /// <summary>Returns the item key of the light sword for a player of this level.</summary>
    public static string SwordFor(int level) =>
        level < 10 ? GradedKey.OfLevel("near6", level: 5, Rarity.Orange)
        : level <= 20 ? GradedKey.OfPlayersLevel("near6", Rarity.Orange)
        : GradedKey.OfLevel("near6", level: 20, Rarity.Orange);

    private static CollectObj Some(string key, int count = 1) => new(key, count);

    private static (string, CollectObj)[] From(string sourceInServerLog, params CollectObj[] items) =>
        [.. items.Select(item => (sourceInServerLog, item))];
}

/// <summary>The widgets of a day in a pack's window.</summary>
public readonly record struct PackDay(SceneObject Get, SceneObject Dot, SceneObject Taken)
{
    /// <summary>
    /// In any state other than Ready and Claimed, all three widgets are hidden.
    /// </summary>
    public void Show(ClaimState state)
    {
        Get.Active = Dot.Active = state == ClaimState.Ready;
        Taken.Active = state == ClaimState.Claimed;
    }
}
