namespace EmberWilds;

// Plain names for the mutant
public partial class SysObj
{
    /// <summary>Of the day's mutant.</summary>
    public ref int MutantKind => ref coreBattleMonsterKind;

    /// <summary>How hard the day's mutant is, and how much he brings.</summary>
    public ref int MutantRarity => ref coreBattleMonsterRarity;

    /// <summary>How much weaker the day's mutant is made: a place in <see cref="Consts.coreBattleBuff1Arr"/>, from 1.</summary>
    public ref int MutantWeakeningStep => ref coreBattleBuff1;

    /// <summary>How many times the day's mutant brings its reward, 1 to 5; also a place in <see cref="Consts.coreBattleBuff2Arr"/>, from 1.</summary>
    public ref int MutantRewardFactor => ref coreBattleBuff2;

    /// <summary>Draws of another mutant that he has paid for today.</summary>
    public ref int MutantDrawsPaid => ref coreBattleRefresh1Count;

    /// <summary>Draws of another weakening and reward that he has paid for today.</summary>
    public ref int MutantBuffDrawsPaid => ref coreBattleRefresh2Count;
}
