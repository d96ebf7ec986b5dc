using System.Text.Json;

namespace EmberWilds;

// The player's place in the guild: others may have taken him in, sent him away, promoted or deposed him
public partial class V_Gameing_UI_Guild_Sys
{
    /// <summary>Takes over how the guild stands, and says what others have done to the player's place in it.</summary>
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

    /// <summary>Who is on his way into the guild's chapter reads it there, once its own news is told.</summary>
    private static void Tell(string news)
    {
        if (Registry.IsMapChanging && Registry.IsInGuildChapter)
            Registry.Hud.TellOnArrival(news);
        else
            Announce.Toast(news, seconds: 7);
    }

    private bool IsHouseOpen => guildHallPanel.Active || guildListPanel.Active;

    /// <summary>He was sent away, taken in or deposed while he was here.</summary>
    private void ReopenHouse()
    {
        CloseHouse();
        openGuildWindow();
    }

    /// <summary>The player is no member any more: closes the guild's windows and forgets it.</summary>
    private void LeaveHouse()
    {
        CloseHouse();
        Membership.ForgetGuild();
        HideMarks();
    }

    /// <summary>The rooms that lie over the hall close first.</summary>
    private void CloseHouse()
    {
        for (int windows = OpenWindows.curOpenWinList.Count; windows > 0 && IsHouseOpen; windows--)
            OpenWindows.CloseTop();
    }
}
