using System.Globalization;

namespace EmberWilds;

// The trail behind the lumber camp: seven guardians, one each day
public partial class V_Gameing_UI_MAP
{
    private const int ForestDays = 7;
    private static readonly Colour OpenSign = Colour.White,
        PassedSign = Colour.FromBytes(0, 255, 0),
        Unseen = Colour.FromBytes(30, 24, 48);

    public SceneObject uiForstMain;
    public Button forst_close_btn;
    public Label forstCountLabel;

    [Count(ForestDays)]
    public Button[] forstDayArr;

    [Count(ForestDays)]
    public Label[] forstDayDescArr;

    [Count(ForestDays)]
    public SceneObject[] forstDayFightIconArr,
        forstDayFlagArr,
        forstDayBarArr;

    [Count(ForestDays)]
    public Bar[] forstDayHealthArr;

    [Count(ForestDays)]
    public Puppet[] forstGuardianArr;

    private WindowDoor ForestDoor => new(uiForstMain, forst_close_btn_click, Sound: "ui_open_achieve");

    /// <summary>Opens the window of the forest.</summary>
    public void openForst()
    {
        // His level hasn't opened the forest yet
        if (Registry.Account.ForestDay == 0)
            Registry.Hud.showErrTxt("通信失败，请确保网络通畅", seconds: 4);
        else if (ForestDoor.Open())
            ShowForest();
    }

    /// <summary>Closes the window of the forest.</summary>
    public void forst_close_btn_click(SceneObject? button = null) => ForestDoor.Close(button);

    public void forstDayArrClick(int day)
    {
        var clearing = ClearingOf(day);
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

    private static Clearing ClearingOf(int day) =>
        ForestTrail.StateOf(day, Registry.Account.ForestDay, Registry.Account.ForestBossHealth);

    public void ShowForest()
    {
        forstCountLabel.Text = LangUtil.getStr("今日剩余{0}次", $"{Registry.Account.ForestFightsLeft}");
        for (int day = 1; day <= ForestDays; day++)
            ShowClearing(day);
        ShowForestReward();
        // The list of fights to which others took him has a key here, too
        Registry.Hud.MarkVisitsAndInvitations();
    }

    private void ShowClearing(int day)
    {
        int i = day - 1;
        var clearing = ClearingOf(day);
        float health = Registry.Account.ForestBossHealth[i];
        bool isOpen = clearing is Clearing.Ready or Clearing.Barred;

        var sign = forstDayDescArr[i];
        sign.Tint = clearing == Clearing.Passed ? PassedSign : OpenSign;
        sign.Text = clearing switch
        {
            Clearing.Passed => LangUtil.getStr("已通关"),
            Clearing.Tomorrow => LangUtil.getStr("明日开启"),
            Clearing.Later => day == ForestDays ? LangUtil.getStr("第7日开启") : "",
            _ => LangUtil.getStr(
                "怪物剩余生命{0}",
                (health * 100).ToString("0.##", CultureInfo.InvariantCulture) + "%"
            ),
        };
        sign.Object.Parent!.Active = sign.Text.Length > 0;
        forstDayFightIconArr[i].Active = clearing == Clearing.Ready && Registry.Account.ForestFightsLeft > 0;
        forstDayFlagArr[i].Active = clearing == Clearing.Passed;
        forstDayBarArr[i].Active = isOpen;
        forstDayHealthArr[i].Value = health;

        // Who hasn't come yet is only a shadow between the trees; who is beaten has gone
        var guardian = forstGuardianArr[i];
        guardian.Tint = isOpen ? Colour.White : Unseen;
        guardian.Object.Active = clearing != Clearing.Passed;
    }

    private void WireForest()
    {
        forst_close_btn.OnClick(forst_close_btn_click);
        forstLastRewardBtn.OnClick(forstLastRewardBtnClick);
        for (int i = 0; i < ForestDays; i++)
        {
            int day = i + 1;
            forstDayArr[i].OnClick(_ => forstDayArrClick(day));
        }
    }
}
