namespace EmberWilds;

public partial class V_Go_Next_Map
{
    /// <summary>The code for an exit that only leads home and wins no chapter. No map has this number.</summary>
    private const int JustHome = 9999;

    /// <summary>The code for an exit that asks whether to go on to the next mine floor. No map has this number.</summary>
    private const int NextMineFloor = 1703;

    private void GoHome()
    {
        switch (go_map_id)
        {
            case MapId.LumberCamp or MapId.SurvivalBase:
                Registry.Hud.goToMap(go_map_id, Player_in_area_id.area0);
                break;
            case NextMineFloor:
                Registry.Hud.openChoose(ChooseKind.MineExit);
                break;
            case JustHome when Registry.IsInGuildChapter:
                go_map_id = Registry.Player.Reached.MapOrHome(MapId.Shelter);
                Leave(celebrate: () => ChapterWin.Celebrate(hud => hud.ShowGuildChapterWon()));
                break;
            case JustHome:
                GoTo(MapId.Shelter);
                break;
            case Landing.ShelterGate:
                GoTo(MapId.Shelter, landing: go_map_id);
                break;
            case Landing.AtSecretRealm or Landing.AtLimitChallenge:
                GoTo(MapId.Camp, landing: go_map_id);
                break;
            default:
                int? won = WonHere;
                CountChapter(won: NextChapter - 1);
                go_map_id = MapId.Shelter;
                Leave(won);
                break;
        }
    }

    private void GoTo(int map, int landing = Landing.None)
    {
        if (landing != Landing.None)
            Registry.NextLanding = landing;
        go_map_id = Registry.Player.Reached.MapOrHome(map);
        goMapNow();
    }
}
