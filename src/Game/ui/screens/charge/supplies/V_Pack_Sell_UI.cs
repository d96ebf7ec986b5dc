/*
 * Shows one supply pack at a time, out of 12 a day for each kind. openPackSellMain picks the pack
 * from the saved count, fills the window and opens it; after each purchase it is called again for
 * the next pack. curType, curCount and packSellRoot hold what is on show, and buyBtnClick works
 * from them.
 */
namespace EmberWilds;

/// <summary>Supplies for gold or coins.</summary>
public sealed partial class V_Pack_Sell_UI : SupplyWindow
{
    public const int PacksADay = 12;

    public SceneObject pack_sell_main;
    public Label time_txt;

    /// <summary>How many of today's packs were bought.</summary>
    public Label ladder_txt;

    public Puppet supplier;

    [Count(2)]
    public Image[] supplier_light;

    public int curType;
    public int curCount;
    public GDEPackSellRootData packSellRoot;

    private WindowDoor PackDoor => new(pack_sell_main, pack_sell_btn_close_click, Door.OpensOverAnother);

    /// <inheritdoc cref="openPackSellMain"/>
    public void btn_for_type_click(int pack) => openPackSellMain(pack);

    /// <param name="pack">The kind: <see cref="ShelterPacks"/> or another.</param>
    public void openPackSellMain(int pack)
    {
        (curType, curCount) = (pack, SaveUtil.loadPackSellCount(pack));
        // Leaves the window as it is, since the key below would ask for pack 13.
        if (curCount >= PacksADay)
            return;
        // Packs count from 1: with 3 shelter packs bought today the key is pack_sell_1_4.
        packSellRoot = GdeRootUtil.Needed<GDEPackSellRootData>($"pack_sell_{pack}_{curCount + 1}");
        ShowPack(packSellRoot);
        ShowCount();
        ShowSupplier(Supplier.Of(pack));
        time_txt.Text = $"每日{ClacUtil.getResetTimeStr()}重置";
        if (PackDoor.Open())
            Util.PopUp(bg);
    }

    protected override void Awake()
    {
        WirePack(buyBtnClick, pack_sell_btn_close_click);
        WireKeys();
    }

    private void ShowSupplier(Supplier who)
    {
        supplier.Kind = who.Figure;
        // Tints both lights alike, to match the supplier of this kind.
        foreach (var lit in supplier_light)
            lit.Tint = who.Light;
    }

    private void ShowCount() => ladder_txt.Text = $"今日 {curCount}/{PacksADay}";
}
