using System.Numerics;
using EmberWilds;
using EmberWilds.Rehearsal;
using Engine;

namespace Play;

/// <summary>The rescue: three people are found in the fog and led back to the tent, one at a time.</summary>
internal static class RescueRun
{
    private const float Beside = 0.5f,
        Arrived = 0.8f;

    public static Run Once => new("rescue", Ways.Find("rescue.first")!.Setup, Play);

    public static void SetOut(Trial trial)
    {
        Ways.Find("rescue.first")!.Walk(trial.Session);
        trial.Session.Tap("ying_jiu_go_btn");
    }

    private static void Play(Trial trial)
    {
        var (session, player) = (trial.Session, trial.Player);
        int thanks = Purse.Held(ItemKey.ThanksPoints);
        SetOut(trial);
        player.Dodges = true;
        var map = MyGameGolbal.curVMapService_Main!.Object.Get<Map_1300_Event>();
        var tent = map.Object.Get<Collider>().Middle;
        while (MyGameGolbal.isInYingJiu)
        {
            var survivor = map
                .npcList.Where(waiting => waiting.IsAlive)
                .MinBy(one => Vector2.Distance(one.Position, tent))!;
            OpenGate(player, map, survivor.Position);
            Go(player, survivor.Position - new Vector2(0, Beside));
            session.Talk(survivor.Get<M_Can_Talk>());
            player.PlayUntil(() => MyGameGolbal.curFollowerJs != null);
            Go(player, tent);
            session.RunUntil(() => MyGameGolbal.curFollowerJs == null, mostSeconds: 2, "the tent takes him in");
        }
        trial.Expect(() => Purse.Held(ItemKey.ThanksPoints) > thanks, 2, "the rescue has brought no thanks");
        int opened = map.Object.AllBelow<M_1300_go_next>().Count(gate => !gate.IsRunning);
        trial.Remarks.Add($"thanks: {Purse.Held(ItemKey.ThanksPoints) - thanks}, gates opened: {opened}");
    }

    /// <summary>Some have shut themselves in. Their gate opens when it is touched after the fight, and not by who has stood there all along.</summary>
    private static void OpenGate(TestPlayer player, Map_1300_Event map, Vector2 survivor)
    {
        const float behindIt = 1.8f;
        var gates = map.Object.AllBelow<M_1300_go_next>();
        if (gates.FirstOrDefault(gate => gate.IsRunning && IsNear(gate)) is not { } shut)
            return;
        var outwards = new Vector2(Math.Sign(shut.Position.X - survivor.X), 0);
        while (shut.IsRunning)
        {
            Go(player, shut.Position + outwards * 1.6f);
            player.WalkTo(shut.Position + outwards * 0.4f, until: () => !shut.IsRunning);
        }

        bool IsNear(M_1300_go_next gate) => Vector2.Distance(gate.Position, survivor) < behindIt;
    }

    /// <summary>Whoever attacks on the way is beaten first, and a buff is chosen.</summary>
    private static void Go(TestPlayer player, Vector2 place)
    {
        var hero = MyGameGolbal.playerViewJs!;
        while (!IsThere())
        {
            float begun = hero.Clock.Now;
            player.WalkTo(place, until: IsHeldUp);
            if (!IsThere() && !IsHeldUp() && hero.Clock.Now < begun + 1)
                throw player.Failure($"no way leads to {place}");
            if (IsHeldUp())
                player.PlayUntil(() => !IsHeldUp());
            if (player.Deaths > 0)
                throw player.Failure("the player has lost");
        }

        bool IsThere() => Vector2.Distance(hero.getFootPos(), place) <= Arrived;
    }

    private static bool IsHeldUp() => TestPlayer.Living.Any() || MyGameGolbal.vGameingUIRoot!.isOpenAnyWindow;
}
