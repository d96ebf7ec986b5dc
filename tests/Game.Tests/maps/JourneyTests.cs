using System.Runtime.CompilerServices;
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public sealed class JourneyTests
{
    private const int Chapter = 9;

    [Fact]
    public void Nothing_of_a_map_outlives_the_journey_from_it()
    {
        using var session = new Session(Account.Mid);
        foreach (int next in (int[])[Chapter, MapId.Shelter])
        {
            session.Press(Key.Space, seconds: 2);
            var objects = ObjectsOfMap();
            MyGameGolbal.vGameingUIRoot!.goToMap(next, Player_in_area_id.area0);
            session.RunUntil(() => !MyGameGolbal.isChangeMapIng);
            session.Run(1);
            GC.Collect();
            Assert.Equal([], HeldButDestroyed(objects));
        }
    }

    // In methods of their own, or variables of the test would hold the map

    [MethodImpl(MethodImplOptions.NoInlining)]
    private static List<WeakReference<SceneObject>> ObjectsOfMap() =>
        [.. MyGameGolbal.curVMapService_Main!.Object.Subtree().Select(o => new WeakReference<SceneObject>(o))];

    /// <summary>The player and his company travel along, and live.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static List<string> HeldButDestroyed(List<WeakReference<SceneObject>> objects) =>
        [.. objects.Select(o => o.TryGetTarget(out var held) && !held.IsAlive ? held.Name : "").Where(n => n != "")];
}
