namespace EmberWilds;

/// <summary>What a ranking is about, beside its title: the rows of all rankings look alike.</summary>
public static class RankBadge
{
    /// <param name="type">One of <see cref="RankType"/>.</param>
    public static string Of(int type) => Picture(RankType.InOneZone(type));

    [PictureName]
    private static string Picture([Tried("0..21, 31..33")] int type) => $"Res_Texture/ui/board_{type}";
}
