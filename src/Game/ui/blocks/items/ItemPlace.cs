/*
 * Finds the place an item belongs to and shows its picture, with up to three copies of the item
 * lying there. HomeOf chooses by item type and hands materials and spendable items on to methods
 * that look at the key. Show then uses the resulting Home as an index into places, so the enum and
 * that array must keep the same order.
 */
namespace EmberWilds;

/// <summary>The places to which items can belong, in the order of <see cref="ItemPlace.places" />.</summary>
public enum Home
{
    /// <summary>
    /// Has the value 0 and thus stands for the first entry of places; the values below count on
    /// from it.
    /// </summary>
    Clearing,
    Mine,
    Smithy,
    Laboratory,
    Tailor,
    Campfire,
    Infirmary,
    Kennel,
    Hangar,
    Fair,
    MusicRoom,
    Office,
    Market,
    BuildingSite,
    /// <summary>
    /// Value 14, the last of 15. A new place needs another entry in the array and a higher count on
    /// it.
    /// </summary>
    Storehouse,
}

/// <summary>Shows the place to which an item belongs, such as the smithy for weapons.</summary>
public sealed class ItemPlace : Component
{
    [Count(15)]
    public SceneObject[] places;

    /// <summary>
    /// Caps what Show can display: a count of 5 still gives three pictures.
    /// </summary>
    [Count(3)]
    public Image[] lying;

    /// <param name="count">How many pictures of the item lie at the place; 0 if the window itself shows the item.</param>
    public void Show(CollectObj item, int count)
    {
        var home = HomeOf(item.Record);
        // Switches each place on or off, so the one shown for the previous item disappears. A
        // weapon gives Smithy, value 2, and only places[2] stays active.
        foreach (var (i, place) in places.Index())
            place.Active = i == (int)home;
        foreach (var (i, thing) in lying.Index())
        {
            // With a count of 2 the pictures 0 and 1 appear and 2 is hidden; with 0 all are
            // hidden.
            thing.Object.Active = i < count;
            thing.Art = ItemPictures.Icon(item);
        }
    }

    /// <summary>
    /// Needs no window, only the item's record. Types without a line of their own go to the
    /// storehouse.
    /// </summary>
    public static Home HomeOf(GDEItemRootData item) =>
        item.type switch
        {
            ItemKind.Material => HomeOfMaterial(item.Key),
            ItemKind.Spendable => HomeOfSpendable(item),
            ItemKind.Healing => Home.Infirmary,
            ItemKind.Food or ItemKind.Water or ItemKind.StaminaMeal or ItemKind.Follower => Home.Campfire,
            ItemKind.Weapon or ItemKind.Stone or ItemKind.BodyTool or ItemKind.BodyToolMaterial => Home.Smithy,
            ItemKind.Equipment or ItemKind.Skin or ItemKind.Kit or ItemKind.KitMaterial => Home.Tailor,
            ItemKind.Pet => Home.Kennel,
            ItemKind.Gem => Home.Mine,
            ItemKind.Core => Home.Laboratory,
            ItemKind.MechPart or ItemKind.MechMaterial or ItemKind.Wing or ItemKind.WingMaterial =>
                Home.Hangar,
            ItemKind.MusicRecord => Home.MusicRoom,
            ItemKind.TalentResetTicket
            or ItemKind.ExperienceCard
            or ItemKind.SeasonToken
            or ItemKind.SeasonTicket => Home.Office,
            _ => Home.Storehouse,
        };

    /// <summary>
    /// Unlisted materials go to the smithy, unlike in the other two methods, which fall back on the
    /// storehouse.
    /// </summary>
    private static Home HomeOfMaterial(string key) =>
        key switch
        {
            ItemKey.Wood or ItemKey.Herbs => Home.Clearing,
            ItemKey.Gravel => Home.Mine,
            ItemKey.OldRadio or ItemKey.Wire or ItemKey.Electronics => Home.Laboratory,
            ItemKey.Cloth or ItemKey.FineCloth or ItemKey.Rope or ItemKey.FineRope => Home.Tailor,
            ItemKey.BuildingMaterial or ItemKey.Glue => Home.Storehouse,
            _ => Home.Smithy,
        };

    private static Home HomeOfSpendable(GDEItemRootData item) =>
        item.Key switch
        {
            _ when item.subType == Wait.ResearchItems => Home.Laboratory,
            _ when item.subType == Wait.BuildingItems => Home.BuildingSite,
            ItemKey.Gold or ItemKey.Coins or ItemKey.ChargeVoucher => Home.Market,
            ItemKey.HeadquartersMap => Home.Office,
            ItemKey.PetTicket or ItemKey.PetFood or ItemKey.PetAdvance or ItemKey.PetBreak => Home.Kennel,
            ItemKey.GearAdvance or ItemKey.GearBreak => Home.Tailor,
            ItemKey.FollowerAdvance or ItemKey.FollowerBreak => Home.Campfire,
            ItemKey.CoreTicket => Home.Laboratory,
            ItemKey.AdvertTicket => Home.MusicRoom,
            ItemKey.Candy or ItemKey.AnimalHorn or ItemKey.ThanksPoints or ItemKey.LotteryTicket => Home.Fair,
            ItemKey.ExchangeTicket or ItemKey.AdvancedExchangeTicket => Home.Fair,
            ItemKey.LowMechCraft or ItemKey.MiddleMechCraft or ItemKey.HighMechCraft or ItemKey.MechBreak =>
                Home.Hangar,
            ItemKey.WingCraft or ItemKey.WingBreak => Home.Hangar,
            _ => Home.Storehouse,
        };
}
