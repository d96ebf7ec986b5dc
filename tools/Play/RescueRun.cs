/*
 * Plays the rescue from the state that the way "rescue.first" leads to. Each round of the loop in
 * Play picks one survivor, walks to him, talks to him and leads him to the tent, until the game
 * ends the rescue. Go does the walking and stops for fights. The run passes only if the thanks
 * points have grown at the end.
 */
using System.Numerics;
using EmberWilds;
using EmberWilds.Rehearsal;

namespace Play;

/// <summary>The rescue: three people are found in the fog and led back to the tent, one at a time.</summary>
internal static class RescueRun
{
    private const float Beside = 0.5f,
        Arrived = 0.8f;

    public static Run Once => new("rescue", Ways.Find("rescue.first")!.Setup, Play);

    private static void Play(Trial trial)
    {
        var (session, player) = (trial.Session, trial.Player);
        Ways.Find("rescue.first")!.Walk(session);
        // Taken before the rescue starts, since only the difference counts.
        int thanks = Purse.Held(ItemKey.ThanksPoints);
        session.Tap("ying_jiu_go_btn");
        player.Dodges = true;
        var map = MyGameGolbal.curVMapService_Main!.Object.Get<Map_1300_Event>();
        var tent = map.Position;
        while (MyGameGolbal.isInYingJiu)
        {
            // The living survivor nearest to the tent comes first.
            var survivor = map
                .npcList.Where(waiting => waiting.IsAlive)
                .MinBy(one => Vector2.Distance(one.Position, tent))!;
            // Aims half a unit below the survivor, not at the very spot he stands on.
            Go(player, survivor.Position - new Vector2(0, Beside));
            session.Talk(survivor.Get<M_Can_Talk>());
            player.PlayUntil(() => MyGameGolbal.curFollowerJs != null);
            Go(player, tent);
            session.RunUntil(() => MyGameGolbal.curFollowerJs == null, mostSeconds: 2, "the tent takes him in");
        }
        trial.Expect(() => Purse.Held(ItemKey.ThanksPoints) > thanks, 2, "the rescue has brought no thanks");
        trial.Remarks.Add($"thanks: {Purse.Held(ItemKey.ThanksPoints) - thanks}");
    }

    /// <summary>Whoever attacks on the way is beaten first.</summary>
    private static void Go(TestPlayer player, Vector2 place)
    {
        // A walk can end early because of an attack, so it is taken up again until the feet are
        // within 0.8 units.
        while (Vector2.Distance(MyGameGolbal.playerViewJs!.getFootPos(), place) > Arrived)
        {
            player.WalkTo(place, until: IsAttacked);
            if (IsAttacked())
                player.PlayUntil(() => !IsAttacked());
            // Checked after every walk and fight, so a single death ends the run.
            if (player.Deaths > 0)
                throw player.Failure("the player has lost");
        }
    }

    private static bool IsAttacked() => TestPlayer.Living.Any();
}
