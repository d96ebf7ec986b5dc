namespace EmberWilds;

/// <summary>A place in the power ranking that pays gold once reached.</summary>
public partial class PowerQuestObj(int isReached, int rewardTaken, int goal, int gold)
{
    /// <summary>1 once the place was reached since login.</summary>
    public int isOver = isReached;

    /// <summary>The place to reach; a better one does too.</summary>
    public int tarVal = goal;

    /// <inheritdoc cref="tarVal"/>
    public ref int Goal => ref tarVal;

    /// <summary>1 once the gold was claimed.</summary>
    public int hasGet = rewardTaken;

    /// <summary>1 once it was.</summary>
    public ref int RewardTaken => ref hasGet;

    /// <summary>The gold.</summary>
    public int reward_count = gold;

    /// <summary>Looks at the player's place, 0 = none; callers read <see cref="isOver"/> afterwards.</summary>
    public bool checkHasOver(int place)
    {
        if (isOver == 1 || place == 0 || RewardTaken == 1)
            return true;
        if (Goal < place)
            return false;
        isOver = 1;
        return true;
    }

    /// <inheritdoc cref="checkHasOver"/>
    public bool EndIfDone(int place) => checkHasOver(place);
}
