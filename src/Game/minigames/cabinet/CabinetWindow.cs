/*
 * Opens and closes a board game's window through MainDoor, and sees to the HUD, the tune and the
 * ranking only if the door reports success. A subclass calls SwitchOn and SwitchOff, and sets
 * waitsForAnswer when it puts a question. Update then watches V_Gameing_Message and calls
 * QuestionHasGone once the message is no longer shown.
 */
using System.Text.Json;

namespace EmberWilds;

/// <summary>What the windows of the arcade's board games have in common.</summary>
public abstract class CabinetWindow : Component
{
    public SceneObject game_main;

    public SceneObject close_btn,
        rank_btn;

    /// <summary>Whether the board listens to the player.</summary>
    public bool canMove = true;

    protected bool waitsForAnswer;

    /// <summary>
    /// Null until the first successful SwitchOn; kept so that ForgetYesterday can ask again with
    /// the same callback.
    /// </summary>
    private Action? _askForFirstThree;

    protected abstract OpenWindows.ActionFuncDele Closer { get; }

    /// <summary>The ranking's name on the server, and its <see cref="ModeBoard"/>.</summary>
    protected abstract (string Board, int Kind) Ranking { get; }

    private WindowDoor MainDoor =>
        new(game_main, Closer, Door.HidesHud | Door.ClosesOnBackKey, Sound: "mini_game_open");

    protected override void Awake()
    {
        close_btn.OnClick(btn => Closer(btn));
        rank_btn.OnClick(rank_btn_click);
    }

    protected bool SwitchOn(Action<JsonElement> showFirstThree)
    {
        canMove = true;
        if (!MainDoor.Open())
            return false;
        Registry.Hud.MakeRoomForCabinet(isOpen: true);
        CabinetTune.Begin();
        _askForFirstThree = () => MyHttpUtil.getRank(showFirstThree, Ranking.Board, Podium.Places);
        _askForFirstThree();
        return true;
    }

    protected bool SwitchOff()
    {
        // Cleared even if the door refuses to close, so that an old question can't reach
        // QuestionHasGone afterwards.
        waitsForAnswer = false;
        if (!MainDoor.Close())
            return false;
        Registry.Hud.MakeRoomForCabinet(isOpen: false);
        CabinetTune.End();
        return true;
    }

    public void rank_btn_click(SceneObject? btn)
    {
        if (!Registry.Hud.IsPastWindowChange)
            return;
        Registry.Hud.OpenRanking(Ranking.Kind);
        canMove = false;
    }

    protected override void Update()
    {
        if (!waitsForAnswer || V_Gameing_Message.IsShown)
            return;
        // Cleared before the call, so that QuestionHasGone may put a new question and set it
        // again.
        waitsForAnswer = false;
        QuestionHasGone();
    }

    /// <summary>Makes an open window ready for a new day.</summary>
    protected bool ForgetYesterday()
    {
        if (!game_main.Active)
            return false;
        // Without this, Update would take the message closed below for an answered question.
        waitsForAnswer = false;
        if (V_Gameing_Message.IsShown)
            V_Gameing_Message.Close();
        _askForFirstThree?.Invoke();
        return true;
    }

    protected abstract void QuestionHasGone();
}
