using EmberWilds;
using EmberWilds.Rehearsal;
using Engine;

namespace Play;

/// <summary>Uses windows like somebody who wants all that they give: he taps what he has tapped least, says yes, pays, and plays where a key leads into a fight.</summary>
internal sealed class Visitor
{
    private const int MostTaps = 40,
        MostOfAKind = 3,
        MostReturns = 4;
    private const float PaymentSeconds = 20,
        AnswerSeconds = 1;

    private readonly Session _session;
    private readonly TestPlayer _player;
    private readonly WayBack _back;
    private readonly Dictionary<string, int> _taps = [];

    public Visitor(Trial trial)
    {
        (_session, _player) = (trial.Session, trial.Player);
        _back = new(_session);
        _session.BeforeFrame += NoteOrders;
    }

    /// <summary>The kinds of purchases that were paid and handed out.</summary>
    public HashSet<int> Bought { get; } = [];

    public void ComeToRest() => _back.ComeToRest();

    /// <summary>What the window has given, and what is wrong with it.</summary>
    public (long Gained, List<string> Faults) Visit(Way way)
    {
        _taps.Clear();
        var before = Ledger.Of(_session.Player);
        var window = way.Walk(_session);
        List<string> faults = [.. PictureInspection.Of(window).Select(flaw => $"{flaw.Widget} {flaw.What}")];
        long gained = 0;
        for (int taps = 0, returns = 0; taps < MostTaps; taps++)
        {
            if (!window.ActiveInHierarchy)
            {
                ComeToRest();
                if (++returns > MostReturns || !way.Steps[0].IsOffered(_session))
                    break;
                window = way.Walk(_session);
            }
            if (Next(window) is not { } key)
                break;
            Use(key);
            var now = Ledger.Of(_session.Player);
            gained += now.Since(before).Gained;
            before = now;
        }
        ComeToRest();
        return (gained, faults);
    }

    /// <summary>Tabs come last, so that their rows are seen to first.</summary>
    private SceneObject? Next(SceneObject window) =>
        Front
            .Keys(window)
            .Where(key => !key.Name.Contains("close", StringComparison.OrdinalIgnoreCase))
            .Where(key => TapsOf(key) < MostOfAKind)
            .OrderBy(TapsOf)
            .ThenBy(key => key.Name.Contains("tab", StringComparison.OrdinalIgnoreCase))
            .FirstOrDefault();

    private int TapsOf(SceneObject key) => _taps.GetValueOrDefault(Front.MeaningOf(key));

    private void Use(SceneObject key)
    {
        string meaning = Front.MeaningOf(key);
        _taps[meaning] = _taps.GetValueOrDefault(meaning) + 1;
        int windows = V_Close_Win_Manager.curOpenWinList.Count;
        _session.TapAt(Front.PixelOf(key));
        _session.Run(Session.GlanceSeconds);
        if (MyGameGolbal.vGameingUIRoot!.twiceOkBtn is { IsRunning: true } yes)
            _session.Tap(yes);
        AwaitGoods();
        if (MyGameGolbal.isChangeMapIng || !MapId.IsHub(_session.Player.getCurMapId()))
            PlayHome();
        while (V_Close_Win_Manager.curOpenWinList.Count > windows)
            _session.Back();
        _session.Run(AnswerSeconds); // a spinner or a closing window still covers the keys
    }

    private void AwaitGoods() =>
        _session.RunUntil(() => !OpenOrders().Any(), PaymentSeconds, "the goods of a purchase come");

    /// <summary>An order may be open for less than a second.</summary>
    private void NoteOrders()
    {
        if (SaveUtil.getAllChargeOrderId() != "")
            Bought.UnionWith(OpenOrders());
    }

    private static IEnumerable<int> OpenOrders() =>
        SaveUtil
            .getAllChargeOrderId()
            .Split('|', StringSplitOptions.RemoveEmptyEntries)
            .Select(order => int.Parse(SaveUtil.orderToSetArr(order)[3]));

    private void PlayHome()
    {
        _player.Dodges = true;
        _player.PlayUntil(() => Entrance.HasArrived && MapId.IsHub(_session.Player.getCurMapId()));
    }
}
