/*
 * Wraps the rescue as one run: it goes to the map, plays until the end, and then checks that the
 * purse holds more thanks points than before. SetOut can also be called alone, for a trial that
 * needs just the start.
 */
using EmberWilds;
using EmberWilds.Rehearsal;

namespace Play;

internal static class RescueRun
{
    public static Run Once => new("rescue", Ways.Find("rescue.first")!.Setup, Play);

    public static void SetOut(Trial trial)
    {
        Ways.Find("rescue.first")!.Walk(trial.Session);
        trial.Session.Tap("ying_jiu_go_btn");
    }

    private static void Play(Trial trial)
    {
        int thanks = Purse.Held(ItemKey.ThanksPoints);
        SetOut(trial);
        trial.Player.Dodges = true;
        // Kept now, since the gates are counted after the rescue, when another map may be the
        // current one.
        var map = Registry.CurrentMap.Object;
        if (!new Rescue(trial.Session, trial.Player).Play())
            throw trial.Player.Failure("the player has lost");
        // The points may come a moment after the last survivor is in, hence the wait.
        trial.Expect(
            () => Purse.Held(ItemKey.ThanksPoints) > thanks,
            withinSeconds: 2,
            otherwise: "the rescue has brought no thanks"
        );
        int opened = map.AllBelow<M_1300_go_next>().Count(gate => !gate.IsSwitchedOn);
        trial.Remarks.Add($"thanks: {Purse.Held(ItemKey.ThanksPoints) - thanks}, gates opened: {opened}");
    }
}
