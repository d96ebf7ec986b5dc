namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    /// <summary>
    /// Returns true if the piece was put on, or if it is unidentified: the calling cell then identifies it.
    /// </summary>
    private bool Wear(CollectObj item, UI_BagItem? cell)
    {
        if (item.IsUnidentified)
            return true;
        bool isWeapon = item.Record.type == ItemKind.Weapon;
        if (item.IsWorn || (!isWeapon && RefusesInFight("战斗中无法更换装备")))
            return false;
        if (IsTooHigh(item))
            return Refuse("等级不足！", seconds: 2);
        if (Wearer.Follower is { } follower)
            return Dress(follower, item, cell);
        if (IsOutgrownTrial(item))
        {
            Announce.Toast(TrialIsOver);
            return false;
        }
        var outgoing = Wearer.InPlaceOf(item);
        bool isWorn =
            isWeapon ? Registry.Player.Weapons.changeOneWeapon(item)
            : Registry.IsInSurvival ? Registry.Player.SurvivalGear.changeOneEquip(item)
            : Registry.Player.UsualGear.changeOneEquip(item);
        if (isWorn)
            ShowPutOn(item, outgoing, cell, news: "装备成功！", seconds: 1);
        return isWorn;
    }

    /// <summary>Whether the player's level is too low for the piece.</summary>
    private static bool IsTooHigh(CollectObj gear) =>
        Registry.Player.curLevel < gear.EquipRecord!.level
        && (Wearer.Follower != null || !Registry.IsInSurvival);

    private static string? RefusalToWear(CollectObj gear) =>
        IsTooHigh(gear) ? LangUtil.getStr("玩家达到{0}级可使用", $"{gear.EquipRecord!.level}")
        : Wearer.Follower == null && IsOutgrownTrial(gear) ? "试用装仅限4级使用"
        : null;

    private bool Dress(FollowerFightObj follower, CollectObj item, UI_BagItem? cell)
    {
        var outgoing = Wearer.InPlaceOf(item);
        if (item.Record.type == ItemKind.Weapon)
            follower.Arm(item);
        else if (!follower.Gear.changeOneEquip(item))
            return false;
        Announce.Toast("追随者装备成功！", seconds: 1);
        Audio_Util.Play("change_equip");
        ShelterWindows.updateFollowerInfo();
        if (outgoing != null)
            addEquipPrefabToGrid(outgoing, cell);
        delItemFromEquipList(item.Cell, itsCell: cell);
        updateEquipListNewIcon();
        return true;
    }

    private bool FitBodyTool(CollectObj tool, UI_BagItem? cell)
    {
        int slot = Registry.BodyToolSlotToFill;
        var outgoing = Registry.Player.BodyTools.Fitted[slot];
        if (RefusesInFight("战斗中无法更换装置") || !Registry.Player.BodyTools.changeOneBodyTool(tool, slot))
            return false;
        if (HeroSkill.FirstTool + slot <= HeroSkill.SecondTool)
            SkillKeys[HeroSkill.FirstTool + slot].StartCooldown(tool.BodyToolRecord!.cd);
        ShowPutOn(tool, outgoing, cell, outgoing == null ? "装置安装成功" : "装置更换成功", seconds: 2);
        return true;
    }

    private bool FitKit(CollectObj kit, UI_BagItem? cell)
    {
        int slot = Registry.KitSlotToFill;
        var outgoing = Registry.Player.Kits.Fitted[slot];
        if (RefusesInFight("战斗中无法更换") || !Registry.Player.Kits.changeOneKit(kit, slot))
            return false;
        if (slot == 0)
            SkillKeys[HeroSkill.Kit].StartCooldown(kit.KitRecord!.cd);
        ShowPutOn(kit, outgoing, cell, outgoing == null ? "套件安装成功" : "套件更换成功", seconds: 2);
        return true;
    }

    /// <param name="outgoing">What the player wore before. It takes the item's place in the bag.</param>
    private void ShowPutOn(CollectObj item, CollectObj? outgoing, UI_BagItem? cell, string news, float seconds)
    {
        Announce.Toast(news, seconds);
        Audio_Util.Play("change_equip");
        if (Registry.IsInSurvival && Registry.SurvivalBagWindow is { } survivalBag)
        {
            Announce.To(survivalBag.updatePlayerInfo);
            if (outgoing != null)
                Announce.To(() => survivalBag.addItemPrefabToGrid(outgoing, inPlaceOf: cell));
            Announce.To(() => survivalBag.delItemFromBag(item.Cell, itsCell: cell));
            Announce.To(survivalBag.updateBagItemNewIcon);
            return;
        }
        updatePlayerInfo();
        if (outgoing != null)
            addItemPrefabToGrid(outgoing, inPlaceOf: cell);
        delItemFromBag(item.Cell, itsCell: cell);
        updateBagItemNewIcon();
        updateEquipListNewIcon();
    }
}
