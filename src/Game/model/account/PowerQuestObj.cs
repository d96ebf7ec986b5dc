namespace EmberWilds;

/// <summary>A place in the power ranking that pays gold once the player has reached it.</summary>
public partial class PowerQuestObj(int isReached, int rewardTaken, int goal, int gold)
{
    /// <summary>
    /// 1 once the player's place was found to be good enough. This isn't saved, but found out again after each login.
    /// </summary>
    public int isOver = isReached;

    public int tarVal = goal;

    public ref int Goal => ref tarVal;

    public int hasGet = rewardTaken;

    public ref int RewardTaken => ref hasGet;

    public int reward_count = gold;

    /// <summary>Sets <see cref="isOver"/> once the player's place is good enough.</summary>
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
