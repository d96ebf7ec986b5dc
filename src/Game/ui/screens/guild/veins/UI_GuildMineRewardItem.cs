/*
 * Fills one row of the reward list from a range of places. A range of one place is drawn with its
 * own number as the medal, a wider one with medal 0.
 */
namespace EmberWilds;

/// <summary>A row that shows a range of places at the ore vein, and the rewards for these places.</summary>
public sealed class UI_GuildMineRewardItem : Component
{
    private const int Slots = 3;

    public Label condition_txt,
        rank_txt;
    public Image rank_bg;

    [Count(RankMedal.Medals)]
    public SceneObject[] podium;

    [Count(Slots)]
    public Image[] gift_items_rarity,
        gift_items_icon;

    [Count(Slots)]
    public Label[] gift_items_count;

    public void Init(GuildMineReward reward)
    {
        // Places 1 to 1 give medal 1 and the text "1"; places 4 to 10 give medal 0 and the text
        // "4~10".
        bool isOnePlace = reward.startRank == reward.endRank;
        new RankMedal(rank_bg, rank_txt, podium).Show(
            medal: isOnePlace ? reward.startRank : 0,
            reward.startRank
        );
        string places = isOnePlace ? $"{reward.startRank}" : $"{reward.startRank}~{reward.endRank}";
        condition_txt.Text = LangUtil.getStr("第{0}名奖励:", places);
        new RewardSlots(gift_items_rarity, gift_items_icon, gift_items_count) { KeepsBlanks = true }.Show(
            reward.rewards
        );
    }
}
