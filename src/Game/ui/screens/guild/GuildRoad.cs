namespace EmberWilds;

/// <summary>The way from the guild's house to one of its fights. It begins at the player's own fire.</summary>
internal static class GuildRoad
{
    /// <summary>Tells the player when he may not.</summary>
    public static bool MaySetOut()
    {
        if (!MapScenes.IsAtHome)
            Announce.Toast("只能从避难所或营地前往");
        return MapScenes.IsAtHome;
    }

    public static void SetOut(int map)
    {
        Registry.GuildWindows!.closeGuildHallPanelBtnClick();
        Registry.Hud!.goToMap(map, Player_in_area_id.area0);
    }
}
