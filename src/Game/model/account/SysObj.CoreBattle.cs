namespace EmberWilds;

// The core battle against a mutant who guards cores. Another mutant comes each day, and after each victory or sweep.
// The player can also pay coins to draw another mutant, or other buffs for the fight
public partial class SysObj
{
    private const int MonsterKinds = 4;

    /// <summary>How many lesser buffs there are, which come first in the list, and how many buffs there are in all.</summary>
    private const int LesserBuffs = 2,
        Buffs = 5;

    /// <summary>Tries left today.</summary>
    public int coreBattleCount;

    /// <inheritdoc cref="coreBattleCount"/>
    public ref int CoreBattlesLeft => ref coreBattleCount;

    /// <summary>The day's mutant: its kind, how hard it is, how much weaker it is made, and how many times it brings its reward.</summary>
    public int coreBattleMonsterKind,
        coreBattleMonsterRarity,
        coreBattleBuff1,
        coreBattleBuff2;

    /// <summary>Which kind of monster the day's mutant is, from 1.</summary>
    public ref int MutantKind => ref coreBattleMonsterKind;

    /// <summary>How hard the day's mutant is: a <see cref="Rarity"/>. A harder one brings more.</summary>
    public ref int MutantRarity => ref coreBattleMonsterRarity;

    /// <summary>How much weaker the day's mutant is made: an entry of <see cref="Consts.coreBattleBuff1Arr"/>, counted from 1.</summary>
    public ref int MutantWeakeningStep => ref coreBattleBuff1;

    /// <summary>How many times the day's mutant brings its reward, 1 to 5; also an entry of <see cref="Consts.coreBattleBuff2Arr"/>, counted from 1.</summary>
    public ref int MutantRewardFactor => ref coreBattleBuff2;

    /// <summary>How often the player has paid today for another mutant, and for other buffs.</summary>
    public int coreBattleRefresh1Count,
        coreBattleRefresh2Count;

    /// <summary>How often the player has paid today for another mutant.</summary>
    public ref int MutantDrawsPaid => ref coreBattleRefresh1Count;

    /// <summary>How often the player has paid today for another weakening and reward.</summary>
    public ref int MutantBuffDrawsPaid => ref coreBattleRefresh2Count;

    /// <summary>How many additional fights against the mutant the player has got today for adverts.</summary>
    public int coreBattleAdCount;

    /// <inheritdoc cref="coreBattleAdCount"/>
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

    /// <summary>Chooses the day's mutant by chance. A paid draw gives a mutant of a higher rarity.</summary>
    public void genCoreBattleMonsterInfo(bool isPaid)
    {
        MutantRarity = isPaid
            ? Util.rndInt(Rarity.Purple, Rarity.Red + 1)
            : Util.rndInt(Rarity.Green, Rarity.Blue + 1);
        MutantKind = Util.rndInt(1, MonsterKinds + 1);
        SaveUtil.saveCoreBattleInfo();
    }

    /// <summary>
    /// Chooses by chance how much weaker the day's mutant is made, and how many times it brings its reward.
    /// </summary>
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
        // Otherwise the next answer to an upload of the world boss's damage would look like a change of day, and the player would have to leave that fight
        MyHttpUtil.LastBossDamageAnswer = DateTime.MinValue;
        SaveUtil.saveCoreBattleInfo();
        Announce.To(() => Registry.Hud?.CoreWindows.ShowNewMutant());
    }
}
