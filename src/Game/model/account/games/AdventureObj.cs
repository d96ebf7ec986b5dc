namespace EmberWilds;

/// <summary>The player's progress on one adventure map, in the simple and in the difficult mode.</summary>
public partial class AdventureObj
{
    public const int Closed = 0,
        Open = 1,
        Played = 2;

    /// <summary>States of the reward for passing a map: it can be claimed, or has been claimed.</summary>
    public const int PassWaits = 1,
        PassTaken = 2;

    public int mapKey;

    public ref int Number => ref mapKey;

    /// <summary>The best result in each mode, from 0 to 3 stars.</summary>
    public int simpleStar,
        difficultStar;

    /// <summary>The state of the map in each mode: <see cref="Closed"/>, <see cref="Open"/> or <see cref="Played"/>.</summary>
    public int simpleState,
        difficultState;

    /// <summary>The reward for passing the map in each mode: 0 until it is passed, then <see cref="PassWaits"/>, then <see cref="PassTaken"/>.</summary>
    public int simplePassQuest,
        difficultPassQuest;

    public ref int DifficultPassClaim => ref difficultPassQuest;

    public ref int SimplePassClaim => ref simplePassQuest;

    /// <summary>1 once the reward for three stars was taken, in each mode.</summary>
    public int simpleStarQuest,
        difficultStarQuest;

    public ref int DifficultStarRewardTaken => ref difficultStarQuest;

    public ref int SimpleStarRewardTaken => ref simpleStarQuest;

    public bool HasReward =>
        SimplePassClaim == PassWaits
        || DifficultPassClaim == PassWaits
        || (simpleStar >= 3 && SimpleStarRewardTaken == 0)
        || (difficultStar >= 3 && DifficultStarRewardTaken == 0);

    public AdventureObj(
        int mapKey,
        int simpleStar = 0,
        int simpleState = 0,
        int difficultStar = 0,
        int difficultState = 0,
        int simplePassClaim = 0,
        int difficultPassClaim = 0,
        int simpleStarRewardTaken = 0,
        int difficultStarRewardTaken = 0
    )
    {
        Number = mapKey;
        (this.simpleStar, this.difficultStar) = (simpleStar, difficultStar);
        (this.simpleState, this.difficultState) = (simpleState, difficultState);
        (this.SimplePassClaim, this.DifficultPassClaim) = (simplePassClaim, difficultPassClaim);
        (this.SimpleStarRewardTaken, this.DifficultStarRewardTaken) = (
            simpleStarRewardTaken,
            difficultStarRewardTaken
        );
    }
}
