/*
 * Holds what the recipe rows of the workbench and the craftsman have in common. init has to come
 * first, as it sets the records and materials that the other methods read, wires the click and
 * draws the row. Derived rows decide in Choose what a click selects, and build their own making
 * methods on Make, followed by CountMedicineOrFood when it succeeds.
 */
namespace EmberWilds;

/// <summary>The row of a recipe in the list of the workbench or of the craftsman.</summary>
public abstract class RecipeRow : Component, IChoosable
{
    public GDEMakeItemRootData makeItemBase = null!;

    /// <summary>
    /// Returns a reference to makeItemBase, so the assignment in init sets that field itself and
    /// the two can't differ.
    /// </summary>
    public ref GDEMakeItemRootData RecipeRecord => ref makeItemBase;

    public GDEItemRootData itemBase = null!;

    public ref GDEItemRootData ItemRecord => ref itemBase;
    public Image item_frame,
        item_icon;
    public Label makeItemName,
        level_txt;
    public SceneObject choose_img,
        new_icon,
        level_icon,
        ready_icon;

    public bool isNew;

    public Materials Materials { get; private set; } = null!;

    public bool IsGear => ItemRecord.type is ItemKind.Weapon or ItemKind.Equipment;

    public void init(GDEMakeItemRootData rootData, bool isNew)
    {
        (RecipeRecord, this.isNew) = (rootData, isNew);
        ItemRecord = ClacUtil.CopyOfItemRecord(rootData.item_key);
        Materials = Materials.Of(rootData);
        Object.OnClick(_ =>
        {
            Audio_Util.Play("ui_click");
            Choose();
            ItemSlot.ClosePreview();
            // The flag goes together with the icon, because updateInfo sets the icon from the flag
            // and would bring it back.
            new_icon.Active = this.isNew = false;
        });
        updateInfo();
    }

    public void updateInfo()
    {
        ItemSlot.Show(item_frame, item_icon, ItemRecord);
        ItemSlot.Write(makeItemName, LangUtil.getStr(ItemRecord.name), ItemRecord.rarity);
        new_icon.Active = isNew;
        level_icon.Active = IsGear;
        // The level is the second part of the key, so a true_key such as a_12_3 gives 12级. A key
        // without an underscore would make LevelIn throw, so only gear is asked.
        if (IsGear)
            level_txt.Text = LevelIn(ItemRecord.true_key) + "级";
    }

    /// <summary>Returns the level in the item key of gear, which consists of kind, level and rarity.</summary>
    private static string LevelIn(string key) => key.Split('_')[1];

    public void ShowWhetherReady() => ready_icon.Active = Materials.AreHeld;

    public void showChooseBg() => choose_img.Active = true;

    public void hideChooseBg() => choose_img.Active = false;

    public abstract void Choose();

    /// <summary>Makes the items and puts them into the bag. Returns null and takes nothing when materials are lacking.</summary>
    protected CollectObj? Make(int count, string origin)
    {
        // Stays null when Take refuses: the return below leaves only the lambda, and Make then
        // returns this null to its caller.
        CollectObj? made = null;
        SaveUtil.AllOrNothing(() =>
        {
            if (!Materials.Take(count))
                return;
            made = new CollectObj(RecipeRecord.item_key, count);
            Registry.Player.Bag.Gain(made, origin);
        });
        return made;
    }

    /// <summary>
    /// Counts without checking that anything was made, so it must follow a successful Make. Water
    /// is left out, although the card and the meal tab treat it like food.
    /// </summary>
    protected void CountMedicineOrFood(int count)
    {
        var player = Registry.Player;
        if (ItemRecord.type is not (ItemKind.Healing or ItemKind.Food))
            return;
        player.DailyQuests.CountDeed(DailyQuestKind.MakeMedicineOrFood, count);
        if (ItemRecord.type == ItemKind.Healing)
            player.Achievements.check_Achieve_make_heal_count(count);
        else
            player.Achievements.check_Achieve_make_food_count(count);
    }
}
