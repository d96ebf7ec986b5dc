/*
 * Keeps and shows the log of signings. AskForSignings empties the list and requests the log,
 * getGuildSignLogData adds the reply, and addSignInItem puts the player's own new signing on top.
 * Each change is followed by ShowGuildSignInPanelData, which writes the whole text again from
 * curSignInList.
 */
using System.Text.Json;

namespace EmberWilds;

public partial class V_Gameing_UI_Guild_Sys
{
    public ScrollView signInScrollView;

    public ServerListNote signInNote;

    public List<GuildSignInData> curSignInList = [];

    private void AskForSignings()
    {
        // Emptied and drawn before the request, so that old lines don't stand there while the
        // answer is awaited.
        curSignInList = [];
        ShowGuildSignInPanelData();
        signInNote.Ask((hear, fail) => MyHttpUtil.getGuildSignLog(hear, fail), getGuildSignLogData);
    }

    public void getGuildSignLogData(JsonElement reply)
    {
        // Added at the end, so a signing that addSignInItem inserted in the meantime stays on top.
        curSignInList.AddRange(GuildRows.Of(reply, "logs", GuildSignInData.Read));
        ShowGuildSignInPanelData();
        if (curSignInList.Count == 0)
            signInNote.Say("还没有人签到");
    }

    public void addSignInItem(GuildSignInData signing)
    {
        curSignInList.Insert(0, signing);
        // The note may still say that nobody has signed in, which is no longer true.
        signInNote.Object.Active = false;
        ShowGuildSignInPanelData();
    }

    public void ShowGuildSignInPanelData()
    {
        signInLogTxt.Text = string.Join('\n', curSignInList.Select(getSiginInfoByData));
        signInScrollView.ScrollToStart();
    }

    public string getSiginInfoByData(GuildSignInData signing)
    {
        // Any type but WithGold is written as a coin signing, even the 0 of a row whose type
        // wasn't read.
        string kind =
            signing.type == GuildSignInData.WithGold
                ? $"[FFFA3A][{LangUtil.getStr("金币签到")}][-]"
                : $"[{LangUtil.getStr("硬币签到")}]";
        return LangUtil.getStr(
            "{0}{1}，经验+{2}",
            ShownName.Of(signing.name, otherwise: "神秘组织"),
            kind,
            $"{signing.exp}"
        );
    }
}
