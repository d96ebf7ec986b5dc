/*
 * Raises the shelter by up to ten levels in one call. Each round opens the info window, lets Begin
 * hand in materials and start the building, and then uses speed-ups. Another round follows only if
 * the building is already finished. Handing in goes from a supply group to its tabs and then to
 * their rows.
 */
using EmberWilds;
using Engine;

namespace Play;

/// <summary>Hands in materials for the shelter's next level, and begins the building when everything is there.</summary>
internal sealed class ShelterWorks(Hands hands) : Habit(hands)
{
    /// <summary>Of each kind of food, drink and medicine.</summary>
    private const int ProvisionsInReserve = 30;

    /// <summary>
    /// Kept of the rounds that AmmunitionSupply.AreFor accepts for the player.
    /// </summary>
    private const int RoundsInReserve = 400;

    /// <summary>
    /// Limits the batches of one row, not of the whole level.
    /// </summary>
    private const int MostBatches = 30;

    private const int MostLevelsADay = 10;

    private readonly SpeedUps _speedUps = new(hands);
    /// <summary>
    /// Set only by Begin, which clears it first, so an early return there counts as not begun.
    /// </summary>
    private bool _hasBegun;

    public override void SeeToIt()
    {
        for (int levels = 0; levels < MostLevelsADay && Hands.Visit(System_Name_All.baseCiryInfo); levels++)
        {
            if (!Registry.ShelterWindows.IsShelterBeingRaised)
                Begin();
            _speedUps.Use(
                Registry.ShelterWindows.baseCityInfoSpeedUpKey,
                () => Registry.ShelterWindows.IsShelterBeingRaised
            );
            // Either the speed-ups did not finish the building or it could not begin, so no
            // further level can follow now.
            if (Registry.ShelterWindows.IsShelterBeingRaised || !_hasBegun)
                break;
        }
        Hands.CloseEverything();
    }

    private void Begin()
    {
        _hasBegun = false;
        if (!Hands.Tap(Registry.ShelterWindows.baseCityInfoUpBtn))
            return;
        HandIn(SupplyGroup.FoodAndAmmunition, Registry.ShelterWindows.baseCityLevelUpSupplyBtn1);
        HandIn(SupplyGroup.MedicineAndMaterials, Registry.ShelterWindows.baseCityLevelUpSupplyBtn2);
        _hasBegun = ShelterUpgrade.IsSupplied && Hands.Tap(Registry.ShelterWindows.baseCityLevelUpBtn);
    }

    private void HandIn(int group, SceneObject key)
    {
        if (ShelterUpgrade.IsSuppliedBy(group) || !Hands.Tap(key))
            return;
        HandInShown();
        // The window shows the rows of one tab at a time, so the other tab is opened and handled
        // as well.
        if (
            Registry.ShelterWindows.SUPPLY_TAB_ARR.FirstOrDefault(tab => tab.ActiveInHierarchy) is { } other
            && Hands.Tap(other)
        )
            HandInShown();
        Hands.Tap(Registry.ShelterWindows.supply_close_btn);
    }

    private void HandInShown()
    {
        foreach (var row in Registry.ShelterWindows.uiSupplyItemJsList.Where(row => row.IsSwitchedOn).ToList())
            HandIn(row);
    }

    private void HandIn(UI_SupplyItem row)
    {
        string item = row.itemBase!.Key;
        // Items outside these kinds have no reserve and may be given away to the last piece.
        int reserve =
            AmmunitionSupply.AreFor(Player, row.itemBase) ? RoundsInReserve
            : row.itemBase.type is ItemKind.Food or ItemKind.Water or ItemKind.Healing ? ProvisionsInReserve
            : 0;
        for (int batches = 0; batches < MostBatches; batches++)
        {
            // The need is read again before each batch, so handing in ends once it is met. With a
            // reserve of 30 and a batch of 5, 35 pieces allow a batch and 34 do not.
            bool isNeeded = SupplyNeed.Current.Exists(need => !need.IsMet && need.Keys.Contains(item));
            // the row's second button hands in a batch of supply_5_cur_count, or as many as there are
            if (!isNeeded || Bag.getItemCount(item) < reserve + (reserve > 0 ? row.supply_5_cur_count : 1))
                return;
            Hands.Session.ScrollTo(row.Object);
            if (!Hands.Tap(row.supply_5_Btn))
                return;
        }
    }
}
