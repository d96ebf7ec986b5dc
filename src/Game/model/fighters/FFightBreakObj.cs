namespace EmberWilds;

/// <summary>How far one follower slot has grown; whoever fights in the slot profits.</summary>
public partial class FFightBreakObj
{
    private const int ExperienceOfSubLevel = 10;

    /// <summary>The slot's level, from 0, the experience in it, and how much fills it.</summary>
    public int curLevel,
        curExp,
        maxExp;

    /// <summary>The level is full: only a break leads on.</summary>
    public bool isMustBreak;

    /// <summary>Only a break leads on.</summary>
    public ref bool NeedsBreak => ref isMustBreak;
    public bool isMaxLevel;

    /// <summary>Counted over all levels.</summary>
    public int curSubLevel;

    /// <inheritdoc cref="curSubLevel"/>
    public ref int SubLevelsInAll => ref curSubLevel;

    /// <summary>It is the second slot.</summary>
    public bool isFollower2;

    public FFightBreakObj(int level, int exp, bool isSecond)
    {
        (curLevel, curExp, isFollower2) = (Math.Clamp(level, 0, LastLevel), Math.Max(0, exp), isSecond);
        updateNow();
    }

    private static int LastLevel => Consts.const_f_fight_break_sub_level_arr.Length - 1;

    public void updateNow()
    {
        maxExp = Consts.const_f_fight_break_sub_level_arr[curLevel] * ExperienceOfSubLevel;
        isMaxLevel = curLevel == LastLevel;
        NeedsBreak = isMaxLevel || curExp == maxExp;
        SubLevelsInAll = getFFightSubLvByLevel(curLevel) + curExp / ExperienceOfSubLevel;
    }

    /// <summary>Sub-levels of all levels before this one.</summary>
    public int getFFightSubLvByLevel(int level) => Consts.const_f_fight_break_sub_level_arr.Take(level).Sum();

    /// <summary>The break screen never lets a level be overfilled.</summary>
    public void getExp(int exp)
    {
        curExp += exp;
        updateNow();
        SaveUtil.saveFollowerFightBreakInfo();
        (isFollower2 ? Registry.SecondFollower : Registry.Follower)?.ComputeStats();
    }

    /// <summary>Opens the next level; the player inherits more, the follower stays as strong.</summary>
    public void breakNow()
    {
        if (isMaxLevel)
            return;
        (curLevel, curExp) = (curLevel + 1, 0);
        updateNow();
        SaveUtil.saveFollowerFightBreakInfo();
        Registry.Player.ComputeStats();
    }
}
