using EmberWilds;
using EmberWilds.Rehearsal;
using Engine;

namespace Play;

/// <summary>What the player does in an open window, and in those that open from it.</summary>
internal sealed class Deeds(Hands hands, TestPlayer player)
{
    private const int MostTaps = 150,
        Deepest = 4;

    /// <summary>The player taps buttons with one of these words even if they have no dot.</summary>
    private static readonly string[] Words =
    [
        "领取",
        "一键放入",
        "合成",
        "升级",
        "强化",
        "提升",
        "进阶",
        "突破",
        "激活",
        "点亮",
        "学习",
        "穿戴",
        "装备",
        "建造",
        "制作",
        "派遣",
        "确定",
    ];

    /// <summary>Buttons whose tap has changed nothing.</summary>
    private readonly HashSet<string> _vain = [];

    /// <summary>
    /// Buttons whose tap has changed nothing although their text says that they do something (<see cref="IsDeed"/>).
    /// </summary>
    private readonly HashSet<string> _vainDeeds = [];
    private int _tapsLeft;

    private SceneObject Screen => hands.Session.World.Interface.Root;

    public SceneObject? FrontWindow => Reach.FrontWindow(Screen);

    public void DoAllInWindow()
    {
        _vain.Clear();
        _vainDeeds.Clear();
        _tapsLeft = MostTaps;
        HoldEnterForGifts();
        Follow(depth: 1);
    }

    /// <summary>Holds the Enter key while there are many gifts to take.</summary>
    private void HoldEnterForGifts()
    {
        const float seconds = 4;
        const int mostTimes = 10;
        bool isAnyLeft = true;
        for (int times = 0; times < mostTimes && isAnyLeft && FrontWindow is { } window; times++)
        {
            var before = Ledger.Of(hands.Player);
            if (GivesMuch(window))
                hands.Session.Press(Key.Enter, seconds);
            isAnyLeft = !Ledger.Of(hands.Player).Since(before).IsEmpty;
        }
    }

    private static bool GivesMuch(SceneObject window)
    {
        const int much = 3;
        var keys = Front.Keys(window).ConvertAll(key => key.Get<Button>());
        return keys.Count(key => key.CallsForEnter || key.TurnsToNews) >= much
            && (keys.Exists(key => key.CallsForEnter) || !keys.Exists(key => key.Keys.Contains(Key.Enter)));
    }

    public void SeeBehind(params SceneObject[] way)
    {
        SceneObject? window = null;
        hands.OpenFromBar(way[0]);
        foreach (var key in way.Skip(1))
        {
            window = FrontWindow;
            if (!hands.Tap(key))
                return;
        }
        if (FrontWindow != window)
            DoAllInWindow();
    }

    /// <summary>Takes the gift for mastering a mode, and comes back to the mode's window.</summary>
    public void TakeGift(Component key, SceneObject dot)
    {
        if (!dot.ActiveInHierarchy || !hands.Tap(key))
            return;
        DoAllInWindow();
        hands.BackTo(key.Object);
    }

    private void Follow(int depth)
    {
        if (FrontWindow is not { } window)
            return;
        while (StaysOpen(window) && _tapsLeft > 0 && Next(window) is { } key)
            Use(key, depth);
    }

    /// <summary>A window may disappear for a moment.</summary>
    private bool StaysOpen(SceneObject window)
    {
        const int Moments = 6;
        for (
            int waited = 0;
            waited < Moments && !window.ActiveInHierarchy && !Registry.IsMapChanging;
            waited++
        )
            hands.Session.Run(Session.GlanceSeconds);
        return window.ActiveInHierarchy;
    }

    /// <summary>Null if no button is left; tabs come last.</summary>
    private SceneObject? Next(SceneObject window) =>
        Front
            .Keys(window)
            .Where(IsDeed)
            .Concat(Front.Dotted(window))
            .OrderBy(Front.IsTab)
            .Where(key =>
                !key.Name.Contains("close", StringComparison.OrdinalIgnoreCase) && !Hands.CostsMoney(key)
            )
            .FirstOrDefault(key =>
                NameOf(key) is var name && !_vain.Contains(name) && !_vainDeeds.Contains(name)
            );

    public static bool IsDeed(SceneObject key) =>
        !Front.IsTab(key)
        && key.Get<Button>().Text is var text
        && !text.Contains("取消", StringComparison.Ordinal)
        && Array.Exists(Words, word => text.Contains(word, StringComparison.Ordinal));

    /// <summary>Includes the place, since the rows of a list differ only in that.</summary>
    private static string NameOf(SceneObject key) => $"{Front.MeaningOf(key)} at {Front.PixelOf(key)}";

    /// <summary>Takes material out again while there is more than the item can use before its next breakthrough.</summary>
    private void TakeOutSurplus(SceneObject key, SceneObject window)
    {
        const string BreakComesFirst = "前往突破",
            TakesOut = "level_up_close_btn_arr";
        foreach (
            var filled in Front.Keys(window).Where(other => other.Name.Contains(TakesOut)).Skip(1).ToList()
        )
            if (key.Get<Button>().Text.Contains(BreakComesFirst, StringComparison.Ordinal))
                hands.Tap(filled);
    }

    /// <summary>A deed without effect is tried again later.</summary>
    private void Use(SceneObject key, int depth)
    {
        string name = NameOf(key);
        bool isDeed = IsDeed(key);
        var (before, window) = (Ledger.Of(hands.Player), FrontWindow);
        _tapsLeft--;
        TakeOutSurplus(key, window!);
        hands.Tap(key);
        if (Registry.IsMapChanging || !MapId.IsHub(hands.Player.getCurMapId()))
            player.PlayUntil(() => Entrance.HasArrived && MapId.IsHub(hands.Player.getCurMapId()));
        if (FrontWindow != window && depth < Deepest)
            Follow(depth + 1);
        for (int tries = 0; tries < Deepest && FrontWindow is { } above && above != window; tries++)
            hands.Session.Back();

        bool isVain = Ledger.Of(hands.Player).Since(before).IsEmpty;
        if (!isVain || !isDeed)
            _vainDeeds.Clear();
        if (isVain)
            (isDeed ? _vainDeeds : _vain).Add(name);
    }
}
