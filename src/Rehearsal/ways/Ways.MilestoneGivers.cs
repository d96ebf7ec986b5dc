/*
 * Leads to the npc_quests window of several givers. Some are reached by talking to a person, the
 * others by passing a GiverKind to the milestones window. Giver sets the page and a common
 * account; "reached" adds archery floors to that, and "guest" moves the setup's date.
 */
namespace EmberWilds.Rehearsal;

public static partial class Ways
{
    private static Way[] MilestoneGivers =>
        [
            Giver("archery", Step.Talk(System_Name_All.v_av_ived_orod)),
            Giver("reached", GivenBy(GiverKind.Archery)) with
            {
                Needs = Having(_ => ReachFloors(climbed: 47, claimed: 2)),
            },
            Giver("adventure", GivenBy(GiverKind.Adventure)),
            Giver("forest", GivenBy(GiverKind.Forest)),
            Giver("headquarters", GivenBy(GiverKind.Headquarters)),
            Giver("mine", GivenBy(GiverKind.Mine)),
            new("npc_quests", Travel(MapId.SurvivalBase), Step.Talk(System_Name_All.live_chapter_quest))
            {
                Page = "survival",
                Account = Account.Late,
            },
            Giver("guest", GivenBy(GiverKind.Adventure)) with
            {
                Needs = setup => setup with { Date = ClacUtil.strToTime(Consts.GuestsComeOn) },
            },
        ];

    private static Way Giver(string page, Step ask) =>
        new("npc_quests", ask) { Page = page, Account = Account.Mid };

    /// <summary>
    /// The account stores the next milestone, not the last one claimed, so claimed: 2 is kept as 3.
    /// Both values are set before the two saves.
    /// </summary>
    private static void ReachFloors(int climbed, int claimed)
    {
        var account = Registry.Account;
        (account.BestArcheryFloor, account.NextArcheryMilestone) = (climbed, claimed + 1);
        SaveUtil.SaveArchery();
        SaveUtil.saveNpcQuestRewardAbout();
    }

    /// <summary>
    /// MilestonesWindow is read when the step runs and must exist by then.
    /// </summary>
    private static Step GivenBy(int giverKind) =>
        Step.Call(() => Registry.MilestonesWindow!.OnOpenNpcQuest(giverKind));
}
