namespace EmberWilds;

/// <summary>
/// Somebody who mustn't be missed. The first time, his talk begins by itself:
/// where the hero steps into the zone and no fight is on, or else where he wants to leave.
/// </summary>
public sealed partial class UnmissableTalk : PlayerZone
{
    /// <summary>Who has something to say.</summary>
    public M_Can_Talk? speaker;

    /// <summary>Under this name the save remembers that he has been heard; empty for who sees to that himself.</summary>
    public string key = "";

    /// <summary>Where the hero listens. Without one he stays where he sees the speaker well.</summary>
    public SceneObject? stand;

    /// <summary>Who are there only for this talk; afterwards they go about their day. Several talks may share them.</summary>
    public SceneObject[] cast = [];

    private const float FadeSeconds = 1,
        Earshot = 1.6f;

    private bool _isMet,
        _hasFought,
        _isHeard,
        _isComing,
        _isAlone;
    private Action? _then;

    private static PassingWords PassingWords => Registry.CurrentMap.PassingWords;

    private bool IsToCome =>
        !_isHeard && speaker is { Exists: true, Object.ActiveInHierarchy: true } && !WasHeard;

    private bool WasHeard => key.Length > 0 && !Util.HasNeverHappened(key);

    /// <summary>He would have spoken first, but enemies are after the hero, or the name of the place is still shown.</summary>
    public static UnmissableTalk Later(M_Can_Talk speaker) =>
        new SceneObject(speaker.World, "hail_later", speaker.Object.Parent).Add(
            new UnmissableTalk { speaker = speaker, _isMet = true }
        );

    /// <summary>Asked by a way out that is open: it waits for whoever is still to be heard.</summary>
    /// <param name="then">Follows when he has been.</param>
    /// <param name="leavesMap">Otherwise only those count whom he has come by.</param>
    public static bool HoldsBack(Action then, bool leavesMap)
    {
        var waiting = Registry
            .CurrentMap?.Object.AllBelow<UnmissableTalk>()
            .FirstOrDefault(hail =>
                hail.Object.ActiveInHierarchy && (leavesMap || hail._isMet) && hail.IsToCome
            );
        // Whoever is fetched from a lift has to step on it again, or it would leave without him
        waiting?.Begin(leavesMap || !waiting.FetchesHim ? then : null);
        return waiting != null;
    }

    /// <summary>He has been heard on an earlier visit, and wouldn't say the same again.</summary>
    protected override void Start()
    {
        if (Registry.Player == null)
            return;
        ShowCast(!WasHeard);
        if (WasHeard)
            speaker?.FallSilent();
    }

    protected override void PlayerEnters() => _isMet = true;

    protected override void Update()
    {
        if (_isHeard || speaker is { Exists: true, isStoryEnd: true })
            Listen();
        else if (_isMet && IsToCome)
        {
            _hasFought |= Registry.CurrentMap is { Fight.IsOn: true };
            if (IsFree && !(_hasFought && WillComeBy))
                Begin(then: null);
        }
    }

    /// <summary>Counted only at the end: whoever quits in the middle hears it all.</summary>
    private void Listen()
    {
        _isHeard = true;
        if (Registry.Hud.isPlayingStory || _isComing)
            return;
        if (speaker is { Exists: true, isStoryEnd: false })
        {
            _isHeard = false; // the hero has died meanwhile, and hears it anew
            return;
        }
        Enabled = false;
        speaker?.FallSilent();
        if (key.Length > 0)
            Util.MarkAsHappened(key);
        if (cast.Length > 0)
            SendAboutTheirDay();
        else if (_isAlone)
            ShowCompany(true);
        _then?.Invoke();
    }
}
