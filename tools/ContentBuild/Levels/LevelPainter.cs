using System.Globalization;
using System.Numerics;
using System.Xml.Linq;
using ContentBuild.Maps;

namespace ContentBuild.Levels;

/// <summary>Chooses the picture of each cell by its neighbours.</summary>
internal sealed class LevelPainter(LevelGrid grid, LevelWorlds worlds, string name, Legend legend)
{
    /// <summary>The layers of pictures, from back to front.</summary>
    public enum Sheet
    {
        Cave,
        Plants,
        Water,
        Ground,
        Turf,
    }

    /// <param name="Shade">How dark the four corners are: a digit for each, clockwise from the upper left one.</param>
    public readonly record struct Tile(Sheet Sheet, string Art, Vector2 At, string Shade = "")
    {
        public override string ToString() => $"{Shapes.Text(At)} {Shade}".TrimEnd();
    }

    private const string File = "adventure#";

    /// <summary>The letters for the open sides of a block, in their order in the names of pictures: top, bottom, left, right.</summary>
    private const string AllSides = "tblr";
    private const int WaysToLieOpen = 15;

    private const string BesideLamps = "o:.#/\\-~";

    /// <summary>In cells; from this depth on, the earth has its full darkness.</summary>
    private const int DeepestCells = 4;
    private const int Darkest = 9;

    /// <summary>One in this many cells of earth has something buried in it.</summary>
    private const int BuriedEvery = 14;
    private static readonly string[] Earth = ["ground", "ground", "ground_2", "ground_3", "ground_4"];

    /// <summary>The build makes pictures of all these drawings.</summary>
    public static IEnumerable<string> Arts(Legend legend) =>
        Earth
            .Concat(Enumerable.Range(1, WaysToLieOpen).Select(static open => $"ground_{SidesOf(open)}"))
            .Concat(["turf", "turf_l", "turf_r", "turf_lr", "plank", "plank_l", "plank_r", "cave"])
            .Concat(["slope_up", "slope_down", "slope_up_2", "slope_down_2"])
            .Concat(legend.Dress("plants"))
            .Concat(legend.Dress("buried"))
            .Concat(legend.Dress("walls"))
            .Concat(legend.Dress("ceilings"))
            .Concat(legend.Dress("waters"))
            .Concat(legend.Signs.Select(legend.TileOf).OfType<(string Usual, string Last)>().SelectMany(Both))
            .Select(static id => File + id);

    private static string[] Both((string Usual, string Last) tile) => [tile.Usual, tile.Last];

    private static string SidesOf(int open) => string.Concat(AllSides.Where((_, i) => (open >> i & 1) == 1));

    private readonly int[,] _depths = Depths(grid);

    public IEnumerable<Tile> Tiles()
    {
        Tile[] walls = [.. Walls()];
        return
        [
            .. Caves(),
            .. walls,
            .. Ceilings(walls),
            .. Weeds(),
            .. Plants(),
            .. Ground(),
            .. Planks(),
            .. Signs(),
            .. Turf(),
        ];
    }

    private Tile At(Sheet sheet, string art, float x, float y, string shade = "") =>
        new(sheet, File + art, new(x, y), shade);

    /// <summary>The random numbers are the same on the simple and the difficult track.</summary>
    private readonly int[] _dice = [.. Throw(MapSite.Dice(name), grid.Width * grid.Height)];

    private static IEnumerable<int> Throw(Random dice, int times) =>
        Enumerable.Range(0, times).Select(_ => dice.Next());

    private bool IsSolid(int x, int y) =>
        grid.IsGround(x, y) || grid.IsSlope(x, y) || legend.IsFloor(grid[x, y]);

    /// <summary>The ground ends where another world begins.</summary>
    private bool GoesOn(int x, int y, int way) => IsSolid(x + way, y) && worlds.At(x) == worlds.At(x + way);

    private IEnumerable<Tile> Caves() =>
        grid.Cells()
            .Where(cell => grid.IsOrLiesIn(LevelGrid.Cave, cell.X, cell.Y) || IsFloodedCave(cell.X, cell.Y))
            .Select(cell => At(Sheet.Cave, "cave", cell.X, cell.Y + 1));

    /// <summary>Water below a roof gets a cave's wall.</summary>
    private bool IsFloodedCave(int x, int y) =>
        grid.IsOrLiesIn(LevelGrid.Water, x, y)
        && Enumerable
            .Range(y, grid.Height - y)
            .Any(above => grid.IsGround(x, above) || grid.IsOrLiesIn(LevelGrid.Cave, x, above));

    private IEnumerable<Tile> Ground()
    {
        foreach (var (x, y, sign) in grid.Cells())
        {
            if (sign != LevelGrid.Ground && !legend.IsFloor(sign))
                continue;
            string open =
                (IsSolid(x, y + 1) ? "" : "t")
                + (IsSolid(x, y - 1) ? "" : "b")
                + (GoesOn(x, y, way: -1) ? "" : "l")
                + (GoesOn(x, y, way: 1) ? "" : "r");
            int dice = _dice[y * grid.Width + x];
            string art = open.Length > 0 ? $"ground_{open}" : Earth[dice % Earth.Length];
            yield return At(Sheet.Ground, art, x, y + 1, ShadeOf(x, y));
            string[] buried = legend.Dress("buried");
            dice /= Earth.Length; // The rest of the number decides what is buried
            if (_depths[x, y] > 0 && _depths[x + 1, y + 1] > 0 && dice % BuriedEvery == 0)
                yield return At(
                    Sheet.Ground,
                    buried[dice / BuriedEvery % buried.Length],
                    x + 0.5f,
                    y + 0.5f,
                    ShadeOf(x, y)
                );
        }
    }

    /// <summary>The darkness of a cell's corners, as a <see cref="Tile"/> has it; "" when none is dark.</summary>
    private string ShadeOf(int x, int y)
    {
        ReadOnlySpan<int> corners =
        [
            _depths[x, y + 1],
            _depths[x + 1, y + 1],
            _depths[x + 1, y],
            _depths[x, y],
        ];
        string shade = "";
        foreach (int depth in corners)
            shade += (depth * Darkest / DeepestCells).ToString(CultureInfo.InvariantCulture);
        return shade == "0000" ? "" : shade;
    }

    private static int[,] Depths(LevelGrid grid)
    {
        var depths = new int[grid.Width + 1, grid.Height + 1];
        for (int x = 0; x <= grid.Width; x++)
        for (int y = 0; y <= grid.Height; y++)
            depths[x, y] = DepthOf(grid, x, y);
        return depths;
    }

    private static int DepthOf(LevelGrid grid, int x, int y)
    {
        for (int reach = 1; reach <= DeepestCells; reach++)
        for (int dx = -reach; dx < reach; dx++)
        for (int dy = -reach; dy < reach; dy++)
            if (!grid.IsGround(x + dx, y + dy))
                return reach - 1;
        return DeepestCells;
    }

    private bool HasTurf(int x, int y) =>
        grid.IsGround(x, y) && !IsSolid(x, y + 1) && !grid.IsOrLiesIn(LevelGrid.Cave, x, y + 1);

    /// <summary>The turf's end is round where the ground ends, but not where a slope or wall follows.</summary>
    private IEnumerable<Tile> Turf()
    {
        foreach (var (x, y, _) in grid.Cells().Where(cell => HasTurf(cell.X, cell.Y)))
        {
            string ends = (GoesOn(x, y, way: -1) ? "" : "l") + (GoesOn(x, y, way: 1) ? "" : "r");
            yield return At(Sheet.Turf, ends.Length > 0 ? $"turf_{ends}" : "turf", x, y + 1);
        }
        foreach (var slope in LevelGround.Slopes(grid))
            yield return At(
                Sheet.Turf,
                (slope.Rises ? "slope_up" : "slope_down") + (slope.Length == 2 ? "_2" : ""),
                slope.X,
                slope.Y + 1
            );
    }

    private IEnumerable<Tile> Planks()
    {
        foreach (var (x, y, length) in grid.Runs(LevelGrid.Plank))
            for (int i = 0; i < length; i++)
            {
                string end =
                    length == 1 ? ""
                    : i == 0 ? "_l"
                    : i == length - 1 ? "_r"
                    : "";
                yield return At(Sheet.Ground, $"plank{end}", x + i, y + 1);
            }
    }

    private IEnumerable<Tile> Signs()
    {
        foreach (var (x, y, sign) in grid.Cells())
            if (
                !legend.JoinsInBlocks(sign)
                && legend.TileOf(sign) is { } tile
                && legend.DirectionOfRow(sign) is { } way
            )
            {
                bool isLast = grid[x + (int)way.X, y + (int)way.Y] != sign;
                // Floors are on a higher layer, so that the earth of a single track (simple or difficult) can't cover them
                var sheet = legend.IsFloor(sign) ? Sheet.Turf : Sheet.Ground;
                yield return At(sheet, isLast ? tile.Last : tile.Usual, x, y + 1);
            }
        foreach (char sign in legend.Signs.Where(legend.JoinsInBlocks))
            if (legend.TileOf(sign) is { } tile)
                foreach (var (x, y, _) in grid.Cells().Where(cell => grid.IsOrLiesIn(sign, cell.X, cell.Y)))
                    yield return At(
                        Sheet.Water,
                        IsSolid(x, y + 1) || grid.IsOrLiesIn(sign, x, y + 1) ? tile.Usual : tile.Last,
                        x,
                        y + 1
                    );
    }

    /// <summary>Of all free cells that are near each other, the one with the highest random number gets a plant.</summary>
    private IEnumerable<Tile> Plants()
    {
        const int apart = 2;
        string[] plants = legend.Dress("plants"),
            low = [.. plants.Except(legend.Dress("tall"))];
        foreach (var (x, y, _) in grid.Cells())
        {
            int dice = PlantDice(x, y);
            if (dice < 0 || Enumerable.Range(x - apart, 2 * apart + 1).Any(near => PlantDice(near, y) > dice))
                continue;
            string[] fitting = HasRoom(x, y + 1) ? plants : low;
            yield return At(Sheet.Plants, fitting[dice % fitting.Length], x + 0.5f, y + 1);
        }
    }

    /// <summary>-1 for a cell in which no plant can grow.</summary>
    private int PlantDice(int x, int y) =>
        x > 0
        && x < grid.Width - 1
        && grid[x, y + 2] == LevelGrid.Air
        && Enumerable.Range(x - 1, 3).All(near => HasTurf(near, y) && grid[near, y + 1] == LevelGrid.Air)
            ? _dice[y * grid.Width + x]
            : -1;

    /// <summary>A tree must not reach into a wall or out of the level, or hide things in its crown.</summary>
    private bool HasRoom(int x, int y)
    {
        const int crown = 2,
            height = 4;
        return y + height <= grid.Height
            && Enumerable
                .Range(x - crown, 2 * crown + 1)
                .All(near => Enumerable.Range(y, height).All(high => grid[near, high] == LevelGrid.Air));
    }

    private IEnumerable<Tile> Walls() =>
        Scattered("walls", IsBareWall, apartX: 4, apartY: 3, at: new(0.5f, 1));

    private bool IsBareWall(int x, int y) =>
        Around(x, reach: 1, y, y + 1).All(cell => grid[cell.X, cell.Y] == LevelGrid.Cave)
        && Around(x, reach: 2, y - 2, y + 2).All(cell => BesideLamps.Contains(grid[cell.X, cell.Y]));

    private IEnumerable<Tile> Ceilings(IReadOnlyList<Tile> walls) =>
        Scattered(
            "ceilings",
            (x, y) =>
                Around(x, reach: 1, y + 1, y + 1).All(cell => grid.IsGround(cell.X, cell.Y))
                && Around(x, reach: 1, y - 2, y).All(cell => grid[cell.X, cell.Y] == LevelGrid.Cave)
                && !walls.Any(thing => Vector2.Distance(thing.At, new(x + 0.5f, y + 0.5f)) < 2),
            apartX: 3,
            apartY: 0,
            at: new(0.5f, 1)
        );

    private IEnumerable<Tile> Weeds() =>
        Scattered(
            "waters",
            (x, y) =>
                IsSolid(x, y - 1)
                && Around(x, reach: 0, y, y + 1).All(cell => grid[cell.X, cell.Y] == LevelGrid.Water),
            apartX: 2,
            apartY: 0,
            at: new(0.5f, 0)
        );

    private static IEnumerable<(int X, int Y)> Around(int x, int reach, int low, int high) =>
        from near in Enumerable.Range(x - reach, 2 * reach + 1)
        from row in Enumerable.Range(low, high - low + 1)
        select (near, row);

    /// <summary>Of the fitting cells near each other, the one with the highest random number gets a decoration.</summary>
    /// <param name="kind">An attribute of the legend's element "dress".</param>
    private IEnumerable<Tile> Scattered(
        string kind,
        Func<int, int, bool> fits,
        int apartX,
        int apartY,
        Vector2 at
    )
    {
        string[] things = legend.Dress(kind);
        int turn = _dice[0] % things.Length;
        var dice = grid.Cells()
            .Where(cell => fits(cell.X, cell.Y))
            .ToDictionary(static cell => (cell.X, cell.Y), cell => _dice[cell.Y * grid.Width + cell.X]);
        foreach (var ((x, y), die) in dice)
            if (!Around(x, apartX, y - apartY, y + apartY).Any(near => dice.GetValueOrDefault(near) > die))
                yield return At(Sheet.Plants, things[turn++ % things.Length], x + at.X, y + at.Y);
    }

    /// <summary>One component for each layer of pictures, from back to front.</summary>
    public static IEnumerable<XElement> Fields(IEnumerable<Tile> tiles) =>
        tiles
            .GroupBy(static tile => tile.Sheet)
            .OrderBy(static sheet => sheet.Key)
            .Select(sheet =>
            {
                var arts = sheet.Select(static tile => tile.Art).Distinct().ToList();
                return SceneTree.Com(
                    "TileField",
                    ("Order", (int)sheet.Key),
                    ("Art", string.Join("; ", arts)),
                    ("Tiles", string.Join(", ", sheet.Select(tile => $"{arts.IndexOf(tile.Art)} {tile}")))
                );
            });
}
