using EmberWilds;
using EmberWilds.Rehearsal;
using Engine;

namespace Play;

/// <summary>The keys that the player has, wherever they stand: a few of the folding bar's keys come out of it while they call for him, and make way for others.</summary>
internal static class KeysAtHand
{
    public static IEnumerable<string> Of(Session session)
    {
        Grid[] moving = [Registry.Hud.btnTopBarGrid, .. Registry.Hud.keyGrids[1..]];
        return Front
            .Keys(session.World.Interface.Root)
            .Where(key => !Reach.Upwards(key).Intersect(moving.Select(grid => grid.Object)).Any())
            .Concat(moving.SelectMany(grid => grid.Object.Children).Where(key => key.Active))
            .Select(key => key.Name);
    }
}
