/*
 * Taps through a window until nothing useful is left, and measures by ledgers what the player
 * gains. Visit enters by a Way and then repeats Next, which chooses a button, and Use, which taps
 * it and clears up what follows: questions, payments, journeys and further windows. Use and
 * UseFront call each other, and _isAbove keeps that to one level. The tap counts belong to one
 * visit, but Bought grows as long as the visitor lives.
 */
using EmberWilds;
using EmberWilds.Rehearsal;
using Engine;

namespace Play;

/// <summary>Uses windows like a player who wants everything that they give.</summary>
internal sealed class Visitor
{
    private const int MostTaps = 40,
        MostOfAKind = 3,
        MostWithDot = 6,
        MostReturns = 4,
        MostTapsAbove = 8;

    /// <summary>The field of a saved order with its <see cref="PurchaseKind"/>.</summary>
    private const int KindInOrder = 3;
    private const float PaymentSeconds = 20,
        AnswerSeconds = 1;

    private readonly Session _session;
    private readonly WayBack _back;
    /// <summary>
    /// The map of this moment counts as home, so the visitor has to be made while the player is
    /// there.
    /// </summary>
    private readonly int _home;
    private readonly Dictionary<string, int> _taps = [];
    private bool _isAbove;

    public Visitor(Trial trial)
    {
        _session = trial.Session;
        _back = new(_session);
        _home = _session.Player.getCurMapId();
        // An order can open and be settled while a tap is still being handled, so looking after
        // the taps would miss it.
        _session.BeforeFrame += NoteOrders;
    }

    public HashSet<int> Bought { get; } = [];

    /// <summary>
    /// A live view of the counts: the next visit empties it, so a caller who wants to keep it must
    /// copy it.
    /// </summary>
    public IEnumerable<string> Tapped => _taps.Keys;

    public void CloseEverything() => _back.CloseEverything();

    /// <summary>Another window that comes up on the way is used first.</summary>
    private SceneObject Enter(Way way)
    {
        // After four tries in vain, Walk goes the way once more and its result stands.
        for (int tries = 0; tries < MostReturns; tries++)
        {
            foreach (var step in way.Steps)
                step.Take(_session);
            _session.Run(AnswerSeconds);
            if (way.Shown(_session.World) is { } window)
                return window;
            UseFront();
            CloseEverything();
        }
        return way.Walk(_session);
    }

    public (long Gained, List<string> Faults) Visit(Way way)
    {
        _taps.Clear();
        // Taken before entering, so what other windows give on the way is counted with the first
        // tap.
        var before = Ledger.Of(_session.Player);
        var window = Enter(way);
        List<string> faults = [.. PictureInspection.Of(window).Select(flaw => $"{flaw.Widget} {flaw.What}")];
        long gained = 0;
        for (int taps = 0, returns = 0; taps < MostTaps; taps++)
        {
            if (!window.ActiveInHierarchy)
            {
                CloseEverything();
                // The window may close itself up to four times and be entered again. The visit
                // ends at the fifth time, or when its first step is no longer offered, as after a
                // single offer is used up.
                if (++returns > MostReturns || !way.Steps[0].IsOffered(_session))
                    break;
                window = Enter(way);
            }
            if (Next(window) is not { } key)
                break;
            Use(key);
            var now = Ledger.Of(_session.Player);
            gained += now.Since(before).Gained;
            before = now;
        }
        CloseEverything();
        if (_session.Player.getCurMapId() != _home)
            _back.GoTo(_home);
        return (gained, faults);
    }

    /// <summary>Buttons with a red dot come first, and tabs last.</summary>
    private SceneObject? Next(SceneObject window)
    {
        var dotted = Front.Dotted(window);
        // A dotted button that isn't a tab stays in front until its sixth tap or until its dot
        // goes. Among the others the least tapped comes first, and a tab yields just to buttons
        // with as many taps: an untouched tab goes before a button tapped once. Null means that
        // all have reached their limit, which ends the visit.
        return Front
            .Keys(window)
            .Where(key => !key.Name.Contains("close", StringComparison.OrdinalIgnoreCase))
            .Where(key => TapsOf(key) < (dotted.Contains(key) ? MostWithDot : MostOfAKind))
            .OrderBy(key => dotted.Contains(key) && !Front.IsTab(key) ? 0 : 1)
            .ThenBy(TapsOf)
            .ThenBy(Front.IsTab)
            .FirstOrDefault();
    }

    private int TapsOf(SceneObject key) => _taps.GetValueOrDefault(Front.MeaningAndPage(key));

    private void Use(SceneObject key)
    {
        // Counted before the tap, which may turn the page and so change the key of the count.
        _taps[Front.MeaningAndPage(key)] = TapsOf(key) + 1;
        int windows = OpenWindows.curOpenWinList.Count;
        _session.TapAt(Front.PixelOf(key));
        _session.Run(Session.GlanceSeconds);
        if (Registry.Hud.ConfirmKey is { IsSwitchedOn: true } yes)
            _session.Tap(yes);
        AwaitGoods();
        // Some buttons lead to another map; the player has to play his way home before the windows
        // can be compared.
        if (Registry.IsMapChanging || !MapId.IsHub(_session.Player.getCurMapId()))
            PlayHome();
        // Windows opened from one that is itself being used above another are just closed below,
        // or this could go on without end.
        if (OpenWindows.curOpenWinList.Count > windows && !_isAbove)
            UseFront();
        while (OpenWindows.curOpenWinList.Count > windows)
            _session.Back();
        _session.Run(AnswerSeconds); // a spinner or a closing window still covers the buttons
    }

    /// <summary>Uses the window in front, but not the windows that open from it.</summary>
    private void UseFront()
    {
        _isAbove = true;
        // The front window is looked up anew each time, since a tap may have closed or replaced
        // it.
        for (int taps = 0; taps < MostTapsAbove; taps++)
            if (Reach.FrontWindow(_session.World.Interface.Root) is { } front && Next(front) is { } key)
                Use(key);
        _isAbove = false;
    }

    private void AwaitGoods() =>
        _session.RunUntil(() => !OpenOrders().Any(), PaymentSeconds, "the goods of a purchase come");

    /// <summary>Notes the open orders. It has to run in each frame.</summary>
    private void NoteOrders()
    {
        if (SaveUtil.getAllChargeOrderId() != "")
            Bought.UnionWith(OpenOrders());
    }

    private static IEnumerable<int> OpenOrders() =>
        SaveUtil
            .getAllChargeOrderId()
            .Split('|', StringSplitOptions.RemoveEmptyEntries)
            .Select(order => int.Parse(SaveUtil.FieldsOfOrder(order)[KindInOrder]));

    /// <summary>Plays with a new test player each time.</summary>
    private void PlayHome() =>
        new TestPlayer(_session) { Dodges = true }.PlayUntil(() =>
            Entrance.HasArrived && MapId.IsHub(_session.Player.getCurMapId())
        );
}
