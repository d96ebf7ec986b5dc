namespace EmberWilds;

// Adverts bring more visits to the graveyard
public partial class V_Gameing_UI_MAP
{
    /// <summary>How many more visits a day the player can have for adverts.</summary>
    public const int MostExtraVisits = 2;

    public void mapMuDiADBtnClick(SceneObject? button)
    {
        if (Registry.Account.GraveyardAdvertsToday >= MostExtraVisits)
            Announce.Toast("每日只可增加2次");
        else
            Registry.Hud.openChoose(ChooseKind.ExtraGraveyard);
    }

    /// <summary>Gives one more visit to the graveyard after an advert, if it was watched.</summary>
    public void TvAdViewOver(bool isWatched) =>
        AdOrTicket.Reward(isWatched, getAdReward, failure: " 广告回调异常 = ");

    /// <summary>Gives one more visit to the graveyard today.</summary>
    public void getAdReward()
    {
        if (Registry.Account.GraveyardAdvertsToday >= MostExtraVisits)
            return;
        Registry.Account.GraveyardAdvertsToday++;
        Registry.Account.GraveyardTriesLeft++;
        SaveUtil.SaveGraveyard();
        Announce.Toast("成功增加1次挑战次数", seconds: 3);
        ShowGraveyardTries();
    }
}
