namespace EmberWilds;

// Some skills may hurt a fighter only a few times within some seconds
public partial class V_Player_Follower_Normal
{
    public readonly SkillHurtInfo?[] last3SkillInfoArr = new SkillHurtInfo?[3];

    /// <summary>Whether a skill may still hurt the fighter. If so, the hit is counted.</summary>
    public bool checkCurSkillCanHurt(int hurtType, int maxCount)
    {
        cleanSkillHurtInfoArr();
        if (getOneSkillHurtInfo(hurtType) is not { } known)
        {
            addOneSkillHurtInfo(new SkillHurtInfo(hurtType, count: 1, Clock.Now + SkillMemorySeconds));
            return true;
        }
        if (known.curHurtCount >= maxCount)
            return false;
        known.curHurtCount++;
        return true;
    }

    public SkillHurtInfo? getOneSkillHurtInfo(int hurtType)
    {
        foreach (var info in last3SkillInfoArr)
            if (info?.skill_id == hurtType)
                return info;
        return null;
    }

    public void cleanSkillHurtInfoArr()
    {
        for (int i = 0; i < last3SkillInfoArr.Length; i++)
            if (last3SkillInfoArr[i]?.delTime <= Clock.Now)
                last3SkillInfoArr[i] = null;
    }

    public bool addOneSkillHurtInfo(SkillHurtInfo info)
    {
        int free = Array.IndexOf(last3SkillInfoArr, null);
        if (free >= 0)
            last3SkillInfoArr[free] = info;
        return free >= 0;
    }
}
