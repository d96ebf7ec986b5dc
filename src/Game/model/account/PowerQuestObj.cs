namespace EmberWilds;

/// <summary>A place in the power ranking that pays gold once it is reached.</summary>
public partial class PowerQuestObj(int isOver, int claimed, int goal, int gold)
{
    /// <summary>1 once the place was reached since login.</summary>
    public int isOver = isOver;

    /// <summary>The place to reach; a better one does too.</summary>
    public int tarVal = goal;

    /// <summary>1 once the gold was claimed.</summary>
    public int hasGet = claimed;

    /// <summary>The gold.</summary>
    public int reward_count = gold;

    /// <summary>Looks at the player's place, 0 = none; callers read <see cref="isOver"/> afterwards.</summary>
    public bool checkHasOver(int paramVal)
    {
        if (isOver == 1 || paramVal == 0 || hasGet == 1)
            return true;
        if (tarVal < paramVal)
            return false;
        isOver = 1;
        return true;
    }
}
