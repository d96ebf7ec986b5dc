/*
 * Covers the game with a window above the others, stops the clock and asks the server for its time
 * at intervals. ShowUI stores pace, music and head-up display state in _before, and HideUI puts
 * them back, so the two belong together. Arguments also mark the server as unreachable, and
 * checkNetConnection then repeats itself for as long as that flag is set.
 */
namespace EmberWilds;

/// <summary>A veil that covers the game while its server doesn't answer.</summary>
public class PopUp_NetworkRequest_UI : UIBase
{
    private const int AboveAll = 10000;
    private const string ServerIsLost = "server is lost";
    private const float SecondsBetweenTries = 1;

    private static UIInfoData? uiInfo;

    public Label m_txt;
    private bool _isAsking;

    private (float Pace, bool IsSilent, bool IsOverWindow)? _before;

    public static UIInfoData UIInfo() => uiInfo ??= UIInfoData.For<PopUp_NetworkRequest_UI>();

    public static void ShowServerLost() => UIManager.ShowUI(UIInfo(), ServerIsLost);

    /// <param name="arguments">
    /// Anything in here means that the server is lost. If it is empty, the veil only waits for an answer of the server.
    /// </param>
    public override void ShowUI(object?[] arguments)
    {
        // Only the first ShowUI stores the state. A second one would otherwise save the stopped
        // clock and the paused music, and HideUI would restore those. It precedes base.ShowUI
        // because that moves the head-up display aside.
        _before ??= (Clock.Scale, World.Sounds.Music.Paused, Registry.Hud is { IsAsideForWindow: true });
        base.ShowUI(arguments);
        // Replaces the depth that base.ShowUI has just taken from the window stack.
        Panel.Depth = AboveAll;
        if (arguments.Length > 0)
        {
            Registry.IsServerUnreachable = true;
            PauseSounds(paused: true);
            Audio_Util.stopAllMoveSound();
            Registry.Hero?.Movement?.stopMove();
        }
        Clock.Scale = 0;
        checkNetConnection();
        Util.PopUp(Object);
    }

    public override void HideUI(object?[] arguments)
    {
        base.HideUI(arguments);
        var (pace, isSilent, isOverWindow) = _before ?? (Pace: 1, IsSilent: false, IsOverWindow: false);
        _before = null;
        Clock.Scale = pace;
        PauseSounds(isSilent);
        // base.HideUI may have moved the head-up display back although a window below still needs
        // it aside.
        if (isOverWindow)
            MoveHudAside();
    }

    private void PauseSounds(bool paused) => World.Sounds.Ambience.Paused = World.Sounds.Music.Paused = paused;

    public void checkNetConnection()
    {
        // One pending try is enough; showing the veil again must not start a second chain.
        if (_isAsking)
            return;
        _isAsking = true;
        // The veil sets the clock's scale to 0, so this timer has to ignore it.
        Timeline.Plan(
            SecondsBetweenTries,
            () =>
            {
                // Cleared first, or the repeated call below would return at once.
                _isAsking = false;
                MyHttpUtil.getServerTime(_ => { });
                if (Registry.IsServerUnreachable)
                    checkNetConnection();
            },
            ignoreTimeScale: true
        );
    }
}
