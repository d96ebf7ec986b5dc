/*
 * Runs the main window of the archery challenge. Opening it fills in the best floor, the tries
 * left, the gift alert, the sweep tip and the list of courses, then asks the server for the
 * ranking, whose reply fills the rank text later. The tries and the bow decide which buttons
 * refuse, and ShowArcheryTries redraws that whenever either may have changed. WireArchery ties the
 * buttons to their handlers, including the close button of the gift window.
 */
using System.Text.Json;

namespace EmberWilds;

// The archery challenge: with only a bow, the player clears one map after the other. Each map counts as a floor
public partial class V_Gameing_UI_Root_2
{
    public SceneObject speed_battle_main,
        speed_battle_main_bg,
        speed_battle_go_btn_alert_icon;

    public SceneObject speed_battle_reward_alert_icon;
    public Button speed_battle_close_btn,
        speed_battle_help_btn,
        speed_battle_rank_btn;

    public Button speed_battle_rush_btn;
    public Button speed_battle_go_btn,
        speed_battle_reward_btn;
    public Label speed_battle_count_txt,
        speed_battle_bow_note,
        speed_battle_last_max_floor,
        speed_battle_chapter_tip,
        speed_battle_rush_tip,
        speed_battle_rank_txt;

    /// <summary>
    /// Built anew on each read, so the door holds nothing to rely on between calls; each one wraps
    /// the same speed_battle_main.
    /// </summary>
    private WindowDoor ArcheryDoor =>
        new(
            speed_battle_main,
            speed_battle_close_btn_click,
            Door.ClosesOnBackKey,
            Sound: "ui_open_achieve",
            NewsDot: Registry.Hud.WorldMap.speedBattleBtnAlertPoint
        );

    public void openSpeedBattle()
    {
        if (!ArcheryDoor.Open())
            return;
        int best = Registry.Account.BestArcheryFloor;
        speed_battle_last_max_floor.Text = best > 0 ? LangUtil.getStr("历史最高层级：{0}", $"{best}") : "";
        ShowArcheryTries();
        update_speed_battle_reward_alert_point();
        ShowArcherySweep();
        // This ends with a click on the highest open row, which also sets the course number and
        // the tip. A choice from an earlier visit is thereby replaced.
        ShowCourses();
        // Blanked before the request, so that an old ranking doesn't stand there until the reply
        // comes.
        speed_battle_rank_txt.Text = "";
        AskForArchers();
        Util.PopUp(speed_battle_main_bg);
    }

    public void speed_battle_close_btn_click(SceneObject? btn = null) => ArcheryDoor.Close(btn);

    public void speed_battle_help_btn_click(SceneObject? btn) => ShowHelp(HelpTopic.Archery);

    public void speed_battle_rank_btn_click(SceneObject? btn) => Registry.Hud.OpenRanking(ModeBoard.OfArchery);

    public void getSpeedBattleRankSucc(JsonElement reply) =>
        speed_battle_rank_txt.Text = TopPlayers.Read(reply);

    public void ShowArcheryTries()
    {
        int left = Registry.Account.ArcheryTriesLeft;
        speed_battle_count_txt.Text = LangUtil.getStr("今日剩余挑战次数：{0}", $"{left}");
        // RefusesArchery also writes the note about the bow, so this line updates the text as well
        // as the button.
        speed_battle_go_btn.Refuses = RefusesArchery();
        speed_battle_go_btn_alert_icon.Active = speed_battle_go_btn.IsLit;
        // A sweep needs a try and a difficulty already won. With only course 1 open, SweptCourse
        // is 0 and the button refuses.
        speed_battle_rush_btn.Refuses = left < 1 || SweptCourse < 1;
    }

    /// <summary>
    /// The bow is tested first because Tell has to write or clear its note even when no try is
    /// left. A newcomer who is given a bow counts as having one, since the go button puts it on
    /// later.
    /// </summary>
    private bool RefusesArchery() =>
        KeyRefusals.Tell(ObstacleToBow(StarterBow.IsGiven), speed_battle_bow_note)
        || Registry.Account.ArcheryTriesLeft < 1;

    private void ShowArcherySweep()
    {
        // With 4 courses open, passed is 3, and the tip names difficulty 3 with its (3 + 1) * 10 =
        // 40 floors.
        int passed = SweptCourse;
        speed_battle_rush_tip.Text =
            passed > 0
                ? LangUtil.getStr(
                    "快速探索难度{0}（共{1}层）",
                    $"{passed}",
                    $"{new ArcheryCourse(passed).Floors}"
                )
                : LangUtil.getStr(NothingToSweep);
        Audio_Util.Play("ui_alert");
    }

    /// <summary>
    /// Does nothing while the window is closed, as the ranking is shown only there.
    /// </summary>
    public void AskForArchers()
    {
        if (ArcheryDoor.IsOpen)
            MyHttpUtil.getRank(getSpeedBattleRankSucc, "speed_battle_floor", TopPlayers.Count);
    }

    private void WireArchery()
    {
        speed_battle_close_btn.OnClick(speed_battle_close_btn_click);
        speed_battle_help_btn.OnClick(speed_battle_help_btn_click);
        speed_battle_rank_btn.OnClick(speed_battle_rank_btn_click);
        speed_battle_rush_btn.OnClick(speed_battle_rush_btn_click);
        speed_battle_go_btn.OnClick(speed_battle_go_btn_click);
        // The same test feeds the button here and in ShowArcheryTries, so both agree on when it
        // refuses.
        speed_battle_go_btn.RefusesWhile(RefusesArchery, redraw: ShowArcheryTries);
        speed_battle_reward_btn.OnClick(speed_battle_reward_btn_click);
        speed_battle_reward_close_btn.OnClick(speed_battle_reward_close_btn_click);
    }
}
