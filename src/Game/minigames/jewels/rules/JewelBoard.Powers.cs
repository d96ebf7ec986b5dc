namespace EmberWilds;

// What breaks together with a jewel
public sealed partial class JewelBoard
{
    public IEnumerable<(int X, int Y)> ReachOf(Jewel jewel)
    {
        var (x, y) = jewel.JewelPosition;
        return Places.Where(place =>
            place != (x, y)
            && jewel.JewelPower switch
            {
                Jewel.Power.ROW_LIGHTING => place.Y == y,
                Jewel.Power.COLLUMN_LIGHTING => place.X == x,
                Jewel.Power.BOOM => Math.Abs(place.X - x) <= 1 && Math.Abs(place.Y - y) <= 1,
                _ => false,
            }
        );
    }

    /// <summary>Returns the jewels that a jewel's power breaks. Nothing breaks the star.</summary>
    public List<Jewel> StruckBy(Jewel jewel) =>
        [
            .. ReachOf(jewel)
                .Where(place =>
                    jewel.JewelPower == Jewel.Power.BOOM || CellAt(place.X, place.Y) is { IsCovered: false }
                )
                .Select(place => this[place.X, place.Y])
                .OfType<Jewel>()
                .Where(struck => !struck.IsStar),
        ];

    /// <summary>Returns all jewels of a kind; for <see cref="Jewel.Magic"/>, all jewels of the board.</summary>
    public List<Jewel> OfType(int jewelKind) =>
        [.. Jewels.Where(jewel => jewelKind == Jewel.Magic || jewel.JewelType == jewelKind)];
}
