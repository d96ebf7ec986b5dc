namespace EmberWilds;

/// <summary>A place in the power ranking that pays gold once the player has reached it.</summary>
public partial class PowerQuestObj(int isReached, int rewardTaken, int goal, int gold)
{
    /// <summary>
    /// 1 once the player's place was found to be good enough. This isn't saved, but found out again after each login.
    /// </summary>
    public int isOver = isReached;

    /// <summary>The place to reach. A better one counts, too.</summary>
    public int tarVal = goal;

    /// <inheritdoc cref="tarVal"/>
    public ref int Goal => ref tarVal;

    /// <summary>1 once the gold for this place was claimed.</summary>
    public int hasGet = rewardTaken;

    /// <inheritdoc cref="hasGet"/>
    public ref int RewardTaken => ref hasGet;

    /// <summary>How much gold the place pays.</summary>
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
