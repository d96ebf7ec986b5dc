using System.Text.Json;

namespace EmberWilds;

/// <summary>The cabinet with the jewels: the day's steps and points, and what they bring.</summary>
/// <remarks>Steps, points and claims stand in the account alone, so that a new day can begin while the window is open.</remarks>
public partial class V_Game_Jewel_UI : Component
{
    private const string Board = "game_jewel_score";
    private const int RankingKind = 7,
        WeekCard = 7;

    public SceneObject game_main,
        close_btn,
        help_btn,
        rank_btn;
    public Label score_txt,
        step_txt,
        game_1_rank_txt;

    /// <summary>The board takes the player's finger: no question, help or ranking lies over it.</summary>
    public bool canMove = true;

    /// <summary>False from a swap until all jewels lie still and are saved.</summary>
    public bool canClose = true;

    private bool waitsForAnswer;

    private static GameJewelObj Record => MyGameGolbal.sysObj!.gameJewelObj;
    private static V_Gameing_UI_Root Hud => MyGameGolbal.vGameingUIRoot!;
    private static PlayerItemListObj Bag => MyGameGolbal.playerObj!.itemListObj;
    private WindowDoor MainDoor => new(game_main, gameJewelCloseBtnClick, Door.Hud | Door.BackKey, "mini_game_open");

    protected override void Awake()
    {
        MyGameGolbal.vGameJewelUIRoot = this;
        close_btn.OnClick(gameJewelCloseBtnClick);
        help_btn.OnClick(help_btn_click);
        rank_btn.OnClick(rank_btn_click);
        add_step_btn.OnClick(add_step_btn_click);
        auto_complete_btn.OnClick(auto_complete_btn_click);
        reward_items.OnClickAt(initReward);
    }

    protected override void OnDestroy()
    {
        if (MyGameGolbal.vGameJewelUIRoot == this)
            MyGameGolbal.vGameJewelUIRoot = null;
    }

    public void OpenGame()
    {
        canMove = canClose = true;
        if (!MainDoor.Open())
            return;
        Hud.resetLeftBarPos(false); // the cabinet reaches up to where food and water would go
        CabinetTune.Begin();
        Announce.To(() => Hud.v_Week_Bonus_UI.checkShowBtn(WeekCard));
        updateUIShow();
        game_1_rank_txt.Text = "";
        MyHttpUtil.getRank(getGame1RankSucc, Board, Podium.Places);
        var opened = MyGameGolbal.sysObj!.funcJumpListObj;
        if (opened.game_3_play == 0)
        {
            opened.game_3_play = 1;
            SaveUtil.saveFuncJumpTip();
        }
    }

    public void getGame1RankSucc(JsonElement jsonData) => game_1_rank_txt.Text = Podium.Line(jsonData);

    public void updateUIShow() => updateScore();

    /// <summary>A new day has brought other jewels, and steps for them.</summary>
    public void BeginDay()
    {
        if (!game_main.Active)
            return;
        updateUIShow();
        JewelController.action.Redraw();
    }

    public void gameJewelCloseBtnClick(SceneObject? btn)
    {
        if (!canClose || !MainDoor.Close(null))
            return;
        CabinetTune.End();
        EffectSpawner.effect.ClearSpawner();
        JewelController.action.gameState = JewelController.GameState.PAUSE;
        if (Record.curScore > RankedFrom)
            MyHttpUtil.updateGameJewelScoreForRank(Record.curScore);
    }

    public void help_btn_click(SceneObject? btn)
    {
        canMove = false;
        MyGameGolbal.vGameingUIRoot2!.openNormalHelp(HelpTopic.Jewels);
    }

    public void rank_btn_click(SceneObject? btn)
    {
        if (Hud.MayOpenWindow)
            Hud.OpenIfBuilt(() =>
            {
                Hud.openNormalRank(RankingKind);
                canMove = false;
            });
    }

    /// <summary>The board waits for the answer; the back key takes the question away without one.</summary>
    private void Ask(string question, Action yes, CollectObj price)
    {
        (canMove, waitsForAnswer) = (false, true);
        V_Gameing_Message.Show(question, yes, null, "确定", "取消", thing: price);
    }

    protected override void Update()
    {
        if (waitsForAnswer && !V_Gameing_Message.IsShown)
            (canMove, waitsForAnswer) = (true, false);
    }
}
