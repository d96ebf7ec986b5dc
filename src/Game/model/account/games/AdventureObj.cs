namespace EmberWilds;

/// <summary>The player's progress on one adventure map, in the simple and in the difficult mode.</summary>
public partial class AdventureObj
{
    /// <summary>States of a map.</summary>
    public const int Closed = 0,
        Open = 1,
        Played = 2;

    /// <summary>The reward for passing a map waits, or was taken.</summary>
    public const int PassWaits = 1,
        PassTaken = 2;

    /// <summary>The level's number, from 1.</summary>
    public int mapKey;

    /// <inheritdoc cref="mapKey"/>
    public ref int Number => ref mapKey;

    /// <summary>Best stars, 0 to 3.</summary>
    public int simpleStar,
        difficultStar;

    /// <summary><see cref="Closed"/>, <see cref="Open"/> or <see cref="Played"/>.</summary>
    public int simpleState,
        difficultState;

    /// <summary>0 until the map is passed, then <see cref="PassWaits"/> and <see cref="PassTaken"/>.</summary>
    public int simplePassQuest,
        difficultPassQuest;

    /// <inheritdoc cref="difficultPassQuest"/>
    public ref int DifficultPassClaim => ref difficultPassQuest;

    /// <inheritdoc cref="simplePassQuest"/>
    public ref int SimplePassClaim => ref simplePassQuest;

    /// <summary>Three stars: 1 once the reward was taken.</summary>
    public int simpleStarQuest,
        difficultStarQuest;

    /// <inheritdoc cref="difficultStarQuest"/>
    public ref int DifficultStarRewardTaken => ref difficultStarQuest;

    /// <inheritdoc cref="simpleStarQuest"/>
    public ref int SimpleStarRewardTaken => ref simpleStarQuest;

    /// <summary>A reward of one of its four quests waits.</summary>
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
