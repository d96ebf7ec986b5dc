namespace EmberWilds;

/// <summary>
/// Somebody who mustn't be missed. The first time, his talk begins by itself:
/// where the hero steps into the zone and no fight is on, or else where he wants to leave.
/// </summary>
public sealed class UnmissableTalk : PlayerZone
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

    /// <summary>So far from the hero somebody is well on the screen.</summary>
    private static readonly Vector2 Sight = new(3, 1.8f);
    private static readonly Vector2 Beside = new(0.6f, -0.1f);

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

    /// <summary>A fight has led him back, and the arrow leads him to the speaker again: nobody has to bring him there.</summary>
    private bool WillComeBy =>
        Vector2.Distance(speaker!.Position, Registry.Hero.Position) > Earshot
        && WayAhead.LeadsTo is { } goal
        && Vector2.Distance(speaker.Position, goal.Position)
            < Vector2.Distance(Registry.Hero.Position, goal.Position);

    private static bool IsFree =>
        Registry.InControl == Guide.Player
        && !Registry.IsPlayerDead
        && !Registry.IsMapChanging
        && Registry.Hero.SecondsLeftInDark == 0
        && !Registry.IsDriving
        && !Registry.Hud.IsAsideForWindow
        && Registry.CurrentMap is { Fight.IsOn: false };

    private bool FetchesHim => stand != null || !IsInSight;

    private bool IsInSight
    {
        get
        {
            var way = Vector2.Abs(speaker!.Position - Registry.Hero.Position);
            return way.X < Sight.X && way.Y < Sight.Y;
        }
    }

    private void Begin(Action? then)
    {
        (_isHeard, _isComing, _then) = (true, true, then);
        Registry.Hero.Movement.stopMove();
        World.Routines.Run(this, ComeUp());
    }

    /// <summary>
    /// Whoever has something to tell has his say first: it is about what was before.
    /// A fight or his haste may have led the hero on, and so he is brought before the speaker.
    /// </summary>
    private IEnumerator<float> ComeUp()
    {
        Cutscene.Begin();
        if (cast.Length > 0)
            ShowCompany(false);
        // Asked each frame, it also holds back new words and forgets what was only to be muttered
        while (Registry.IsPlayerDead || PassingWords.MustFinishFirst() || V_Gameing_UI_Root.IsPlaceBeingNamed)
            yield return Routines.NextFrame;
        Registry.Hero.BecomeHimself();
        if (FetchesHim)
        {
            speaker!.FallSilent(); // or he would be offered the key there
            Registry.Hero.TravelCover.Darken();
            yield return FadeSeconds;
            var side = Registry.Hero.Position.X < speaker.Position.X ? -Beside : Beside;
            Registry.Hero.setPlayerPos(
                stand?.Position ?? World.Paths.Nearest(speaker.Position + side),
                WhoComesAlong.All
            );
            ShowCompany(false);
            Registry.Hero.TravelCover.Lighten();
            yield return FadeSeconds;
        }
        Cutscene.End();
        speaker!.startTalk();
        _isComing = false;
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

    /// <summary>Pets and followers would stand between the two.</summary>
    private void ShowCompany(bool isShown)
    {
        _isAlone = !isShown;
        if (isShown)
        {
            Registry.Hero.showPet();
            Registry.Hero.ShowFollowers();
        }
        else
        {
            Registry.Hero.hidePet();
            Registry.Hero.HideFollowers();
        }
    }

    private void ShowCast(bool isShown)
    {
        foreach (var group in cast)
            group.Active = isShown;
    }

    private void SendAboutTheirDay()
    {
        Cutscene.Begin();
        Registry.Hero.TravelCover.Darken();
        Timeline.Plan(
            FadeSeconds,
            () =>
            {
                if (!Exists)
                    return;
                ShowCast(false);
                ShowCompany(true);
                Registry.Hero.TravelCover.Lighten();
                Cutscene.End();
            }
        );
    }
}
