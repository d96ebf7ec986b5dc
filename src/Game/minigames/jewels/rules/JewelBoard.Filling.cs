using System.Globalization;

namespace EmberWilds;

// How new jewels come onto the board, and how jewels fall
public sealed partial class JewelBoard
{
    private const int MostDraws = 101;

    /// <summary>The board as it is saved: kind and power of each jewel, column by column.</summary>
    public string Text =>
        string.Concat(Jewels.Select(jewel => $"{jewel.JewelType * 10 + (int)jewel.JewelPower}|"));

    /// <summary>
    /// Fills the board from a saved text. Returns false when the text can't be used. Then fill the board with
    /// <see cref="Respawn"/>.
    /// </summary>
    public bool Read(string saved)
    {
        string[] fields = saved.Split('|');
        Jewel?[] read = [.. fields.Take(Side * Side).Select(ReadJewel)];
        if (read.Length < Side * Side || read.Contains(null))
            return false;
        Clear();
        foreach (var (place, jewel) in Places.Zip(read))
            if (_cells[place.X, place.Y] != null)
                Put(jewel!, place.X, place.Y);
        return FindMove() != null && !HasLine;
    }

    private static Jewel? ReadJewel(string field)
    {
        if (!int.TryParse(field, NumberStyles.None, CultureInfo.InvariantCulture, out int code))
            return null;
        var jewel = new Jewel { JewelType = code / 10, JewelPower = (Jewel.Power)(code % 10) };
        bool isKnown = jewel.IsMagic
            ? jewel.JewelPower == Jewel.Power.MAGIC
            : jewel.MakesLines && jewel.JewelPower <= Jewel.Power.COLLUMN_LIGHTING;
        return isKnown ? jewel : null;
    }

    private void Clear()
    {
        foreach (var jewel in Jewels.Where(jewel => !jewel.IsStar).ToArray())
            RemoveFromList(jewel);
    }

    /// <summary>Fills the board with new jewels.</summary>
    public void Respawn()
    {
        do
        {
            Clear();
            foreach (var (x, y) in Places)
                if (_cells[x, y] != null && _jewels[x, y] == null)
                    Put(new() { JewelType = randomjewel(x, y) }, x, y);
        } while (FindMove() == null);
    }

    /// <summary>A random kind that makes no line with the two jewels to its left or the two below.</summary>
    private int randomjewel(int x, int y)
    {
        bool IsTwice(int kind, Jewel? one, Jewel? other) => one?.JewelType == kind && other?.JewelType == kind;
        for (int draw = 0; draw < MostDraws; draw++)
        {
            int kind = _chance.Range(0, JewelDataObj.KindsThatMakeLines);
            if (
                !IsTwice(kind, this[x - 1, y], this[x - 2, y])
                && !IsTwice(kind, this[x, y - 1], this[x, y - 2])
            )
                return kind;
        }
        return 0;
    }

    /// <summary>Lets all jewels fall as far as they can, and returns those that have moved.</summary>
    public List<Jewel> Drop()
    {
        var fallen = new List<Jewel>();
        for (int y = 1; y < Side; y++)
        for (int x = 0; x < Side; x++)
        {
            if (
                _jewels[x, y] is not { } jewel
                || _cells[x, y]!.IsLocked
                || getNewPosition(x, y) is not { } lower
            )
                continue;
            RemoveFromList(jewel);
            Put(jewel, x, lower);
            fallen.Add(jewel);
        }
        return fallen;
    }

    private int? getNewPosition(int x, int y)
    {
        int? lowest = null;
        for (int row = y - 1; row >= 0 && _cells[x, row] is not { IsLocked: true }; row--)
            if (_cells[x, row] != null && _jewels[x, row] == null)
                lowest = row;
        return lowest;
    }

    private bool IsShut(int x, int y) =>
        Enumerable.Range(y, Side - y).Any(row => _cells[x, row] is { IsLocked: true });

    /// <summary>Fills the free places, and returns the new jewels, in each column from the bottom.</summary>
    public List<Jewel> Spawn()
    {
        var made = new List<Jewel>();
        foreach (var (x, y) in Places)
        {
            if (IsShut(x, y) || _cells[x, y] == null || _jewels[x, y] != null)
                continue;
            var jewel = new Jewel { JewelType = _chance.Range(0, JewelDataObj.KindsThatMakeLines) };
            Put(jewel, x, y);
            made.Add(jewel);
        }
        return made;
    }
}
