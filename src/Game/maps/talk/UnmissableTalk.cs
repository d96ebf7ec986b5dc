namespace EmberWilds;

/// <summary>A person whom the player mustn't miss. The first time, the talk begins without the use button.</summary>
public sealed partial class UnmissableTalk : PlayerZone
{
    public M_Can_Talk? speaker;

    /// <summary>The key under which the save notes that the talk was heard; empty if <see cref="speaker"/> notes it.</summary>
    public string key = "";

    /// <summary>Where the player stands during the talk; null = where he sees the speaker well.</summary>
    public SceneObject? stand;

    /// <summary>The people who are there only for this talk.</summary>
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

    /// <summary>Makes the talk of a person who couldn't speak to the player earlier.</summary>
    public static UnmissableTalk Later(M_Can_Talk speaker) =>
        new SceneObject(speaker.World, "hail_later", speaker.Object.Parent).Add(
            new UnmissableTalk { speaker = speaker, _isMet = true }
        );

    /// <summary>Makes an open exit wait while there are people whom the player still has to hear.</summary>
    /// <param name="leavesMap">If this is false, people whom the player hasn't met yet don't count.</param>
    public static bool HoldBack(Action then, bool leavesMap)
    {
        var waiting = Registry
            .CurrentMap?.Object.AllBelow<UnmissableTalk>()
            .FirstOrDefault(hail =>
                hail.Object.ActiveInHierarchy && (leavesMap || hail._isMet) && hail.IsToCome
            );
        waiting?.Begin(leavesMap || !waiting.FetchesHim ? then : null);
        return waiting != null;
    }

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

    /// <summary>Notes the talk as heard only at its end.</summary>
    private void Listen()
    {
        _isHeard = true;
        if (Registry.Hud.isPlayingStory || _isComing)
            return;
        if (speaker is { Exists: true, isStoryEnd: false })
        {
            _isHeard = false; // the player has died meanwhile, and hears the talk again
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
