namespace EmberWilds.Rehearsal;

/// <summary>How the test player behaves towards monsters.</summary>
public enum Temper
{
    Fights,

    /// <summary>Stays in reach of monsters and never attacks, so that they and his allies can show what they do.</summary>
    Watches,

    /// <summary>Keeps the fire key down, never heals himself, and stands still as long as the fight makes progress.</summary>
    KeepsFiring,

    /// <summary>Runs round a small square with the fire key down.</summary>
    RunsBlindly,
}

/// <summary>Plays the game as an ordinary player would.</summary>
public sealed partial class TestPlayer
{
    /// <summary>Without progress for this long, the test player has failed.</summary>
    private const float PatienceSeconds = 60;

    /// <summary>After an attack of this length a monster counts as stuck.</summary>
    private const float LongestAttackSeconds = 12;
    private const int Hungry = 20;

    private readonly Session _session;
    private readonly Thumbs _thumbs;
    private readonly Pathfinder _pathfinder;
    private readonly Waypoints _waypoints;
    private readonly Dangers _dangers;
    private readonly Dictionary<V_Monster, float> _attackingSince = [];
    private object? _progress;

    private float _progressAt;
    private bool _wasDead;

    public TestPlayer(Session session)
    {
        _session = session;
        _thumbs = new(session);
        _pathfinder = new(session);
        _dangers = new(session);
        _waypoints = new(session, _pathfinder);
    }

    public Temper Temper { get; set; }

    /// <summary>Null = the most useful weapon.</summary>
    public int? OnlySlot { get; set; }

    public bool WalksOn { get; set; } = true;

    public bool TalksToAll
    {
        get => _waypoints.WantsTalks;
        set => _waypoints.WantsTalks = value;
    }

    /// <summary>After this many deaths, the player is revived on the spot whenever that is offered.</summary>
    public int DeathsBeforeRevival { get; set; } = int.MaxValue;

    public int Deaths { get; private set; }

    /// <summary>Where the player has died, and which items he couldn't reach.</summary>
    public List<string> Mishaps { get; } = [];

    /// <summary>Also counts lost shield.</summary>
    public int FramesHurt { get; private set; }

    /// <summary>1 is the player's full health.</summary>
    public double FullHealthsLost { get; private set; }

    public string Goal { get; private set; } = "nothing";

    private static Vector2 Feet => Registry.Hero.getFootPos();

    /// <summary>A story or a lift can hold the player.</summary>
    private static bool IsHeld => Registry.InControl == Guide.Scene || Registry.IsOnLift;
    private PlayerObj Player => _session.Player;
    private long HealthAndShield => Player.Health + Registry.Hero.SkillShieldLeft;

    /// <summary>This clock runs on while the game is paused.</summary>
    private float Now => _session.World.Clock.RealNow;

    public static IEnumerable<V_Monster> Living =>
        Registry.Monsters.Where(monster =>
            monster is { IsSwitchedOn: true, isDead: false, Stats: not null, IsHeldOutsideRoom: false }
        );

    /// <summary>Fails on a logged error, after a minute without progress, and if a monster is stuck in an attack.</summary>
    public void PlayUntil(Func<bool> isSo)
    {
        _progressAt = Now;
        _attackingSince.Clear(); // since the last call, monsters may have ended their attacks and begun others
        try
        {
            while (!isSo())
                PlayFrame();
        }
        finally
        {
            _thumbs.LiftKeys();
            _thumbs.Rest();
        }
    }

    private void PlayFrame()
    {
        _thumbs.LiftKeys();
        Act();
        long health = HealthAndShield;
        _session.Frame();
        if (HealthAndShield < health)
        {
            FramesHurt++;
            FullHealthsLost += (health - HealthAndShield) / (double)Player.maxHp;
        }
        Watch();
    }

    public void PlayFor(float seconds)
    {
        float end = Now + seconds;
        PlayUntil(() => Now >= end);
    }

    public RehearsalException Failure(string what) =>
        _session.Failure(
            $"{what} (map {Player.getCurMapId()}, at {Feet.X:0.0} {Feet.Y:0.0}, goal: {Goal}, seed {_session.Setup.Seed})"
        );

    private static string Hindrance
    {
        get
        {
            var hero = Registry.Hero;
            (bool Is, string Word)[] all =
            [
                (Registry.IsFrozen, "frozen"),
                (Registry.IsStunned, "dizzy"),
                (Registry.IsInWeb, "in a web"),
                (hero.HitBody.IsCursed, "cursed"),
                (hero.IsSwinging, "in the middle of a blow"),
                (Registry.Hud.IsAsideForWindow, "under a window"),
                (Registry.OpenConfirmation != ConfirmKind.None, $"asked question {Registry.OpenConfirmation}"),
            ];
            return string.Concat(all.Where(one => one.Is).Select(one => $", {one.Word}"));
        }
    }

    private void Act()
    {
        if (Answer())
            return;
        if (IsHeld || Registry.IsMapChanging || Registry.IsPlayerDead)
        {
            Goal = "waiting for the game";
            _thumbs.Rest();
            return;
        }
        if (Drive() || FollowTutorialHands() || WearFinds())
            return;
        LookAfterHimself();
        BlastRoadBlock();
        if (!Fight())
            Roam();
    }

    private bool Answer()
    {
        var key = ShownAnswer();
        bool isAsked = key != null || OpenWindows.curOpenWinList.Count > 0;
        if (!isAsked)
            return false;
        Goal = $"answering {key?.Name ?? "a window"}";
        _thumbs.Rest();
        _session.Run(Session.GlanceSeconds);
        if (Registry.Hud.Spinner.Active)
            return true;
        if (key == null)
            _thumbs.Hit(Key.Escape);
        else if (key.ActiveInHierarchy)
            _session.TapAt(_session.World.Interface.ToPixel(key.Position));
        return true;
    }

    /// <summary>Returns the button that answers what is shown now: yes to a question, and no to most offers.</summary>
    private SceneObject? ShownAnswer()
    {
        if (Registry.Hud.AdvertScreen is { ad_main_tmp.Active: true } advert)
            return advert.close_btn.Object;
        var toChoice = Registry.OpenChoice switch
        {
            // for a ticket or an advert the player is revived on the spot
            ChooseKind.Revive when Deaths > DeathsBeforeRevival && Registry.Hud.chooseBtn4.IsSwitchedOn =>
                Registry.Hud.chooseBtn4,
            ChooseKind.Revive or ChooseKind.MineExit => Registry.Hud.FirstChoiceKey,
            ChooseKind.GoOnAfterDeath or ChooseKind.GoToThirdChapter => Registry.Hud.SecondChoiceKey,
            ChooseKind.AbyssLimit => Registry.Hud.ThirdChoiceKey,
            _ => null,
        };
        var helper = Registry.Hud.WorldMap.uiOtherPlayerItemJsList.FirstOrDefault()?.chooseBtn;
        Button?[] answers =
        [
            Registry.Hud.ConfirmKey,
            BuffAnswer,
            toChoice,
            Registry.Hud.storyUiGoOnBtn,
            Registry.Hud.storyUiOkBtn,
            helper,
            .. WayBack.KeysOfArrival,
        ];
        return answers.FirstOrDefault(answer => answer is { IsSwitchedOn: true })?.Object;
    }

    private bool IsHurt => Player.Health < Player.maxHp / 2;

    /// <summary>The healing buff if the player is hurt, and otherwise the rarest.</summary>
    private Button? BuffAnswer =>
        Registry.Hud.buff_choose_close_btn.Usable
            ? Registry.Hud.buff_choose_close_btn
            : Registry
                .Hud.buff_choose_btn_arr.Zip(Registry.Hud.curBuffChooseRootList)
                .MaxBy(offer => (IsHurt && offer.Second.type == RunBuffKind.Healing, offer.Second.rarity))
                .First;

    private void LookAfterHimself()
    {
        if (IsHurt && Temper is not (Temper.KeepsFiring or Temper.RunsBlindly))
            _thumbs.Hit(Key.Q);
        if (Player.curFood < Hungry)
            _thumbs.Hit(Key.Z);
        if (Player.curWater < Hungry)
            _thumbs.Hit(Key.X);
    }

    private void Watch()
    {
        if (_session.Errors.Count > 0)
            throw Failure("the game has logged an error");
        if (Registry.IsPlayerDead && !_wasDead)
        {
            Deaths++;
            Mishaps.Add($"died on map {Player.getCurMapId()} at {Feet.X:0.0} {Feet.Y:0.0}, {Goal}");
        }
        _wasDead = Registry.IsPlayerDead;
        if (_wasDead || Registry.IsMapChanging)
            _waypoints.Forget();
        WatchAttacks();
        WatchProgress();
    }

    private void WatchAttacks()
    {
        foreach (var monster in Registry.Monsters)
        {
            // A monster that is frozen again and again stays in the middle of its blow
            if (!monster.isAttacking || monster.isDead || monster.IsFrozenOrDizzy || Registry.IsPlayerDead)
                _attackingSince.Remove(monster);
            else if (
                !_attackingSince.TryAdd(monster, Now)
                && Now > _attackingSince[monster] + LongestAttackSeconds
            )
                throw Failure(
                    $"{monster.Object.Name} is stuck in its attack, in the state \"{monster.Figure.State}\""
                );
        }
    }

    private void WatchProgress()
    {
        long health = Living.Sum(monster => monster.Stats.curHp + monster.Stats.ShieldLeft);
        object progress = (
            health,
            Registry.Account.WorldBossDamageInTenThousands, // hits on the world boss are progress, too, although its health doesn't fall
            Player.TotalExperience,
            Player.getCurMapId(),
            Registry.ItemsToFetch!.Count,
            _errandsEnded,
            Registry.Hud?.FilmText.Text,
            IsHeld ? Registry.Hud?.SpeechText.Text : null
        );
        if (!progress.Equals(_progress))
            (_progress, _progressAt) = (progress, Now);
        else if (Now > _progressAt + PatienceSeconds)
            throw Failure($"a minute without progress{Hindrance}");
    }
}
