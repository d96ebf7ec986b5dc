/*
 * Represents one level of the pass with three prizes, numbered 0 for the free one and 1 and 2 for
 * those that need a pass. Item and claim flag are both looked up by that number. A claim is made
 * by checking IsWaiting, marking the prize, and handing over the item, which is left to the
 * caller.
 */
namespace EmberWilds;

/// <summary>A level of the season pass, with its free reward and its two rewards that need a pass.</summary>
public partial class PassRewardObj
{
    public const int FreePrize = 0;

    public const int Prizes = 3;

    public GDEPassRewardRootData baseData;

    public ref GDEPassRewardRootData Record => ref baseData;

    public CollectObj? free_item,
        elite_1_item,
        elite_2_item;

    public int hasGet1;

    public int hasGet2,
        hasGet3;

    /// <summary><paramref name="season"/> isn't used.</summary>
    public PassRewardObj(int season, int level, int claimed1, int claimed2, int claimed3)
    {
        Record = GdeRootUtil.Needed<GDEPassRewardRootData>("season_reward_" + level);
        (this.hasGet1, this.hasGet2, this.hasGet3) = (claimed1, claimed2, claimed3);
        // Must follow the assignment of Record, whose reward texts it reads.
        refreshItem();
    }

    public CollectObj? ItemOf(int prize) => Of(prize, free_item, elite_1_item, elite_2_item);

    /// <summary>
    /// Only a flag of exactly 1 counts as claimed.
    /// </summary>
    public bool IsTaken(int prize) => Of(prize, hasGet1, hasGet2, hasGet3) == 1;

    /// <summary>
    /// Saves at each call, so every claim is stored on its own.
    /// </summary>
    public void MarkTaken(int prize)
    {
        switch (prize)
        {
            case FreePrize:
                hasGet1 = 1;
                break;
            case 1:
                hasGet2 = 1;
                break;
            default:
                hasGet3 = 1;
                break;
        }
        SaveUtil.savePassRewardList();
    }

    /// <summary>
    /// At pass level 10 without a bought pass, the stop for level 10 offers only prize 0, and the
    /// stop for level 11 offers nothing. A prize without an item never waits.
    /// </summary>
    public bool IsWaiting(int prize, int level, bool hasPass) =>
        level >= Record.level && (prize == FreePrize || hasPass) && ItemOf(prize) != null && !IsTaken(prize);

    public bool IsAnyWaiting(int level, bool hasPass) =>
        IsWaiting(FreePrize, level, hasPass)
        || IsWaiting(prize: 1, level, hasPass)
        || IsWaiting(prize: 2, level, hasPass);

    /// <summary>
    /// Any number other than 0 and 1 selects the third value, as the default case in MarkTaken
    /// does, so callers must stay within 0 to 2.
    /// </summary>
    private static T Of<T>(int prize, T free, T first, T second) =>
        prize switch
        {
            0 => free,
            1 => first,
            _ => second,
        };

    /// <summary>Makes the rewards anew, since gear depends on the player's level.</summary>
    public void refreshItem()
    {
        free_item = EventRewards.Read(Record.freeReward);
        elite_1_item = EventRewards.Read(Record.eliteReward1);
        elite_2_item = EventRewards.Read(Record.eliteReward2);
    }
}
