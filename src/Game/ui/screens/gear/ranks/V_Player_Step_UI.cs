/*
 * Lists the ranks and keeps the next reward in view. openPlayerStepList fills the rows from the
 * player's OwnRank and then scrolls; a row that has handled a claim calls GoToNextReward, which
 * redraws the rows and scrolls smoothly.
 */
namespace EmberWilds;

/// <summary>The window with the list of ranks.</summary>
public class V_Player_Step_UI : Component
{
    private const int LevelOfAllSteps = 100,
        StepsBefore = 24;

    public SceneObject player_step_list_main,
        playerStepItemPb;
    public ScrollView player_step_scrollView;
    public Grid player_step_grid;
    public Button player_step_list_close_btn;
    public Label my_step_txt;
    public List<UI_PlayerStepItem> uiItemJsList = [];

    private WindowDoor RankDoor =>
        new(
            player_step_list_main,
            player_step_list_close_btn_click,
            Door.HidesHud | Door.ClosesOnBackKey | Door.PausesGame | Door.ClosesPreview
        );

    /// <summary>
    /// Built on first use and kept. It works on uiItemJsList, the same list that GoToNextReward
    /// walks.
    /// </summary>
    private RowList<UI_PlayerStepItem> Rows => field ??= new(playerStepItemPb, player_step_grid, uiItemJsList);

    public void openPlayerStepList()
    {
        if (!RankDoor.Open())
            return;
        var steps = Registry.Player.OwnRank;
        // Below level 100 the list stops after 24 ranks; from level 100 it shows the whole table.
        int count = Registry.Player.curLevel < LevelOfAllSteps ? StepsBefore : steps.allPlayerStepList.Count;
        Rows.Fill(steps.allPlayerStepList.Take(count), (row, step) => row.init(step));
        var own = steps.curPlayerStepRoot;
        (my_step_txt.Text, my_step_txt.Tint) = ("我的段位: " + own.name, Util.getColor32ByRarity(own.rariry));
        ShowNextReward(smoothly: false);
    }

    public void GoToNextReward()
    {
        foreach (var row in uiItemJsList)
            row.updateInfo();
        ShowNextReward(smoothly: true);
    }

    /// <summary>Rewards are taken in order, so the lowest that can be taken must be in sight.</summary>
    private void ShowNextReward(bool smoothly)
    {
        var steps = Registry.Player.OwnRank;
        // Cells count from 0. At rank 5 with 2 rewards taken, first is 3 and the list scrolls to
        // cell 2. With 5 taken, first is 4, so it stops at cell 3, just before the player's own
        // rank. At rank 1 the outer Max prevents a negative cell.
        int first = Math.Min(steps.curPlayerStepRoot.step_id - 1, steps.RewardsTaken + 1);
        player_step_scrollView.ScrollToCell(Math.Max(0, first - 1), player_step_grid.Cell.X, smoothly);
    }

    public void player_step_list_close_btn_click(SceneObject? btn = null) => RankDoor.Close(btn);

    protected override void Awake()
    {
        player_step_list_close_btn.OnClick(player_step_list_close_btn_click);
        Rows.Reserve(StepsBefore);
    }
}
