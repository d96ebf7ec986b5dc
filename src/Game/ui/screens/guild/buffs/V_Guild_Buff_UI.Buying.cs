/*
 * Handles the choice of a modifier for the ore-vein fight. A burden leads on to the choice of a
 * guild, while a bonus for the player's own guild is paid for and takes effect here at once,
 * without waiting for the server. If the server refuses it, TakeBack undoes each of these effects
 * and returns the price.
 */
namespace EmberWilds;

public partial class V_Guild_Buff_UI
{
    /// <summary>
    /// Counts from 1, so 0 means that nothing has been chosen yet and Chosen can't be read. Number
    /// 1 stands for index 0 of the list.
    /// </summary>
    public int curIndex;

    private GDEJiXianBuffRootData Chosen => curBuffChooseRootList[curIndex - 1];

    /// <param name="number">From 1.</param>
    public void buffChooseBtnClick(int number)
    {
        curIndex = number;
        if (Registry.GuildWindows.Membership.VeinDay.BuffRefusal(buffType) is { } refusal) // the server would refuse the modifier, and the player would have paid for nothing
            Announce.Toast(refusal, seconds: 1);
        else if (buffType == BuffType.Sub)
            openGuildSelectPanel();
        else if (PriceOf(Chosen).Pay(purpose: "矿脉BUFF选择"))
            HelpGuild(Chosen);
    }

    private void HelpGuild(GDEJiXianBuffRootData buff)
    {
        // The same value goes to the list, to the player and to TakeBack, which needs it to remove
        // exactly this bonus.
        var own = new GuildMineBuff(buff.type, buff.value_float);
        MyHttpUtil.commitBuff(
            buff.type,
            buff.value_float,
            Registry.GuildWindows.VeinWindow.updateBuffLog,
            refused: code => TakeBack(buff, own, code)
        );
        // Raised before the save that follows; TakeBack lowers it and saves again.
        Registry.GuildWindows.Membership.VeinDay.HelpsGivenToday++;
        SaveUtil.saveGuildMineDataToday();
        GuildData.addContribution(ContributionOfBuff);
        Announce.Toast(LangUtil.getStr("获得贡献点: {0}", $"{ContributionOfBuff}"), seconds: 3);
        Registry.GuildWindows.Membership.VeinDay.HelpsAndBurdens.Add(own);
        if (Registry.IsInGuildMine)
            Registry.Player.addOneGuildMineBuffRoot(own);
        OfferOthers();
    }

    /// <summary>
    /// Takes the modifier as an argument instead of reading Chosen, since the player may have
    /// picked another before the refusal arrives.
    /// </summary>
    private void TakeBack(GDEJiXianBuffRootData buff, GuildMineBuff own, string serverCode)
    {
        Registry.GuildWindows.Membership.VeinDay.HelpsAndBurdens.Remove(own);
        // Cancels the bonus by adding its opposite: after 5 comes -5.
        if (Registry.IsInGuildMine)
            Registry.Player.addOneGuildMineBuffRoot(own with { value = -own.value });
        Registry.GuildWindows.Membership.VeinDay.HelpsGivenToday--;
        // The day's data, the contribution and the price belong together: a part saved alone would
        // leave the player with a loss or a gain.
        SaveUtil.AllOrNothing(() =>
        {
            SaveUtil.saveGuildMineDataToday();
            GuildData.addContribution(-ContributionOfBuff);
            PriceOf(buff).GiveBack("矿脉BUFF退还");
        });
        Announce.Toast(GuildConst.ReasonOf(serverCode), seconds: 3);
        updateRemainTime();
    }
}
