namespace EmberWilds;

/// <summary>Where the player wakes up after a death.</summary>
/// <param name="Map">The map on which the player wakes up; null = the one on which he died, at his save point.</param>
/// <param name="AsksForStamina">Whether the player may stay only if he pays stamina for it.</param>
/// <param name="Landing">The point of the camp at which the player arrives; 0 = its usual one.</param>
public readonly record struct Awakening(int? Map, bool AsksForStamina = false, int Landing = 0)
{
    /// <summary>The text that the player reads as he falls.</summary>
    public string Comfort =>
        PlaceName is { } place
            ? LangUtil.getStr("你会在{0}醒来，{1}", LangUtil.getStr(place), LangUtil.getStr(Remains))
            : "";

    private string Remains => Map == MapId.LumberCamp ? "它的伤不会好，下次接着打" : "捡到的东西都还在";

    private string? PlaceName =>
        Map switch
        {
            MapId.Camp => "营地",
            MapId.Shelter => "避难所",
            MapId.MineEntrance => "矿洞口",
            MapId.LumberCamp => "伐木场",
            MapId.SurvivalBase => "码头",
            _ => null,
        };
}

/// <summary>The rules of what a death costs, by the mode that is played.</summary>
public static class DeathRules
{
    /// <summary>From this level on, the player pays stamina to go on after a death.</summary>
    private const int PayingLevel = 16;
    private const int LastChapterWithRevival = 19;

    /// <summary>An area of the first chapter in which the player can't be revived on the spot.</summary>
    private const Player_in_area_id PlatformOverMelt = Player_in_area_id.area4;

    public static bool OffersRevival(int map, Player_in_area_id area, int level, int stamina, int revivalsUsed)
    {
        bool isPlaceWithout =
            map > LastChapterWithRevival || (map == MapId.FirstChapter && area == PlatformOverMelt);
        bool canPay = level < PayingLevel || stamina >= Stamina.ChapterCost;
        return !Registry.IsDriving
            && !ModeTraits.EndsWithDeath
            && !isPlaceWithout
            && canPay
            && revivalsUsed < Consts.const_cur_version_max_dead_relive;
    }

    /// <summary>
    /// Where the player wakes up. <see cref="MapId.Shelter"/> stands for his home here: the caller replaces it by
    /// <see cref="Reached.Home"/>.
    /// </summary>
    public static Awakening AwakeningAfter(int map, int level, int stamina, bool hasHome)
    {
        if (AwakeningOfMode(map) is { } ofMode)
            return ofMode;
        bool isAlreadyHome = map is MapId.Shelter or MapId.Camp;
        if (level < PayingLevel || isAlreadyHome || !hasHome)
            return new(Map: null);
        int price = map == MapId.Abyss ? Stamina.AbyssCost : Stamina.ChapterCost;
        return stamina >= price ? new(Map: null, AsksForStamina: true) : new(MapId.Shelter);
    }

    private static Awakening? AwakeningOfMode(int map)
    {
        if (Registry.IsInSurvival)
            return new(MapId.SurvivalBase);
        if (Registry.IsVisiting)
            return new(MapId.Camp);
        if (Registry.IsInSecretRealm)
            return new(MapId.Camp, Landing: Landing.AtSecretRealm);
        if (Registry.IsInMine)
            return new(MapId.MineEntrance);
        if (Registry.IsInForest)
            return new(MapId.LumberCamp);
        if (map == MapId.GameRoom || ModeTraits.IsEnteredFromShelter)
            return new(MapId.Shelter);
        if (Registry.IsInLimitChallenge)
            return new(MapId.Camp, Landing: Landing.AtLimitChallenge);
        if (Registry.IsInRescue || Registry.IsInArchery || MapId.IsSpecialQuest(map))
            return new(MapId.Shelter);
        return null;
    }
}
