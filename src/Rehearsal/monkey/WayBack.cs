namespace EmberWilds.Rehearsal;

/// <summary>Leads out of any window or conversation.</summary>
public sealed class WayBack
{
    private const int PatientSteps = 15,
        MostSteps = 60; // a talk in the camp can take more than thirty
    private const int MostJourneys = 3;
    private const float SecondsToBeTold = 4;

    private readonly Session _session;

    public WayBack(Session session)
    {
        _session = session;
        GoBack = session.Back;
        Failure = session.Failure;
    }

    public Action? Watch { private get; init; }

    /// <summary>The back key, unless a test sets another way.</summary>
    public Action GoBack { private get; init; }

    /// <summary>For a question, and for a window that closes neither by the back key nor by a button of its own.</summary>
    public Action? TapAnything { private get; init; }

    public Func<string, Exception> Failure { private get; init; }
    private static bool IsBusy =>
        Registry.InControl == Guide.Scene
        || Registry.IsMapChanging
        || Registry.IsPlayerDead
        || Registry.Hud.uiTouZi.Active // the die is still rolling; its prizes then appear in a window
        || IsWatchingAdvert;
    private static bool IsWatchingAdvert => Registry.Hud.AdvertScreen is { ad_main_tmp.Active: true };

    public bool IsAtRest =>
        !IsBusy
        && !Registry.Hud.IsAsideForWindow
        && IdleState.Of(_session.World) is { Veils: [], BackList: [], TimeScale: 1 };

    private static bool LacksControls =>
        !Registry.IsDriving
        && Registry.SpaceGameWindow == null
        && Registry.AdventureGameWindow == null
        && Registry.Hud is not { StickHolder.Active: true, FireKey.Active: true, PauseKey.Active: true };

    /// <summary>Until these gifts are taken, their window can't be closed.</summary>
    internal static IEnumerable<Button> KeysOfArrival
    {
        get
        {
            if (ArrivalGift.Camp.State == ClaimState.Ready)
                yield return Registry.Hud.NewcomerGifts.camp_reward_get_btn;
            if (ArrivalGift.Shelter.State == ClaimState.Ready)
                yield return Registry.Hud.NewcomerGifts.baseCity_reward_get_btn;
        }
    }

    public void CloseEverything()
    {
        _session.Run(Session.GlanceSeconds);
        for (int steps = 0; !IsAtRest; steps++)
        {
            if (steps == MostSteps)
                throw Failure($"back doesn't lead to rest: {Unrest()}");
            bool isPatient = steps <= PatientSteps;
            Button[] answers =
            [
                Registry.Hud.storyUiCancelBtn,
                Registry.Hud.storyUiGoOnBtn,
                Registry.Hud.storyUiOkBtn,
                Registry.Hud.AdvertScreen.close_btn,
                Registry.Hud.buff_choose_btn_arr[0], // the mode goes on only after the player has chosen a buff
                .. KeysOfArrival,
                .. Registry.OpenChoice is ChooseKind.GoOnAfterDeath or ChooseKind.Revive
                    ? [Registry.Hud.FirstChoiceKey] // a player who has died in a chapter or a mode goes home
                    : Array.Empty<Button>(),
                .. Registry.SpaceGameWindow is { } shooter
                    ? [shooter.pause_go_home_btn, shooter.game_pause_btn]
                    : Array.Empty<Button>(),
                .. Registry.AdventureGameWindow is { } adventure
                    ? [adventure.pause_go_home_btn, adventure.go_home_btn]
                    : Array.Empty<Button>(),
                .. _session.World.Interface.Root.AllBelow<AdventureHud>().Select(level => level.pause_btn),
            ];
            if (Array.Find(answers, key => key.Usable && Reach.Obstacle(key.Object) == null) is { } answer)
                _session.TapAtOnce(answer.Object);
            else if (OpenWindows.curOpenWinList.Count > 0)
                GoBack();
            else if (!isPatient && ClosingInspection.FrontCloseKey(_session) is { } close)
                _session.TapAtOnce(close);
            else if (Registry.OpenChoice != ChooseKind.None || !isPatient)
                TapAnything?.Invoke();
            _session.Run(IsBusy ? 1 : Session.GlanceSeconds);
            Watch?.Invoke();
        }
        if (LacksControls)
            throw Failure("nothing is open, and stick, fire key or pause key stay away");
    }

    public void LeaveMap()
    {
        if (!TryToLeaveMap())
            throw Failure("the pause menu doesn't open");
    }

    /// <returns>False in the player's own shelter, or if something has come between, such as a death in a fight.</returns>
    public bool TryToLeaveMap()
    {
        CloseEverything();
        _session.RunUntil(() => _session.World.Clock.Now >= Registry.NoPauseUntil);
        CloseEverything();
        if (_session.Player.getCurMapId() == MapId.Shelter && !Registry.IsVisiting)
            return false;
        _session.Tap("btnPause");
        _session.Run(Session.GlanceSeconds);
        if (!Registry.Hud.PauseWindow.Active)
            return false;
        _session.Tap("uiPauseGoToBaseCityBtn");
        _session.Tap("twiceOkBtn");
        return true;
    }

    /// <summary>Leaves another player's shelter, which has the same map number as the player's own.</summary>
    public void EndVisit()
    {
        if (!Registry.IsVisiting)
            return;
        LeaveMap();
        _session.RunUntil(() => !Registry.IsVisiting && !Registry.IsMapChanging && Entrance.HasArrived);
        _session.Run(SecondsToBeTold);
        CloseEverything();
    }

    public void GoTo(int map)
    {
        for (int tries = 0; tries == 0 || _session.Player.getCurMapId() != map; tries++)
        {
            if (tries == MostJourneys)
                throw Failure($"the way to map {map} leads elsewhere");
            Registry.Hud.goToMap(map, Player_in_area_id.area0);
            _session.RunUntil(() => !Entrance.HasArrived);
            _session.RunUntil(() => Entrance.HasArrived);
            _session.Run(SecondsToBeTold);
            CloseEverything();
        }
    }

    private string Unrest()
    {
        var rest = IdleState.Of(_session.World);
        return $"veils [{string.Join(' ', rest.Veils)}], back key [{string.Join(' ', rest.BackList)}], time scale {rest.TimeScale}"
            + $", a window open: {Registry.Hud.IsAsideForWindow}, held: {IsBusy}, question: {Registry.OpenChoice}";
    }
}
