using EmberWilds.Rehearsal;

namespace Play;

/// <summary>The monkey, let loose in the hub of his account.</summary>
internal static class MonkeyRuns
{
    public static IEnumerable<Run> Of(PlayOptions options)
    {
        var setup = new SessionSetup { Account = options.Account, FramesASecond = 35 };
        yield return new Run(
            $"monkey, {options.Steps} steps",
            setup,
            trial =>
            {
                var monkey = new Monkey(trial.Session);
                monkey.Play(options.Steps);
                trial.Remarks.AddRange([$"{monkey.KeysMet} keys met; never met:", .. monkey.NeverMet]);
            }
        );
    }
}
