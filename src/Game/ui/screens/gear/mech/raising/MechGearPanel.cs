namespace EmberWilds;

/// <summary>The windows for level-ups and breakthroughs, which mech parts and wings share.</summary>
public abstract partial class MechGearPanel : Component
{
    protected abstract MechGear Rules { get; }

    protected CollectObj Raised { get; private set; }

    /// <summary>
    /// The packs that the window's button offers for sale: a constant such as <see cref="V_Pack_Sell_UI.MechPacks"/>.
    /// </summary>
    protected abstract int SupplyPacks { get; }

    protected virtual void ShowChanged()
    {
        if (Registry.ChosenCell is { Exists: true } cell)
            cell.updateInfo();
        if (Rules.IsFitted(Raised))
        {
            Registry.Player.ComputeBonusesAndStats();
            Registry.Hud.updatePlayerInfo();
        }
        Registry.Hud.showItemInfo(Raised);
    }

    private static bool Refuses(string? reason, float seconds)
    {
        if (reason != null)
            Announce.Toast(reason, seconds);
        return reason != null;
    }

    private bool RefusesAtTop() => Refuses(Rules.TopRefusal(Raised), seconds: 1);

    private void Celebrate(string text)
    {
        Announce.Toast(text, seconds: 3);
        Audio_Util.Play("ui_talent_level_up");
        ShowChanged();
    }
}
