/*
 * Fills a card from a recipe row, for the workbench as well as for the craftsman, who pass
 * different info types. Show writes the item, the amount held and the materials, then leaves the
 * lines of gear to the HUD and gives other usable items up to two value lines. The same card
 * serves one recipe after another, so each call has to undo what the last one left behind.
 */
namespace EmberWilds;

/// <summary>The card of the chosen recipe.</summary>
public class RecipeCard : Component
{
    public Image frame,
        icon,
        kind;
    public Label title,
        count,
        info,
        level,
        held;
    public Label[] lines;
    public Widget burst;

    [Count(6)]
    public Image[] materialFrames,
        materialIcons;

    [Count(6)]
    public Label[] materialAmounts;

    /// <param name="infoType">An <see cref="InfoType"/>.</param>
    public void Show(RecipeRow row, int infoType)
    {
        var item = row.ItemRecord;
        ItemSlot.Show(frame, icon, item);
        ItemSlot.Write(title, item.name, item.rarity);
        count.Text = ItemSlot.Times(1);
        info.Text = ItemSlot.Description(item);
        // The parent is switched rather than the label, so that whatever surrounds the number
        // disappears with it for gear.
        held.Object.Parent!.Active = !row.IsGear;
        held.Text = ItemSlot.Times(Purse.Held(row.RecipeRecord.item_key));
        // A type without a picture hides the icon, so the art of an earlier recipe may stay in it
        // unseen.
        kind.Object.Active = KindPicture(item.type) != null;
        if (KindPicture(item.type) is { } picture)
            kind.Art = picture;
        new MaterialCells(materialFrames, materialIcons, materialAmounts).Show(row.Materials);

        // Only gear, healing items, food and water get lines below; without this, a material would
        // keep those of the recipe shown before.
        Write([], levelText: "");
        var hud = Registry.Hud;
        if (row.IsGear)
            hud.WriteGearLines(
                new CollectObj(row.RecipeRecord.item_key, count: 1, withoutAffixes: true),
                item,
                infoType,
                isWorn: false
            );
        else if (item.type is ItemKind.Healing or ItemKind.Food or ItemKind.Water)
        {
            // Needs at least two labels in lines.
            hud.showBaseP(item.valueType1, item.value1, lines[0]);
            hud.showBaseP(item.valueType2, item.value2, lines[1]);
        }
    }

    public void Write(IEnumerable<ItemLine> written, string levelText)
    {
        foreach (var line in lines)
            line.Object.Active = false;
        // Zip stops at the shorter side: 3 lines for 5 labels leave two labels hidden, and lines
        // beyond the last label are dropped.
        foreach (var (label, line) in lines.Zip(written))
            V_Gameing_UI_Root.WriteLine(label, line);
        level.Text = levelText;
    }

    public void Celebrate() => Cheer.Absorb(materialIcons, frame, burst);

    [PictureName]
    private static string? KindPicture([CheckedWith("1..7")] int itemKind) =>
        itemKind switch
        {
            ItemKind.Healing => "Res_Texture/ui/ui_mobile_bag_type_2",
            ItemKind.Food or ItemKind.Water => "Res_Texture/ui/ui_mobile_bag_type_3",
            ItemKind.Weapon or ItemKind.Bullets => "Res_Texture/ui/ui_mobile_bag_type_4",
            ItemKind.Material => "Res_Texture/ui/ui_mobile_bag_type_5",
            _ => null,
        };
}
