using EmberWilds;
using EmberWilds.Rehearsal;

namespace Play;

/// <summary>Notes which of the day's gear has come from chapters.</summary>
internal sealed class ChapterGear(PlayerObj player)
{
    /// <summary>The player considers a found piece that is worth at least this share of the worn one.</summary>
    private const double WorthAThought = 0.9;

    private readonly HashSet<CollectObj> _hadBefore = [.. Gear(player)],
        _found = [],
        _weighed = [],
        _putOn = [];

    /// <summary>To be called after each fight, and again when the boxes from the fight are opened.</summary>
    public void Look()
    {
        foreach (var piece in Gear(player).Where(piece => !_hadBefore.Contains(piece)))
        {
            if (piece.IsWorn)
                _putOn.Add(piece);
            else if (
                _found.Add(piece)
                && Wearer.InPlaceOf(piece) is { } worn
                && GearWorth.Of(piece) >= WorthAThought * GearWorth.Of(worn)
            )
                _weighed.Add(piece);
        }
    }

    public override string ToString() =>
        $"gear from chapters: {_found.Union(_putOn).Count()} pieces, {_putOn.Count} put on, {_weighed.Except(_putOn).Count()} more weighed: {string.Join(" ", _putOn.Concat(_weighed).Select(piece => piece.Key).Distinct())}";

    private static IEnumerable<CollectObj> Gear(PlayerObj player) =>
        player.Bag.Items.Where(item => item.Record.type is ItemKind.Weapon or ItemKind.Equipment);
}
