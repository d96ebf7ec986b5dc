namespace EmberWilds;

/// <summary>The breaks of the two follower slots.</summary>
public partial class FFight_Break_Service
{
    public List<FFightBreakObj> curFFBreakObjList = [];

    public FFight_Break_Service() => NotBuilt.Yet();

    public FFightBreakObj getBreakObj(bool isFollower2) => curFFBreakObjList[isFollower2 ? 1 : 0];
}

/// <summary>How far one follower slot has grown; whoever fights in the slot profits.</summary>
public partial class FFightBreakObj
{
    public int curLevel, curExp, maxExp;

    /// <summary>The level is full: only a break leads on.</summary>
    public bool isMustBreak;
    public bool isMaxLevel;
    public int curSubLevel;
    public bool isFollower2;

    public FFightBreakObj(int lv, int exp, bool isFollower2_) => NotBuilt.Yet();

    public void updateNow() => NotBuilt.Yet();
    public int getFFightSubLvByLevel(int level) => NotBuilt.Yet<int>();
    public void getExp(int exp) => NotBuilt.Yet();
    public void breakNow() => NotBuilt.Yet();
}
