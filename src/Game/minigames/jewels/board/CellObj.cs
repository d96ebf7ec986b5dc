namespace EmberWilds;

/// <summary>Shows one cell of the jewel board: its ground, and the cover over its jewel.</summary>
public sealed class CellObj : Component
{
    private const int MostLayers = 3;

    public Image ground;

    public Image cover;

    public void SetSprite(Cell cell, bool isDark)
    {
        ground.Art =
            cell.CellType > Cell.Plain ? Layers(Math.Min(cell.CellType, MostLayers))
            : isDark ? "arcade#cell_1b"
            : "arcade#cell_1";
        cover.Object.Active = cell.IsCovered;
        cover.Art = cell.IsLocked ? "arcade#lock" : "arcade#ice";
        cover.Size = cover.ArtSize;
    }

    [PictureName]
    private static string Layers([CheckedWith("2..3")] int count) => $"arcade#cell_{count}";
}
