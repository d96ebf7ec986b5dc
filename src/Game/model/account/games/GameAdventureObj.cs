/*
 * Holds the adventure's maps and the player's furthest page, read from one saved record. The
 * constructor loads that record and then brings the states up to the current day, so a map saved
 * as closed may be open afterwards. getStarByType sums over the same list.
 */
namespace EmberWilds;

/// <summary>The adventure mode's maps.</summary>
public partial class GameAdventureObj
{
    public const int AllStars = 0,
        SimpleStars = 1,
        DifficultStars = 2;

    public int constCount = 45;

    public ref int LevelCount => ref constCount;

    /// <summary>The furthest page of maps on which the player has played. The chapter isn't used, only loaded and saved.</summary>
    public int curMap,
        curChapter;

    public ref int FurthestPage => ref curMap;
    public List<AdventureObj> mapAdventureObj = [];

    public ref List<AdventureObj> Levels => ref mapAdventureObj;

    public GameAdventureObj()
    {
        // Must come first, as UpdateDataStatus walks the list that is built here.
        LoadLocalData();
        UpdateDataStatus();
    }

    public void LoadLocalData()
    {
        var saved = new SavedRecord("adventure", SaveUtil.loadGameAdventureData(), separator: '#');
        FurthestPage = saved.Amount(0);
        curChapter = saved.Amount(1);
        var maps = saved.Group(2);
        // Numbers the maps by position, from 1 to LevelCount; field 0 of a saved map is never
        // read.
        Levels =
        [
            .. Enumerable.Range(0, LevelCount).Select(i => ReadMap(i + 1, maps.Group(i, separator: '_'))),
        ];
    }

    /// <summary>Older saves lack the last two fields, which are the rewards for three stars.</summary>
    private static AdventureObj ReadMap(int key, SavedRecord saved)
    {
        // Fields 1 to 6 are needed together, so a shorter record gives a fresh map.
        if (saved.Count <= 6)
            return new AdventureObj(key);
        var map = new AdventureObj(
            key,
            simpleStar: saved.Amount(1),
            simpleState: saved.Amount(2),
            difficultStar: saved.Amount(3),
            difficultState: saved.Amount(4),
            simplePassClaim: saved.Amount(5),
            difficultPassClaim: saved.Amount(6)
        );
        // Index 8 exists only from nine fields on; with seven or eight, both rewards keep the new
        // map's values.
        if (saved.Count > 8)
            (map.SimpleStarRewardTaken, map.DifficultStarRewardTaken) = (saved.Amount(7), saved.Amount(8));
        return map;
    }

    /// <summary>
    /// Negative stars count as 0 so that they don't lower the sum; an unknown kind gives 0.
    /// </summary>
    public int getStarByType(int stars) =>
        Levels.Sum(map =>
            stars switch
            {
                AllStars => Math.Max(0, map.simpleStar) + Math.Max(0, map.difficultStar),
                SimpleStars => Math.Max(0, map.simpleStar),
                DifficultStars => Math.Max(0, map.difficultStar),
                _ => 0,
            }
        );
}
