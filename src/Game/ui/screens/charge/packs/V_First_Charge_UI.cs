namespace EmberWilds;

/// <summary>The windows of the packs and sales for real money, and their buttons at the top of the HUD.</summary>
public partial class V_First_Charge_UI : Component
{
    public Button sp_sell_main_btn,
        sp_sell_main_btn_2;

    public Button eq_group_charge_main_btn;

    /// <summary>Away from the hubs, a window with this door pauses the game.</summary>
    private static Door DoorOfPacks =>
        Door.HidesHud
        | Door.ClosesOnBackKey
        | Door.ClosesPreview
        | (MapId.IsHub(Registry.Player.getCurMapId()) ? Door.None : Door.PausesGame);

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

    private static void Show(DayPack pack, SceneObject buyKey, params ReadOnlySpan<PackDay> days)
    {
        buyKey.Active = !pack.IsBought;
        for (int i = 0; i < days.Length; i++)
            days[i].Show(pack.StateOf(i + 1));
    }

    /// <summary>Takes the gifts of one day of a pack. Days are counted from 1.</summary>
    private void Take(DayPack pack, int day)
    {
        if (pack.Refusal(day) is { } refusal)
            Announce.Toast(refusal);
        else if (pack.Take(day))
            ShowPackKeys();
    }

    private static void Explain(string key) => ItemSlot.Preview(new(key, 1));
}
