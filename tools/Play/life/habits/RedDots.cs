using EmberWilds;
using EmberWilds.Rehearsal;
using Engine;

namespace Play;

/// <summary>He follows the red dots from key to key, and takes and raises whatever costs no money.</summary>
internal sealed class RedDots(Hands hands, TestPlayer player) : Habit(hands)
{
    private const int MostTaps = 200,
        MostOfAKind = 6,
        MostVisits = 2,
        Deepest = 4;
    private const float MostSeconds = 600;

    /// <summary>What he does in a window to which a dot has led him, also where the key itself has none.</summary>
    private static readonly string[] Deeds =
    [
        "领取",
        "升级",
        "强化",
        "提升",
        "突破",
        "激活",
        "学习",
        "穿戴",
        "装备",
        "建造",
        "制作",
        "确定",
    ];

    private readonly Dictionary<string, int> _taps = [];

    /// <summary>Keys that have changed nothing, until he comes home again.</summary>
    private readonly HashSet<string> _vain = [];
    private float _end;
    private int _tapsLeft;

    private SceneObject Screen => Hands.Session.World.Interface.Root;
    private float Now => Hands.Session.World.Clock.RealNow;
    private bool IsTired => _tapsLeft <= 0 || Now > _end;

    public override void SeeToIt()
    {
        Begin();
        Hands.ComeToRest();
        while (Next(Screen, isLed: false) is { } key && !IsTired)
        {
            Use(key);
            Follow(1);
            Hands.ComeToRest();
            Hands.GoHome();
        }
    }

    /// <summary>Only in the window in front, and in those that open from it.</summary>
    public void SeeToWindow()
    {
        Begin();
        Follow(1);
    }

    private void Begin()
    {
        _taps.Clear();
        _vain.Clear();
        (_tapsLeft, _end) = (MostTaps, Now + MostSeconds);
    }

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
                Hands.Session.Back();
        }
    }

    private SceneObject? FrontWindow() => Reach.FrontVeil(Screen);

    private SceneObject? Next(SceneObject below, bool isLed) =>
        Front
            .Keys(below)
            .Where(key => !key.Name.Contains("close", StringComparison.OrdinalIgnoreCase) && !Hands.CostsMoney(key))
            .Where(key => Front.HasDot(key) || IsNotice(key) || (isLed && IsDeed(key)))
            .Where(key => !_vain.Contains(Front.PurposeOf(key)))
            .Where(key => _taps.GetValueOrDefault(Front.PurposeOf(key)) < (isLed ? MostOfAKind : MostVisits))
            .OrderByDescending(Front.HasDot)
            .FirstOrDefault();

    /// <summary>Keys that come only when there is something to take.</summary>
    private static bool IsNotice(SceneObject key) => key.Name.StartsWith("UI_MINI", StringComparison.Ordinal);

    private static bool IsDeed(SceneObject key) =>
        Hands.TextsOf(key).Any(text => Deeds.Any(deed => text.Contains(deed, StringComparison.Ordinal)));

    private void Use(SceneObject key)
    {
        string name = Front.PurposeOf(key);
        var (before, window) = (Ledger.Of(Record), FrontWindow());
        _taps[name] = _taps.GetValueOrDefault(name) + 1;
        _tapsLeft--;
        Hands.Tap(key);
        if (MyGameGolbal.isChangeMapIng || !MapId.IsHub(Record.getCurMapId()))
            player.PlayUntil(() => Entrance.HasArrived && MapId.IsHub(Record.getCurMapId()));
        if (window == FrontWindow() && Ledger.Of(Record).Since(before).IsEmpty)
            _vain.Add(name);
    }
}
