/*
 * Handles a purchase in the supply window and what follows it. buyBtnClick has TakePack take the
 * pack and save the raised count, then shows the next pack or, after the last one, updates the
 * buttons that lead here. Both a purchase and the closing of the window refresh the panel behind,
 * whose figures may depend on the items just gained.
 */
namespace EmberWilds;

public sealed partial class V_Pack_Sell_UI
{
    private const float NextPackSeconds = 0.5f;

    public void buyBtnClick(SceneObject? btn = null)
    {
        // A copy, because the callback given to ShowNext runs later, when curType may already name
        // another kind.
        int type = curType;
        bool isBought = TakePack(
            "每日补给" + packSellRoot.name + packSellRoot.Key,
            $"补给礼包{type}",
            () => SaveUtil.savePackSellCount(type, SaveUtil.loadPackSellCount(type) + 1),
            goesToFrontOfBag: type is KitPacks or MechPacks or ToolPacks or GearPacks
        );
        if (!isBought)
            return;
        curCount = SaveUtil.loadPackSellCount(type); // a new day may have begun
        ShowCount();
        hideNew();
        // With 11 packs bought before, this purchase makes 12, so no next pack exists and the
        // button is withdrawn. With 3 bought before, the window goes on to pack 5.
        if (curCount >= PacksADay)
            ShowKeysToIt(type);
        else
            ShowNext(pack_sell_main, NextPackSeconds, () => openPackSellMain(type));
        RefreshPanelBehind();
    }

    public void pack_sell_btn_close_click(SceneObject? btn)
    {
        // If the door did not close, the panels behind are left alone.
        if (!PackDoor.Close(btn))
            return;
        if (Registry.Hud.MechPartWindows.break_main.Active)
            Registry.Hud.MechPartWindows.updateBreakOver();
        else if (Registry.Hud.WingWindows.break_main.Active)
            Registry.Hud.WingWindows.updateBreakOver();
    }

    /// <summary>
    /// Redraws only the panel that belongs to the kind just bought. Apart from the one for
    /// followers, a panel is redrawn only while it is open.
    /// </summary>
    private void RefreshPanelBehind()
    {
        var pets = Registry.Hud.PetCentre;
        switch (curType)
        {
            case FoodPacks when pets.Pet_grow_up_main.Active:
                pets.updateGrowMCount();
                break;
            case SciencePacks
                when Registry.ChosenScience is { } science && Registry.ShelterWindows.scienceMain.Active:
                Registry.ShelterWindows.showScienceInfo(science);
                break;
            case PetBreakPacks when pets.Pet_break_main.Active:
                pets.updateBreakOver();
                break;
            case GearPacks when Registry.Hud.GearUpgradeWindows.eq_break_main.Active:
                Registry.Hud.GearUpgradeWindows.updateBreakOver();
                break;
            case FollowerPacks:
                Registry.Hud.FollowerBreakWindow.updateBreakOver();
                break;
        }
    }
}
