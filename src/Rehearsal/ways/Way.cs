namespace EmberWilds.Rehearsal;

/// <summary>How a player comes to a window: who he is, on which day, and what he does from where the session begins.</summary>
/// <param name="Layout">The name of the layout file.</param>
public sealed record Way(string Layout, params Step[] Steps)
{
    /// <summary>A label that tells the ways to one layout apart: for a tab, or a kind of question. It opens nothing by itself.</summary>
    public string Page { get; init; } = "";

    /// <summary>The least account that gets there. The late one is tried as well.</summary>
    public Account Account { get; init; } = Account.New;

    /// <summary>Only <see cref="Account"/> goes this way: the late one has left the window behind, or would see the same in it.</summary>
    public bool OnlyForItsAccount { get; init; }

    /// <summary>Counted from the server's opening: a day on which the event runs, or on which there is something to show.</summary>
    public int Day { get; init; } = 1;

    /// <summary>A build for testers: it has the console, and asks for the account's name.</summary>
    public bool IsQa { get; init; }

    /// <summary>He hasn't entered the game yet.</summary>
    public bool BeginsAtTitle { get; init; }

    /// <summary>What else the account or the server needs.</summary>
    public Func<SessionSetup, SessionSetup>? Needs { get; init; }

    /// <summary>The key that closes the window; null = the one with "close" in its id.</summary>
    public string? CloseKey { get; init; }

    /// <summary>The player can't close it (the head-up display, a wait, a question that wants its answer), or with it he would leave more than the window. The next way begins in another game.</summary>
    public bool ClosingIsntTried { get; init; }

    /// <summary>The next way would still meet what this one has begun: a sale, or a window that can't be closed.</summary>
    public bool LeavesTraces { get; init; }

    /// <summary>The layout and, where there are several ways to it, the page.</summary>
    public string Name => Page.Length == 0 ? Layout : $"{Layout}.{Page}";

    /// <summary>Who is tried on this way.</summary>
    public IEnumerable<Account> Accounts =>
        OnlyForItsAccount || Account == Account.Late ? [Account] : [Account, Account.Late];

    /// <summary>The session in which the way begins.</summary>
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

    /// <summary>It can begin in a game in which another way has ended.</summary>
    public bool SharesItsGame =>
        this
            is {
                Needs: null,
                BeginsAtTitle: false,
                ClosingIsntTried: false,
                IsQa: false,
                LeavesTraces: false
            };

    /// <summary>Leaves whatever is open, and the map that an earlier way may have led to.</summary>
    public void ComeToItsBeginning(Session session)
    {
        if (BeginsAtTitle)
            return;
        session.Server.Resume();
        var back = new WayBack(session);
        back.CloseEverything();
        back.EndVisit();
        if (Needs == null && session.Player.getCurMapId() != session.Setup.Account.Map)
            back.GoTo(session.Setup.Account.Map);
    }

    /// <summary>Takes the steps, and returns the window when it has come to rest.</summary>
    public SceneObject Walk(Session session)
    {
        foreach (var step in Steps)
            step.Take(session);
        session.RunUntil(() => Shown(session.World) != null, mostSeconds: 5, $"the way leads to {Name}");
        session.Run(2 * Session.GlanceSeconds); // rows follow their window
        return Shown(session.World) ?? throw session.Failure($"{Name} has closed by itself");
    }

    /// <summary>The layout's window, or the copy of it that is shown.</summary>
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
