/*
 * Compares the best rarity merged so far with the last milestone claimed, and sets the reward
 * button, its mark and the guide's shines from that. checkStoneMakeGuidShine has to be called
 * again after each change of the materials, as it reads stone_level_up_m_list only once per call.
 */
namespace EmberWilds;

// The rewards for merging an accessory of a higher rarity than ever before, and the guide to the first merge
public partial class V_Gameing_UI_Root_3
{
    private const int LastRewardedStoneRarity = Rarity.Pink,
        LastGuidedStoneRarity = Rarity.Green;

    /// <summary>
    /// Stays true after a green merge and ends with the first one above green.
    /// </summary>
    private static bool IsNewToStoneMerge => Registry.Account.BestStoneMerged <= LastGuidedStoneRarity;
    /// <summary>
    /// A best of 3 with milestone 2 claimed leaves a reward waiting; with both at 3 there is none.
    /// </summary>
    private static bool HasStoneMakeReward =>
        Registry.Account.BestStoneMerged > Registry.Account.ClaimedStoneMergeMilestone;
    private static bool AreStoneMakeRewardsOver =>
        Registry.Account.ClaimedStoneMergeMilestone >= LastRewardedStoneRarity;

    public void ShowStoneMakeReward()
    {
        // The button goes once the pink milestone is claimed.
        stone_level_up_reward_btn.Active = !AreStoneMakeRewardsOver;
        stone_level_up_reward_btn_tip.Active = HasStoneMakeReward;
        stone_level_up_reward_btn_guide_shine.Active =
            HasStoneMakeReward && Registry.Account.BestStoneMerged == Rarity.White;
    }

    public void stoneLevelUpRewardBtnClick(SceneObject? btn)
    {
        if (AreStoneMakeRewardsOver)
            stone_level_up_reward_btn.Active = false;
        else
            Registry.Hud.OpenMilestones(MilestoneKind.AccessoryMerges);
    }

    public void checkStoneMakeGuidShine()
    {
        var white = Registry
            .Player.Bag.getItemsByType(ItemKind.Stone)
            .Where(s => s.Record.rarity == Rarity.White);
        bool isEmpty = stone_level_up_m_list.Count == 0;
        // The shine leads from one button to the next: first to the one-key button while the bench
        // is empty and the white copies outside sockets suffice, then to the merge button once the
        // pieces are ready. The two never shine together.
        stone_level_up_one_key_btn_guide_shine.Active =
            IsNewToStoneMerge
            && isEmpty
            && white.Sum(stone => stone.CountOutsideSockets) >= Merge.PiecesNeeded(Rarity.White);
        stone_level_up_btn_guide_shine.Active =
            IsNewToStoneMerge && !isEmpty && StoneVerdict == MergeVerdict.Ready;
    }
}
