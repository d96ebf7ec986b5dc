/*
 * Fills the picture sections of the card: a skin or a figure on the shared skinStage, a home, and
 * a gun's handling. Begin hides them beforehand, and Finish may hide the stage and the home again
 * on a card that is too high.
 */
namespace EmberWilds;

public sealed partial class ItemCard
{
    public Puppet figure;
    public ItemPlace home;

    public ItemCardGun gun;

    public void ShowSkin(int number)
    {
        skinStage.Active = true;
        // Skin and figure share one stage, so each method switches the other's picture off.
        skin.Art = ItemPictures.Skin(number);
        (skin.Object.Active, figure.Kind) = (true, "");
    }

    public void ShowFigure(GDEItemRootData companion)
    {
        skinStage.Active = true;
        skin.Object.Active = false;
        figure.Kind = companion.type == ItemKind.Pet ? Doll.PetFigure(companion) : companion.Key;
    }

    public void ShowHome(CollectObj item)
    {
        home.Object.Active = true;
        home.Show(item, item.count);
    }

    public void ShowGun(CollectObj item, CollectObj? worn)
    {
        // Melee weapons and other kinds leave the section hidden, as Begin set it.
        if (
            item.Record.type != ItemKind.Weapon
            || item.EquipRecord is not { type: not EquipType.Melee } record
        )
            return;
        gun.Object.Active = true;
        gun.Show(record, worn?.EquipRecord);
    }
}
