namespace EmberWilds;

/// <summary>How far the player has come, and so where he may travel.</summary>
/// <param name="Difficulty">The highest difficulty that is open.</param>
/// <param name="Chapter">
/// The first chapter on this difficulty that the player hasn't won; once all are won, the last one.
/// </param>
public readonly record struct Reached(bool Camp, bool Shelter, int Difficulty, int Chapter)
{
    private const int LeadsToCamp = 2,
        LeadsToShelter = 3;

    public int ChaptersWonOnHighestDifficulty => Chapter - 1;

    public bool MayEnterShelter => Shelter || HasWon(LeadsToShelter);

    public bool MayEnterCamp => Camp || MayEnterShelter || HasWon(LeadsToCamp);

    /// <summary>The map where the player wakes up, and to which he comes back from anywhere.</summary>
    public int Home =>
        MayEnterShelter ? MapId.Shelter
        : MayEnterCamp ? MapId.Camp
        : Chapter;

    public int MapOrHome(int map) =>
        (map == MapId.Shelter && !MayEnterShelter) || (map == MapId.Camp && !MayEnterCamp) ? Home : map;

    public bool MaySetOutFor(int place) => place == MapId.Camp ? MayEnterCamp : MayEnterShelter;

    /// <summary>The chapter that the player has won last; 0 = none.</summary>
    public int LastWon =>
        ChaptersWonOnHighestDifficulty > 0 ? ChaptersWonOnHighestDifficulty
        : Difficulty > EmberWilds.Difficulty.Normal ? Util.ChaptersOn(Difficulty - 1)
        : 0;

    public bool HasWon(int chapter)
    {
        int first = Util.FirstDifficultyWith(chapter);
        return Difficulty > first || (Difficulty == first && Chapter > chapter);
    }
}
