namespace EmberWilds.Rehearsal;

/// <summary>
/// Finds the buttons with which the player pays or gains something, and tries each with a quick double tap, with a slow server, and
/// without money. Also tries Enter in each window that has such a button.
/// </summary>
public sealed class PayingInspection(Way way, SessionSetup setup)
{
    /// <summary>Each button is tapped up to twice, since some work only after another one was tapped.</summary>
    private const int Rounds = 2;
    private const float SettlesSeconds = 3;

    /// <param name="Before">The places that were tapped before; null stands for the back key.</param>
    private sealed record Deal(string Key, Vector2 Pixel, Vector2?[] Before);

    public IEnumerable<string> Faults(HashSet<string> known)
    {
        var deals = FindDeals(known);
        var faults = deals.SelectMany(deal => Try(deal).Select(fault => $"{deal.Key}: {fault}"));
        return deals.Count > 0 && FaultOfEnter() is { } fault ? faults.Append(fault) : faults;
    }

    private string? FaultOfEnter()
    {
        using var session = new Session(setup);
        way.Walk(session);
        return EnterInspection.Fault(session);
    }

    private List<Deal> FindDeals(HashSet<string> known)
    {
        List<Deal> deals = [];
        Dictionary<string, int> tried = [];
        while (Explore(deals, tried, known)) { }
        return deals;
    }

    /// <summary>True if the search should go on in another session.</summary>
    private bool Explore(List<Deal> deals, Dictionary<string, int> tried, HashSet<string> known)
    {
        using var session = new Session(setup);
        var window = way.Walk(session);
        List<Vector2?> taps = [];
        while (
            Front.Keys(window).Where(IsWorthATap).MinBy(key => tried.GetValueOrDefault(Front.NameOf(key)))
                is { } key
        )
        {
            string name = Front.NameOf(key);
            tried[name] = tried.GetValueOrDefault(name) + 1;
            var (pixel, before) = (Front.PixelOf(key), Ledger.Of(session.Player));
            int windows = OpenWindows.curOpenWinList.Count;
            Tap(session, pixel);
            if (Ledger.Of(session.Player).Since(before) is { Paid: > 0 } or { Gained: > 0 } && known.Add(name))
                deals.Add(new(name, pixel, [.. taps]));
            taps.Add(pixel);
            for (int above = OpenWindows.curOpenWinList.Count - windows; above > 0; above--)
            {
                Tap(session, pixel: null);
                taps.Add(null);
            }
            if (!window.ActiveInHierarchy || Front.Keys(window).Count == 0)
                return true;
        }
        return false;

        bool IsWorthATap(SceneObject key) =>
            tried.GetValueOrDefault(Front.NameOf(key)) < Rounds
            && !known.Contains(Front.NameOf(key))
            && !key.Name.Contains("close", StringComparison.OrdinalIgnoreCase)
            && key.Get<Button>().VeilOf == null;
    }

    private IEnumerable<string> Try(Deal deal)
    {
        Ledger once = new(),
            twice = new(),
            lostByRestart = new();
        Replay(
            deal,
            (session, change) =>
            {
                Tap(session, deal.Pixel);
                once = change();
                Tap(session, deal.Pixel);
                twice = change();
                var owned = Ledger.Of(session.Player);
                session.Restart();
                lostByRestart = Ledger.Of(session.Player).Since(owned);
            }
        );
        if (!lostByRestart.IsEmpty)
            yield return $"a restart changes {lostByRestart}";

        foreach (bool isHeldBack in new[] { false, true })
            if (Hasty(deal, isHeldBack) is var hasty && !IsLike(hasty, once) && !IsLike(hasty, twice))
                yield return $"two taps {(isHeldBack ? "before the reply" : "at once")} give {hasty}; one slow tap gives {once}, and two slow taps give {twice}";

        if (once.Paid > 0 && Poor(deal, once) is { IsEmpty: false } gift)
            yield return $"without the means it gives {gift}";
    }

    /// <summary>
    /// Random items may differ, but the price must be the same, and something free must not come more often.
    /// </summary>
    private static bool IsLike(Ledger hasty, Ledger calm) =>
        hasty.Paid == calm.Paid
        && (calm.Paid > 0 || hasty.Gained < 2 * calm.Gained || IsOtherLoot(hasty, calm));

    /// <summary>
    /// Whether chance has given other things, and not many more kinds of them: a pile of bullets is no second gift.
    /// </summary>
    private static bool IsOtherLoot(Ledger hasty, Ledger calm)
    {
        const float muchMore = 1.5f;
        string[] first = [.. calm.Gains.Select(gain => gain.Key)],
            now = [.. hasty.Gains.Select(gain => gain.Key)];
        return first.Except(now).Any() && now.Length < muchMore * first.Length;
    }

    private Ledger Hasty(Deal deal, bool isHeldBack)
    {
        Ledger outcome = new();
        Replay(
            deal,
            (session, change) =>
            {
                if (isHeldBack)
                    session.Server.HoldBack();
                bool wasAsked = false;
                TapTwice(deal.Pixel);
                if (wasAsked && Yes == null)
                {
                    // The second tap has landed beside the question, which counts as a no
                    session.TapAt(deal.Pixel);
                    session.Run(Session.GlanceSeconds);
                }
                if (Yes is { } yes)
                    TapTwice(Front.PixelOf(yes));
                session.Server.Resume();
                session.Run(SettlesSeconds);
                outcome = change();

                void TapTwice(Vector2 pixel)
                {
                    session.TapAt(pixel);
                    session.Run(isHeldBack ? Session.GlanceSeconds : 0);
                    wasAsked = Yes != null;
                    session.TapAt(pixel);
                    session.Run(Session.GlanceSeconds);
                }
            }
        );
        return outcome;
    }

    /// <summary>Tries a purchase without money. The window still shows the old amounts.</summary>
    private Ledger Poor(Deal deal, Ledger price)
    {
        Ledger outcome = new();
        var means = price.Losses.Select(loss => loss.Key).Intersect([ItemKey.Gold, ItemKey.Coins]).ToList();
        if (means.Count == 0)
            return outcome;
        Replay(
            deal,
            (session, _) =>
            {
                foreach (var stack in session.Player.Bag.Items.Where(item => means.Contains(item.Key)))
                    stack.count = 0;
                var bag = session.Player.Bag;
                (bag.goldCount, bag.CoinsHeld) = (bag.getGoldCount(), bag.CountCoins());
                var before = Ledger.Of(session.Player);
                Tap(session, deal.Pixel);
                outcome = Ledger.Of(session.Player).Since(before);
            }
        );
        return outcome;
    }

    private void Replay(Deal deal, Action<Session, Func<Ledger>> trial)
    {
        using var session = new Session(setup);
        way.Walk(session);
        foreach (var tap in deal.Before)
            Tap(session, tap);
        var before = Ledger.Of(session.Player);
        trial(session, () => Ledger.Of(session.Player).Since(before));
    }

    private static SceneObject? Yes =>
        Registry.Hud.ConfirmKey is { IsSwitchedOn: true } yes ? yes.Object : null;

    private static void Tap(Session session, Vector2? pixel)
    {
        if (pixel is not { } place)
            session.Back();
        else
            session.TapAt(place);
        session.Run(Session.GlanceSeconds);
        if (Yes is { } yes)
            session.TapAt(Front.PixelOf(yes));
        session.Run(SettlesSeconds);
    }
}
