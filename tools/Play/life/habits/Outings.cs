/*
 * Works through the directory of features until it does not open or Next finds no row. Rounds are
 * seen to before each row. A ready reward is taken at once; otherwise the task is opened, its
 * fight played and its start buttons tried. _tries counts the tries per task across calls; it
 * limits them and decides which button comes first.
 */
using EmberWilds;

namespace Play;

/// <summary>Does the day's tasks that the directory of features lists, the newest feature first.</summary>
internal sealed class Outings(
    Hands hands,
    FeatureList features,
    Deeds deeds,
    Expedition expedition,
    AmmunitionSupply rounds,
    Gains gains
) : Habit(hands)
{
    private const int MostTries = 4;

    /// <summary>
    /// A feature without an entry is never tried, only its reward is taken. SeeToIt looks keys up
    /// here unchecked and relies on Next to keep the others out.
    /// </summary>
    private static readonly Dictionary<int, string[]> Starts = new()
    {
        [FeatureKind.SpecialQuests] = ["UI_ActiveQuestItem[0]/goBtn", "UI_ActiveQuestItem[1]/goBtn"],
        [FeatureKind.SecretRealm] = ["mi_jing_A_rush_btn", "mi_jing_A_go_right_btn"],
        [FeatureKind.Abyss] = ["sweep", "enter"],
        [FeatureKind.Graveyard] = ["muDiRushBtn", "muDiStartBtn"],
        [FeatureKind.WorldBoss] = ["mapWorldBossBtn"],
        [FeatureKind.Mine] = ["sweep", "enter"],
        [FeatureKind.Forest] = ["forstDayArr[0]", "forstDayArr[1]", "forstDayArr[2]"],
        [FeatureKind.CoreBattle] = ["core_battle_go_btn"],
        [FeatureKind.ShelterRaid] = ["monsterWaveRewardBtn"],
    };

    private readonly Dictionary<int, int> _tries = [];

    public override void SeeToIt()
    {
        for (rounds.SeeToIt(); features.Open() && Next() is { } row; rounds.SeeToIt())
        {
            int task = row.type;
            if (row.funcJumpObj!.canGetReward())
            {
                Hands.TapRow(row.goBtn);
                continue;
            }
            gains.Doing = FeatureList.NameOf(task);
            // Counted before GoTo, so a feature that can't be reached uses up its tries too and
            // does not hold the loop forever.
            int tries = _tries[task] = _tries.GetValueOrDefault(task) + 1;
            if (!features.GoTo(row))
                continue;
            // GoTo may lead straight into a fight, which is played before any button at home is
            // tried.
            if (!features.IsHome)
                expedition.Play();
            if (features.IsHome)
                deeds.DoAllInWindow();
            // With three keys, the second try takes them in the order 1, 2, 0.
            foreach (string key in InTurn(Starts[task], tries - 1))
                if (features.IsHome)
                    expedition.BeginAndPlay(key);
        }
        Hands.CloseEverything();
        Hands.GoHome();
    }

    /// <summary>Each try begins with another button.</summary>
    private static IEnumerable<string> InTurn(string[] keys, int first) =>
        keys.Select((_, i) => keys[(first + i) % keys.Length]);

    /// <summary>
    /// A ready reward passes whatever the level and the tries. Other rows need the level, an entry
    /// in Starts and a try left.
    /// </summary>
    private UI_FuncJumpItem? Next() =>
        features
            .Rows.Where(row =>
                row is { IsSwitchedOn: true, funcJumpObj: { RewardTaken: 0 } task }
                && (
                    task.canGetReward()
                    || (
                        Player.curLevel >= task.OpensAtLevel
                        && Starts.ContainsKey(task.type)
                        && _tries.GetValueOrDefault(task.type) < MostTries
                    )
                )
            )
            .MaxBy(row => row.funcJumpObj!.OpensAtLevel);
}
