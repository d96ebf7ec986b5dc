namespace EmberWilds;

/// <summary>
/// The advantages that a skin brings for work that takes time: research, or the shelter's level-ups.
/// </summary>
/// <param name="Group">A <see cref="SkinGroup"/>.</param>
public readonly record struct WorksLook(int Group)
{
    private const int GivesOneSpeedUp = 1,
        SavesTime = 2,
        SavesGoods = 3,
        SavesBoth = 4,
        GivesThreeSpeedUps = 5;

    public float SavedTimeShare => Share(SavesTime);

    public float SavedGoodsShare => Share(SavesGoods);

    public int SpeedUps =>
        Has(GivesOneSpeedUp) ? 1
        : Has(GivesThreeSpeedUps) ? 3
        : 0;

    private static SkinService Skins => Registry.Account.Skins;

    /// <summary>Returns how long work takes when a share of the time is saved.</summary>
    public static int Shortened(int seconds, float share) =>
        Math.Max(0, seconds - (int)MathF.Ceiling(share * seconds));

    private bool Has(int effect) => Skins.HasBonus(Group, effect);

    private float Share(int effect) => Skins.BonusOf(Group, Has(effect) ? effect : SavesBoth);
}
