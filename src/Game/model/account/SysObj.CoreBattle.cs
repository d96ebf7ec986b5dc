namespace EmberWilds;

public partial class SysObj
{
    private const int MonsterKinds = 4;

    /// <summary>Free draws give buff 1 or 2, and paid draws buff 3, 4 or 5.</summary>
    private const int LesserBuffs = 2,
        Buffs = 5;

    public int coreBattleCount;

    public ref int CoreBattlesLeft => ref coreBattleCount;

    public int coreBattleMonsterKind,
        coreBattleMonsterRarity,
        coreBattleBuff1,
        coreBattleBuff2;

    public ref int MutantKind => ref coreBattleMonsterKind;

    public ref int MutantRarity => ref coreBattleMonsterRarity;

    /// <summary>The number of an entry in <see cref="Consts.coreBattleBuff1Arr"/>, from 1.</summary>
    public ref int MutantWeakeningStep => ref coreBattleBuff1;

    /// <summary>From 1 to 5. It is also the number of an entry in <see cref="Consts.coreBattleBuff2Arr"/>.</summary>
    public ref int MutantRewardFactor => ref coreBattleBuff2;

    public int coreBattleRefresh1Count,
        coreBattleRefresh2Count;

    public ref int MutantDrawsPaid => ref coreBattleRefresh1Count;

    public ref int MutantBuffDrawsPaid => ref coreBattleRefresh2Count;

    public int coreBattleAdCount;

    public ref int ExtraCoreBattlesToday => ref coreBattleAdCount;

    public void initCoreBattle()
    {
        var saved = new SavedRecord("core battle", SaveUtil.LoadCoreBattleInfo());
        CoreBattlesLeft = saved.Amount(0);
        MutantKind = saved.Amount(1, otherwise: 1);
        MutantRarity = saved.Amount(2, Rarity.Green);
        MutantWeakeningStep = saved.Amount(3, otherwise: 1);
        MutantRewardFactor = saved.Amount(4, otherwise: 1);
        MutantDrawsPaid = saved.Amount(5);
        MutantBuffDrawsPaid = saved.Amount(6);
        ExtraCoreBattlesToday = saved.Amount(7);
    }

    public void genCoreBattleMonsterInfo(bool isPaid)
    {
        MutantRarity = isPaid
            ? Util.rndInt(Rarity.Purple, Rarity.Red + 1)
            : Util.rndInt(Rarity.Green, Rarity.Blue + 1);
        MutantKind = Util.rndInt(1, MonsterKinds + 1);
        SaveUtil.saveCoreBattleInfo();
    }

    public void genCoreBattleBuffInfo(bool isPaid)
    {
        MutantWeakeningStep = DrawBuff(isPaid);
        MutantRewardFactor = DrawBuff(isPaid);
        SaveUtil.saveCoreBattleInfo();
    }

    private static int DrawBuff(bool isPaid) =>
        isPaid ? Util.rndInt(LesserBuffs + 1, Buffs + 1) : Util.rndInt(1, LesserBuffs + 1);

    private void BeginCoreBattleDay()
    {
        CoreBattlesLeft = DailyTries.MutantFights;
        MutantDrawsPaid = MutantBuffDrawsPaid = 0;
        // A fight that has begun keeps its mutant, and the reward that was paid for
        if (!Registry.IsInMutantFight)
        {
            genCoreBattleMonsterInfo(isPaid: false);
            genCoreBattleBuffInfo(isPaid: false);
        }
        ExtraCoreBattlesToday = 0;
        // Otherwise the next answer about the world boss's damage might end a fight with him
        MyHttpUtil.LastBossDamageAnswer = DateTime.MinValue;
        SaveUtil.saveCoreBattleInfo();
        Announce.To(() => Registry.Hud?.CoreWindows.ShowNewMutant());
    }
}
