/*
 * Runs the window from which the space shooter is entered. openSpace shows it and fills in the
 * tries, the best score and the ranking, which arrives later through getGame2RankSucc. Starting a
 * run and rushing both pay with TakeTry, which lowers the count in memory only, so each caller
 * saves afterwards. A start closes the window and changes the map, whereas a rush stays here and
 * puts fixed rewards into the bag.
 */
using System.Text.Json;

namespace EmberWilds;

/// <summary>
/// The entry of the space shooter. The player begins a run here, or takes the reward of a run without playing it.
/// </summary>
public sealed class V_Game_Space_Enter : Component
{
    private const string Board = "game_space",
        Scene = "SpaceFighter";
    private const float SlideSeconds = 0.6f;
    private static readonly Vector2 PlaneComesFrom = new(-265, 5.3f),
        PlaneRests = new(-190.8f, 5.3f);

    public SceneObject game_main;
    public Button close_btn,
        rank_btn;

    /// <summary>Begins a run.</summary>
    public Button enter_btn_1;

    /// <summary>
    /// Starts a run just as enter_btn_1 does, but is shown together with rush_btn once
    /// curMonthHasFight is true.
    /// </summary>
    public Button enter_btn_2;

    public Button rush_btn;
    public Label desc_txt,
        count_txt,
        rank_txt;

    public SceneObject fly_img;
    private static GameSpaceObj Record => Registry.Account.SpaceGame;

    protected override void Start()
    {
        close_btn.OnClick(close_btn_click);
        rank_btn.OnClick(rank_btn_click);
        enter_btn_1.OnClick(start_game1_btn_click);
        enter_btn_2.OnClick(start_game1_btn_click);
        rush_btn.OnClick(rush_game_btn_click);
    }

    public void openSpace()
    {
        Registry.Hud.MoveHudAside(showsFoodAndWater: true);
        game_main.Active = true;
        // Registered with the same method that close_btn_click later removes, so each opening
        // needs its closing.
        OpenWindows.Add(close_btn_click);
        SlidePlaneIn();
        ShowTries();
        desc_txt.Text =
            LangUtil.getStr("任务：消灭所有敌人\n积分越高，获得翅膀物资越多！\n")
            + LangUtil.getStr("历史最高积分:{0}", $"{Record.curHighestScore}");
        AskForFirstThree();
        var opened = Registry.Account.FeatureTasks;
        opened.MarkOpenedToday(ref opened.SpaceOpenedToday);
    }

    private void AskForFirstThree() => MyHttpUtil.getRank(getGame2RankSucc, Board, Podium.Places);

    public void getGame2RankSucc(JsonElement reply) => rank_txt.Text = Podium.WinnersText(reply);

    public void close_btn_click(SceneObject? btn)
    {
        // Makes a second close harmless: without it the HUD would be moved back twice.
        if (!game_main.Active)
            return;
        Registry.Hud.MoveHudBack(lowersFoodAndWaterBars: true, playsClick: btn != null);
        game_main.Active = false;
        OpenWindows.Remove(close_btn_click);
    }

    public void rank_btn_click(SceneObject? btn) => Registry.Hud.OpenRanking(ModeBoard.OfSpaceShooter);

    public void start_game1_btn_click(SceneObject? btn)
    {
        // The window is checked first, so that a click on a closed window doesn't cost a try.
        if (!game_main.Active || !TakeTry())
            return;
        // Set before the save, so that the month and the lowered number of tries are stored
        // together.
        Record.curHasFightMonth = Registry.LastServerTime.Month;
        SaveUtil.saveGameSpaceData();
        close_btn_click(btn);
        Registry.Hud.goToGameMap(Scene, V_Gameing_UI_Root.SpaceShooter);
    }

    public void rush_game_btn_click(SceneObject? btn)
    {
        if (!TakeTry())
            return;
        // The spent try is saved before any reward is handed out.
        SaveUtil.saveGameSpaceData();
        ShowTries();
        List<CollectObj> rewards =
        [
            new(ItemKey.WingFood, 2),
            new(ItemKey.WingCraft, 3),
            new(ItemKey.Coins, 2000),
        ];
        // Only the last item asks for a save, so three rewards cause one save instead of three.
        foreach (var item in rewards)
            Registry.Player.Bag.pickItem(
                item,
                isTold: true,
                isSaveNow: item == rewards[^1],
                goesToFrontOfBag: false,
                sourceInServerLog: "太空飞机"
            );
        Registry.RewardWindows.ListRewardsIfSeveral(rewards);
    }

    /// <summary>Shows the new day's tries.</summary>
    public void BeginDay()
    {
        // A closed window needs no update, since openSpace fills in the same values.
        if (!game_main.Active)
            return;
        ShowTries();
        AskForFirstThree();
    }

    private void ShowTries()
    {
        count_txt.Text = LangUtil.getStr("今日剩余挑战次数: {0}", $"{Record.GamesLeft}");
        // Either enter_btn_1 is shown, or enter_btn_2 with rush_btn, never both sets. With no
        // tries left all three refuse.
        enter_btn_1.Object.Active = !Record.curMonthHasFight;
        enter_btn_1.Refuses = enter_btn_2.Refuses = rush_btn.Refuses = Record.GamesLeft <= 0;
        enter_btn_2.Object.Active = rush_btn.Object.Active = Record.curMonthHasFight;
    }

    private static bool TakeTry()
    {
        if (Record.GamesLeft <= 0)
        {
            Registry.Hud.showAlertTxt(LangUtil.getStr("次数不足，请等待明日恢复"));
            return false;
        }
        Record.GamesLeft--;
        return true;
    }

    private void SlidePlaneIn()
    {
        // Ends a slide that is still running, so that reopening within 0.6 seconds doesn't leave
        // two tweens moving the plane.
        World.Tweens.Kill(fly_img);
        fly_img.LocalPosition = PlaneComesFrom;
        World.Tweens.MoveLocal(fly_img, PlaneRests, SlideSeconds).Ease(Ease.OutCubic);
    }
}
