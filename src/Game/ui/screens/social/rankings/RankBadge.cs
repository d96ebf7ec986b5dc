namespace EmberWilds;

/// <summary>The picture beside a ranking's title that shows what the ranking is about.</summary>
public static class RankBadge
{
    /// <param name="rankType">One of <see cref="RankType"/>.</param>
    public static string Of(int rankType) => Picture(RankType.InOneZone(rankType));

    [PictureName]
    private static string Picture([CheckedWith("0..21, 31..33")] int rankType) =>
        $"Res_Texture/ui/board_{rankType}";
}
