/*
 * Lists the star effects of pink accessories and cores, one line for each star up to
 * StarSheet.Most. StoneStars and CoreStars only say how a star's effect is looked up; Stars does
 * the numbering and tells awake stars from sleeping ones.
 */
namespace EmberWilds;

public static partial class ItemLines
{
    public static IEnumerable<ItemLine> StoneStars(CollectObj stone) =>
        Stars(
            stone,
            stone.StoneAffixes.Count,
            star =>
            {
                // Stars count from 1 but the list from 0. Star 2 reads entry 1; if that holds 3,
                // the key is "stone_epic_2_3".
                string key = $"stone_epic_{star}_{stone.StoneAffixVariants[star - 1]}";
                var affix = GdeRootUtil.Needed<GDERockEpicRootData>(key);
                return LangUtil.getStr(affix.desc, Number(affix.value1 * 100, "F0"));
            }
        );

    public static IEnumerable<ItemLine> CoreStars(CollectObj core) =>
        Stars(
            core,
            core.CoreAffixes.Count,
            star =>
            {
                string key = $"core_{core.CoreAffixKinds[star - 1]}_{star + 1}"; // the last number is a rarity: the first star brings the effect of a green core
                var effect = GdeRootUtil.Needed<GDECoreRootData>(key);
                return LangUtil.getStr(effect.desc, Number(effect.value1_float * 100) + "%");
            }
        );

    /// <summary>
    /// The effect is looked up for sleeping stars too, so the kind or variant lists need an entry
    /// for each star, not only for the awake ones. With awake = 2, stars 1 and 2 are marked active
    /// and the rest are grey. Items below pink give no lines.
    /// </summary>
    private static IEnumerable<ItemLine> Stars(CollectObj item, int awake, Func<int, string> effectOf) =>
        from star in Enumerable.Range(1, item.Record.rarity == Rarity.Pink ? StarSheet.Most : 0)
        let text = $"{star}星: {effectOf(star)}"
        select star <= awake ? new ItemLine(text + "（已激活）", Legendary) : new(text + "（未激活）", Asleep);
}
