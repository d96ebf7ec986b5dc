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
            Go(player, survivor.Position - new Vector2(0, Beside));
            session.Talk(survivor.Get<M_Can_Talk>());
            player.PlayUntil(() => MyGameGolbal.curFollowerJs != null);
            Go(player, tent);
            session.RunUntil(() => MyGameGolbal.curFollowerJs == null, mostSeconds: 2, "the tent takes him in");
        }
        trial.Expect(() => Purse.Held(ItemKey.ThanksPoints) > thanks, 2, "the rescue has brought no thanks");
        trial.Remarks.Add($"thanks: {Purse.Held(ItemKey.ThanksPoints) - thanks}");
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
