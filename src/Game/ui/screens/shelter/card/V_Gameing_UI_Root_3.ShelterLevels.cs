/*
 * Handles two extras of the shelter's card: the window that compares the present level with the
 * next, and the button for milestone rewards. The comparison fills two ShelterLevelSheet
 * components, while the rewards themselves are left to the HUD's milestone window.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    public SceneObject baseCityInfoRewardBtn;
    public SceneObject baseCityInfoRewardBtnNewTip,
        baseCityMoreInfoBtn,
        baseCityInfoMoreMain,
        baseCityInfoMoreCloseBtn;
    public Label baseCityInfoRewardTxt;

    public ShelterLevelSheet baseCityInfoMoreNow,
        baseCityInfoMoreNext;

    private WindowDoor ShelterMoreDoor =>
        new(baseCityInfoMoreMain, baseCityInfoMoreCloseClick, Door.ClosesOnBackKey, Sound: "ui_alert");

    public void openBaseCityMorInfo(SceneObject? btn)
    {
        if (!Registry.Hud.IsPastWindowChange)
            return;
        // A door that doesn't open is taken as one already open, so the same button also closes
        // the window.
        if (!ShelterMoreDoor.Open())
        {
            baseCityInfoMoreCloseClick();
            return;
        }
        baseCityInfoMoreNow.Show(Registry.Account.ShelterLevel, isNext: false);
        baseCityInfoMoreNext.Show(Registry.Account.ShelterLevel + 1, isNext: true);
    }

    public void baseCityInfoMoreCloseClick(SceneObject? btn = null)
    {
        if (ShelterMoreDoor.Close(btn))
            Audio_Util.Play("ui_click");
    }

    public void baseCityInfoRewardBtnClick(SceneObject? btn) =>
        Registry.Hud.OpenMilestones(MilestoneKind.Shelter);

    public void ShowShelterMilestone()
    {
        // With milestone 3 claimed, next is 4, and the mark appears from shelter level 4 on. Once
        // the top level's reward is claimed, next exceeds TopLevel and the button goes.
        int next = Registry.Account.ClaimedShelterMilestone + 1;
        baseCityInfoRewardBtn.Active = next <= ShelterUpgrade.TopLevel;
        baseCityInfoRewardTxt.Text = LangUtil.getStr("{0}级奖励", $"{next}");
        baseCityInfoRewardBtnNewTip.Active = Registry.Account.ShelterLevel >= next;
    }
}
