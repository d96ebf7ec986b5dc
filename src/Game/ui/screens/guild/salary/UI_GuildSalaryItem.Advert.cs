/*
 * Pays a day's reward one extra time for an advert or a ticket. clickAdViewBtn notes this row in
 * Registry.ChosenSalaryDay before it opens the choice, and TvAdViewOver hands getAdReward over as
 * the reward to give.
 */
namespace EmberWilds;

public sealed partial class UI_GuildSalaryItem
{
    public void clickAdViewBtn(SceneObject? btn)
    {
        if (data.ClaimedForAdvert == 1)
            return;
        Registry.ChosenSalaryDay = this;
        Registry.Hud.openChoose(ChooseKind.ExtraSalary);
    }

    public void TvAdViewOver(bool isWatched) =>
        AdOrTicket.Reward(isWatched, getAdReward, failure: " 联盟工资广告回调异常 = ");

    public void getAdReward()
    {
        // Tested again here, since this method can be reached without clickAdViewBtn and must pay
        // only once.
        if (data.ClaimedForAdvert == 1)
            return;
        SaveUtil.AllOrNothing(() =>
        {
            data.ClaimedForAdvert = 1;
            SaveUtil.saveGuildSalaryAbout();
            Registry.Player.Bag.Gain(Reward, sourceInServerLog: "联盟工资看广告领取");
        });
        updateInfo();
        Announce.Toast(data.RewardTaken == 1 ? "再次领取成功" : "领取成功", seconds: 3);
    }
}
