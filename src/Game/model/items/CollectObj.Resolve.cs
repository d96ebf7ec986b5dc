/*
 * Turns an item into what dismantling it yields. resolveItem picks a method by the item's type;
 * that method asks DismantleYield for the parts, makes items of them, hands them out and tells the
 * player. checkByAutoResolve does the same for gear that IsUnwanted accepts. None of this takes
 * the item itself out of the bag, so the caller has to do that afterwards.
 */
namespace EmberWilds;

public partial class CollectObj
{
    /// <summary>Gives the player what dismantling the item brings. The caller removes the item from the bag.</summary>
    public void resolveItem(bool callerRedrawsBag)
    {
        // An exception from any branch ends here in the log, so the redraw below still runs and
        // the caller carries on as usual.
        try
        {
            switch (Record.type)
            {
                case ItemKind.Weapon or ItemKind.Equipment:
                    ResolveGear();
                    break;
                case ItemKind.BodyTool:
                    // A device without experience yields nothing here; the break leaves only the
                    // switch, so the bag is still redrawn. Kits follow the same rule.
                    if (BodyToolExperience < 1)
                        break;
                    ResolveTool(
                        DismantleYield.BodyTool(BodyToolExperience),
                        Consts.BodyToolBreakCopies,
                        body_tool_step,
                        "分解装置"
                    );
                    break;
                case ItemKind.Kit:
                    if (KitExperience < 1)
                        break;
                    ResolveTool(
                        DismantleYield.Kit(KitExperience),
                        Consts.KitBreakCopies,
                        kit_step,
                        "分解套件"
                    );
                    break;
                case ItemKind.MechPart:
                    ResolveMechPart();
                    break;
                case ItemKind.Wing:
                    ResolveWing();
                    break;
                case ItemKind.Stone:
                    ResolveStoneOrCore(DismantleYield.Stone(StarsOfAccessory), "分解配件-");
                    break;
                case ItemKind.Core:
                    ResolveStoneOrCore(DismantleYield.Core(StarsOfCore), "分解核心-");
                    break;
                // Types without a case of their own count as possible coin packs, and
                // ResolveCoinPack does nothing if they hold no coins.
                default:
                    ResolveCoinPack();
                    break;
            }
        }
        catch (Exception ex)
        {
            Log.Error(" 分解出错 = " + ex);
        }
        if (!callerRedrawsBag)
            Announce.To(() => Registry.Hud?.updateBagNow());
    }

    /// <summary>
    /// Dismantles the piece if the player doesn't want such pieces. If this returns true, the caller must remove it
    /// from the bag.
    /// </summary>
    public bool checkByAutoResolve(bool sparesHigherLevels, int highestRarity)
    {
        // The rarity limit is inclusive, and pieces that are worn, locked or in the store room
        // stay. With sparesHigherLevels, a player of level 40 keeps a piece of level 41 but loses
        // one of level 40.
        if (!IsUnwanted(sparesHigherLevels, highestRarity))
            return false;
        // The redraw is left to the caller, who still has to remove the piece.
        resolveItem(callerRedrawsBag: true);
        return true;
    }

    /// <param name="sparesHigherLevels">Whether to keep gear above the player's level.</param>
    public bool IsUnwanted(bool sparesHigherLevels, int highestRarity) =>
        Record.type is ItemKind.Weapon or ItemKind.Equipment
        && Record.rarity <= highestRarity
        && !(isInStoreRoom || IsLocked || IsWorn)
        && (!sparesHigherLevels || EquipRecord!.level <= PlayerLevel);

    /// <summary>
    /// Gear yields a material by rarity, a share of its recipe's first need if it has a recipe, and
    /// coins. EquipRecord must be set, as its level selects the recipe.
    /// </summary>
    private void ResolveGear()
    {
        bool isWeapon = Record.type == ItemKind.Weapon;
        int rarity = Record.rarity;
        var parts = new List<DismantleYield.Part>
        {
            DismantleYield.GearMaterial(isWeapon, rarity, GivesFirstMaterial()),
        };
        if (DismantleYield.GearRecipe(EquipRecord!.level, rarity) is { } recipe)
        {
            // Only the number before the first "*" counts, so a need_str that starts with "12*"
            // gives 12. Text that isn't a number throws, which resolveItem catches.
            int firstNeed = int.Parse(RecordOf<GDEMakeItemRootData>(recipe).need_str.Split('*')[0]);
            var share = DismantleYield.GearShare(isWeapon, rarity, GivesFirstMaterial(), firstNeed);
            if (share.Count > 0)
                parts.Add(share);
        }
        parts.Add(DismantleYield.Coins(rarity));

        var items = Make(parts);
        HandOut(items, isShown: true, isSaved: false, "分解装备-" + Record.name);
        ShowResolved(
            string.Concat(items.Select(i => $"{LangUtil.getStr(i.Record.name)}x{i.count} ")),
            seconds: 3,
            isWhite: false
        );

        // Each call rolls anew, so the plain material and the recipe's share can come out
        // differently for the same piece.
        static bool GivesFirstMaterial() => Util.rndInt(0, 100) <= 50;
    }

    /// <summary>
    /// Shared by devices and kits. Besides the materials it hands back copies of the item, counted
    /// from breakCosts and the step reached.
    /// </summary>
    private void ResolveTool(
        List<DismantleYield.Part> parts,
        int[] breakCosts,
        int step,
        string sourceInServerLog
    )
    {
        var materials = Make(parts);
        HandOut(materials, isShown: true, isSaved: true, $"{sourceInServerLog}-{Record.name}");
        // The copies are handed out with NotInServerLog because the next line logs them itself, as
        // one list.
        var copies = HandOutCopies(DismantleYield.Copies(breakCosts, step), PlayerItemListObj.NotInServerLog);
        MyHttpUtil.updateItemListLog(copies, sourceInServerLog);
        Announce.To(() => Registry.RewardWindows?.ListRewardsIfSeveral(materials, copies));
        ShowResolved(Coloured(materials) + Coloured(Record, copies.Count), seconds: 3, isWhite: true);
    }

    private void ResolveStoneOrCore(List<DismantleYield.Part> parts, string sourceInServerLog)
    {
        var items = Make(parts);
        Announce.To(() => Registry.RewardWindows?.ListRewardsIfSeveral(items));
        HandOut(items, isShown: false, isSaved: false, sourceInServerLog + Record.name);
        // The handout above is told not to save, so the list of items is saved here.
        SaveUtil.SavePlayerItemList();
    }

    private void ResolveCoinPack()
    {
        // The whole stack is dismantled at once: 3 packs of 50 coins give 150. A product of 0 ends
        // without a message.
        int coins = DismantleYield.CoinsOfPack(Record.imgId) * count;
        if (coins == 0)
            return;
        HandOut(
            [new CollectObj(ItemKey.Coins, coins)],
            isShown: true,
            isSaved: true,
            "分解道具-" + Record.name
        );
        Announce.To(() =>
            Registry.Hud?.showAlertTxt(LangUtil.getStr("分解成功，获得硬币x") + coins, seconds: 3)
        );
    }
}
