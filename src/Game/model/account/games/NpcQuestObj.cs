namespace EmberWilds;

/// <summary>A milestone for which somebody gives a reward, with the progress that the account has now.</summary>
public partial class NpcQuestObj
{
    private const int Simple = 1;

    /// <summary>The name of the simple mode: it is called after the adventure's hero.</summary>
    private const string SimpleMode = "duzu";

    public bool isOver;

    public ref bool IsReached => ref isOver;

    public int hasGet;

    public ref int RewardTaken => ref hasGet;

    public string name = "",
        desc = "",
        item1 = "";

    public int item1Count;

    /// <summary>The quest's <see cref="GiverKind"/>.</summary>
    public int questType;

    public int done,
        goal = 1;

    /// <summary>
    /// For a milestone of the adventure, the number of its map; for one of the survival mode, the island; for one of any
    /// other mode, the goal.
    /// </summary>
    public int questValue1;

    /// <summary>For a milestone of the adventure, 1 = simple and 2 = difficult mode. For any other milestone, its place in the list, from 1.</summary>
    public int questValue2;

    public int Place => questValue2;

    public int AdventureMap => questValue1;

    public int AdventureMode => questValue2;

    /// <summary>Creates a milestone of the adventure: passing a map, or three stars on it.</summary>
    /// <param name="questType"><see cref="GiverKind.Adventure"/> or <see cref="GiverKind.AdventureStars"/>.</param>
    public NpcQuestObj(AdventureObj obj, int questType, int gameLevel)
    {
        (this.questType, questValue1, questValue2) = (questType, obj.Number, gameLevel);
        bool isSimple = gameLevel == Simple;
        string mode = isSimple ? SimpleMode : "困难",
            map = obj.Number.ToString();
        if (questType == GiverKind.Adventure)
        {
            int passed = isSimple ? obj.SimplePassClaim : obj.DifficultPassClaim;
            desc = LangUtil.getStr("通过{0}第{1}关", mode, map);
            (item1, item1Count) = (ItemKey.Coins, 1666);
            (IsReached, RewardTaken) = (passed > 0, passed == AdventureObj.PassTaken ? 1 : 0);
            done = IsReached ? 1 : 0;
        }
        else if (questType == GiverKind.AdventureStars)
        {
            desc = LangUtil.getStr("{0}第{1}关达到3星", mode, map);
            (item1, item1Count) = (ItemKey.Gold, 15);
            (done, goal) = (isSimple ? obj.simpleStar : obj.difficultStar, 3);
            IsReached = done >= goal;
            RewardTaken = isSimple ? obj.SimpleStarRewardTaken : obj.DifficultStarRewardTaken;
        }
    }

    public NpcQuestObj(int step, int gameType)
    {
        (questType, questValue2) = (gameType, step);
        var account = Registry.Account;
        switch (gameType)
        {
            case GiverKind.Archery:
                Step(
                    goal: step * 10,
                    "通关第{0}层",
                    ItemKey.PetFood,
                    count: step * 10,
                    account.BestArcheryFloor,
                    account.NextArcheryMilestone
                );
                break;
            case GiverKind.Forest:
                Step(
                    goal: step * 2,
                    "伐木场击败首领{0}只",
                    ItemKey.Gold,
                    count: 20,
                    account.ForestBossesBeaten,
                    account.NextForestMilestone
                );
                break;
            case GiverKind.Headquarters:
                Step(
                    goal: step * 3,
                    "挑战怪物总部{0}次",
                    ItemKey.Coins,
                    count: 5000,
                    account.TotalHeadquartersFights,
                    account.NextHeadquartersMilestone
                );
                break;
            case GiverKind.Mine:
                Step(
                    goal: step * 3,
                    "矿洞达到{0}层",
                    GemMerge.Key(StatKind.Attack, Rarity.Blue),
                    count: 3,
                    account.MineFloorsPassed,
                    account.NextMineGiverMilestone
                );
                break;
            case GiverKind.Survival:
                var goal = SurvivalGoals[step - 1];
                int turn = account.SurvivalSeason % 3; // the rewards repeat every three seasons
                string reward = goal.RewardBySeason[turn % goal.RewardBySeason.Length];
                Step(
                    goal.Island,
                    $"通关1次生存区{goal.Difficulty}[-]关卡（外部奖励）",
                    reward,
                    count: 1,
                    account.FurthestIslandWon,
                    account.NextSurvivalMilestone
                );
                (this.goal, done) = (1, IsReached ? 1 : 0);
                break;
        }
    }

    private void Step(int goal, string text, string reward, int count, int reached, int nextClaim)
    {
        (questValue1, this.goal, done) = (goal, goal, reached);
        desc = LangUtil.getStr(text, goal.ToString());
        (item1, item1Count) = (reward, count);
        IsReached = reached >= goal;
        RewardTaken = questValue2 < nextClaim ? 1 : 0;
    }
}
