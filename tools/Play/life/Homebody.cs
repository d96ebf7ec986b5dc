using EmberWilds;
using EmberWilds.Rehearsal;
using Engine;

namespace Play;

/// <summary>At home he follows the red dots from key to key, and takes, wears and raises whatever costs no money.</summary>
internal sealed class Homebody(Trial trial)
{
    private const int MostTaps = 200,
        MostOfAKind = 6,
        MostVisits = 2,
        Deepest = 4;
    private const float MostSeconds = 600,
        AnswerSeconds = 1;

    /// <summary>What he does in a window to which a dot has led him, also where the key itself has none.</summary>
    private static readonly string[] Deeds = ["领取", "升级", "强化", "提升", "突破", "激活", "学习", "穿戴", "装备", "建造", "前往"];

    private readonly Session _session = trial.Session;
    private readonly Dictionary<string, int> _taps = [];
    private float _end;
    private int _tapsLeft;

    private static V_Gameing_UI_Root Hud => MyGameGolbal.vGameingUIRoot!;
    private bool IsTired => _tapsLeft <= 0 || _session.World.Clock.RealNow > _end;

    public void SeeToWindow()
    {
        Begin();
        Follow(1);
    }

    public void SeeToDots()
    {
        Begin();
        var back = new WayBack(_session);
        back.ComeToRest();
        int home = _session.Player.getCurMapId();
        while (Next(_session.World.Interface.Root, isLed: false) is { } key && !IsTired)
        {
            Use(key);
            Follow(1);
            back.ComeToRest();
            if (_session.Player.getCurMapId() != home)
                back.GoTo(home);
        }
    }

    private void Begin()
    {
        _taps.Clear();
        (_tapsLeft, _end) = (MostTaps, _session.World.Clock.RealNow + MostSeconds);
    }

    /// <summary>In the window in front, and in those that open from it.</summary>
    private void Follow(int depth)
    {
        if (FrontWindow() is not { } window)
            return;
        while (window.ActiveInHierarchy && !IsTired && Next(window, isLed: true) is { } key)
        {
            Use(key);
            if (FrontWindow() is not { } front || front == window)
                continue;
            if (depth < Deepest)
                Follow(depth + 1);
            for (int tries = 0; tries < Deepest && FrontWindow() is { } above && above != window; tries++)
                _session.Back();
        }
    }

    private SceneObject? FrontWindow() => Reach.FrontVeil(_session.World.Interface.Root);

    private SceneObject? Next(SceneObject below, bool isLed) =>
        Front
            .Keys(below)
            .Where(key => !key.Name.Contains("close", StringComparison.OrdinalIgnoreCase) && !CostsMoney(key))
            .Where(key => Front.HasDot(key) || (isLed && IsDeed(key)))
            .Where(key => _taps.GetValueOrDefault(Front.MeaningOf(key)) < (isLed ? MostOfAKind : MostVisits))
            .OrderByDescending(Front.HasDot)
            .FirstOrDefault();

    private static bool IsDeed(SceneObject key) =>
        Texts(key).Any(text => Deeds.Any(deed => text.Contains(deed, StringComparison.Ordinal)));

    private static bool CostsMoney(SceneObject key) =>
        Texts(key).Any(text => text.EndsWith('元') || text.Contains("充值", StringComparison.Ordinal));

    private static IEnumerable<string> Texts(SceneObject key) => Front.Shown<Label>(key).Select(label => label.Text);

    private void Use(SceneObject key)
    {
        string name = Front.MeaningOf(key);
        _taps[name] = _taps.GetValueOrDefault(name) + 1;
        _tapsLeft--;
        trial.Remarks.Add($"    taps {name}");
        _session.TapAt(Front.PixelOf(key));
        _session.Run(AnswerSeconds);
        if (Hud.twiceOkBtn is { IsRunning: true } yes && !CostsMoney(yes.Object))
            _session.Tap(yes);
        if (MyGameGolbal.isChangeMapIng || !MapId.IsHub(_session.Player.getCurMapId()))
            trial.Player.PlayUntil(() => Entrance.HasArrived && MapId.IsHub(_session.Player.getCurMapId()));
    }
}
