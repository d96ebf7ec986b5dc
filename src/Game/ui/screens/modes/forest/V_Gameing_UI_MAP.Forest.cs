/*
 * Opens the forest window and handles clicks on its seven clearings. WireForest attaches the
 * handlers; openForst opens the door and calls ShowForest, which redraws the count, the clearings
 * and the reward from the account. A click on a clearing that is ready, with fights left, stores
 * its day in Registry.ForestDayInFight and leads on to the choice of partners.
 */
namespace EmberWilds;

// The trail behind the lumber camp, with seven guardians
public partial class V_Gameing_UI_MAP
{
    private const int ForestDays = 7;

    public SceneObject uiForstMain;
    public Button forst_close_btn;
    public Label forstCountLabel;

    [Count(ForestDays)]
    public Button[] forstDayArr;

    [Count(ForestDays)]
    public Label[] forstDayDescArr;

    [Count(ForestDays)]
    public Bar[] forstDayHealthArr;

    [Count(ForestDays)]
    public Puppet[] forstGuardianArr;

    private WindowDoor ForestDoor => new(uiForstMain, forst_close_btn_click, Sound: "ui_open_achieve");

    public void openForst()
    {
        // Day 0 is taken as a failed connection, so the player gets that message in place of the
        // window.
        if (Registry.Account.ForestDay == 0)
            Registry.Hud.showErrTxt("通信失败，请确保网络通畅", seconds: 4);
        else if (ForestDoor.Open())
            ShowForest();
    }

    public void forst_close_btn_click(SceneObject? button = null) => ForestDoor.Close(button);

    public void forstDayArrClick(int day)
    {
        var clearing = ClearingOf(day);
        // The first match decides the toast: a barred clearing with no fights left reports the
        // missing fights, not the earlier guardian.
        if (clearing == Clearing.Passed)
            Announce.Toast("已通过");
        else if (clearing is Clearing.Tomorrow or Clearing.Later)
            Announce.Toast("未到开启时间");
        else if (Registry.Account.ForestFightsLeft <= 0)
            Announce.Toast("次数不足，请等待明日恢复", seconds: 3);
        else if (clearing == Clearing.Barred)
            Announce.Toast("先通关前一片伐木场后方可进入");
        else
        {
            Registry.ForestDayInFight = day;
            OpenPartners(PartnerFor.Forest);
        }
    }

    public void ShowForest()
    {
        forstCountLabel.Text = LangUtil.getStr("今日剩余{0}次", $"{Registry.Account.ForestFightsLeft}");
        for (int day = 1; day <= ForestDays; day++)
            ShowClearing(day);
        ShowForestReward();
        Registry.Hud.MarkVisitsAndInvitations();
    }

    private void WireForest()
    {
        forst_close_btn.OnClick(forst_close_btn_click);
        forstLastRewardBtn.OnClick(forstLastRewardBtnClick);
        for (int i = 0; i < ForestDays; i++)
        {
            // A copy for this pass: the handlers would otherwise share i, which is 7 after the
            // loop, and would all ask for day 8.
            int day = i + 1;
            forstDayArr[i].OnClick(_ => forstDayArrClick(day));
        }
    }
}
