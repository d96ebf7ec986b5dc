using System.Globalization;

namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    /// <summary>The images of each champion: four pieces of gear, and then the body.</summary>
    [Count(GearPictures + 1)]
    public Image[] uiRankVornClothesArr1,
        uiRankVornClothesArr2,
        uiRankVornClothesArr3,
        uiRankVornClothesArr4,
        uiRankVornClothesArr5;

    /// <summary>Returns false when the text of the gear is damaged.</summary>
    /// <param name="clothes">The images of the figure: four pieces of gear, and the body.</param>
    public bool TryDress(Image[] clothes, string? gear, string? items, string? skin)
    {
        _ = int.TryParse(skin, CultureInfo.InvariantCulture, out int worn);
        try
        {
            updateRankVornOne(clothes, gear ?? "", items ?? "", worn);
            return true;
        }
        catch (Exception damage) when (damage is FormatException or KeyNotFoundException or ArgumentException)
        {
            Log.Warn($"a player's gear can't be shown: {damage.Message}");
            return false;
        }
    }

    /// <summary>Dresses a figure as <see cref="TryDress"/> does, but in no gear at all when the gear is damaged.</summary>
    public void Dress(Image[] clothes, string? gear, string? items, string? skin)
    {
        if (!TryDress(clothes, gear, items, skin))
            updateRankVornOne(clothes, wornGear: "", items: "", skinId: 0);
    }

    /// <param name="clothes">The images of the figure: four pieces of gear, and the body.</param>
    public void updateRankVornOne(Image[] clothes, string wornGear, string items, int skinId)
    {
        string[] records = items.Split('|');
        var gear = wornGear
            .Split('|')
            .Take(GearPictures)
            .Select(worn => OtherPlayersItem.Rebuild(worn, records))
            .Select(piece => piece?.Record.type == ItemKind.Equipment ? piece : null); // only gear can be worn
        new Doll(clothes[GearPictures], clothes[..GearPictures]).Show(skinId, [.. gear]);
    }
}
