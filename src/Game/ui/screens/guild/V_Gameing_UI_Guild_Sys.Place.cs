using System.Text.Json;

namespace EmberWilds;

public partial class V_Gameing_UI_Guild_Sys
{
    /// <summary>
    /// Returns the news for the player when others have changed his place in the guild; null when there is none.
    /// </summary>
    private string? TakePlace(JsonElement reply)
    {
        var before = GuildPlace.Known;
        TakeGuild(reply);
        return before == null ? null : GuildPlace.Known!.NewsSince(before);
    }

    private void TellOfPlace(string? news)
    {
        if (news == null)
            return;
        Tell(news);
        if (IsHouseOpen)
            ReopenHouse();
    }

    private static void Tell(string news)
    {
        if (Registry.IsMapChanging && Registry.IsInGuildChapter)
            Registry.Hud.TellOnArrival(news);
        else
            Announce.Toast(news, seconds: 7);
    }

    private bool IsHouseOpen => guildHallPanel.Active || guildListPanel.Active;

    private void ReopenHouse()
    {
        CloseHouse();
        openGuildWindow();
    }

    private void LeaveHouse()
    {
        CloseHouse();
        Membership.ForgetGuild();
        HideMarks();
    }

    /// <summary>Closes the guild's house.</summary>
    private void CloseHouse()
    {
        for (int windows = OpenWindows.curOpenWinList.Count; windows > 0 && IsHouseOpen; windows--)
            OpenWindows.CloseTop();
    }
}
