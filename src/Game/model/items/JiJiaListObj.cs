namespace EmberWilds;

/// <summary>The six parts of the mech, and the bonuses that they give together.</summary>
public partial class JiJiaListObj
{
    /// <summary>The <c>type</c> in the Equip record of the part for the first slot.</summary>
    public const int FirstType = 21;

    public const int Sets = 8;

    public const int LevelBonuses = 23,
        LevelsPerBonus = 10;

    public JiJiaObj?[] JiJiaArr = new JiJiaObj?[6];

    public ref JiJiaObj?[] Parts => ref JiJiaArr;

    public int curEquipCount;

    /// <summary>Scripts can pass ready parts as <paramref name="fitted"/>; then no bonuses are computed.</summary>
    public JiJiaListObj(string[]? savedKeys, JiJiaObj?[]? fitted = null)
    {
        if (fitted != null)
        {
            Parts = fitted;
            return;
        }
        var bag = Registry.Player.Bag.Items;
        // A part that is marked as fitted but lies in no slot could never be used
        bag.ForEach(i => i.IsInMech = false);
        for (int i = 0; i < Parts.Length; i++)
        {
            if (SlotText.Find(bag, ItemKind.MechPart, savedKeys ?? [], i) is not { } item)
                continue;
            Parts[i] = new JiJiaObj(item.Record.link_key, item);
            item.IsInMech = true;
            curEquipCount++;
        }
        updateJiJiaP();
        foreach (var part in Parts)
            part?.Item.Recompute();
    }

    /// <summary>Puts a part into the mech. The new part takes over the gems and accessories of the old one.</summary>
    public bool changeOneJiJia(CollectObj item, UI_BagItem? cell = null)
    {
        int slot = (item.EquipRecord?.type ?? 0) - FirstType;
        if (slot < 0 || slot >= Parts.Length)
            return false;
        var outgoing = Parts[slot]?.Item;
        if (outgoing != null)
        {
            outgoing.IsInMech = false;
            item.SwapSocketsWith(outgoing);
            outgoing.Recompute();
        }
        else
        {
            curEquipCount++;
            Registry.Hud?.ShowMechKey();
        }
        item.IsInMech = true;
        Parts[slot] = new JiJiaObj(item.Record.link_key, item);
        item.Recompute();

        var player = Registry.Player;
        player.Titles?.NoteChange(TitleKind.RedMechParts);
        saveToLocal();
        updateJiJiaP();
        player.ComputeBonusesAndStats();
        SaveUtil.SavePlayerItemList();
        if (outgoing != null)
            Announce.To(() => Registry.Hud?.ShowReplaced(outgoing, cell));
        return true;
    }

    public void saveToLocal() =>
        SaveUtil.WriteRecord(
            "cur_ji_jia_list_key",
            string.Concat(Parts.Select(p => SlotText.Of(p?.Item) + "|")) + "null|null" // two slots in reserve
        );

    public void updateJiJiaP()
    {
        Clear();
        foreach (var part in Parts)
        {
            updateOneJiJiaEffect(part?.Item.AddOn1);
            updateOneJiJiaEffect(part?.Item.AddOn2);
            updateOneJiJiaEffect(part?.Item.AddOn3);
        }
        for (int i = 1; i <= Sets; i++)
        {
            if (GdeRootUtil.getRootData<GDEJiJiaRootData>("jijia_group_" + i) is not { } set)
                continue;
            // A set needs as many parts as its "level" says. Its value1_ps is the lowest rarity that counts; with 0 every part does
            int count = set.value1_ps != 0 ? CountPartsFrom((int)set.value1_ps) : curEquipCount;
            if (count >= set.level)
                updateOneJiJiaEffect(set);
        }
        for (int i = 1; i <= getCurEqJiJiaMinLevel() / LevelsPerBonus; i++)
        {
            if (GdeRootUtil.getRootData<GDEJiJiaRootData>("ji_jia_enhance_epic_" + i) is { } bonus)
                AddLevelBonus(bonus);
        }
    }

    private void Clear()
    {
        PartsAttackBonus = PartsDefenceBonus = PartsHealthBonus = 0;
        ShieldFromDark = PierceOfDark = MoreBullets = 0;
        HealOnChange = BlowDamageBonus = BulletDamageBonus = 0;
        LevelsAttack = LevelsDefence = LevelsHealth = LevelsMechSeconds = 0;
    }

    public void updateOneJiJiaEffect(GDEJiJiaRootData? row)
    {
        float value = row?.value1_float ?? 0;
        switch (row?.type)
        {
            case MechKind.DarkPiercing:
                PierceOfDark += value;
                break;
            case MechKind.DarkDefence:
                ShieldFromDark += value;
                break;
            case MechKind.BlowDamage:
                BlowDamageBonus += value;
                break;
            case MechKind.BulletDamage:
                BulletDamageBonus += value;
                break;
            case MechKind.HealOnChange:
                HealOnChange += value;
                break;
            case MechKind.Defence:
                PartsDefenceBonus += value;
                break;
            case MechKind.Health:
                PartsHealthBonus += value;
                break;
            case MechKind.Attack:
                PartsAttackBonus += value;
                break;
            case MechKind.MoreBullets:
                MoreBullets += value;
                break;
        }
    }

    public int getCurEqJiJiaCountForRarity(int rarity) => Parts.Count(p => p?.Item.Record.rarity >= rarity);

    public int CountPartsFrom(int rarity) => getCurEqJiJiaCountForRarity(rarity);

    /// <summary>The level of the lowest part, up to the last level that has a bonus; 0 if a part is missing.</summary>
    public int getCurEqJiJiaMinLevel() =>
        Math.Min(Parts.Min(p => p?.Item.MechPartLevel ?? 0), LevelBonuses * LevelsPerBonus);
}
