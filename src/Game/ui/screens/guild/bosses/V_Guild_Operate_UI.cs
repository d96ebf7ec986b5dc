/*
 * Lists the guild's bosses and keeps that list current. Opening it clears the old rows and asks
 * the server; the answer sets the server's time, the bosses and the rows, in that order, and after
 * a search the player is told what he found. From then on Update counts the rows down, while a
 * click on a row leads to the battle window, which belongs to this same component.
 */
using System.Text.Json;

namespace EmberWilds;

/// <summary>The window of the bosses that the guild finds and fights together.</summary>
public partial class V_Guild_Operate_UI : Component
{
    public SceneObject guild_operate_list_main;
    public SceneObject btn_operate_list_close,
        guildOperateItemPb,
        no_find_boss_info1,
        no_find_boss_info2;
    public Grid listGrid;
    public ServerListNote operateListNote;

    public List<GuildOperateBoss> guildOperateBoss = [];

    /// <summary>
    /// Filled through Rows and walked by the clock, which hides the rows of fled bosses.
    /// </summary>
    public List<UI_GuildOperateItem> uiGuildItem = [];

    private WindowDoor ListDoor =>
        new(guild_operate_list_main, operate_list_close_btn_click, Door.ClosesOnBackKey);
    /// <summary>
    /// Kept after first use, so that every opening works on the same rows.
    /// </summary>
    private RowList<UI_GuildOperateItem> Rows => field ??= new(guildOperateItemPb, listGrid, uiGuildItem);

    protected override void Awake()
    {
        btn_operate_list_close.OnClick(operate_list_close_btn_click);
        WireBoss();
    }

    /// <param name="looksForBoss">Whether the server is to look for another boss first.</param>
    public void openGuildOperatePanel(bool looksForBoss)
    {
        const int opens = Consts.GuildBossesOpenAt;
        if (Registry.Player.curLevel < opens)
        {
            Announce.Toast(LangUtil.getStr("{0}级开启", $"{opens}"), seconds: 1);
            return;
        }
        ListDoor.Open();
        // Until the answer comes, neither the rows of the last opening nor the notes for an empty
        // list may show.
        Rows.Clear();
        no_find_boss_info1.Active = no_find_boss_info2.Active = false;
        operateListNote.Ask(
            (hear, fail) => MyHttpUtil.getGuildBossList(looksForBoss, hear, fail),
            reply =>
            {
                Registry.CanFindGuildBoss &= !looksForBoss; // the player can find only one boss a day
                // Must come before TellFind, which searches the list that this call stores.
                getOperateBossData(reply);
                if (looksForBoss)
                    TellFind();
                looksForBoss = false; // at midnight the list is asked for again, without looking for another boss
            }
        );
    }

    /// <inheritdoc cref="openGuildOperatePanel"/>
    public void OpenBossList(bool looksForBoss) => openGuildOperatePanel(looksForBoss);

    public void operate_list_close_btn_click(SceneObject? btn = null) => ListDoor.Close(btn);

    public void getOperateBossData(JsonElement reply)
    {
        // Comes first because Listed judges by this time who has fled and who was beaten too long
        // ago.
        serverTime = ClacUtil.intToTime(reply.Number("time"));
        guildOperateBoss = GuildRows.Of(reply, "boss", GuildOperateBoss.Read);
        showOperateBossData();
    }

    public void showOperateBossData()
    {
        // The full list stays in guildOperateBoss; only the rows are limited to the listed ones.
        var listed = GuildOperateBoss.Listed(guildOperateBoss, serverTime);
        no_find_boss_info1.Active = no_find_boss_info2.Active = listed.Count == 0;
        // Only takes the mark away when nothing is left to fight; an open boss leaves it as it
        // was.
        if (!listed.Exists(boss => boss.status == GuildOperateBoss.Open))
        {
            Registry.HasGuildBossToFight = false;
            Registry.GuildWindows?.ShowDots();
        }
        Rows.Fill(listed, (row, boss) => row.Init(boss));
        // Lets the next Update write the countdown texts at once instead of after up to a second.
        timeTip = 0;
    }

    /// <summary>Names the boss that the player has just found.</summary>
    private void TellFind()
    {
        // The list doesn't say which boss is new, so among the player's own finds the one that
        // flees last is named. With finds fleeing at 1000 and 5000, it is the second. No find, or
        // one of unknown kind, gives no message.
        var own = guildOperateBoss.Where(boss => boss.finderName == Registry.Player.playerName);
        if (own.MaxBy(boss => boss.escapeTime)?.data is { } found)
            Announce.Toast($"探索时发现了{LangUtil.getStr(found.name)}，盟友也能来挑战", seconds: 4);
    }
}
