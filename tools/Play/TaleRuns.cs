/*
 * Wraps other runs so that each text on the screen is told with its time, its length and its
 * flaws. Hear hangs Listen on the session's frames while a run plays. Listen compares the text
 * with that of the frame before; when it changes, WriteDown tells the old line and the state for
 * the new one is taken. For chapters, Remember first marks what a player would already have heard,
 * so that only what is new there is said.
 */
using System.Numerics;
using EmberWilds;
using EmberWilds.Rehearsal;

namespace Play;

/// <summary>Writes down everything that is said on the way through a chapter.</summary>
internal sealed class Tale
{
    /// <summary>A banner is still visible for this long after it was told to make room for another one.</summary>
    private const int FramesToFade = 30;

    /// <summary>How long after a new line its picture is taken.</summary>
    private const float SecondsToPicture = 0.25f;
    private const float HalfAScreen = 4;
    /// <summary>
    /// Put before the text of a note, and used again in Listen to tell that a line came from a
    /// panel.
    /// </summary>
    private const string Written = "（字条）";
    private const int WhereMemoriesBegin = MapId.MillTown;

    /// <summary>Keys of scenes that are heard elsewhere: at home, or in the farewell.</summary>
    private static readonly string[] HeardElsewhere =
    [
        "heard_forty",
        "heard_white_tower",
        "heard_address",
        "heard_rocket",
        "heard_back",
        "m21_farewell",
    ];

    private readonly Trial _trial;
    /// <summary>
    /// Empty while nothing is said.
    /// </summary>
    private string _line = "";
    /// <summary>
    /// In seconds of the trial, like the times of the pictures.
    /// </summary>
    private float _since;
    private bool _isInPanel;
    private float _unitsAway;
    /// <summary>
    /// The frames are counted over the whole line; the enemies are counted once, when it begins.
    /// </summary>
    private int _coveredFrames,
        _enemies;
    private bool _isMeantForFight;
    /// <summary>
    /// True also when no picture is due, as before the first line.
    /// </summary>
    private bool _hasPicture = true;

    private Tale(Trial trial) => _trial = trial;

    /// <summary>
    /// The first case that fits wins: a story panel hides a note, a note hides film text, and
    /// speech comes last.
    /// </summary>
    private static string Said =>
        Registry.Hud switch
        {
            null => "",
            { isPlayingStory: true } hud => hud.storyUiTxt.Text,
            { NoteWindow.Active: true } hud => Written + hud.paperMsgTxt.Text,
            { FilmText.Text.Length: > 0 } hud => hud.FilmText.Text,
            { IsAsideForWindow: true } => "", // a window covers the words that a character says in passing
            { SpeechText.Object.Parent.Active: true } hud => hud.SpeechText.Text,
            _ => "",
        };

    /// <summary>
    /// Any name but a lone "start" must be the number of a chapter, or int.Parse throws.
    /// </summary>
    public static IEnumerable<Run> Of(string[] names, PlayOptions options) =>
        names is ["start"]
            ?
            [
                new Run(
                    "tale_start",
                    new SessionSetup { Account = Account.First },
                    trial => Hear(trial, Arrive)
                ),
            ]
            : ChapterRuns
                .Of(names.Select(int.Parse), options.Difficulty)
                .Select(run =>
                    run with
                    {
                        Name = "tale_" + run.Name,
                        Play = trial =>
                        {
                            // Comes before Hear, because it restarts the game and nothing said
                            // until then belongs to the tale.
                            Remember(trial.Session);
                            trial.Player.TalksToAll = options.TalksToAll;
                            Hear(trial, run.Play);
                        },
                    }
                );

    /// <summary>The account gets marks for what the player has heard before this chapter.</summary>
    private static void Remember(Session session)
    {
        var player = session.Player;
        int chapter = player.getCurMapId();
        // In the first chapter at normal difficulty nothing has been heard before, so no marks and
        // no restart are needed.
        if (chapter == MapId.FirstChapter && player.curDifficult == Difficulty.Normal)
            return;
        foreach (string key in TextTable.Of("barks").Keys.Where(key => key.StartsWith("player_say_")))
            Util.MarkAsHappened(key);
        Util.MarkAsHappened("first_mutter");
        // At normal difficulty the memory stays unheard up to and including the chapter where
        // memories begin.
        if (player.curDifficult != Difficulty.Normal || chapter > WhereMemoriesBegin)
            Util.MarkAsHappened("first_memory");
        Util.MarkAsHappened("m999_arrived");
        // At the first difficulty that has this chapter, its people are still strangers.
        if (player.curDifficult != Util.FirstDifficultyWith(chapter))
            MeetItsPeople();
        // The restart replaces the running world, so it must follow all the marks.
        session.Restart();
    }

    /// <summary>Marks all people of the map as known, as they are for a player who comes back.</summary>
    private static void MeetItsPeople()
    {
        var map = Registry.CurrentMap.Object;
        foreach (var point in map.AllBelow<M_Can_Talk>())
            point.UseUp();
        foreach (var friend in map.AllBelow<LaterWords>())
            friend.Remember();
        // The scenes heard elsewhere are marked along with the talks that this map would start.
        foreach (string key in map.AllBelow<UnmissableTalk>().Select(hail => hail.key).Concat(HeardElsewhere))
            Util.MarkAsHappened(key);
    }

    private static void Arrive(Trial trial)
    {
        StartRun.ReachShelter(trial);
        // Plays on in the shelter until a window pushes the display aside, so that what is said on
        // arrival is heard too.
        trial.Player.PlayUntil(() => Registry.Hud.IsAsideForWindow);
    }

    private static void Hear(Trial trial, Action<Trial> play)
    {
        var tale = new Tale(trial);
        trial.Session.BeforeFrame += tale.Listen;
        try
        {
            play(trial);
        }
        finally
        {
            // Also runs when the play fails; otherwise the session, which may be used again, would
            // keep calling this tale.
            trial.Session.BeforeFrame -= tale.Listen;
        }
    }

    private void Listen()
    {
        // Markup and line breaks are dropped, so a change in them alone doesn't count as a new
        // line.
        string said = Engine.Markup.Plain(Said).Replace("\n", "");
        if (said.Length > 0 && Registry.Hud is { IsSceneOn: true } hud && IsSeen(hud.largeBanners))
            _coveredFrames++;
        // A line that is gone within a quarter of a second gets no picture, as the next line
        // starts the wait again.
        if (!_hasPicture && _trial.Seconds >= _since + SecondsToPicture)
        {
            _hasPicture = true;
            _trial.TakePicture($"map{Registry.Player?.getCurMapId()}");
        }
        if (said == _line)
            return;
        // Must come before the fields below are overwritten, since it tells the old line with the
        // old state.
        if (_line.Length > 0)
            WriteDown();
        (_line, _since, _coveredFrames) = (said, _trial.Seconds, 0);
        (_enemies, _unitsAway) = (EnemiesNear(), UnitsFromPlaceOf(said));
        // True unless the map's passing words are being heard, and so also without a map.
        _isMeantForFight = Registry.CurrentMap is not { PassingWords.AreBeingHeard: true };
        _isInPanel = Registry.Hud is { isPlayingStory: true } || said.StartsWith(Written);
        _hasPicture = said.Length == 0;
    }

    private void WriteDown()
    {
        float seconds = _trial.Seconds - _since;
        bool isHasty = !_isInPanel && seconds < ReadingTime.AtLeast(_line); // a text in a panel stays until the player goes on
        // Up to 30 covered frames are allowed, as a banner needs them to fade; the 31st makes it a
        // flaw.
        string flaw = (_coveredFrames > FramesToFade ? "  UNDER A BANNER" : "") + (isHasty ? "  CUT OFF" : "");
        // Enemies near are a flaw only for passing words; for other lines they are just mentioned.
        if (_enemies > 0)
            flaw += _isMeantForFight ? "  (a word of the fight)" : $"  IN A FIGHT WITH {_enemies}";
        if (_unitsAway > HalfAScreen)
            flaw += $"  {_unitsAway:0} UNITS FROM ITS PLACE";
        _trial.Tell($"{_since, 6:0.0} {seconds, 5:0.0} s  {_line}{flaw}");
    }

    /// <summary>
    /// Counts only enemies that are switched on, alive, acting by themselves and less than 4 units
    /// away. During a scene or without a hero there are none.
    /// </summary>
    private static int EnemiesNear() =>
        Registry.Hero is { } hero && Registry.Hud is { IsSceneOn: false }
            ? Registry.Monsters.Count(enemy =>
                enemy is { IsSwitchedOn: true, isDead: false, ActsByItself: true, IsHeldOutsideRoom: false }
                && Vector2.Distance(enemy.getFootPos(), hero.getFootPos()) < HalfAScreen
            )
            : 0;

    /// <summary>
    /// Looks for the place on the map that has this text in any of its versions. A text without
    /// such a place gives 0, which WriteDown doesn't report.
    /// </summary>
    private static float UnitsFromPlaceOf(string said)
    {
        var place = Registry
            .CurrentMap?.Object.AllBelow<ShowAlertMsg>()
            .FirstOrDefault(place =>
                TextVersions.Of(table: "map_events", place.eventKey).Any(row => row["text"] == said)
            );
        return place == null ? 0 : Vector2.Distance(place.Position, Registry.Hero.getFootPos());
    }

    /// <summary>
    /// A banner counts only if its slot is active and it can be seen itself.
    /// </summary>
    private static bool IsSeen(BannerTurns banners) =>
        banners.Object.Children.Any(child =>
            child is { Active: true } && child.Find<Banner>() is { IsSeen: true }
        );
}
