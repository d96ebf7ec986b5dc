using System.Globalization;

namespace EmberWilds;

/// <summary>
/// What the shelter's next level needs and how long it takes, after science and the shelter's skin have lowered both.
/// </summary>
public static class ShelterUpgrade
{
    public const int TopLevel = Consts.TopShelterLevel;

    private const int LastGuidedLevel = 2;

    public static bool IsGuided => Registry.Account.ShelterLevel <= LastGuidedLevel;
    public static bool IsAtTop => Registry.Account.ShelterLevel >= TopLevel;

    public static bool IsSupplied => SupplyNeed.Current.TrueForAll(need => need.IsMet);

    /// <summary>How long the shelter's level-up lasts before anything shortens it.</summary>
    public static int FullSeconds =>
        int.Parse(Registry.Account.ShelterRecord!.cd_time, CultureInfo.InvariantCulture);

    public static int Seconds =>
        WorksLook.Shortened(FullSeconds, Math.Max(0, Registry.Player.ShelterTimeCut) + Look.SavedTimeShare);

    public static float WaivedShare => Look.SavedGoodsShare;

    public static CollectObj? Gift => Look.SpeedUps is > 0 and var count ? new(ItemKey.SpeedUp, count) : null;

    private static WorksLook Look => new(SkinGroup.Shelter);

    public static bool IsSuppliedBy(int supplyGroup) =>
        SupplyNeed.Current.TrueForAll(need => need.Group != supplyGroup || need.IsMet);

    /// <param name="isNext">True for the next level.</param>
    public static string[] Allows(int level, bool isNext)
    {
        var record = GdeRootUtil.Needed<GDEBaseCityRootData>($"baseCity_{level}");
        return
        [
            LangUtil.getStr("可容纳幸存者数量: ") + record.survivor_count,
            LangUtil.getStr("怪物入侵敌人数量: ") + record.monster_wave_count,
            LangUtil.getStr(isNext ? "解锁更高科技等级" : "解锁科技等级"),
            LangUtil.getStr("解锁摩托车等级上限: ") + ItemSlot.Level(level + 1),
        ];
    }
}
