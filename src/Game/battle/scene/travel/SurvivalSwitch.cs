/*
 * Swaps the player's weapons, keys and badges between survival and the rest of the game.
 * loadMainMap calls To before ModeSwitch.To; Enter runs for each survival map, also from island to
 * island, while Leave runs only if IsInSurvival is still set. Both ways end with recomputed stats
 * and full health.
 */
namespace EmberWilds;

/// <summary>Leads into the survival mode and out of it.</summary>
public static class SurvivalSwitch
{
    /// <summary>Whether the player is on an island, past the pier where the islands are chosen.</summary>
    public static bool IsOnIsland => Registry.IsInSurvival && Registry.SurvivalIsland > 0;

    public static void To(int map)
    {
        if (MapId.IsSurvival(map))
            Enter(map);
        else if (Registry.IsInSurvival)
            Leave();
    }

    private static void Enter(int map)
    {
        var hero = Registry.Hero;
        // Has to be read before the flag is set. On the way from the pier to an island it is
        // false, so the weapon in hand stays.
        bool comesFromOutside = !Registry.IsInSurvival;
        Registry.IsInSurvival = true; // set before TakeBlade is called, which otherwise would give the player the blade from home
        if (comesFromOutside)
        {
            TakeBlade();
            Registry.Hud.ReloadKey.Object.Active = false;
            Registry.Hud.updateQBtnForLive();
        }
        // The pier gives 0 and the third map after it gives 3; IsOnIsland rests on this number.
        Registry.SurvivalIsland = map - MapId.SurvivalBase;
        Registry.Hud.ShowForSurvival(isSurvival: true);
        Announce.To(Registry.RewardWindows.hideAchieveMini);
        Announce.To(Registry.RewardWindows.hideMailMini);
        Announce.To(() => Registry.ShelterWindows?.ShowTalentBadge(isShown: false));
        hero.HideFollowers();
        Recover();
        Registry.Player.Buffs.clearAllBuff();
        hero.EndSkillShield();
        hero.MechSecondsLeft = 0;
        if (!IsOnIsland)
            Registry.Account.BeginSurvivalSeasonIfDue();
    }

    public static void BeginSeason()
    {
        UIManager.CloseUI(PopUp_Live_Bag_UI.UIInfo());
        UIManager.CloseUI(PopUp_Live_Chapter_UI.UIInfo());
        Registry.MilestonesWindow?.Close();
        TakeBlade();
        Recover();
    }

    /// <summary>
    /// Sets the slot in hand and the remembered weapon number together, so that they agree before
    /// the view is built.
    /// </summary>
    private static void TakeBlade()
    {
        Registry.Player.SurvivalWeapons.SlotInHand = Registry.Hero.Movement.lastLiveWeaponNum =
            EquipType.Melee;
        Registry.Player.SurvivalWeapons.LiveWeaponInitView(EquipType.Melee);
    }

    private static void Leave()
    {
        // SurvivalIsland keeps its last number, which is why IsOnIsland tests this flag too.
        Registry.IsInSurvival = false;
        Registry.Player.UsualWeapons.SlotInHand = Registry.Hero.Movement.lastNormalWeaponNum = EquipType.Melee;
        Registry.Player.UsualWeapons.weaponInitView(EquipType.Melee);
        Registry.Hud.ShowForSurvival(isSurvival: false);
        Announce.To(Registry.RewardWindows.ShowBadgesThatWait);
        Announce.To(() => Registry.ShelterWindows?.MarkUnspentTalentPoints());
        Registry.Player.ShowHealingOnKey();
        Registry.Account.BeginSurvivalSeasonIfDue();
        Recover();
        Registry.Account.RefreshShelterNeeds();
    }

    private static void Recover()
    {
        // The stats come first, because Health is filled up to the maxHp that they leave.
        Registry.Player.ComputeStats();
        Registry.Player.Health = Registry.Player.maxHp;
        Registry.Hud.updateBar();
    }
}
