/*
 * Lists the guild's chapters up to the current one as cards, with the entries left today and a log
 * of who fought. openGuildChapter checks the guild's level, opens the window, adds and lays out
 * the cards, scrolls towards the current chapter and asks the server for the log, which
 * getGuildBattleLogSucc writes. Closing forgets the log request and clears the cards. A card calls
 * back into this window to start a battle.
 */
using System.Text.Json;

namespace EmberWilds;

/// <summary>The window of the chapters that a guild passes together.</summary>
public partial class V_Guild_Chapter_UI : Component
{
    public const int LastChapter = 40;
    private const int OpenFromGuildLevel = 2,
        CellWidth = 140,
        CardsInView = 6;

    public SceneObject ui_guild_chapter_pb,
        guild_chapter_close_btn,
        guild_chapter_main,
        chapterListFiller;
    public ScrollView guild_chapter_ScrollView;
    public Grid guild_chapter_Grid;
    public Label battleLogTxt;
    public Label countLabel;
    public Label titleTipLabel;
    public ServerListNote battleLogNote;
    public List<UI_GuildChapterItem> uiItemJsList = [];

    private static GuildData Guild => Registry.GuildWindows.Membership;

    private WindowDoor ChapterDoor =>
        new(guild_chapter_main, guild_chapter_close_btn_click, Door.ClosesOnBackKey);
    private RowList<UI_GuildChapterItem> Rows =>
        field ??= new(ui_guild_chapter_pb, guild_chapter_Grid, uiItemJsList);

    protected override void Awake() => guild_chapter_close_btn.OnClick(guild_chapter_close_btn_click);

    public void openGuildChapter(SceneObject? btn)
    {
        // The cards are added below without clearing the rows first, so a second run on an open
        // window would double them; closing clears them.
        if (ChapterDoor.IsOpen)
            return;
        // The pattern also fails when the player has no guild at all.
        if (Guild.selfGuild is not { level: >= OpenFromGuildLevel })
        {
            Announce.Toast(LangUtil.getStr("联盟达到{0}级开启", $"{OpenFromGuildLevel}"));
            return;
        }
        ChapterDoor.Open();
        ShowEntries();
        // A reason that keeps the player from setting out takes the place of the usual tip.
        titleTipLabel.Text =
            GuildRoad.Refusal
            ?? LangUtil.getStr(
                "每次参与联盟副本，可获得{0}贡献点、{1}联盟经验",
                $"{ContributionOfEntry}",
                $"{ExpOfEntry}"
            );
        // Later chapters get no card, and the count stops at 40, the top of the range for Banner:
        // at chapter 41 there are still 40 cards.
        for (int chapter = 1; chapter <= Math.Min(Guild.chapter, LastChapter); chapter++)
            addItemPrefabToGrid(chapter);
        Rows.LayOut();
        // Chapter 5 gives five cards, fewer than the six in view, so the filler shows; from
        // chapter 6 on it is hidden.
        chapterListFiller.Active = Guild.chapter < CardsInView;
        int firstCard = Guild.chapter - 2; // so the cards of the two chapters before the current one stay in view
        Util.scroll(guild_chapter_ScrollView, firstCell: firstCard, CellWidth, ScrollDirection.horizontal);
        battleLogTxt.Text = "";
        battleLogNote.Ask(MyHttpUtil.getGuildBattleLog, getGuildBattleLogSucc);
    }

    public void ShowEntries() =>
        countLabel.Text = LangUtil.getStr("今日剩余{0}次", $"{Registry.Account.GuildChaptersLeft}");

    public void guild_chapter_close_btn_click(SceneObject? btn = null)
    {
        battleLogNote.Forget();
        Rows.Clear();
        Registry.ChosenGuildChapter = null;
        ChapterDoor.Close(btn);
    }

    /// <summary>The caller lays the cards out.</summary>
    public void addItemPrefabToGrid(int chapter) => Rows.Add().init(chapter);

    public void getGuildBattleLogSucc(JsonElement reply)
    {
        var names = GuildRows.Of(
            reply,
            "logs",
            entry => ShownName.Of(entry.TextOrEmpty("name"), otherwise: "神秘组织")
        );
        // A name in brackets could be read as a colour
        battleLogTxt.Text = string.Concat(
            names.Select(name =>
                Markup.Quoted(LangUtil.getStr("[{0}]参与战斗，经验+{1}\n", name, $"{ExpOfEntry}"))
            )
        );
        if (names.Count == 0)
            battleLogNote.Say("今天还没有人参与战斗");
    }
}
