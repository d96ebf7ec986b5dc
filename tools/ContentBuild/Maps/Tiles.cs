/*
 * Covers a box with a grid of tiles and registers the box as a bridge of the site. Lay works out
 * the grid from the sizes, and its local Tile places a randomly chosen copy of one child element
 * in each cell.
 */
using System.Numerics;
using System.Xml.Linq;

namespace ContentBuild.Maps;

/// <summary>Lays <c>&lt;tiles box="…"/&gt;</c>: ground that leads over a pit, covered with copies of what is written inside the element.</summary>
internal static class Tiles
{
    public static List<XElement> Lay(XElement tiles, MapSite site)
    {
        var box = Shapes.Box((string?)tiles.Attribute("box") ?? "");
        // The bridge is registered first, so an element without "size" still makes one, only with
        // no tiles.
        site.Bridges.Add(box);
        if ((string?)tiles.Attribute("size") is not { } text)
            return [];
        var size = Shapes.Places(text)[0];
        // Rounded to whole tiles: a width of 5.1 with tiles of 1 gives 5 columns.
        int columns = (int)MathF.Round(box.Width / size.X),
            rows = (int)MathF.Round(box.Depth / size.Y);
        bool isFromEast = (string?)tiles.Attribute("from") == "east";
        var kinds = tiles.Elements().ToList();
        var dice = MapSite.Dice($"{box}");
        return [.. Enumerable.Range(0, columns * rows).Select(Tile)];

        XElement Tile(int number)
        {
            // Numbers run down each column. With 3 columns and 2 rows, number 1 is the lower tile
            // of column 0, or of column 2 from the east.
            int column = isFromEast ? columns - 1 - number / rows : number / rows;
            var at = new Vector2(
                box.Left + (column + 0.5f) * size.X,
                box.High - (number % rows + 0.5f) * size.Y
            );
            var picture = new XElement(kinds[dice.Next(kinds.Count)]);
            // An Order written on the child wins over the one from the ground line.
            if (picture.Attribute("Order") == null)
                picture.SetAttributeValue("Order", Engine.GroundLine.OrderAt(at.Y));
            return SceneTree.Obj($"{tiles.Attribute("name")?.Value}_{number + 1}", at, picture);
        }
    }
}
