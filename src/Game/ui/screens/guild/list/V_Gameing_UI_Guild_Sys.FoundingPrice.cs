/*
 * Holds the price of a new guild and settles it against the unpaid names kept by SaveUtil. A
 * founding that was answered and one whose answer was lost both pay through PayForGuild, which
 * clears the notes only after the gold is taken.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Guild_Sys
{
    public int createGuildCost = 200;

    private Price FoundingPrice => new(createGuildCost, Currency.Gold);

    private void ShowFoundingPrice() =>
        lbl_create_guild_cost.Text = LangUtil.getStr("{0}金币", FoundingPrice.Text);

    private static bool IsUnpaid(string name) => SaveUtil.loadUnpaidGuilds().Contains(name);

    /// <summary>Pays for a new guild when the server's answer about its founding was lost.</summary>
    private void PayUnansweredFounding()
    {
        // Notes that do not match a guild the player leads are dropped, since no founding came of
        // them. If the debt is real but the gold is short, neither branch runs and the note waits
        // for a later call.
        if (!Membership.LeadsGuild || !IsUnpaid(Membership.selfGuild!.name))
            SaveUtil.clearUnpaidGuilds();
        else if (FoundingPrice.IsAffordable)
            PayForGuild(Membership.selfGuild.name);
    }

    private bool PayForGuild(string name)
    {
        // Returning before the notes are cleared keeps the debt on record.
        if (!FoundingPrice.Pay(purpose: "创建联盟"))
            return false;
        SaveUtil.clearUnpaidGuilds();
        Announce.Toast("创建联盟成功");
        MyHttpUtil.TellEveryone(
            thing: null,
            NoticeKind.Feat,
            LangUtil.getStr("创建了联盟")
                + Util.getColorByRarity(Rarity.Orange)
                + LangUtil.getStr("【{0}】[-][FFE936]欢迎加入[-]", name)
        );
        return true;
    }
}
