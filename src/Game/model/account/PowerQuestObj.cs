namespace EmberWilds;

/// <summary>A place in the power ranking that pays gold once the player has reached it.</summary>
public partial class PowerQuestObj(int isReached, int rewardTaken, int goal, int gold)
{
    public int isOver = isReached;

    public int tarVal = goal;

    public ref int Goal => ref tarVal;

    public int hasGet = rewardTaken;

    public ref int RewardTaken => ref hasGet;

    public int reward_count = gold;

    public bool checkHasOver(int place)
    {
        if (isOver == 1 || place == 0 || RewardTaken == 1)
            return true;
        if (Goal < place)
            return false;
        isOver = 1;
        return true;
    }

    public bool EndIfDone(int place) => checkHasOver(place);
}
