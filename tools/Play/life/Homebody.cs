using EmberWilds;
using EmberWilds.Rehearsal;
using Engine;

namespace Play;

/// <summary>At home he follows the red dots from key to key, and takes, wears and raises whatever costs no money.</summary>
internal sealed class Homebody(Session session, TestPlayer player)
{
    /// <summary>Who serves him there when he comes home: what he needs, and what helps him grow.</summary>
    private static readonly System_Name_All[] Facilities =
    [
        System_Name_All.shop,
        System_Name_All.baseCiryInfo,
        System_Name_All.science,
        System_Name_All.npc_maker,
        System_Name_All.piggy_bag,
    ];

    private const int MostTaps = 200,
        MostOfAKind = 6,
        MostVisits = 2,
        RoundsToHave = 600,
        Deepest = 4;
    private const float MostSeconds = 600,
        AnswerSeconds = 1;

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
        "前往",
    ];

    private readonly Dictionary<string, int> _taps = [];

    /// <summary>Keys that have changed nothing, until he comes home again.</summary>
    private readonly HashSet<string> _vain = [];
    private float _end;
    private int _tapsLeft;

    private static V_Gameing_UI_Root Hud => MyGameGolbal.vGameingUIRoot!;
    private bool IsTired => _tapsLeft <= 0 || session.World.Clock.RealNow > _end;

    public void SeeToWindow()
    {
        Begin();
        Follow(1);
    }

    public void SeeToDots()
    {
        Begin();
        var back = new WayBack(session);
        back.ComeToRest();
        TakeOldGearApart();
        back.ComeToRest();
        int home = session.Player.getCurMapId();
        while (Next(session.World.Interface.Root, isLed: false) is { } key && !IsTired)
        {
            Use(key);
            Follow(1);
            back.ComeToRest();
            if (session.Player.getCurMapId() != home)
                back.GoTo(home);
        }
    }

    /// <summary>Once a day.</summary>
    public void GoRound()
    {
        Begin();
        var back = new WayBack(session);
        foreach (var system in Facilities.Where(session.HasTalkPoint))
        {
            back.ComeToRest();
            if (!player.Meet(session.TalkPoint(system)))
                continue;
            session.Run(AnswerSeconds);
            if (system == System_Name_All.shop)
                BuyRounds();
            Follow(1);
            back.ComeToRest();
        }
        MakeRounds();
        back.ComeToRest();
    }

    private void TakeOldGearApart()
    {
        session.Tap("UI_B");
        session.Tap("uiBagDelAllBtn");
        session.Run(AnswerSeconds);
        if (session.IsShown("uiBagDelAllOkBtn"))
            Use(session.Find("uiBagDelAllOkBtn"));
    }

    /// <summary>From powder and wood, at the bench that he always has with him.</summary>
    private void MakeRounds()
    {
        session.Tap("btnBarOpen");
        session.Tap("btnM");
        session.Run(AnswerSeconds);
        foreach (var recipe in Front.Shown<UI_MakeItem>(session.World.Interface.Root).ToList())
        {
            if (!IsNeeded(recipe.itemBase) || Reach.Obstacle(recipe.Object) != null)
                continue;
            session.Tap(recipe.Object);
            for (
                int times = 0;
                times < MostOfAKind && Hud.v_Gameing_UI_Root_3.makeUseBtn_10 is { IsRunning: true, Usable: true } make;
                times++
            )
                Use(make.Object);
        }
    }

    private bool IsNeeded(GDEItemRootData rounds) =>
        rounds.type == ItemKind.Bullets
        && session.Player.itemListObj.getItemCount(rounds.Key, isDuiDie: true) < RoundsToHave;

    /// <summary>For whatever his guns shoot with.</summary>
    private void BuyRounds()
    {
        foreach (var row in Front.Shown<UI_ShopItem>(session.World.Interface.Root).ToList())
        {
            if (IsNeeded(row.shopItemObj.collectObj.baseData) && Reach.Obstacle(row.buy_btn) == null)
                Use(row.buy_btn);
        }
    }

    private void Begin()
    {
        _taps.Clear();
        _vain.Clear();
        (_tapsLeft, _end) = (MostTaps, session.World.Clock.RealNow + MostSeconds);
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
                session.Back();
        }
    }

    private SceneObject? FrontWindow() => Reach.FrontVeil(session.World.Interface.Root);

    private SceneObject? Next(SceneObject below, bool isLed) =>
        Front
            .Keys(below)
            .Where(key => !key.Name.Contains("close", StringComparison.OrdinalIgnoreCase) && !CostsMoney(key))
            .Where(key => Front.HasDot(key) || IsNotice(key) || (isLed && IsDeed(key)))
            .Where(key => !_vain.Contains(Front.PurposeOf(key)))
            .Where(key => _taps.GetValueOrDefault(Front.PurposeOf(key)) < (isLed ? MostOfAKind : MostVisits))
            .OrderByDescending(Front.HasDot)
            .FirstOrDefault();

    /// <summary>Keys that come only when there is something to take.</summary>
    private static bool IsNotice(SceneObject key) => key.Name.StartsWith("UI_MINI", StringComparison.Ordinal);

    private static bool IsDeed(SceneObject key) =>
        Texts(key).Any(text => Deeds.Any(deed => text.Contains(deed, StringComparison.Ordinal)));

    private static bool CostsMoney(SceneObject key) =>
        Texts(key).Any(text => text.EndsWith('元') || text.Contains("充值", StringComparison.Ordinal));

    private static IEnumerable<string> Texts(SceneObject key) => Front.Shown<Label>(key).Select(label => label.Text);

    private void Use(SceneObject key)
    {
        string name = Front.PurposeOf(key);
        var (before, window) = (Ledger.Of(session.Player), FrontWindow());
        _taps[name] = _taps.GetValueOrDefault(name) + 1;
        _tapsLeft--;
        session.TapAt(Front.PixelOf(key));
        session.Run(AnswerSeconds);
        if (Hud.twiceOkBtn is { IsRunning: true } yes && !CostsMoney(yes.Object))
            session.Tap(yes);
        if (MyGameGolbal.isChangeMapIng || !MapId.IsHub(session.Player.getCurMapId()))
            player.PlayUntil(() => Entrance.HasArrived && MapId.IsHub(session.Player.getCurMapId()));
        if (window == FrontWindow() && Ledger.Of(session.Player).Since(before).IsEmpty)
            _vain.Add(name);
    }
}
