namespace EmberWilds;

/// <summary>How far the account has come, and so where it may travel: the second chapter leads to the camp, the third to the shelter.</summary>
/// <param name="Camp">He has been there.</param>
/// <param name="Shelter">He owns one.</param>
/// <param name="Chapter">The first that he hasn't won on that difficulty.</param>
public readonly record struct Reached(bool Camp, bool Shelter, int Difficulty, int Chapter)
{
    private const int LeadsToCamp = 2,
        LeadsToShelter = 3;

    /// <summary>On that difficulty.</summary>
    public int ChaptersWonOnHighestDifficulty => Chapter - 1;

    /// <summary>Who has won the way there may still be on it.</summary>
    public bool MayEnterShelter => Shelter || HasWon(LeadsToShelter);

    public bool MayEnterCamp => Camp || MayEnterShelter || HasWon(LeadsToCamp);

    /// <summary>Where he wakes up, gives up and comes back to from anywhere. On the road that is the chapter itself.</summary>
    public int Home =>
        MayEnterShelter ? MapId.Shelter
        : MayEnterCamp ? MapId.Camp
        : Chapter;

    /// <summary>A way home ends at the home that he has.</summary>
    public int MapOrHome(int map) =>
        (map == MapId.Shelter && !MayEnterShelter) || (map == MapId.Camp && !MayEnterCamp) ? Home : map;

    /// <summary>All places where something can be done lie round the shelter, but for the camp itself.</summary>
    public bool MaySetOutFor(int place) => place == MapId.Camp ? MayEnterCamp : MayEnterShelter;

    /// <summary>The chapter that he has won last, and of which people still talk; 0 = none.</summary>
    public int LastWon =>
        ChaptersWonOnHighestDifficulty > 0 ? ChaptersWonOnHighestDifficulty
        : Difficulty > EmberWilds.Difficulty.Normal ? Util.ChaptersOn(Difficulty - 1)
        : 0;

    /// <summary>On the first difficulty that has it, or later.</summary>
    public bool HasWon(int chapter)
    {
        int first = Util.FirstDifficultyWith(chapter);
        return Difficulty > first || (Difficulty == first && Chapter > chapter);
    }
}
