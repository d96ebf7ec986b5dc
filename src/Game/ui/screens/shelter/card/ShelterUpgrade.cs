using System.Globalization;

namespace EmberWilds;

/// <summary>
/// What the shelter's next level needs and how long it takes, after science and the shelter's skin have lowered both.
/// </summary>
public static class ShelterUpgrade
{
    public const int TopLevel = Consts.TopShelterLevel;

    private const int LastGuidedLevel = 2;

    /// <summary>Whether the buttons still guide the player, as they do during the first level-ups.</summary>
    public static bool IsGuided => Registry.Account.ShelterLevel <= LastGuidedLevel;
    public static bool IsAtTop => Registry.Account.ShelterLevel >= TopLevel;

    /// <summary>
    /// Whether the player has handed in all supplies that the next level needs, at the canteen and at the
    /// clinic.
    /// </summary>
    public static bool IsSupplied => SupplyNeed.Current.TrueForAll(need => need.IsMet);

    /// <summary>How long the shelter's level-up lasts before anything shortens it.</summary>
    public static int FullSeconds =>
        int.Parse(Registry.Account.ShelterRecord!.cd_time, CultureInfo.InvariantCulture);

    /// <summary>How long the shelter's level-up lasts after science and the shelter's skin have shortened it.</summary>
    public static int Seconds =>
        WorksLook.Shortened(FullSeconds, Math.Max(0, Registry.Player.ShelterTimeCut) + Look.SavedTimeShare);

    /// <summary>The share of supplies that the shelter's skin saves.</summary>
    public static float WaivedShare => Look.SavedGoodsShare;

    /// <summary>The speed-ups that the shelter's skin brings with each level-up that begins; null for none.</summary>
    public static CollectObj? Gift => Look.SpeedUps is > 0 and var count ? new(ItemKey.SpeedUp, count) : null;

    private static WorksLook Look => new(SkinGroup.Shelter);

    /// <summary>
    /// Whether the player has handed in this group of the supplies that the next level needs: those for the canteen, or
    /// those for the clinic.
    /// </summary>
    public static bool IsSuppliedBy(int supplyGroup) =>
        SupplyNeed.Current.TrueForAll(need => need.Group != supplyGroup || need.IsMet);

    /// <summary>Returns what a level of the shelter allows, line by line.</summary>
    /// <param name="isNext">True for the next level. The line about research has no number, so it says "higher" there to look different from the present level's line.</param>
    public static string[] Allows(int level, bool isNext)
    {
        var record = GdeRootUtil.Needed<GDEBaseCityRootData>($"baseCity_{level}");
        return
        [
            LangUtil.getStr("可容纳幸存者数量: ") + record.survivor_count,
            LangUtil.getStr("怪物入侵敌人数量: ") + record.monster_wave_count,
            LangUtil.getStr(isNext ? "解锁更高科技等级" : "解锁科技等级"),
            LangUtil.getStr("解锁摩托车等级上限: ") + ItemSlot.Level(level + 1), // the motorcycle can rise as long as its level isn't above the shelter's
        ];
    }
}
