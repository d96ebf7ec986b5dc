using System.Text.Json;

namespace EmberWilds;

/// <summary>
/// What the windows of the arcade's board games have in common: opening and closing, the tune, the ranking, and when the board listens to the player.
/// </summary>
public abstract class CabinetWindow : Component
{
    /// <summary>The whole window.</summary>
    public SceneObject game_main;

    public SceneObject close_btn,
        rank_btn;

    /// <summary>
    /// Whether the board listens to the player's finger. It doesn't while a question, the help or the ranking lies over
    /// it.
    /// </summary>
    public bool canMove = true;

    /// <summary>Whether a question about the game is open. The back key closes it without an answer.</summary>
    protected bool waitsForAnswer;

    private Action? _askForFirstThree;

    /// <summary>The method that closes the window, also for the back key.</summary>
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

    /// <summary>Opens the window. Returns false when the window is already open, or can't open now.</summary>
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

    /// <summary>Closes the window. Returns false when it wasn't open.</summary>
    protected bool SwitchOff()
    {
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
        waitsForAnswer = false;
        QuestionHasGone();
    }

    /// <summary>
    /// Closes an open question on a new day, since it is about yesterday's games and prices. Returns false
    /// when the window isn't open.
    /// </summary>
    protected bool ForgetYesterday()
    {
        if (!game_main.Active)
            return false;
        waitsForAnswer = false;
        if (V_Gameing_Message.IsShown)
            V_Gameing_Message.Close();
        _askForFirstThree?.Invoke();
        return true;
    }

    /// <summary>Called when the question was closed without an answer.</summary>
    protected abstract void QuestionHasGone();
}
