/*
 * Puts weapons, gear, body tools and kits from the bag onto the player or, for weapons and gear,
 * onto the follower in Wearer. Each path checks first, then lets the owner's collection make the
 * change, and only on success shows news, sound and the redrawn lists. ShowPutOn does this for the
 * player, and Dress has its own version for the follower. RefusalToWear gives the card the reasons
 * of level and trial in advance.
 */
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
        // A worn piece is refused without a message. Weapons skip the fight check, so they can be
        // changed during a fight.
        if (item.IsWorn || (!isWeapon && RefusesInFight("战斗中无法更换装备")))
            return false;
        if (IsTooHigh(item))
            return Refuse("等级不足！", seconds: 2);
        // Followers branch off before the trial check, which RefusalToWear likewise skips for
        // them.
        if (Wearer.Follower is { } follower)
            return Dress(follower, item, cell);
        if (IsOutgrownTrial(item))
        {
            Announce.Toast(TrialIsOver);
            return false;
        }
        // Weapons share one collection in both modes; other gear goes to the survival set or the
        // usual one.
        bool isWorn =
            isWeapon ? Registry.Player.Weapons.changeOneWeapon(item, cell: cell)
            : Registry.IsInSurvival ? Registry.Player.SurvivalGear.changeOneEquip(item, cell: cell)
            : Registry.Player.UsualGear.changeOneEquip(item, cell: cell);
        if (isWorn)
            ShowPutOn(item, cell, news: "装备成功！", seconds: 1);
        return isWorn;
    }

    /// <summary>Whether the player's level is too low for the piece.</summary>
    private static bool IsTooHigh(CollectObj gear) =>
        Registry.Player.curLevel < gear.EquipRecord!.level
        && (Wearer.Follower != null || !Registry.IsInSurvival);

    /// <summary>
    /// Null means no objection. The level comes first, so a piece that fails both tests shows the
    /// level it needs, such as 12.
    /// </summary>
    private static string? RefusalToWear(CollectObj gear) =>
        IsTooHigh(gear) ? LangUtil.getStr("玩家达到{0}级可使用", $"{gear.EquipRecord!.level}")
        : Wearer.Follower == null && IsOutgrownTrial(gear) ? "试用装仅限4级使用"
        : null;

    private bool Dress(FollowerFightObj follower, CollectObj item, UI_BagItem? cell)
    {
        if (item.Record.type == ItemKind.Weapon)
        {
            // Arm hands back the weapon it replaced, or null if there is none to show.
            if (follower.Arm(item) is { } outgoing)
                ShowReplaced(outgoing, cell);
        }
        else if (!follower.Gear.changeOneEquip(item, cell: cell))
            return false;
        Announce.Toast("追随者装备成功！", seconds: 1);
        Audio_Util.Play("change_equip");
        ShelterWindows.updateFollowerInfo();
        delItemFromEquipList(item.Cell, itsCell: cell);
        updateEquipListNewIcon();
        return true;
    }

    private bool FitBodyTool(CollectObj tool, UI_BagItem? cell)
    {
        int slot = Registry.BodyToolSlotToFill;
        // Read before the change, since afterwards the slot is filled either way and the news
        // couldn't tell fitting from replacing.
        bool replaces = Registry.Player.BodyTools.Fitted[slot] != null;
        // The fight check stands first, so during a fight the change isn't even tried.
        if (
            RefusesInFight("战斗中无法更换装置")
            || !Registry.Player.BodyTools.changeOneBodyTool(tool, slot, cell)
        )
            return false;
        // Only slots whose key number is at most SecondTool have their key put on cooldown; the
        // check also keeps later slots away from other skills' keys.
        if (HeroSkill.FirstTool + slot <= HeroSkill.SecondTool)
            SkillKeys[HeroSkill.FirstTool + slot].StartCooldown(tool.BodyToolRecord!.cd);
        ShowPutOn(tool, cell, replaces ? "装置更换成功" : "装置安装成功", seconds: 2);
        return true;
    }

    private bool FitKit(CollectObj kit, UI_BagItem? cell)
    {
        int slot = Registry.KitSlotToFill;
        // Read before the change, for the same reason as with body tools.
        bool replaces = Registry.Player.Kits.Fitted[slot] != null;
        if (RefusesInFight("战斗中无法更换") || !Registry.Player.Kits.changeOneKit(kit, slot, cell))
            return false;
        // Only the kit in slot 0 starts the cooldown of the kit key.
        if (slot == 0)
            SkillKeys[HeroSkill.Kit].StartCooldown(kit.KitRecord!.cd);
        ShowPutOn(kit, cell, replaces ? "套件更换成功" : "套件安装成功", seconds: 2);
        return true;
    }

    private void ShowPutOn(CollectObj item, UI_BagItem? cell, string news, float seconds)
    {
        Announce.Toast(news, seconds);
        Audio_Util.Play("change_equip");
        // With the survival bag open, only that window is redrawn. Its steps are queued in order,
        // and item.Cell is read when the queued step runs, not now.
        if (Registry.IsInSurvival && Registry.SurvivalBagWindow is { } survivalBag)
        {
            Announce.To(survivalBag.updatePlayerInfo);
            Announce.To(() => survivalBag.delItemFromBag(item.Cell, itsCell: cell));
            Announce.To(survivalBag.updateBagItemNewIcon);
            return;
        }
        updatePlayerInfo();
        // The removal comes before the two marks for new items are updated, so these count the bag
        // without the piece.
        delItemFromBag(item.Cell, itsCell: cell);
        updateBagItemNewIcon();
        updateEquipListNewIcon();
    }
}
