/*
 * Runs the abyss's page: opening, closing and the switch between its two difficulties.
 * Registry.AbyssDifficulty is the shared state; updateDeepHoleView writes it, and the gate, the
 * tier, the sweep, the gifts and the ranking are chosen by it. Each opening starts on normal.
 * WireAbyss binds the keys and the tabs, so it has to run before the page can react to a click.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_2
{
    private const int NightmareShownFrom = 55,
        AbyssFloorsADay = M_goto_map_point.AbyssFloorsADay,
        AbyssAreas = M_goto_map_point.AbyssAreas;

    public SceneObject uiDeepHole1000Main;
    public Button deepHole1000_close_btn,
        deepHoleHelpBtn;
    public Label deepHoleTitleTxt;
    public TowerSheet deepHoleSheet;

    private WindowDoor AbyssDoor => new(uiDeepHole1000Main, deepHole1000CloseBtnClick);

    private static bool IsNightmareAbyss => Registry.AbyssDifficulty != Difficulty.Normal;

    /// <summary>
    /// The level needed to enter, which differs from NightmareShownFrom: that one decides whether
    /// the tabs are seen at all.
    /// </summary>
    private static int AbyssGate => IsNightmareAbyss ? Consts.NightmareAbyssOpensAt : Consts.AbyssOpensAt;

    /// <summary>
    /// Read afresh from the player and the account each time. The next floor is the player's, while
    /// sweeps and claimed gifts are the account's.
    /// </summary>
    private static TowerTier AbyssTier =>
        IsNightmareAbyss
            ? new(
                Registry.Player.NextNightmareAbyssFloor,
                Registry.Account.NightmareAbyssSweepsLeft,
                Registry.Account.ClaimedNightmareAbyssMilestone
            )
            : new(
                Registry.Player.NextAbyssFloor,
                Registry.Account.AbyssSweepsLeft,
                Registry.Account.ClaimedAbyssMilestone
            );

    public void openDeepHole1000()
    {
        // A call on an open page closes it, so one key can serve for both. While
        // IsPastWindowChange is false the call goes on to Open instead.
        if (AbyssDoor.IsOpen && Registry.Hud.IsPastWindowChange)
        {
            deepHole1000CloseBtnClick();
            return;
        }
        if (!AbyssDoor.Open())
            return;
        // Sets the difficulty before anything is shown; otherwise the page would come up with the
        // one left from the last visit.
        updateDeepHoleView(Difficulty.Normal);
        deepHoleSheet.tiers.Active = Registry.Player.curLevel >= NightmareShownFrom;
    }

    public void OpenOrCloseAbyss() => openDeepHole1000();

    public void deepHole1000CloseBtnClick(SceneObject? btn = null) => AbyssDoor.Close(btn);

    public void updateDeepHoleView(int difficulty)
    {
        // Has to precede the rest, since the title, the tier and the dot below all depend on
        // IsNightmareAbyss.
        Registry.AbyssDifficulty = difficulty;
        Audio_Util.Play("ui_open_achieve");
        deepHoleTitleTxt.Text = LangUtil.getStr(IsNightmareAbyss ? "无尽深渊-噩梦" : "无尽深渊");
        ShowAbyssMilestone();
        // The dot belongs to the normal ranking only; nightmare never lights it.
        deepHoleSheet.ranking_dot.Active = !IsNightmareAbyss && Registry.Account.AbyssLikesLeft > 0;
        // Runs at each switch to nightmare, but Send mails at most once for its mark. A claimed
        // floor of 130 counts as 125, so 25 gifts' difference is sent.
        if (IsNightmareAbyss)
            AbyssDifference.Send(Registry.Account.ClaimedNightmareAbyssMilestone);
    }

    public void deepHole1000RankBtnClick(SceneObject? btn)
    {
        deepHoleSheet.ranking_dot.Active = false;
        Registry.Hud.OpenRanking(IsNightmareAbyss ? ModeBoard.OfNightmareAbyss : ModeBoard.OfAbyss);
    }

    private void WireAbyss()
    {
        deepHole1000_close_btn.OnClick(deepHole1000CloseBtnClick);
        deepHoleHelpBtn.OnClick(deepHoleHelpBtnClick);
        deepHoleSheet.Tabs.Bind(updateDeepHoleView);
        deepHoleSheet.enter.Object.OnClick(deepHole1000EnterBtnClick);
        deepHoleSheet.sweep.OnClick(deepHole1000RushBtnClick);
        deepHoleSheet.milestone.OnClick(deepHoleRewardBtnClick);
        deepHoleSheet.ranking.OnClick(deepHole1000RankBtnClick);
        deepHoleSheet.ShowFinds(
            $"{ItemKey.WhiteStoneBox}*1",
            $"{ItemKey.GreenStoneBox}*1",
            $"{ItemKey.BlueStoneBox}*1"
        );
    }
}
