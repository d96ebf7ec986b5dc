namespace EmberWilds;

/// <summary>The player's rank: 27 tiers, each with two conditions, a lasting bonus and a reward.</summary>
public partial class PlayerStepListObj
{
    private const int Steps = 27;

    /// <summary>The tier that the player has reached, from 1.</summary>
    public int curPlayerStep = 1;

    /// <inheritdoc cref="curPlayerStep"/>
    public ref int Number => ref curPlayerStep;

    public int curPlayerStepGetIdx;

    public ref int RewardsTaken => ref curPlayerStepGetIdx;

    public GDETitleRootData curPlayerStepRoot;

    public List<GDETitleRootData> allPlayerStepList = [];

    // How often the player has done what tiers ask for
    public int isDoSpeedBattleCount,
        isDoActiveQuestCount,
        isDoMiJingBCount,
        isDoInGuildCount,
        isDoVisitCount,
        isDoJiXianCount;

    public ref int ArcheryDone => ref isDoSpeedBattleCount;

    public ref int SpecialQuestsDone => ref isDoActiveQuestCount;

    public ref int HeadquartersDone => ref isDoMiJingBCount;

    public ref int GuildHallVisits => ref isDoInGuildCount;

    public ref int VisitsDone => ref isDoVisitCount;

    public ref int LimitChallengesDone => ref isDoJiXianCount;
    public int isDoGuildWarCount,
        isDoMuDiCount,
        isDoWorldBossCount,
        isDoKuangDongCount,
        isDoForestCount;

    public ref int GuildBossesFought => ref isDoGuildWarCount;

    public ref int GraveyardDone => ref isDoMuDiCount;

    public ref int WorldBossDone => ref isDoWorldBossCount;

    /// <summary>Never counted: the tiers ask for the mine's floor instead.</summary>
    public ref int MineDone => ref isDoKuangDongCount;

    public ref int ForestDone => ref isDoForestCount;

    /// <summary>
    /// 1 once the bag has had enough items of a rarity or better: "Pet6Count2" stands for two pets of rarity 6 or more.
    /// A rock is a gem.
    /// </summary>
    public int isPet6Count2,
        isRock6Count2,
        isStone6Count2,
        isPet7Count2,
        isRock7Count4,
        isStone7Count2;

    /// <inheritdoc cref="isPet6Count2"/>
    public int isRock7Count8,
        isPet8Count2,
        isStone8Count1,
        isRock8Count3,
        isPet8Count4;

    public PlayerStepListObj()
    {
        for (int i = 1; i <= Steps; i++)
        {
            string key = "player_step_" + i;
            allPlayerStepList.Add(
                GdeRootUtil.getRootData<GDETitleRootData>(key)
                    ?? throw new KeyNotFoundException("no rank step " + key)
            );
        }
        Load(new SavedRecord("rank", SaveUtil.getPlayerStepAbout()));
        curPlayerStepRoot = allPlayerStepList[Number - 1];
    }

    private void Load(SavedRecord saved)
    {
        Number = Math.Clamp(saved.Int(0, otherwise: 1), 1, Steps);
        RewardsTaken = saved.Amount(1);
        ArcheryDone = saved.Amount(2);
        SpecialQuestsDone = saved.Amount(3);
        HeadquartersDone = saved.Amount(4);
        GuildHallVisits = saved.Amount(5);
        VisitsDone = saved.Amount(6);
        LimitChallengesDone = saved.Amount(7);
        GuildBossesFought = saved.Amount(8);
        GraveyardDone = saved.Amount(9);
        WorldBossDone = saved.Amount(10);
        MineDone = saved.Amount(11);
        ForestDone = saved.Amount(12);
        isPet6Count2 = saved.Amount(13);
        isRock6Count2 = saved.Amount(14);
        isStone6Count2 = saved.Amount(15);
        isPet7Count2 = saved.Amount(16);
        isRock7Count4 = saved.Amount(17);
        isStone7Count2 = saved.Amount(18);
        isRock7Count8 = saved.Amount(19);
        isPet8Count2 = saved.Amount(20);
        isStone8Count1 = saved.Amount(21);
        isRock8Count3 = saved.Amount(22);
        isPet8Count4 = saved.Amount(23);
    }
}
