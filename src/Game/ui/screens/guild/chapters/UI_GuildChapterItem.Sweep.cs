/*
 * Finishes an entry into the guild chapter at once, without a battle. rushBtnClick checks that an
 * entry is left, uses it up, closes the window, reports the entry to the server and adds the
 * contribution locally. PaySweep then lists the rewards and puts them in the bag.
 */
namespace EmberWilds;

public sealed partial class UI_GuildChapterItem
{
    private const int CoinsOfSweep = 720,
        CoinPiles = 3,
        ExperienceOfSweep = 12400,
        Colours = 3;

    public void rushBtnClick(SceneObject? btn)
    {
        Registry.ChosenGuildChapter = this;
        if (!DemandEntry())
            return;
        V_Guild_Chapter_UI.TakeEntry();
        // Closing clears the rows, this card's among them, so the steps after it use no field of
        // the card.
        Registry.GuildWindows.ChapterWindow.guild_chapter_close_btn_click();
        MyHttpUtil.guildChapterOnce(
            V_Guild_Chapter_UI.ExpOfEntry,
            V_Guild_Chapter_UI.ContributionOfEntry,
            Registry.GuildWindows.ReadHallAnew
        );
        GuildData.addContribution(V_Guild_Chapter_UI.ContributionOfEntry);
        Registry.GuildWindows.ShowDots();
        Announce.Toast("快速探索完成", seconds: 3);
        PaySweep();
    }

    private static void PaySweep()
    {
        // Three piles of 720 make 2160 coins; a player at the top level gets these alone, without
        // experience.
        List<CollectObj> coins =
        [
            .. Enumerable.Range(0, CoinPiles).Select(_ => new CollectObj(ItemKey.Coins, CoinsOfSweep)),
        ];
        CollectObj[] experience = Registry.Player.IsAtTopLevel
            ? []
            : [new CollectObj(ItemKey.Experience, ExperienceOfSweep)];
        Registry.RewardWindows.ListRewardsIfSeveral([.. coins, .. experience]);
        var bag = Registry.Player.Bag;
        coins.ForEach(pile => bag.Gain(pile, sourceInServerLog: "联盟副本速通"));
        foreach (var lesson in experience)
            bag.Gain(lesson, PlayerItemListObj.NotInServerLog);
    }
}
