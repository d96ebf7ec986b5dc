namespace EmberWilds;

/// <summary>
/// The advantages that a skin brings for work that takes time: the skin of the research desk for research, and that
/// of the shelter for its level-ups.
/// </summary>
/// <param name="Group">A <see cref="SkinGroup"/>.</param>
public readonly record struct WorksLook(int Group)
{
    private const int GivesOneSpeedUp = 1,
        SavesTime = 2,
        SavesGoods = 3,
        SavesBoth = 4,
        GivesThreeSpeedUps = 5;

    /// <summary>The share of the time that the skin saves.</summary>
    public float SavedTimeShare => Share(SavesTime);

    /// <summary>The share of materials or supplies that the skin saves.</summary>
    public float SavedGoodsShare => Share(SavesGoods);

    /// <summary>How many speed-ups the skin brings with each work that is started.</summary>
    public int SpeedUps =>
        Has(GivesOneSpeedUp) ? 1
        : Has(GivesThreeSpeedUps) ? 3
        : 0;

    private static SkinService Skins => Registry.Account.Skins;

    /// <summary>Returns the time without this share of it. The share is rounded up to whole seconds.</summary>
    public static int Shortened(int seconds, float share) =>
        Math.Max(0, seconds - (int)MathF.Ceiling(share * seconds));

    private bool Has(int effect) => Skins.HasBonus(Group, effect);

    private float Share(int effect) => Skins.BonusOf(Group, Has(effect) ? effect : SavesBoth);
}
