namespace EmberWilds.Rehearsal;

// The milestones of the modes. Most of their givers stand on other maps, and hand them out at the end of a talk
public static partial class Ways
{
    private static Way[] MilestoneGivers =>
        [
            Giver("archery", Step.Talk(System_Name_All.v_av_ived_orod)),
            Giver("reached", GivenBy(MilestoneGiver.Archery)) with
            {
                Needs = Having(_ => ReachFloors(climbed: 47, claimed: 2)),
            },
            Giver("adventure", GivenBy(MilestoneGiver.Adventure)),
            Giver("forest", GivenBy(MilestoneGiver.Forest)),
            Giver("headquarters", GivenBy(MilestoneGiver.Headquarters)),
            Giver("mine", GivenBy(MilestoneGiver.Mine)),
            Giver("survival", GivenBy(MilestoneGiver.Survival)),
            Giver("guest", GivenBy(MilestoneGiver.Adventure)) with
            {
                Needs = setup => setup with { Date = new DateTime(2021, 1, 25) },
            },
        ];

    private static Way Giver(string page, Step ask) => new("npc_quests", ask) { Page = page, Account = Account.Mid };

    private static void ReachFloors(int climbed, int claimed)
    {
        var account = Registry.sysObj!;
        (account.curSpeedBattleMaxFloor, account.curBattleSpeedGetRewardIdx) = (climbed, claimed + 1);
        SaveUtil.saveSpeedBattleAbout();
        SaveUtil.saveNpcQuestRewardAbout();
    }

    private static Step GivenBy(int type) => Step.Call(() => Registry.vNpcQuestUI!.OnOpenNpcQuest(type));
}
