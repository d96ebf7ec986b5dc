namespace EmberWilds;

/// <summary>
/// The windows for level-ups and breakthroughs, which mech parts and wings share. Both windows lie over the card of
/// the part or wing.
/// </summary>
public abstract partial class MechGearPanel : Component
{
    protected abstract MechGear Rules { get; }

    /// <summary>The part or wing whose card was open when its level-up was opened.</summary>
    protected CollectObj Raised { get; private set; }

    /// <summary>
    /// The packs that the window's button offers for sale: a constant such as <see cref="V_Pack_Sell_UI.MechPacks"/>.
    /// </summary>
    protected abstract int SupplyPacks { get; }

    /// <summary>Redraws the bag, the card and the player's sheet, which show the part or wing, too.</summary>
    protected virtual void ShowChanged()
    {
        Registry.Hud.updateBagCount();
        if (Registry.ChosenCell is { Exists: true } cell)
            cell.updateInfo();
        if (Rules.IsFitted(Raised))
        {
            Registry.Player.ComputeBonusesAndStats();
            Registry.Hud.updatePlayerInfo();
        }
        Registry.Hud.showItemInfo(Raised);
    }

    /// <summary>Tells the player the reason for a refusal; false when there is no reason.</summary>
    private static bool Refuses(string? reason, float seconds)
    {
        if (reason != null)
            Announce.Toast(reason, seconds);
        return reason != null;
    }

    /// <summary>Tells the player that the part or wing has its last level; false when it can still rise.</summary>
    private bool RefusesAtTop() => Refuses(Rules.TopRefusal(Raised), seconds: 1);

    private void Celebrate(string text)
    {
        Announce.Toast(text, seconds: 3);
        Audio_Util.Play("ui_talent_level_up");
        ShowChanged();
    }
}
