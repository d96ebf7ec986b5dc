using EmberWilds;
using EmberWilds.Rehearsal;

namespace Play;

/// <summary>The tasks of the day, as the directory lists them: he goes there by its key, plays or sweeps, and takes what the task pays.</summary>
internal sealed class Outings(Hands hands, TestPlayer player) : Habit(hands)
{
    private const int MostTries = 4,
        MostDeaths = 2;
    private const float TravelSeconds = 2,
        LongestSeconds = 420;
    private const string AnyPartner = "UI_OtherPlayerItem[0]/chooseBtn";

    /// <summary>By the task's number: the keys that begin it, the quickest first.</summary>
    private static readonly Dictionary<int, string[]> Starts = new()
    {
        [2] = ["UI_ActiveQuestItem[0]/goBtn", "UI_ActiveQuestItem[1]/goBtn"],
        [3] = ["mi_jing_B_next_go_btn", "mi_jing_A_rush_btn", "mi_jing_A_go_right_btn"],
        [4] = ["sweep", "enter"],
        [7] = ["muDiRushBtn", "muDiStartBtn"],
        [8] = ["mapWorldBossBtn"],
        [9] = ["sweep", "enter"],
        [12] = ["core_battle_go_btn"],
        [21] = ["monsterWaveRewardBtn"],
    };

    private readonly Dictionary<int, int> _tries = [];
    private bool IsHome => MapId.IsHub(Record.getCurMapId()) && Entrance.HasArrived;
    private float Now => Hands.Session.World.Clock.RealNow;

    public override void SeeToIt()
    {
        while (OpenDirectory() && Next() is { } row)
        {
            int task = row.type;
            bool pays = row.funcJumpObj!.canGetReward();
            if (!Hands.TapRow(row.goBtn) || pays)
                continue;
            _tries[task] = _tries.GetValueOrDefault(task) + 1;
            Hands.Session.RunUntil(() => IsHome || !MapId.IsHub(Record.getCurMapId()));
            Hands.Session.Run(TravelSeconds);
            if (!IsHome)
                Play();
            foreach (string key in InTurn(Starts[task], _tries[task] - 1))
                if (IsHome && Hands.Session.IsShown(key) && Hands.Tap(Hands.Session.Find(key)))
                    Play();
        }
        Hands.ComeToRest();
        Hands.GoHome();
    }

    /// <summary>What begins a task may be open once a day only, or there are two of a kind.</summary>
    private static IEnumerable<string> InTurn(string[] keys, int first) =>
        keys.Select((_, i) => keys[(first + i) % keys.Length]);

    private bool OpenDirectory()
    {
        Hands.ComeToRest();
        return Hands.Tap(Hud.btnFuncJump);
    }

    private UI_FuncJumpItem? Next() =>
        Hud.v_Func_Jump_UI.uiJumpItemJsList.Find(row =>
            row is { IsRunning: true, funcJumpObj: { hasGet: 0 } task }
            && (
                task.canGetReward()
                || (
                    Record.curLevel >= task.unLocakLevel
                    && Starts.ContainsKey(task.type)
                    && _tries.GetValueOrDefault(task.type) < MostTries
                )
            )
        );

    /// <summary>Until he is home again, however it ends.</summary>
    private void Play()
    {
        Hands.Session.Run(TravelSeconds);
        if (Hands.Session.IsShown(AnyPartner))
            Hands.Tap(Hands.Session.Find(AnyPartner));
        Hands.Session.Run(TravelSeconds);
        float end = Now + LongestSeconds;
        int deaths = player.Deaths;
        player.PlayUntil(() => IsHome || player.Deaths > deaths + MostDeaths || Now > end);
        if (IsHome)
            return;
        player.PlayUntil(() => !MyGameGolbal.isGameOver && Entrance.HasArrived);
        Hands.GoHome();
    }
}
