namespace EmberWilds;

/// <summary>The way from the guild's house to one of its fights.</summary>
internal static class GuildRoad
{
    /// <summary>Why the player can't set out from here; null when he can.</summary>
    public static string? Refusal => MapScenes.IsAtHome ? null : "只能从避难所或营地前往";

    /// <summary>Returns whether the player is in the shelter or the camp. If not, tells him to go there first.</summary>
    public static bool DemandHome()
    {
        if (Refusal is not { } refusal)
            return true;
        Announce.Toast(refusal);
        return false;
    }

    public static void SetOut(int map)
    {
        Registry.GuildWindows.closeGuildHallPanelBtnClick();
        Registry.Hud.goToMap(map, Player_in_area_id.area0);
    }
}
