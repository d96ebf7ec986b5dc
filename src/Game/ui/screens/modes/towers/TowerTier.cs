namespace EmberWilds;

/// <summary>How far the player has come in one difficulty of a tower, which is the mine or the abyss.</summary>
/// <param name="NextFloor">The floor to fight next, from 1.</param>
/// <param name="Claimed">The floor of the last gift that was taken; 0 for none.</param>
public readonly record struct TowerTier(int NextFloor, int SweepsLeft, int Claimed)
{
    public const string SweepLocked = "通过第1层后可快速探索";

    private const int FloorsToGift = 5,
        LastGift = 500;

    public int FloorsPassed => NextFloor - 1;
    public bool HasPassedAny => FloorsPassed > 0;
    public bool MaySweep => HasPassedAny && SweepsLeft > 0;

    /// <summary>The floor of the last gift is the deepest one.</summary>
    public bool IsAtBottom => NextFloor > LastGift;

    /// <summary>The floor of the next gift; null when all are taken.</summary>
    public int? NextGift => Claimed + FloorsToGift is <= LastGift and var next ? next : null;

    /// <summary>A gift is due when the player reaches its floor; he needn't have won there.</summary>
    public bool HasGift => NextGift <= NextFloor;

    public string SweepTip =>
        !HasPassedAny ? LangUtil.getStr(SweepLocked)
        : SweepsLeft < 1 ? LangUtil.getStr("探索次数剩余: 0")
        : LangUtil.getStr("探索1至{0}层", $"{FloorsPassed}");
}
