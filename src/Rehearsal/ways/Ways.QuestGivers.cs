namespace EmberWilds.Rehearsal;

// The milestones of the modes. Most of their givers stand on other maps, and hand them out at the end of a talk
public static partial class Ways
{
    private static Way[] QuestGivers =>
        [
            Giver("archery", Step.Talk(System_Name_All.v_av_ived_orod)),
            Giver("adventure", GivenBy(QuestGiver.Adventure)),
            Giver("forest", GivenBy(QuestGiver.Forest)),
            Giver("headquarters", GivenBy(QuestGiver.Headquarters)),
            Giver("mine", GivenBy(QuestGiver.Mine)),
            Giver("survival", GivenBy(QuestGiver.Survival)),
            Giver("guest", GivenBy(QuestGiver.Adventure)) with
            {
                Needs = setup => setup with { Date = new DateTime(2021, 1, 25) },
            },
        ];

    private static Way Giver(string page, Step ask) => new("npc_quests", ask) { Page = page, Account = Account.Mid };

    private static Step GivenBy(int type) => Step.Call(() => MyGameGolbal.vNpcQuestUI!.OnOpenNpcQuest(type));
}
