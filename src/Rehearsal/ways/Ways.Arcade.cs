using static EmberWilds.System_Name_All;

namespace EmberWilds.Rehearsal;

// The machines of the game room
public static partial class Ways
{
    /// <summary>The machines are for those who have reached their level.</summary>
    public static readonly Account Visitor = Account.Mid with { Level = Consts.const_game_air_plane_open_level };

    private static Way[] Arcade =>
        [
            InGameRoom("game_2048", game_2048),
            InGameRoom("jewels", game_clear_three),
            InGameRoom("space_enter", game_airPlane),
            new("space_fight", ToGameRoom, Step.Talk(game_airPlane), "enter_btn_1", "game_pause_btn")
            {
                Account = Visitor,
                CloseKey = "pause_go_home_btn",
                Stays = true,
            },
            InGameRoom("adventure", game_jump),
            new("adventure_hud", ToGameRoom, Step.Talk(game_jump), "UI_AdventureItem[0]/unlock_img", "enter_map_btn")
            {
                Account = Visitor,
                Stays = true,
            },
        ];

    private static Way InGameRoom(string layout, System_Name_All machine) =>
        new(layout, ToGameRoom, Step.Talk(machine)) { Account = Visitor };

    public static Step ToGameRoom => Travel(MapId.GameRoom);
}
