namespace EmberWilds.Rehearsal;

/// <summary>How a player gets to a window: with which account, on which day, and by which steps.</summary>
/// <param name="Layout">The name of the layout file.</param>
public sealed record Way(string Layout, params Step[] Steps)
{
    /// <summary>A name that distinguishes several ways to one layout, for example for a tab or a kind of question. It opens nothing by itself.</summary>
    public string Page { get; init; } = "";

    /// <summary>The least advanced account that can go this way. <see cref="Account.Late"/> is tried as well.</summary>
    public Account Account { get; init; } = Account.New;

    /// <summary>
    /// Whether only <see cref="Account"/> goes this way. This is so when <see cref="Account.Late"/> can't get to the window any more, or
    /// would see the same in it.
    /// </summary>
    public bool OnlyForItsAccount { get; init; }

    /// <summary>
    /// The server's day on which the way is taken. On this day the window's event runs, or the window has something to show.
    /// </summary>
    public int Day { get; init; } = 1;

    /// <summary>Whether this is a build for testers, which has the console and asks for the account's name.</summary>
    public bool IsQa { get; init; }

    /// <summary>Whether the way begins at the title.</summary>
    public bool BeginsAtTitle { get; init; }

    /// <summary>Changes the setup if the account or the server needs more.</summary>
    public Func<SessionSetup, SessionSetup>? Needs { get; init; }

    /// <summary>The button that closes the window; null = the one with "close" in its id.</summary>
    public string? CloseKey { get; init; }

    /// <summary>
    /// Whether the closing isn't checked: the player can't close the window, or he would leave more than the window with it. The next way
    /// begins in another game.
    /// </summary>
    public bool ClosingIsntTried { get; init; }

    /// <summary>
    /// Whether the next way needs another game, since it would still meet what this one has begun: a sale, or a window that can't be
    /// closed.
    /// </summary>
    public bool LeavesTraces { get; init; }

    /// <summary>The name of the layout and, if there are several ways to it, the page.</summary>
    public string Name => Page.Length == 0 ? Layout : $"{Layout}.{Page}";

    /// <summary>The accounts that are tried on this way.</summary>
    public IEnumerable<Account> Accounts =>
        OnlyForItsAccount || Account == Account.Late ? [Account] : [Account, Account.Late];

    /// <summary>The setup of the session in which the way begins.</summary>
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

    /// <summary>Whether the way can begin in a game in which another way has ended.</summary>
    public bool SharesItsGame =>
        this
            is {
                Needs: null,
                BeginsAtTitle: false,
                ClosingIsntTried: false,
                IsQa: false,
                LeavesTraces: false
            };

    /// <summary>Closes everything that is open, and leaves the map to which an earlier way may have led.</summary>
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

    /// <summary>Takes the steps, and returns the window once it stands still.</summary>
    public SceneObject Walk(Session session)
    {
        foreach (var step in Steps)
            step.Take(session);
        session.RunUntil(() => Shown(session.World) != null, mostSeconds: 5, $"the way leads to {Name}");
        session.Run(2 * Session.GlanceSeconds); // a window's rows appear a moment after the window
        return Shown(session.World) ?? throw session.Failure($"{Name} has closed by itself");
    }

    /// <summary>Returns the layout's window, or a copy of it if that is shown; null if neither is shown.</summary>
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
