/*
 * Checks that the game's buttons keep what they promise, window by window. OfDots and OfKeys
 * differ only in the buttons they choose and the faults they report; both go through All, which
 * taps one button after another and lets Try judge what came of it. Try compares the player's
 * belongings, the front window, the inviting buttons and the toast before and after the tap.
 * OfGreyKeys goes its own way and compares a grey button's refusal with the texts around it. What
 * they find becomes remarks of the trial.
 */
using EmberWilds;
using EmberWilds.Rehearsal;
using Engine;

namespace Play;

/// <summary>Taps lit buttons and those with a red dot, and checks that each of them leads to something.</summary>
internal static class PromiseRuns
{
    /// <summary>
    /// Bounds the work in one window, as each tap may bring up new buttons.
    /// </summary>
    private const int MostTaps = 60;
    private const float AnswerSeconds = 1.2f,
        NearUnits = 60;

    /// <summary>
    /// Here a dot that leads to an idle window, or stays without any change, is reported as well as
    /// a refusal.
    /// </summary>
    public static IEnumerable<Run> OfDots(Account account) => All(account, Front.Dotted, onlyRefusals: false);

    /// <summary>Taps all lit buttons. None may refuse.</summary>
    public static IEnumerable<Run> OfKeys(Account account) =>
        All(
            account,
            root =>
                Front
                    .Keys(root)
                    .FindAll(key => key.Get<Button>().IsLit && Front.IsHarmless(key) && !Front.IsTab(key)),
            onlyRefusals: true
        );

    /// <summary>The window must tell why a button is grey, before the player taps it.</summary>
    public static IEnumerable<Run> OfGreyKeys(Account account)
    {
        // Shared by all windows of this call, so the same button with the same message is listed
        // once.
        HashSet<string> told = [];
        return WindowRuns.On(
            account,
            (way, trial) =>
            {
                WindowRuns.Open(way, trial.Session);
                var root = trial.Session.World.Interface.Root;
                foreach (var key in GreyMainKeys(root))
                {
                    // Read before the tap, which may change the texts or the window.
                    var near = TextsNear(root, key);
                    string before = Toast;
                    // A button that doesn't refuse, or that something covers, isn't tapped; it is
                    // then listed with an empty message.
                    if (key.Get<Button>().Refuses && Reach.Obstacle(key) == null)
                        trial.Session.TapAt(Front.PixelOf(key));
                    trial.Session.Run(AnswerSeconds);
                    string said = Toast == before ? "" : Toast;
                    // Nothing is listed if a text nearby contains the message. Only otherwise is
                    // the pair entered in the set, so a button explained in one window can still
                    // be listed for another that doesn't explain it.
                    if (
                        near.Any(text => said != "" && text.Contains(said))
                        || !told.Add(Front.MeaningOf(key) + said)
                    )
                        continue;
                    trial.Remarks.Add(
                        $"{Front.MeaningOf(key)} ({way.Account.Name}): says \"{said}\", near it stands \"{string.Join(" / ", near)}\""
                    );
                }
            }
        );
    }

    /// <summary>
    /// Looks in the front window, or everywhere if there is none. What makes a button a main one is
    /// a Gleam below it.
    /// </summary>
    private static List<SceneObject> GreyMainKeys(SceneObject root) =>
        [
            .. Front
                .Shown<Button>(Reach.FrontWindow(root) ?? root)
                .Where(key =>
                    !key.IsLit && key.Object.FindBelow<Gleam>() != null && !Reach.IsScrolledAway(key.Object)
                )
                .Select(key => key.Object),
        ];

    /// <summary>
    /// A text is near if its middle lies in the button's enlarged box; one that merely reaches into
    /// it doesn't count. The button's own caption is left out, since it names the deed and not the
    /// obstacle.
    /// </summary>
    private static List<string> TextsNear(SceneObject root, SceneObject key)
    {
        var around = Reach.BoxOf(key).Grow(new(NearUnits, NearUnits));
        return
        [
            .. Front
                .Shown<Label>(root)
                .Where(label => label.Text != "" && label != key.Get<Button>().Caption && Reach.IsSeen(label))
                .Where(label => around.Contains(Reach.Middle(label.Object)))
                .Select(label => label.Text),
        ];
    }

    private static IEnumerable<Run> All(
        Account account,
        Func<SceneObject, List<SceneObject>> promises,
        bool onlyRefusals
    )
    {
        // Shared by all runs of this call: a button met in one window isn't tapped again in
        // another, unless the account's level or day differs.
        HashSet<string> kept = [];
        return WindowRuns.On(
            account,
            (way, trial) =>
            {
                WindowRuns.Open(way, trial.Session);
                var root = trial.Session.World.Interface.Root;
                for (int taps = 0; taps < MostTaps; taps++)
                {
                    // The buttons are looked up anew each time because a tap may change them. Add
                    // is true only for a new name, so Find passes over known buttons and marks
                    // just the one it returns: with A known among A, B and C, it takes B and
                    // leaves C for the next round.
                    if (promises(root).Find(key => kept.Add(NameOf(trial.Session, key))) is not { } next)
                        break;
                    // Taken before the tap, after which the button may be gone or read
                    // differently.
                    string name = Front.MeaningOf(next);
                    var outcome = Try(trial.Session, next);
                    if (outcome.Fault is { } fault && (outcome.IsRefusal || !onlyRefusals))
                        trial.Remarks.Add($"{name} ({way.Account.Name}): {fault}");
                    // The next round needs the window it began with.
                    if (!outcome.StaysHere)
                        WindowRuns.Open(way, trial.Session);
                }
            }
        );
    }

    /// <summary>Includes the account's level and day.</summary>
    private static string NameOf(Session session, SceneObject key) =>
        $"{session.Setup.Account.Level} {session.Setup.Day} {Front.MeaningAndPage(key)}";

    /// <returns>The fault is null if the player finds something to do.</returns>
    private static (string? Fault, bool IsRefusal, bool StaysHere) Try(Session session, SceneObject key)
    {
        var root = session.World.Interface.Root;
        // All three have to be noted before the tap, as the judgement below rests on what differs
        // afterwards.
        var (owned, window, before) = (Ledger.Of(session.Player), Reach.FrontWindow(root), Inviting(root));
        string toast = Toast;
        session.TapAt(Front.PixelOf(key));
        session.Run(AnswerSeconds);
        // Leaving for another map counts as an effect. The default means no fault and not staying
        // here, so the caller opens the window again.
        if (Registry.IsMapChanging || !Entrance.HasArrived)
            return default;
        var now = Reach.FrontWindow(root);
        // Any change in what he owns settles it, even if a toast appears as well.
        if (!Ledger.Of(session.Player).Since(owned).IsEmpty)
            return (Fault: null, IsRefusal: false, StaysHere: now == window);
        // Has to come before the look at inviting buttons: once the window is closed, those behind
        // it could pass for something new.
        if (Toast != toast && now == null) // the button has closed its window without any effect
            return ($"only says \"{Toast}\"", IsRefusal: true, StaysHere: false);
        // A new button that invites him is enough, in this window or another.
        if (Inviting(root).Except(before).Any())
            return (Fault: null, IsRefusal: false, StaysHere: now == window);
        if (Toast != toast)
            return ($"only says \"{Toast}\"", IsRefusal: true, StaysHere: now == window);
        // Nothing was gained, said or offered. Another window is then a dead end; in the same
        // window it is a fault only if the button still has its red dot. Neither is a refusal, so
        // OfKeys doesn't report them.
        return now != window
                ? ($"leads to {now?.Name}, where nothing waits", IsRefusal: false, StaysHere: false)
            : Front.Dotted(root).Contains(key) ? ("changes nothing", IsRefusal: false, StaysHere: true)
            : (null, IsRefusal: false, StaysHere: true);
    }

    /// <summary>
    /// Joins both texts, so a change in either is noticed. A message that repeats the one already
    /// there looks like silence to the callers.
    /// </summary>
    private static string Toast => Registry.Hud is { } hud ? $"{hud.ToastText.Text}{hud.ErrorText.Text}" : "";

    /// <summary>
    /// Buttons with a red dot, orange ones, hearts for likes, and those whose text says that they do something for the
    /// player.
    /// </summary>
    private static HashSet<SceneObject> Inviting(SceneObject root) =>
        [
            .. Front.Dotted(root),
            .. Front
                .Keys(root)
                .Where(key =>
                    Deeds.IsDeed(key)
                    || key.Name.Contains("like", StringComparison.OrdinalIgnoreCase)
                    || key.FindBelow<Gleam>() is { Object.ActiveInHierarchy: true }
                ),
        ];
}
