/*
 * Walks the hero through the game room with simulated input. One test visits each talk point that
 * is switched on and then takes the only exit home. The other jumps from the shelter to a machine
 * by its feature number and closes the window that opens.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public class GameRoomTests
{
    [Fact]
    public void The_hero_can_walk_to_everything_in_the_game_room_and_home()
    {
        using var session = new Session(Ways.ArcadeVisitor);
        Ways.ToGameRoom.Take(session);
        var walker = new TestPlayer(session);
        // ToList fixes the set of points before the first step, so points that switch on or off
        // during the walk don't disturb the loop.
        foreach (
            var point in Registry.CurrentMap.Object.AllBelow<M_Can_Talk>().Where(p => p.IsSwitchedOn).ToList()
        )
        {
            walker.WalkTo(point.box!.Middle, until: () => Registry.TalkInReach == point);
            Assert.True(
                Registry.TalkInReach == point,
                $"{point.Object.Path} at {point.Position} isn't reached"
            );
        }
        var exit = Registry.CurrentMap.Object.AllBelow<V_Go_Next_Map>().Single();
        walker.WalkTo(exit.Position, until: () => session.Player.getCurMapId() == MapId.Shelter);
        // The map id alone isn't enough here: the entrance must also report the arrival.
        session.RunUntil(() => session.Player.getCurMapId() == MapId.Shelter && Entrance.HasArrived);
    }

    [Theory]
    [InlineData(FeatureKind.Numbers, System_Name_All.game_2048)]
    [InlineData(FeatureKind.Jewels, System_Name_All.game_clear_three)]
    public void A_shortcut_leads_from_the_shelter_to_the_machine_and_opens_it(
        int feature,
        System_Name_All machine
    )
    {
        using var session = new Session(Ways.ArcadeVisitor);
        Util.GoToFeature(feature);
        session.RunUntil(() => OpenWindows.curOpenWinList.Count > 0);
        var point = session.TalkPoint(machine);
        Assert.InRange((Registry.Hero.Position - point.Position).Length(), 0, 1.5f);
        session.Back();
        Assert.False(Registry.Hud.IsAsideForWindow);
    }
}
