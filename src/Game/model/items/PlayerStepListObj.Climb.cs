namespace EmberWilds;

// What the steps ask for, and the climb
public partial class PlayerStepListObj
{
    /// <summary>Something has come into the bag.</summary>
    private const int BagHasChanged = 999;

    /// <summary>Something has happened that steps may ask for; 0 for what they read themselves, such as the player's level.</summary>
    public void check_step_pro_for_type(int type)
    {
        if (type == BagHasChanged ? LookIntoBag() : Count(type))
            SaveUtil.savePlayerStepAbout();
        if (curPlayerStep >= Steps)
            return;
        var next = allPlayerStepList[curPlayerStep];
        if (check_one_rule(next.type, next.relu_value) && check_one_rule(next.type2, next.rule_value2))
            stepUpNow();
    }

    private bool Count(int deed) =>
        deed switch
        {
            6 => Raise(ref isDoSpeedBattleCount, 1),
            8 => Raise(ref isDoActiveQuestCount, 4),
            9 => Raise(ref isDoMiJingBCount, 4),
            10 => Raise(ref isDoInGuildCount, 1),
            12 => Raise(ref isDoVisitCount, 6),
            13 => Raise(ref isDoJiXianCount, 1),
            14 => Raise(ref isDoGuildWarCount, 1),
            15 => Raise(ref isDoMuDiCount, 1),
            16 => Raise(ref isDoWorldBossCount, 2),
            18 => Raise(ref isDoForestCount, 10),
            _ => false,
        };

    private static bool Raise(ref int counter, int most)
    {
        if (counter >= most)
            return false;
        counter++;
        return true;
    }

    /// <summary>True when the bag holds something for the first time.</summary>
    private bool LookIntoBag()
    {
        int pets6 = 0,
            pets7 = 0,
            pets8 = 0,
            gems6 = 0,
            gems7 = 0,
            gems8 = 0,
            stones6 = 0,
            stones7 = 0,
            stones8 = 0;
        foreach (var item in MyGameGolbal.playerObj!.itemListObj.itemList)
        {
            switch (item.baseData.type)
            {
                case ItemKind.Pet:
                    Add(1, item, ref pets6, ref pets7, ref pets8);
                    break;
                case ItemKind.Gem:
                    Add(item.count, item, ref gems6, ref gems7, ref gems8);
                    break;
                case ItemKind.Stone:
                    Add(item.count, item, ref stones6, ref stones7, ref stones8);
                    break;
            }
        }
        return Note(ref isPet6Count2, pets6 >= 2)
            | Note(ref isRock6Count2, gems6 >= 2)
            | Note(ref isStone6Count2, stones6 >= 2)
            | Note(ref isPet7Count2, pets7 >= 2)
            | Note(ref isRock7Count4, gems7 >= 4)
            | Note(ref isStone7Count2, stones7 >= 2)
            | Note(ref isRock7Count8, gems7 >= 8)
            | Note(ref isPet8Count2, pets8 >= 2)
            | Note(ref isStone8Count1, stones8 >= 1)
            | Note(ref isRock8Count3, gems8 >= 3)
            | Note(ref isPet8Count4, pets8 >= 4);
    }

    private static void Add(int count, CollectObj item, ref int from6, ref int from7, ref int from8)
    {
        if (item.baseData.rarity >= Rarity.Orange)
            from6 += count;
        if (item.baseData.rarity >= Rarity.Red)
            from7 += count;
        if (item.baseData.rarity >= Rarity.Pink)
            from8 += count;
    }

    private static bool Note(ref int flag, bool isMet)
    {
        if (flag == 1 || !isMet)
            return false;
        flag = 1;
        return true;
    }

    public bool check_one_rule(int rule_type, int rule_value)
    {
        var player = MyGameGolbal.playerObj!;
        return rule_type switch
        {
            0 => true,
            2 => player.getChapterProcessId(0) >= rule_value || player.getCurDifficultProcessId() >= 2,
            3 => player.isOpenCamp,
            4 => player.isOpenBaseCity,
            5 => MyGameGolbal.sysObj?.curBaseCityLevel >= rule_value,
            6 => isDoSpeedBattleCount >= rule_value,
            7 => player.curLevel >= rule_value,
            8 => isDoActiveQuestCount >= rule_value,
            9 => isDoMiJingBCount >= rule_value,
            10 => isDoInGuildCount >= rule_value,
            11 => player.getCurDeepHole1000ProcessId() >= rule_value,
            12 => isDoVisitCount >= rule_value,
            13 => isDoJiXianCount >= rule_value,
            14 => isDoGuildWarCount >= rule_value,
            15 => isDoMuDiCount >= rule_value,
            16 => isDoWorldBossCount >= rule_value,
            17 => MyGameGolbal.sysObj?.curKuangDongFloorLevel >= rule_value,
            18 => isDoForestCount >= rule_value,
            19 => isPet6Count2 >= rule_value,
            20 => isRock6Count2 >= rule_value,
            21 => isStone6Count2 >= rule_value,
            22 => isPet7Count2 >= rule_value,
            23 => isRock7Count4 >= rule_value,
            24 => isStone7Count2 >= rule_value,
            25 => isRock7Count8 >= rule_value,
            26 => isPet8Count2 >= rule_value,
            27 => isStone8Count1 >= rule_value,
            28 => isRock8Count3 >= rule_value,
            29 => isPet8Count4 >= rule_value,
            _ => false,
        };
    }

    /// <summary>Goes on to the step after, when that is earned too.</summary>
    public void stepUpNow()
    {
        curPlayerStepRoot = allPlayerStepList[curPlayerStep++];
        var reached = curPlayerStepRoot;
        Announce.To(() => MyGameGolbal.vGameingUIRoot?.playerStepUp(reached));
        SaveUtil.savePlayerStepAbout();
        MyGameGolbal.playerObj!.updateAllCur();
        bool isNews = curPlayerStep is 13 or 16 or > 18;
        check_step_pro_for_type(0);
        Timeline.Plan(1, () => MyHttpUtil.updatePlayerStep());
        if (isNews)
            MyHttpUtil.submitVornNotice(
                null,
                4,
                $"达到了段位:{Util.getColorByRarity(reached.rariry)}【{reached.name}】[-]"
            );
    }
}
