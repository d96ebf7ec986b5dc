/*
 * Grants extra graveyard tries for adverts, at most two a day by GraveyardAdvertsToday: the button
 * opens a choice, and TvAdViewOver passes the outcome on with getAdReward as the reward.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_MAP
{
    public const int MostExtraVisits = 2;

    public void mapMuDiADBtnClick(SceneObject? button)
    {
        if (Registry.Account.GraveyardAdvertsToday >= MostExtraVisits)
            Announce.Toast("每日只可增加2次");
        else
            Registry.Hud.openChoose(ChooseKind.ExtraGraveyard);
    }

    public void TvAdViewOver(bool isWatched) =>
        AdOrTicket.Reward(isWatched, getAdReward, failure: " 广告回调异常 = ");

    public void getAdReward()
    {
        // Checked again, because the click's check comes before the choice and the advert; at a
        // count of 2 nothing is granted or saved.
        if (Registry.Account.GraveyardAdvertsToday >= MostExtraVisits)
            return;
        Registry.Account.GraveyardAdvertsToday++;
        Registry.Account.GraveyardTriesLeft++;
        SaveUtil.SaveGraveyard();
        Announce.Toast("成功增加1次挑战次数", seconds: 3);
        ShowGraveyardTries();
    }
}
