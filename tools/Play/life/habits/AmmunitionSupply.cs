/*
 * Keeps up the stock of bullets that the player's best guns or the shelter's current need call
 * for. SeeToIt buys in the shop first, then makes at the workbench what is still short, and
 * finally notes what neither could supply. IsWanted is asked again before each step, so it follows
 * the bag as it fills.
 */
using EmberWilds;

namespace Play;

/// <summary>Gets rounds for the player's guns and for the shelter's next level.</summary>
internal sealed class AmmunitionSupply(Hands hands) : Habit(hands)
{
    /// <summary>
    /// A kind with 999 rounds is still short, and one with 1,000 is not. The second number caps the
    /// taps on one recipe.
    /// </summary>
    private const int RoundsToHave = 1000,
        MostTapsForAKind = 40;

    /// <summary>The player doesn't try to get these rounds again before tomorrow.</summary>
    private readonly HashSet<string> _soldOut = [];

    private bool IsAnyWanted => GdeRootUtil.ItemRoot.Values.Any(IsWanted);

    /// <summary>
    /// Kinds in _soldOut are left out, so they alone no longer cause a trip to the shop or
    /// workbench.
    /// </summary>
    private bool IsWanted(GDEItemRootData item) =>
        item.type == ItemKind.Bullets
        && (AreFor(Player, item) || IsForShelter(item))
        && IsShortOf(item)
        && !_soldOut.Contains(item.Key);

    /// <summary>
    /// Whether the player's best guns need these rounds. A gun without rounds stays in the bag until he has got new ones.
    /// </summary>
    public static bool AreFor(PlayerObj player, GDEItemRootData rounds) =>
        rounds.type == ItemKind.Bullets
        && player
            .Bag.Items.Where(item =>
                item.Record.type == ItemKind.Weapon && (item.IsWornByPlayer || !item.IsWorn)
            )
            .Select(item => (Item: item, Record: item.EquipRecord!))
            .Where(gun => gun.Record.use_bullet_type > 0 && gun.Record.level <= player.curLevel)
            .GroupBy(gun => Math.Min(gun.Record.type, EquipType.LongGun))
            .Any(guns => guns.MaxBy(gun => Wearer.Worth(gun.Item)).Record.use_bullet_type == rounds.subType);

    private static bool IsForShelter(GDEItemRootData rounds) =>
        SupplyNeed.Current.Exists(need => need.Keys.Contains(rounds.Key));

    public override void SeeToIt()
    {
        if (IsAnyWanted && Hands.Visit(System_Name_All.shop))
            Buy();
        // Evaluated anew after the shop, so the workbench is skipped if buying was enough.
        if (IsAnyWanted && Hands.OpenFromBar(Registry.ShelterWindows.WorkbenchKey))
            Make();
        // This must come after both attempts, because whatever is still wanted here counts as
        // unobtainable.
        _soldOut.UnionWith(GdeRootUtil.ItemRoot.Values.Where(IsWanted).Select(item => item.Key));
        Hands.CloseEverything();
    }

    private bool IsShortOf(GDEItemRootData rounds) => Bag.getItemCount(rounds.Key) < RoundsToHave;

    private void Buy()
    {
        foreach (var row in Hands.Shown<UI_ShopItem>())
            if (IsWanted(row.shopItemObj.Item.Record))
                Hands.Tap(row.buy_btn);
    }

    private void Make()
    {
        // The row has to be tapped first to select the recipe. Making stops at the wanted stock,
        // at the cap, or at the first tap that fails.
        foreach (var recipe in Hands.Shown<UI_MakeItem>())
            if (IsWanted(recipe.ItemRecord) && Hands.TapRow(recipe))
                for (int times = 0; times < MostTapsForAKind && IsShortOf(recipe.ItemRecord); times++)
                    if (!Hands.Tap(Registry.ShelterWindows.makeUseBtn_10))
                        break;
    }
}
