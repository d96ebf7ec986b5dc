namespace EmberWilds;

/// <summary>How far one follower slot has grown.</summary>
public partial class FFightBreakObj
{
    private const int ExperienceOfSubLevel = 10;

    /// <summary>The slot's level, from 0; the experience in this level; and how much experience the level needs.</summary>
    public int curLevel,
        curExp,
        maxExp;

    public bool isMustBreak;

    public ref bool NeedsBreak => ref isMustBreak;
    public bool isMaxLevel;

    public int curSubLevel;

    public ref int SubLevelsInAll => ref curSubLevel;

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

    public int getFFightSubLvByLevel(int level) => Consts.const_f_fight_break_sub_level_arr.Take(level).Sum();

    /// <summary>Adds experience to the slot. The caller must not give more than the level still needs.</summary>
    public void getExp(int exp)
    {
        curExp += exp;
        updateNow();
        SaveUtil.saveFollowerFightBreakInfo();
        (isFollower2 ? Registry.SecondFollower : Registry.Follower)?.ComputeStats();
    }

    /// <summary>Raises the slot by a level.</summary>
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
