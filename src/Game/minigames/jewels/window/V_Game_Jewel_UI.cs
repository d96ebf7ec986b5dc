using System.Text.Json;

namespace EmberWilds;

/// <summary>The window of the jewel game, a machine in the arcade.</summary>
/// <remarks>
/// The window keeps no copy of the account's moves, points and claims, so a new day can begin while it is open.
/// </remarks>
public partial class V_Game_Jewel_UI : CabinetWindow
{
    public SceneObject help_btn;

    public Label score_txt;

    public Label step_txt;

    public Label game_1_rank_txt;

    /// <summary>
    /// Whether the window can be closed. After a swap it has to stay open until all jewels lie still and are saved.
    /// </summary>
    public bool canClose = true;

    protected override OpenWindows.ActionFuncDele Closer => gameJewelCloseBtnClick;
    protected override (string Board, int Kind) Ranking => ("game_jewel_score", ModeBoard.OfJewels);

    protected override void Awake()
    {
        Registry.JewelGameWindow = this;
        base.Awake();
        help_btn.OnClick(help_btn_click);
        add_step_btn.OnClick(add_step_btn_click);
        auto_complete_btn.OnClick(auto_complete_btn_click);
        reward_items.OnClickAt(initReward);
    }

    protected override void OnDestroy()
    {
        if (Registry.JewelGameWindow == this)
            Registry.JewelGameWindow = null;
    }

    public void OpenGame()
    {
        if (!SwitchOn(getGame1RankSucc))
            return;
        canClose = true;
        Registry.Hud.WeekCardWindow.ShowKeysToIt();
        updateUIShow();
        game_1_rank_txt.Text = "";
        var opened = Registry.Account.FeatureTasks;
        opened.MarkOpenedToday(ref opened.JewelsOpenedToday);
    }

    public void getGame1RankSucc(JsonElement reply) => game_1_rank_txt.Text = Podium.WinnersText(reply);

    public void updateUIShow() => updateScore();

    public void BeginDay()
    {
        if (!ForgetYesterday())
            return;
        updateUIShow();
        JewelController.Instance.Redraw();
    }

    public void gameJewelCloseBtnClick(SceneObject? btn)
    {
        if (!canClose || !SwitchOff())
            return;
        EffectSpawner.effect.ClearSpawner();
        JewelController.Instance.gameState = JewelController.GameState.PAUSE;
        TellLastPoints();
    }

    public void help_btn_click(SceneObject? btn)
    {
        canMove = false;
        Registry.RewardWindows.ShowHelp(HelpTopic.Jewels);
    }

    protected override void Update()
    {
        const float Refusing = 0.4f;
        base.Update();
        close_btn.Get<Widget>().Alpha = canClose ? 1 : Refusing;
    }

    private void Ask(string question, Action yes, CollectObj price)
    {
        (canMove, waitsForAnswer) = (false, true);
        V_Gameing_Message.Show(
            question,
            yes,
            onCancel: null,
            okCaption: "确定",
            cancelCaption: "取消",
            thing: price
        );
    }

    protected override void QuestionHasGone() => canMove = true;
}
