/*
 * Runs the mine's page: opening, closing, the switch between two difficulties and the way into a
 * run. Registry.MineDifficulty is the state that ties it together. updateKuangDongView writes it,
 * and the title, the tier, the sweep, the gifts and the ranking all pick their data by it.
 * openKuanDong1000 sets it back to normal on each opening. WireMine binds the keys and the tabs to
 * their handlers, so it has to run before the page can react to a click.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_MAP
{
    private const int NightmareShownFrom = 55;

    public SceneObject uiKuanDong1000Main;
    public Button KuanDong1000_close_btn,
        KuanDong1000HelpBtn;
    public Label KuanDongTitleTxt;
    public TowerSheet kuangDongSheet;

    private WindowDoor MineDoor => new(uiKuanDong1000Main, kuangDong1000CloseBtnClick);

    private static bool IsNightmareMine => Registry.MineDifficulty != Difficulty.Normal;

    /// <summary>
    /// Built anew from the account's counters at each reading, so it follows a change of difficulty
    /// or a spent sweep at once. A copy kept in a local doesn't.
    /// </summary>
    private static TowerTier MineTier =>
        IsNightmareMine
            ? new(
                Registry.Account.NextNightmareMineFloor,
                Registry.Account.NightmareMineSweepsLeft,
                Registry.Account.ClaimedNightmareMineMilestone
            )
            : new(
                Registry.Account.NextMineFloor,
                Registry.Account.MineSweepsLeft,
                Registry.Account.ClaimedMineMilestone
            );

    public void openKuanDong1000()
    {
        if (!MineDoor.Open())
            return;
        // Comes after the door has opened, because AskForMiners asks for nothing while the page is
        // closed.
        updateKuangDongView(Difficulty.Normal);
        // Below level 55 the tabs stay hidden, and the call above has already put the page on
        // normal.
        kuangDongSheet.tiers.Active = Registry.Player.curLevel >= NightmareShownFrom;
        Announce.To(() => Registry.Hud.WeekCardWindow.ShowKeysToIt());
        Announce.To(() => Registry.Hud.GrowthQuestsWindow.MarkRewards(GoldQuestGroup.Gems));
    }

    public void OpenMine() => openKuanDong1000();

    public void kuangDong1000CloseBtnClick(SceneObject? button = null) => MineDoor.Close(button);

    public void updateKuangDongView(int difficulty)
    {
        // Has to come first: IsNightmareMine and MineTier, which the steps below use, read it.
        Registry.MineDifficulty = difficulty;
        Audio_Util.Play("ui_open_achieve");
        KuanDongTitleTxt.Text = LangUtil.getStr(IsNightmareMine ? "挑战矿洞-噩梦" : "挑战矿洞");
        ShowMineMilestone();
        kuangDongSheet.ranking_dot.Active = !IsNightmareMine && Registry.Account.MineLikesLeft > 0;
        // Takes away the names of the other difficulty before asking, since the answer comes
        // later.
        kuangDongSheet.ForgetBest();
        AskForMiners();
        // Harmless to repeat at each switch, because Send stops once its record is written. With
        // floor 60 claimed it mails 60 / 5 = 12 gifts' difference, which is 240 gold; floors past
        // 125 add nothing.
        if (IsNightmareMine)
            MineDifference.Send(Registry.Account.ClaimedNightmareMineMilestone);
    }

    public void KuanDong1000EnterBtnClick(SceneObject? button)
    {
        Audio_Util.Play("ui_click");
        if (MineTier.NextFloor >= Consts.EndOfMine)
            Announce.Toast("暂未开启", seconds: 3);
        else if (Stamina.Demand(Stamina.MineCost, kuangDong1000CloseBtnClick))
        {
            // This is the chapters' difficulty; that of the mine is Registry.MineDifficulty
            Registry.Player.setCurDifficult(Difficulty.Normal);
            // This method spends no stamina and enters no map; it only makes sure of the stamina
            // and goes on to the choice of partners.
            OpenPartners(PartnerFor.Mine);
        }
    }

    public void mapKuangDongHelpBtnClick(SceneObject? button) =>
        Registry.Hud.RewardWindows.ShowHelp(HelpTopic.Mine);

    private void WireMine()
    {
        KuanDong1000_close_btn.OnClick(kuangDong1000CloseBtnClick);
        KuanDong1000HelpBtn.OnClick(mapKuangDongHelpBtnClick);
        kuangDongSheet.Tabs.Bind(updateKuangDongView);
        kuangDongSheet.enter.Object.OnClick(KuanDong1000EnterBtnClick);
        kuangDongSheet.sweep.OnClick(KuanDong1000RushBtnClick);
        kuangDongSheet.milestone.OnClick(KuanDongRewardBtnClick);
        kuangDongSheet.ranking.OnClick(KuanDongRewardRankBtnClick);
        kuangDongSheet.ShowFinds(
            OneGreen(StatKind.Attack),
            OneGreen(StatKind.Defence),
            OneGreen(StatKind.Health)
        );

        static string OneGreen(int stat) => GemMerge.Key(stat, Rarity.Green) + "*1";
    }
}
