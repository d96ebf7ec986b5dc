/*
 * Claims the reward of a milestone. TakeReward insists on the order, then has MarkClaimed record
 * the claim: on the adventure's map, or for other modes by advancing the counter behind NextClaim.
 * Each kind of record has its own save call.
 */
namespace EmberWilds;

public sealed partial class UI_Npc_Quest
{
    protected override void TakeReward()
    {
        if (!IsNextClaim)
        {
            Announce.Toast("请先领取前面完成的奖励", seconds: 1);
            return;
        }
        if (!Claim.MarkAndGrant(State, MarkClaimed, [Reward()], $"npc任务{Kind}任务{npcQuestObj.Place}"))
            return;
        updateInfo();
        // The counter has moved on, so the row that is next now must be redrawn or its button
        // would go on refusing.
        Registry.MilestonesWindow!.uiNpcQuestList.Find(row => row.IsNextClaim)?.updateInfo();
        Announce.Toast("领取成功", seconds: 3);
    }

    private CollectObj Reward() => new(npcQuestObj.item1, npcQuestObj.item1Count);

    private void MarkClaimed()
    {
        // State reads this flag, so the row turns to claimed at the next updateInfo.
        npcQuestObj.RewardTaken = 1;
        if (IsOfAdventure)
        {
            // AdventureMap counts from 1, the list from 0.
            MarkOnMap(Registry.Account.AdventureGame.Levels[npcQuestObj.AdventureMap - 1]);
            SaveUtil.saveGameAdventureData();
            return;
        }
        // NextClaim returns a reference, so this changes the account itself: after milestone 4 it
        // holds 5.
        MilestoneGiver.NextClaim(Kind)++;
        if (Kind == GiverKind.Survival)
            SaveUtil.SaveSurvival();
        else
            SaveUtil.saveNpcQuestRewardAbout();
    }

    private void MarkOnMap(AdventureObj map)
    {
        // The kind chooses between pass and stars, the mode between simple and difficult. Only
        // adventure kinds get here, so the default is the stars of the difficult mode.
        switch (Kind, npcQuestObj.AdventureMode)
        {
            case (GiverKind.Adventure, MilestoneGiver.Simple):
                map.SimplePassClaim = AdventureObj.PassTaken;
                break;
            case (GiverKind.Adventure, _):
                map.DifficultPassClaim = AdventureObj.PassTaken;
                break;
            case (_, MilestoneGiver.Simple):
                map.SimpleStarRewardTaken = 1;
                break;
            default:
                map.DifficultStarRewardTaken = 1;
                break;
        }
    }
}
