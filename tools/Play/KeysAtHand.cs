using EmberWilds;
using EmberWilds.Rehearsal;
using Engine;

namespace Play;

/// <summary>
/// Lists the keys that the player has, wherever they are. Some keys of the folding bar move out of it while they have news, and move back
/// to make room for others.
/// </summary>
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
