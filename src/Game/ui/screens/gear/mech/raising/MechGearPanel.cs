namespace EmberWilds;

/// <summary>The windows for level-up and break that mech parts and wings share. Both lie over the card of the part or wing, which is called "the thing" here.</summary>
public abstract partial class MechGearPanel : Component
{
    protected abstract MechGear Rules { get; }

    /// <summary>The thing whose card was open when its level-up was opened.</summary>
    protected CollectObj Raised { get; private set; }

    /// <summary>The supplies to which this window has a button: a kind of <see cref="V_Pack_Sell_UI"/>.</summary>
    protected abstract int SupplyPacks { get; }

    /// <summary>Redraws everything else that shows the thing.</summary>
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

    /// <summary>Tells the player that the thing has its last level; false when it can still rise.</summary>
    private bool RefusesAtTop() => Refuses(Rules.TopRefusal(Raised), seconds: 1);

    private void Celebrate(string text)
    {
        Announce.Toast(text, seconds: 3);
        Audio_Util.Play("ui_talent_level_up");
        ShowChanged();
    }
}
