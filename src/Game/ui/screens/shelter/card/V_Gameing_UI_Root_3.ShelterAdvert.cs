/*
 * Lets the player shorten a running level-up of the shelter by watching an advert. A click on the
 * card's button checks the adverts left today and the time left, then opens the choice window.
 * BaseCityAdViewOver gets the outcome and has AdOrTicket.Reward run the shortening.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    private const int ShelterAdvertHours = 9,
        ShelterAdvertsADay = 2;

    public SceneObject baseCityInfoAdBtn;
    public Label baseCityInfoAdTxt;

    public void updateBaseCityAdShow()
    {
        baseCityInfoAdBtn.Active = IsShelterBeingRaised;
        int tries = Registry.Account.ShelterAdvertsLeft;
        Wait.Of(Wait.Shelter).ShowAdvertOffer(baseCityInfoAdBtn, baseCityInfoAdTxt, ShelterAdvertHours, tries);
    }

    public void baseCityAdBtnClick(SceneObject? button)
    {
        Audio_Util.Play("ui_click");
        if (Registry.Account.ShelterAdvertsLeft < 1)
            Announce.Toast(LangUtil.getStr("每天只能加速{0}次", $"{ShelterAdvertsADay}"), seconds: 1);
        else if (Wait.Of(Wait.Shelter).SecondsLeft <= 0)
            Announce.Toast("已无需使用", seconds: 1);
        else
            Registry.Hud.openChoose(ChooseKind.HurryShelter);
    }

    public void BaseCityAdViewOver(bool isEarned) =>
        AdOrTicket.Reward(isEarned, HurryShelterForAdvert, failure: " 避难所升级广告回调异常 = ");

    /// <summary>Shortens the level-up for a watched advert. Does nothing when the level-up has ended meanwhile.</summary>
    private void HurryShelterForAdvert()
    {
        // The level-up may have ended while the advert ran, and then no advert is used up.
        if (!IsShelterBeingRaised)
            return;
        // The used advert and the earlier end belong together, so both changes share one save.
        SaveUtil.AllOrNothing(() =>
        {
            Registry.Account.ShelterAdvertsLeft--;
            SaveUtil.SaveAdverts();
            // 9 hours times 3600 gives 32400 seconds.
            Wait.Of(Wait.Shelter).Shorten(ShelterAdvertHours * 3600);
        });
        updateBaseCityAdShow();
        Announce.Toast("成功加速9小时", seconds: 3);
    }
}
