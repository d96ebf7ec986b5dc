/*
 * Turns map ids into scene names and finds loaded scenes by name. loadMainMap keeps the result of
 * Of in Registry.MapScene, loads that scene later and plans Unload for the one left behind. Of
 * draws a random place for MechBattle and StageChallenge, so two calls with one id can differ:
 * keep the name instead of asking again.
 */
namespace EmberWilds;

public static class MapScenes
{
    public const string None = Noted.Null;

    /// <summary>The name of a map's scene.</summary>
    public static string Of(int map) =>
        map switch
        {
            MapId.Rescue => "Ying_Jiu_Sys",
            MapId.Rainbow => "Cai_Hong_Sys",
            MapId.WorldBoss => "World_Boss_Sys",
            MapId.LumberCamp => "Fa_Mu_Chang_Sys",
            MapId.MineEntrance => "Kuang_Dong_Sys",
            MapId.CoreBattle => "Core_Battle_Sys",
            MapId.GuildChapter => "Guild_Chapter_Sys",
            MapId.SecondMaze => "Mi_Gong_2",
            MapId.GuildMine => "Guild_Kuang_Dong_Sys",
            MapId.MechBattle => MechBattle(Util.rndInt(1, 5)),
            MapId.StageChallenge => EventChapter(Util.rndInt(1, 3)),
            MapId.GameRoom => "Game_Room_Sys",
            MapId.Graveyard => "Mu_Di_Sys",
            MapId.GuildBoss => "Guild_Boss_Sys",
            MapId.NewYear => "New_Year_Sys",
            MapId.SurvivalBase => "live_base_map",
            _ when MapId.IsArena(map) => Arena(map - MapId.HuntArena + 1),
            _ when MapId.IsSurvival(map) => Island(map - MapId.SurvivalBase),
            _ => Chapter(map),
        };

    /// <summary>
    /// Whether a map is the one that is shown. The saved map doesn't tell this: as soon as a chapter's boss is dead,
    /// the next map is saved. Works only for maps with a single scene.
    /// </summary>
    public static bool IsOn(int map) => Registry.MapScene == Of(map);

    /// <summary>
    /// A visited shelter has the same scene as the player's own, so the scene name alone can't tell
    /// them apart.
    /// </summary>
    public static bool IsAtHome => !Registry.IsVisiting && (IsOn(MapId.Shelter) || IsOn(MapId.Camp));

    [SceneName]
    private static string MechBattle([CheckedWith("1..4")] int place) => $"ji_jia_battle_{place}";

    [SceneName]
    private static string EventChapter([CheckedWith("1..2")] int place) => $"Activity_Chapter_{place}";

    /// <summary>
    /// HuntArena itself gives place 1, because Of adds 1 to the distance from it.
    /// </summary>
    [SceneName]
    private static string Arena([CheckedWith("1..3")] int place) => $"Arena_Battle_{place}";

    /// <summary>
    /// SurvivalBase has its own arm earlier in Of, so it never comes here as place 0.
    /// </summary>
    [SceneName]
    private static string Island([CheckedWith("1..10")] int place) => $"live_map_{place}";

    [SceneName]
    private static string Chapter(
        [CheckedWith("1..21, 501..510, 601..607, 701..705, 801..805, 996..1000, 1602..1605, 1702")] int map
    ) => $"chapter_{map}";

    public static void Unload(string name)
    {
        if (Find(name) is { } loaded)
            World.Current.Scenes.Unload(loaded);
    }

    /// <summary>
    /// The scene stays loaded; only its root objects go inactive. An unloaded name gives an empty
    /// list, and nothing happens.
    /// </summary>
    public static void SwitchOff(string name)
    {
        foreach (var root in Find(name)?.Roots.ToArray() ?? [])
            root.Active = false;
    }

    private static Scene? Find(string name) =>
        World.Current.Scenes.Loaded.FirstOrDefault(scene => scene.Name == name);
}
