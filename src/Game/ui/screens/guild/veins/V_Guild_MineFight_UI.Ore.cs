/*
 * Sweeps the vein for fixed gains and hands ore over to the guild. A sweep uses up an entry, adds
 * its ore to Registry.GuildOreToBring, and lets BringOre send that amount before PaySweep gives
 * coins and experience.
 */
namespace EmberWilds;

public partial class V_Guild_MineFight_UI
{
    private const int OreOfSweep = 102,
        ContributionOfSweep = 30,
        CoinsOfSweep = 500,
        ExperienceOfSweep = 14000;

    /// <summary>Sweeps the vein: the ore comes without a fight.</summary>
    public void guild_mineFight_rush_btn_click(SceneObject? btn)
    {
        if (!DemandEntry())
            return;
        guild_mineFight_close_btn_click();
        TakeEntry();
        // Added, not assigned, so ore that is already waiting is sent along.
        Registry.GuildOreToBring += OreOfSweep;
        GuildData.addContribution(ContributionOfSweep);
        Announce.Toast(LangUtil.getStr("为联盟增加矿产:{0}", $"{OreOfSweep}"), seconds: 3);
        BringOre();
        PaySweep();
        Registry.GuildWindows.ShowDots();
    }

    /// <summary>
    /// The guild's total rises locally at once; after the commit, SetStanding replaces rank and
    /// total with the server's figures.
    /// </summary>
    public void BringOre()
    {
        guildMineData.mineral += Registry.GuildOreToBring;
        MyHttpUtil.commitMineral(
            Registry.GuildOreToBring,
            () => MyHttpUtil.getGuildMineInfoQuietly(guildMineData.SetStanding)
        );
        // Emptied only after the amount was passed on, so that the next call doesn't count it
        // twice.
        Registry.GuildOreToBring = 0;
    }

    private static void PaySweep()
    {
        List<CollectObj> reward = [new(ItemKey.Coins, CoinsOfSweep)];
        if (!Registry.Player.IsAtTopLevel)
            reward.Add(new(ItemKey.Experience, ExperienceOfSweep));
        reward.ForEach(item => Registry.Player.Bag.Gain(item, PlayerItemListObj.NotInServerLog));
        Registry.RewardWindows.ListRewardsIfSeveral(reward);
    }
}
