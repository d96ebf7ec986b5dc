using EmberWilds;
using EmberWilds.Rehearsal;
using Engine;

namespace Play;

/// <summary>Lists the buttons that the player has, whether they are in the folding bar or beside it.</summary>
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
