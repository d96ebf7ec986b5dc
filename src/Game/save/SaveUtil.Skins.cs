using System.Globalization;

namespace EmberWilds;

public static partial class SaveUtil
{
    private const string SkinKey = "cur_player_skin_id";

    /// <summary>Ids of the hero's skins that the player owns; null while he has none.</summary>
    public static string[]? loadAllSkinId() =>
        Load(SkinKey) is { Length: > 0 } saved ? saved.Split(',') : null;

    public static void saveNewSkinId(int skinId)
    {
        string id = skinId.ToString(CultureInfo.InvariantCulture);
        Save(SkinKey, loadAllSkinId() is { } owned ? string.Join(',', [.. owned, id]) : id);
    }

    public static void AddOwnedSkin(int skinId) => saveNewSkinId(skinId);
}
