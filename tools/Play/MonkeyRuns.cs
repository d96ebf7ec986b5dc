/*
 * Sets a monkey loose that taps through the windows at random, and reports which keys it never
 * met. Of yields a single run, whose setup calls Pack to fill the account's bag and gear
 * beforehand, so that windows which need certain items can be opened.
 */
using EmberWilds;
using EmberWilds.Rehearsal;

namespace Play;

internal static class MonkeyRuns
{
    /// <summary>The player needs these items to open some windows.</summary>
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
        Tool,
        Tool,
        Kit,
        Kit,
    ];

    /// <summary>
    /// Listed twice each in Rarities, and also given by Pack at the level where they need a
    /// breakthrough.
    /// </summary>
    private const string Tool = "bodyTool1_0_6",
        Kit = "kit1_0_6";

    /// <summary>At these levels a body tool and a kit need a breakthrough.</summary>
    private const int LastToolLevel = 15,
        LastKitLevel = 30;

    private const int UsualSteps = 30_000;

    public static IEnumerable<Run> Of(PlayOptions options)
    {
        var setup = new SessionSetup
        {
            Account = options.Account,
            FramesASecond = SessionSetup.FewestFramesASecond,
            Prepare = Pack,
        };
        int steps = options.Steps ?? UsualSteps;
        yield return new Run(
            $"monkey, {steps} steps",
            setup,
            trial =>
            {
                // The word "arcade" among the arguments makes the monkey begin in the game room.
                if (options.Words.Contains("arcade"))
                    Ways.ToGameRoom.Take(trial.Session);
                var monkey = new Monkey(trial.Session);
                monkey.Play(steps);
                trial.Remarks.AddRange([$"{monkey.KeysMet} keys met; never met:", .. monkey.NeverMet]);
            }
        );
    }

    private static void Pack(PlayerObj player)
    {
        // An account below this level keeps what it has.
        if (player.curLevel < Consts.CoresOpenAt)
            return;
        var bag = player.Bag.Items;
        // Put at the head of the list, where the monkey can reach them; a repeated key becomes an
        // entry of its own.
        bag.InsertRange(0, Rarities.Select(key => new CollectObj(key, 1)));
        var spare = Ways.GiveKit(Kit, LastKitLevel); // the worn kit lies too far down the list to be tapped
        // Taken out and put back at the front, because its place in the list decides whether it
        // can be tapped.
        bag.Remove(spare);
        bag.Insert(0, spare);
        player.BodyTools.changeOneBodyTool(Ways.GiveTool(Tool, LastToolLevel), slot: 0);
        player.Kits.changeOneKit(Ways.GiveKit(Kit, LastKitLevel), slot: 0);
        // Bag, tools and kits are saved by separate calls, so a change to one of them above needs
        // its own call here.
        SaveUtil.SavePlayerItemList();
        player.BodyTools.saveToLocal();
        player.Kits.saveToLocal();
        SaveUtil.AddOwnedSkin(HeroSkin.BlueFire);
        player.Talents.resetAllTalent();
        // Comes last, so that the stats reckon with the new gear and the reset talents.
        player.ComputeStats();
    }
}
