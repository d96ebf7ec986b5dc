using EmberWilds;
using EmberWilds.Rehearsal;
using Engine;

namespace Play;

/// <summary>Some buttons leave the folding bar while they have news, and return to it to make room for others.</summary>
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
