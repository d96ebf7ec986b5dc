namespace EmberWilds;

/// <summary>The way from the guild's house to one of its fights. It begins at the player's own fire.</summary>
internal static class GuildRoad
{
    /// <summary>Why nobody sets out from here; null where he may. The house can be looked at from everywhere.</summary>
    public static string? Refusal => MapScenes.IsAtHome ? null : "只能从避难所或营地前往";

    /// <summary>Tells the player when he may not.</summary>
    public static bool MaySetOut()
    {
        if (Refusal is not { } refusal)
            return true;
        Announce.Toast(refusal);
        return false;
    }

    /// <summary>Leaves the hall for this map of the guild.</summary>
    public static void SetOut(int map)
    {
        Registry.GuildWindows.closeGuildHallPanelBtnClick();
        Registry.Hud.goToMap(map, Player_in_area_id.area0);
    }
}
