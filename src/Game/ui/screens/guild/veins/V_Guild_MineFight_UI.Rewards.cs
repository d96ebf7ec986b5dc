/*
 * Opens and closes the list of rewards by place, which two buttons lead to. The rows come from
 * OreReward.Ranges, so no request to the server is made here.
 */
namespace EmberWilds;

public partial class V_Guild_MineFight_UI
{
    public SceneObject guildRankRewardPanel,
        view_reward_btn,
        btn_guild_rank_reward_open,
        btn_guild_rank_reward_close,
        guildRankRewardItemPb;
    public Grid guildRankRewardGrid;
    public List<UI_GuildMineRewardItem> uiGuildRankRewardItem = [];

    private WindowDoor RewardsDoor =>
        new(guildRankRewardPanel, closeGuildRankRewardBtnClick, Door.ClosesOnBackKey);
    private RowList<UI_GuildMineRewardItem> RewardRows =>
        field ??= new(guildRankRewardItemPb, guildRankRewardGrid, uiGuildRankRewardItem);

    private void WireRewards()
    {
        view_reward_btn.OnClick(openGuildRankRewardPanel);
        btn_guild_rank_reward_open.OnClick(openGuildRankRewardPanel);
        btn_guild_rank_reward_close.OnClick(closeGuildRankRewardBtnClick);
    }

    public void openGuildRankRewardPanel(SceneObject? btn)
    {
        RewardsDoor.Open();
        // Each range starts one place after the end of the range before: if one ends at 3 and the
        // next band's rank is 10, that row covers 4 to 10.
        RewardRows.Fill(OreReward.Ranges(), (row, range) => row.Init(range));
    }

    public void closeGuildRankRewardBtnClick(SceneObject? btn) => RewardsDoor.Close(btn);
}
