namespace EmberWilds.Rehearsal;

/// <summary>How a player gets to a window: with which account, on which day, and by which steps.</summary>
public sealed record Way(string Layout, params Step[] Steps)
{
    /// <summary>Distinguishes several ways to one layout.</summary>
    public string Page { get; init; } = "";

    /// <summary>The least advanced account that can go this way.</summary>
    public Account Account { get; init; } = Account.New;

    /// <summary>True if <see cref="Account.Late"/> can't go this way any more.</summary>
    public bool OnlyForItsAccount { get; init; }

    public int Day { get; init; } = 1;

    public bool IsQa { get; init; }

    public bool BeginsAtTitle { get; init; }

    public Func<SessionSetup, SessionSetup>? Needs { get; init; }

    /// <summary>Null = the button with "close" in its id.</summary>
    public string? CloseKey { get; init; }

    /// <summary>True if the window isn't closed at the end of the way.</summary>
    public bool ClosingIsntTried { get; init; }

    /// <summary>True if the next way has to begin in a new game.</summary>
    public bool LeavesTraces { get; init; }

    public string Name => Page.Length == 0 ? Layout : $"{Layout}.{Page}";

    public IEnumerable<Account> Accounts =>
        OnlyForItsAccount || Account == Account.Late ? [Account] : [Account, Account.Late];

    public SessionSetup Setup
    {
        get
        {
            var setup = new SessionSetup
            {
                Account = Account,
                Day = Day,
                IsQa = IsQa,
                StaysAtTitle = BeginsAtTitle,
            };
            return Needs?.Invoke(setup) ?? setup;
        }
    }

    public bool SharesItsGame =>
        this
            is {
                Needs: null,
                BeginsAtTitle: false,
                ClosingIsntTried: false,
                IsQa: false,
                LeavesTraces: false
            };

    public void ComeToItsBeginning(Session session)
    {
        if (BeginsAtTitle)
            return;
        session.Server.Resume();
        var back = new WayBack(session);
        back.CloseEverything();
        back.EndVisit();
        if (session.Player.getCurMapId() != session.Setup.Account.Map)
            back.GoTo(session.Setup.Account.Map);
    }

    public SceneObject Walk(Session session)
    {
        foreach (var step in Steps)
            step.Take(session);
        session.RunUntil(() => Shown(session.World) != null, mostSeconds: 5, $"the way leads to {Name}");
        session.Run(2 * Session.GlanceSeconds);
        return Shown(session.World) ?? throw session.Failure($"{Name} has closed by itself");
    }

    public SceneObject? Shown(World world)
    {
        var window =
            world.Interface.Layouts.Find(Layout)
            ?? throw new RehearsalException($"there is no layout \"{Layout}\"");
        return window.ActiveInHierarchy
            ? window
            : world
                .Interface.Root.Subtree()
                .LastOrDefault(o => o.Name == window.Name && o.ActiveInHierarchy && o.Find<Panel>() != null);
    }

    public override string ToString() => Name;
}
