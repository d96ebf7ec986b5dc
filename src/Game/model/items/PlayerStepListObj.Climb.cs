/*
 * Counts the player's deeds and raises his rank when the next tier's two conditions hold.
 * check_step_pro_for_type records the deed, saves if something changed and then tests the next
 * tier. stepUpNow enters that tier and starts the test again, so one call can climb several tiers;
 * it ends at the first tier not earned or at the top.
 */
namespace EmberWilds;

public partial class PlayerStepListObj
{
    public void CountDeed(int rankRule) => check_step_pro_for_type(rankRule);

    public void check_step_pro_for_type(int rankRule)
    {
        // Saved before the test below, so the deed is kept even if it brings no promotion.
        if (rankRule == RankRule.BagHasChanged ? LookIntoBag() : Count(rankRule))
            SaveUtil.savePlayerStepAbout();
        if (Number >= Steps)
            return;
        // Number counts from 1 and the list from 0, so this is the tier after the current one: at
        // tier 3, index 3 holds tier 4. At 27 there is none, hence the return above.
        var next = allPlayerStepList[Number];
        if (check_one_rule(next.type, next.relu_value) && check_one_rule(next.type2, next.rule_value2))
            stepUpNow();
    }

    /// <summary>
    /// Each counter stops at its most, after which the deed causes no more saves. Counting can't
    /// meet a tier that asks for more than that, so a higher ruleValue needs a higher most here.
    /// Rules without a counter, such as Level, change nothing.
    /// </summary>
    private bool Count(int deed) =>
        deed switch
        {
            RankRule.Archery => Raise(ref ArcheryDone, most: 1),
            RankRule.SpecialQuest => Raise(ref SpecialQuestsDone, most: 4),
            RankRule.Headquarters => Raise(ref HeadquartersDone, most: 4),
            RankRule.GuildHall => Raise(ref GuildHallVisits, most: 1),
            RankRule.Visit => Raise(ref VisitsDone, most: 6),
            RankRule.LimitChallenge => Raise(ref LimitChallengesDone, most: 1),
            RankRule.GuildBoss => Raise(ref GuildBossesFought, most: 1),
            RankRule.Graveyard => Raise(ref GraveyardDone, most: 1),
            RankRule.WorldBoss => Raise(ref WorldBossDone, most: 2),
            RankRule.Forest => Raise(ref ForestDone, most: 10),
            _ => false,
        };

    private static bool Raise(ref int counter, int most)
    {
        if (counter >= most)
            return false;
        counter++;
        return true;
    }

    /// <summary>
    /// None is always met, so a tier can do with one condition, while an unknown rule blocks the
    /// climb. A difficulty above Normal meets any chapter. Without an account the shelter and mine
    /// rules fail, since comparing null gives false. Note sets the bag flags to 1 at most, so their
    /// ruleValue mustn't be higher.
    /// </summary>
    public bool check_one_rule(int rankRule, int ruleValue)
    {
        var player = Registry.Player;
        return rankRule switch
        {
            RankRule.None => true,
            RankRule.Chapter => player.Reached.Chapter >= ruleValue
                || player.Reached.Difficulty > Difficulty.Normal,
            RankRule.Camp => player.KnowsCamp,
            RankRule.Shelter => player.OwnsShelter,
            RankRule.ShelterLevel => Registry.Account?.ShelterLevel >= ruleValue,
            RankRule.Archery => ArcheryDone >= ruleValue,
            RankRule.Level => player.curLevel >= ruleValue,
            RankRule.SpecialQuest => SpecialQuestsDone >= ruleValue,
            RankRule.Headquarters => HeadquartersDone >= ruleValue,
            RankRule.GuildHall => GuildHallVisits >= ruleValue,
            RankRule.AbyssFloor => player.NextAbyssFloor >= ruleValue,
            RankRule.Visit => VisitsDone >= ruleValue,
            RankRule.LimitChallenge => LimitChallengesDone >= ruleValue,
            RankRule.GuildBoss => GuildBossesFought >= ruleValue,
            RankRule.Graveyard => GraveyardDone >= ruleValue,
            RankRule.WorldBoss => WorldBossDone >= ruleValue,
            RankRule.MineFloor => Registry.Account?.NextMineFloor >= ruleValue,
            RankRule.Forest => ForestDone >= ruleValue,
            RankRule.TwoOrangePets => isPet6Count2 >= ruleValue,
            RankRule.TwoOrangeGems => isRock6Count2 >= ruleValue,
            RankRule.TwoOrangeStones => isStone6Count2 >= ruleValue,
            RankRule.TwoRedPets => isPet7Count2 >= ruleValue,
            RankRule.FourRedGems => isRock7Count4 >= ruleValue,
            RankRule.TwoRedStones => isStone7Count2 >= ruleValue,
            RankRule.EightRedGems => isRock7Count8 >= ruleValue,
            RankRule.TwoPinkPets => isPet8Count2 >= ruleValue,
            RankRule.OnePinkStone => isStone8Count1 >= ruleValue,
            RankRule.ThreePinkGems => isRock8Count3 >= ruleValue,
            RankRule.FourPinkPets => isPet8Count4 >= ruleValue,
            _ => false,
        };
    }

    /// <summary>
    /// Call this when a value has changed that <see cref="CountDeed"/> doesn't count, such as the player's level.
    /// </summary>
    public void CheckForPromotion() => CountDeed(RankRule.None);

    /// <summary>
    /// Raises the player by one tier without checking whether he has earned it, and then by all further tiers that he has earned.
    /// </summary>
    public void stepUpNow()
    {
        // Reads the next tier with the old Number and only then raises it. Number must be below
        // 27, or the index is out of range.
        curPlayerStepRoot = allPlayerStepList[Number++];
        // The check below can climb further and replace curPlayerStepRoot, so the messages keep
        // this tier in a local variable.
        var reached = curPlayerStepRoot;
        Announce.To(() => Registry.Hud?.playerStepUp(reached));
        SaveUtil.savePlayerStepAbout();
        Registry.Player.ComputeStats();
        // Worked out before the check below, which can raise Number. Tiers 13, 16 and from 19 on
        // are told to everyone.
        bool tellsEveryone = Number is 13 or 16 or > 18;
        // Further tiers are finished inside this call, so their notices go out before this one.
        CheckForPromotion();
        Timeline.Plan(seconds: 1, () => MyHttpUtil.UploadOwnRank());
        if (tellsEveryone)
            MyHttpUtil.TellEveryone(
                thing: null,
                NoticeKind.Feat,
                $"达到了段位:{Util.getColorByRarity(reached.rariry)}【{reached.name}】[-]"
            );
    }
}
