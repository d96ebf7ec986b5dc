/*
 * Runs the panel where the player gives goods to the guild. Opening it asks for the gift log and
 * fills a row for each of today's offers, with updateDonateData as the callback. When a row
 * reports a gift, that method notes and saves its key, then updates points, log, experience and
 * crates without waiting for the server. alreadyDonateList decides which offers count as given,
 * for the rows as for the crates.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Guild_Sys
{
    public SceneObject guildDonatePanel,
        guildDonateItemItemPb,
        donateEmpty,
        btn_guild_donate_close;
    public Label lbl_guild_self_donate,
        lbl_guild_reset_txt;

    public Grid donateItemGrid;

    /// <summary>The stack of crates, which grows by one with each gift of the day.</summary>
    [Count(6)]
    public SceneObject[] givenCrates;

    public List<UI_GuildDonateItem> uidonateItemItem = [];

    private WindowDoor DonateDoor =>
        new(guildDonatePanel, closeGuildDonatenPanelBtnClick, Door.OpensOverAnother);
    private RowList<UI_GuildDonateItem> DonateRows =>
        field ??= new(guildDonateItemItemPb, donateItemGrid, uidonateItemItem) { Empty = donateEmpty };

    private void WireDonations() => btn_guild_donate_close.OnClick(closeGuildDonatenPanelBtnClick);

    public void openGuildDonatePanel(SceneObject? btn = null)
    {
        // If the window doesn't open, nothing is asked or drawn.
        if (!DonateDoor.Open())
            return;
        donateLogNote.Ask(AskForGifts, getGuildDonateLogData);
        ShowGuildDonatenPanelData();
        lbl_guild_reset_txt.Text = LangUtil.getStr("每日{0}重置", ClacUtil.getResetTimeStr());
    }

    public void closeGuildDonatenPanelBtnClick(SceneObject? btn)
    {
        if (DonateDoor.Close(btn))
            donateLogNote.Forget();
    }

    public void ShowGuildDonatenPanelData()
    {
        var offers = GuildConst.GetDonateListToday(Membership.donateListToday);
        // False sorts before true, so offers still open come first; the sort is stable and
        // otherwise keeps their order.
        DonateRows.Fill(
            offers.OrderBy(IsGiven),
            (row, offer) =>
            {
                row.SetCallBack(updateDonateData);
                row.init(offer, IsGiven(offer));
            }
        );
        ShowOwnGifts();
    }

    public void updateDonateData(GuildDonateItem offer)
    {
        // Must come before ShowOwnGifts, which counts the crates by this list.
        Membership.alreadyDonateList.Add(offer.key);
        SaveUtil.saveAlreadyGuildDonateToday(Membership.alreadyDonateList);
        GuildData.addContribution(offer.contribution);
        addDonateLogItem(
            new()
            {
                id = Registry.UserId,
                name = Registry.Player.playerName,
                key = offer.key,
                exp = offer.exp,
                contribution = offer.contribution,
            }
        );
        addGuildExpLocal(offer.exp);
        ShowOwnGifts();
        ShowDots();
    }

    /// <summary>
    /// Goods are matched by key alone, so two offers with the same key would both count as given.
    /// </summary>
    private bool IsGiven(GuildDonateItem offer) => Membership.alreadyDonateList.Contains(offer.key);

    private void ShowOwnGifts()
    {
        lbl_guild_self_donate.Text = LangUtil.getStr("贡献点:{0}", $"{GuildData.PointsToSpend()}");
        ItemSlot.ShowFirst(givenCrates, uidonateItemItem.Count(row => IsGiven(row.data)));
    }
}
