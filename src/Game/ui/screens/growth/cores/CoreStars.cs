namespace EmberWilds;

/// <summary>The costs and gains of a pink core's stars.</summary>
public static class CoreStars
{
    public static Demand DemandOf(CollectObj core)
    {
        int earned = core.StarsOfCore;
        if (earned >= StarSheet.Most)
            return default;
        int rarity = Consts.const_core_break_need_core_rarity_arr[earned],
            held = Registry.Player.Bag.MaterialsOf(rarity, StarMaterial.Cores, besides: core).Count;
        return new(Noun: "核心", Consts.const_core_break_need_core_count_arr[earned], rarity, held);
    }

    public static string Value(CollectObj core, int stars) =>
        ClacUtil.PercentOf(core.CoreRecord!.value1_float * (1 + Consts.const_core_break_rate_arr[stars]));

    /// <summary>Returns the text about the effect of a star.</summary>
    /// <param name="star">Counted from 1.</param>
    public static string Trait(CollectObj core, int star)
    {
        var trait = GdeRootUtil.Needed<GDECoreRootData>($"core_{core.CoreAffixKinds[star - 1]}_{star + 1}");
        return LangUtil.getStr(trait.desc, ClacUtil.Rounded(trait.value1_float * 100, decimals: 1) + "%");
    }

    /// <summary>False when a material is no longer in the bag: then none is taken.</summary>
    public static bool Add(CollectObj core, List<CollectObj> materials)
    {
        if (!Feed.Take(materials))
            return false;
        core.StarsOfCore++;
        SaveUtil.SavePlayerItemList();
        core.RewriteTexts();
        core.updateCoreBreakEpic();
        Registry.Player.CollectionBook.NoteStarOfCore(core.Record.pb_key + Consts.StarRow, core.StarsOfCore);
        Registry.Player.Cores.checkCoreInMy(core);
        Registry.Account.FollowerCores.checkCoreInMy(core);
        return true;
    }
}
