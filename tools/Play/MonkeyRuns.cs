using EmberWilds;
using EmberWilds.Rehearsal;

namespace Play;

/// <summary>The monkey, let loose in the hub of his account or in the game room.</summary>
internal static class MonkeyRuns
{
    /// <summary>Windows that only the rarest things open, and slots that only a spare piece fills.</summary>
    private static readonly string[] Rarities =
    [
        "stone12_0_8",
        "stone14_0_8",
        "core1_0_8",
        "core2_0_8",
        "core3_0_7",
        "kit1_0_7",
        "kit2_0_6",
        "bodyTool1_0_7",
        "bodyTool2_0_6",
        "wing_3x_7",
    ];

    public static IEnumerable<Run> Of(PlayOptions options)
    {
        var setup = new SessionSetup
        {
            Account = options.Account,
            FramesASecond = 35,
            Prepare = Pack,
        };
        yield return new Run(
            $"monkey, {options.Steps} steps",
            setup,
            trial =>
            {
                if (options.Words.Contains("arcade"))
                    Ways.ToGameRoom.Take(trial.Session);
                var monkey = new Monkey(trial.Session);
                monkey.Play(options.Steps);
                trial.Remarks.AddRange([$"{monkey.KeysMet} keys met; never met:", .. monkey.NeverMet]);
            }
        );
    }

    private static void Pack(PlayerObj player)
    {
        if (player.curLevel < Consts.const_core_open_level)
            return;
        foreach (string key in Rarities)
            player.itemListObj.pickItem(new CollectObj(key, 1, null, false), false, true, false, "no_log");
    }
}
