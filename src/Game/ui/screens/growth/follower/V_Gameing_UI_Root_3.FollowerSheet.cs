/*
 * Fills the follower's sheet with the body, name, power, break traits, values and worn gear, and
 * handles clicks on the gear. updateFollowerInfo redraws all of it from Wearer.LastViewedFollower,
 * while the break step comes from the follower chosen in ShownFollower. A click on a filled slot
 * shows that item's card.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    public Puppet follower_info_body;

    /// <summary>
    /// Paired by position with the rows of FollowerValues, so the order there decides which label
    /// shows what.
    /// </summary>
    [Count(8)]
    public Label[] follower_info_p_arr;
    public WornSlot follower_info_weapon;

    /// <summary>
    /// In the order of Gear.Slots; a cell's index here is also the slot number that its click
    /// handler receives.
    /// </summary>
    [Count(5)]
    public WornSlot[] follower_info_equip_arr;

    public void updateFollowerInfo()
    {
        // Lets callers ask for a redraw at any time: a closed sheet or a missing follower is
        // skipped.
        if (!FollowerDoor.IsOpen || Wearer.LastViewedFollower is not { } follower)
            return;
        int step = FollowerBreak.Of(IsSecondInView).curLevel;
        Doll.ShowFollower(follower_info_body, follower);
        follower_info_power_txt.Text = $"[i]战力: {follower.basePower}[/i]";
        // Step 0 shows the bare name, step 3 adds "+3".
        follower_info_name.Text =
            "追随者 " + LangUtil.getFollowerFightName(follower.Who) + (step < 1 ? "" : $"+{step}");
        follower_info_name.Tint = Util.getColorByEqBreakStep(step);
        follower_break_info_txt.Text =
            step < 1
                ? ""
                : $"主角继承该追随者{FollowerBreak.FirstTrait(step, IsSecondInView)}，{FollowerBreak.SecondTrait(step)}";
        foreach (var (label, value) in follower_info_p_arr.Zip(FollowerValues(follower)))
            label.Text = LangUtil.getStr(value.Name) + value.Amount;
        ShowWorn(follower_info_weapon, follower.InHand?.Item);
        foreach (var (slot, worn) in follower_info_equip_arr.Zip(follower.Gear.Slots))
            ShowWorn(slot, worn?.Item);

        static void ShowWorn(WornSlot slot, CollectObj? item)
        {
            if (item == null)
                slot.Empty();
            else
                slot.Show(item);
        }
    }

    /// <summary>
    /// An empty gear slot opens the gear list, whereas an empty weapon slot ignores the click.
    /// </summary>
    public void followerInfoEqClick(int slot)
    {
        if (FollowerInView.Gear.Slots[slot] is { } worn)
            Registry.Hud.showItemInfo(worn.Item);
        else
            Registry.Hud.openEquipListClick();
    }

    public void followerInfoWpClick(SceneObject? btn)
    {
        if (FollowerInView.InHand?.Item is { } weapon)
            Registry.Hud.showItemInfo(weapon);
    }

    /// <summary>
    /// Eight rows for the eight labels. The level shown is the player's, not one of the follower's
    /// own.
    /// </summary>
    private static (string Name, string Amount)[] FollowerValues(FollowerFightObj follower) =>
        [
            ("等级:", $"{Registry.Player.curLevel}"),
            ("防御:", $"{follower.curDef}"),
            ("闪避:", ClacUtil.PercentOf(follower.DodgeRate)),
            ("命中:", "+" + ClacUtil.PercentOf(follower.HitRate)),
            ("攻击:", $"{follower.curAtk}"),
            ("生命:", $"{follower.maxHp}"),
            ("暴击:", ClacUtil.PercentOf(follower.curCrticalRate)),
            ("暴击伤害:", ClacUtil.PercentOf(follower.curCrticalDamageRate)),
        ];
}
