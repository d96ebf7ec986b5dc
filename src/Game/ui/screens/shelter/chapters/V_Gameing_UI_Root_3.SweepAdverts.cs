/*
 * Lets the player trade an advert for a chapter sweep: the button opens a choice while adverts are
 * left, and AdViewOver later hands AddChargeForAdvert on as the reward.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    public void chapterAdBtnClick(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        if (Registry.Account.ChapterSweepAdvertsLeft >= 1)
            Registry.Hud.openChoose(ChooseKind.ExtraSweep);
        else
            Announce.Toast(MotorCharges.NoAdvertLeft(Registry.Player.curLevel), seconds: 3);
    }

    public void AdViewOver(bool isWatched) =>
        AdOrTicket.Reward(isWatched, AddChargeForAdvert, failure: " 摩托车广告回调异常 = ");

    private void AddChargeForAdvert()
    {
        // With 2 adverts and 0 sweeps left, the player ends with 1 of each.
        Registry.Account.ChapterSweepAdvertsLeft--;
        Registry.Account.ChapterSweepsLeft++;
        SaveUtil.AllOrNothing(() =>
        {
            SaveUtil.SaveAdverts();
            SaveUtil.SaveChapterSweeps();
        });
        Announce.Toast("成功获得1次快速探索次数！", seconds: 3);
        ShowCharges();
    }
}
