namespace EmberWilds;

/// <summary>A place in the power ranking that pays gold once it is reached.</summary>
public partial class PowerQuestObj(int isOver, int hasGet, int tarVal, int reward_count)
{
    /// <summary>1 once the place was reached since login.</summary>
    public int isOver = isOver;

    /// <summary>The place to reach; a better one does too.</summary>
    public int tarVal = tarVal;

    /// <summary>1 once the gold was claimed.</summary>
    public int hasGet = hasGet;

    /// <summary>The gold.</summary>
    public int reward_count = reward_count;

    /// <summary>Looks at the player's place, 0 = none; callers read <see cref="isOver"/> afterwards.</summary>
    public bool checkHasOver(int paramVal_)
    {
        if (isOver == 1 || paramVal_ == 0 || hasGet == 1)
            return true;
        if (tarVal < paramVal_)
            return false;
        isOver = 1;
        return true;
    }
}
