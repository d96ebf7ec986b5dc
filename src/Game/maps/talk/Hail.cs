namespace EmberWilds;

/// <summary>
/// Somebody who mustn't be missed. The first time, his talk begins by itself:
/// where the hero steps into the zone and no monster is near, or else where he wants to leave.
/// </summary>
public sealed class Hail : PlayerZone
{
    public M_Can_Talk? speaker;

    /// <summary>Under this name the save remembers that he has been heard.</summary>
    public string key = "";

    private bool _isMet,
        _isHeard;
    private Action? _then;

    private bool IsToCome =>
        !_isHeard
        && speaker is { IsAlive: true, Object.ActiveInHierarchy: true }
        && Util.getLifeOnceTip(key, showTipCountMax: 1, isUpdateCountNow: false);

    /// <summary>Asked by a way out that is open: it waits for whoever is still to be heard.</summary>
    /// <param name="then">Follows when he has been.</param>
    /// <param name="leavesMap">Otherwise only those count whom he has come by.</param>
    public static bool HoldsBack(Action then, bool leavesMap)
    {
        var waiting = Registry
            .curVMapService_Main?.Object.AllBelow<Hail>()
            .FirstOrDefault(hail => hail.Object.ActiveInHierarchy && (leavesMap || hail._isMet) && hail.IsToCome);
        waiting?.Begin(then);
        return waiting != null;
    }

    protected override void PlayerEnters() => _isMet = true;

    protected override void Update()
    {
        if (_isHeard || speaker is { IsAlive: true, isStoryEnd: true })
            Listen();
        else if (_isMet && IsFree && IsToCome)
            Begin(then: null);
    }

    private static bool IsFree =>
        Registry.isGuide == Guide.Player
        && !Registry.isGameOver
        && !Registry.isChangeMapIng
        && !Hud.isOpenAnyWindow
        && Util.checkClearMonster(isAlert: false, isClear: false, checkMin: 1);

    private void Begin(Action? then)
    {
        (_isHeard, _then) = (true, then);
        Hero.v_playerInput.stopMove();
        speaker!.startTalk();
    }

    /// <summary>Counted only at the end: whoever quits in the middle hears it all.</summary>
    private void Listen()
    {
        _isHeard = true;
        if (Hud.isPlayingStory)
            return;
        Enabled = false;
        Util.getLifeOnceTip(key, showTipCountMax: 1, isUpdateCountNow: true);
        _then?.Invoke();
    }
}
