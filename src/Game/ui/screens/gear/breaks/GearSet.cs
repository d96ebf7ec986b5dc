namespace EmberWilds;

/// <summary>The pieces of one set that somebody wears.</summary>
/// <param name="Pieces">By slot: the piece of the set; null where the wearer has something else.</param>
public sealed record GearSet(CollectObj?[] Pieces)
{
    public const int Slots = 5;

    /// <summary>How many pieces of a set must be worn for each of its three bonuses.</summary>
    public static readonly int[] Needed = [2, 3, 5];

    /// <param name="worn">The worn pieces, in the order of the slots.</param>
    public static GearSet Of(CollectObj item, IEnumerable<CollectObj?> worn)
    {
        var pieces = new CollectObj?[Slots];
        foreach (var (slot, piece) in worn.Take(Slots).Index())
        {
            if (piece != null && piece.CountsForSet() && piece.GearSet == item.GearSet)
                pieces[slot] = piece;
        }
        return new(pieces);
    }

    /// <param name="bonus">Counted from 0.</param>
    public bool Gives(int bonus) => Pieces.Count(piece => piece != null) >= Needed[bonus];
}
