using Engine;

namespace EmberWilds;

/// <summary>Which scene holds a map.</summary>
public static class MapScenes
{
    public const string None = "null";

    /// <summary>Some modes have several, and draw one.</summary>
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
            MapId.Maze => "Mi_Gong_2",
            MapId.GuildMine => "Guild_Kuang_Dong_Sys",
            MapId.MechBattle => $"ji_jia_battle_{Util.rndInt(1, 5)}",
            MapId.EventChapter => $"Activity_Chapter_{Util.rndInt(1, 3)}",
            MapId.GameRoom => "Game_Room_Sys",
            MapId.Graveyard => "Mu_Di_Sys",
            MapId.GuildBoss => "Guild_Boss_Sys",
            MapId.NewYear => "New_Year_Sys",
            MapId.SurvivalBase => "live_base_map",
            _ when MapId.IsArena(map) => $"Arena_Battle_{map - MapId.FirstArena + 1}",
            _ when MapId.IsSurvival(map) => $"live_map_{map - MapId.SurvivalBase}",
            _ => $"chapter_{map}",
        };

    public static bool IsBuilt(int map) => World.Current.Scenes.Exists(Of(map));

    public static void Unload(string name)
    {
        if (Find(name) is { } loaded)
            World.Current.Scenes.Unload(loaded);
    }

    public static void SwitchOff(string name)
    {
        foreach (var root in Find(name)?.Roots.ToArray() ?? [])
            root.Active = false;
    }

    private static Scene? Find(string name) => World.Current.Scenes.Loaded.FirstOrDefault(scene => scene.Name == name);
}
