namespace EmberWilds;

/// <summary>The windows of the packs and sales for real money, and their buttons at the top of the HUD.</summary>
public partial class V_First_Charge_UI : Component
{
    /// <summary>The button of a special sale; two can run at once.</summary>
    public Button sp_sell_main_btn,
        sp_sell_main_btn_2;

    /// <summary>The button of the sale of gear sets.</summary>
    public Button eq_group_charge_main_btn;

    /// <summary>
    /// How the windows of the packs open. After the hero's death they can open by themselves. In a fight they pause
    /// the game, since the fight would go on behind them. At home and on the way there they don't pause it, since
    /// the journey would stop, too.
    /// </summary>
    private static Door DoorOfPacks =>
        Door.HidesHud
        | Door.ClosesOnBackKey
        | Door.ClosesPreview
        | (MapId.IsHub(Registry.Player.getCurMapId()) ? Door.None : Door.PausesGame);

    /// <summary>Shows that the player has paid for the pack of this price, and that he can take its gifts.</summary>
    public void ShowPackBought(int yuan)
    {
        if (yuan == DayPack.Pets.Yuan)
            ShowPetPack();
        else if (yuan == DayPack.Sword.Yuan)
            ShowSwordPack();
        else if (yuan == DayPack.SwordAndPets.Yuan)
            ShowSecondSwordPack();
        else
        {
            ShowSetBought();
            return;
        }
        ShowPackKeys();
    }

    protected override void Awake()
    {
        WireSwordPacks();
        WirePetPack();
        WireSales();
        WireSets();
    }

    private static void Buy(DayPack pack) =>
        Registry.Hud.PurchaseWindow.chargeNow(pack.Yuan, PurchaseKind.FirstChargeOrSet);

    /// <summary>Shows in the window of a pack for which days the gifts can be taken.</summary>
    private static void Show(DayPack pack, SceneObject buyKey, params ReadOnlySpan<PackDay> days)
    {
        buyKey.Active = !pack.IsBought;
        for (int i = 0; i < days.Length; i++)
            days[i].Show(pack.StateOf(i + 1));
    }

    /// <summary>Gives the player the gifts of a day, counted from 1, or tells him why he can't have them.</summary>
    private void Take(DayPack pack, int day)
    {
        if (pack.Refusal(day) is { } refusal)
            Announce.Toast(refusal);
        else if (pack.Take(day))
            ShowPackKeys();
    }

    /// <summary>Opens the preview of the thing with this item key.</summary>
    private static void Explain(string key) => ItemSlot.Preview(new(key, 1));
}
