/*
 * Draws the guild's place, ore, expected reward and buffs from guildMineData. It asks the server
 * for nothing, so the reply must have been read into that object before.
 */
namespace EmberWilds;

public partial class V_Guild_MineFight_UI
{
    private const int RewardSlotCount = 3;

    public Label titleTipLabel,
        guildRankLabel,
        guildCollectLabel,
        guildRewardLabel,
        upBuffRefusal,
        downBuffRefusal;

    [Count(RewardSlotCount)]
    public Image[] reward_items_rarity,
        reward_items_icon;

    [Count(RewardSlotCount)]
    public Label[] reward_items_count;

    private void ShowStanding()
    {
        string place = guildMineData.rank < 1 ? LangUtil.getStr("未上榜") : $"{guildMineData.rank}";
        guildRankLabel.Text = LangUtil.getStr("联盟排名: {0}", place);
        guildCollectLabel.Text = LangUtil.getStr("收集总数: {0}", $"{guildMineData.mineral}");
        guildRewardLabel.Text = LangUtil.getStr("预计排名奖励") + ":";
        // A guild with no place gets the reward of the last band from OreReward.Of, so "未上榜" still
        // appears beside a reward.
        new RewardSlots(reward_items_rarity, reward_items_icon, reward_items_count)
        {
            KeepsBlanks = true,
        }.Show(Milestone.RewardsOf(OreReward.Of(guildMineData.rank)));
        buffLogTxt.Text = getMineBuffInfo();
        guild_buff_ScrollView.ScrollToStart();
    }
}
