/*
 * Offers the reward for the guild's rank in the vein's record for the day, which is read afresh on
 * each access.
 */
namespace EmberWilds;

/// <summary>The reward for the guild's place at the ore vein.</summary>
public sealed class OreVeinMilestone : Milestone
{
    private static GuildMineData Vein => Registry.GuildWindows.Membership.VeinDay;

    public override string Title => LangUtil.getStr("联盟排名奖励");
    public override string Tip => LangUtil.getStr("排名奖励");
    public override List<CollectObj> Rewards => RewardsOf(OreReward.Of(Vein.rank));
    public override bool IsReady => Vein.CanGetReward();

    public override void Mark()
    {
        // The mark is set before the save so that the saved record contains it; ForgottenPlaces is
        // told afterwards.
        Vein.PlaceRewardTaken = 1;
        SaveUtil.saveGuildMineDataToday();
        ForgottenPlaces.NoteTaken();
    }

    public override void TellOwner() => Announce.To(() => Registry.GuildWindows?.ShowDots());
}
