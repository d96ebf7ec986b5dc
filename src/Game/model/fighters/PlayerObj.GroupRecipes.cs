namespace EmberWilds;

// A group of recipes serves ten levels, and has one recipe for each piece of gear, or one for each weapon
public partial class PlayerObj
{
    // For each piece: how far its level is above the group's, and whether it needs no metal plate
    private static readonly (string Name, int Offset, bool IsSimple)[] GearOfGroup =
    [
        ("clothes", 0, true),
        ("shose", 1, true),
        ("pants", 2, false),
        ("armor", 6, false),
        ("hat", 7, true),
    ];
    private static readonly (string Name, int Offset)[] WeaponsOfGroup =
    [
        ("ak2", 8),
        ("near3", 7),
        ("usp3", 6),
        ("ak1", 5),
        ("near2", 4),
        ("near1", 4),
        ("usp2", 3),
        ("ak3", 2),
        ("ak4", 1),
        ("near4", 1),
        ("usp1", 0),
    ];

    private static GDEMakeItemRootData? GroupRow(string stem, int group) =>
        group == 0 ? null : GdeRootUtil.getRootData<GDEMakeItemRootData>(stem + group);

    public void createEquipGroupMakeRule(int level, GDEMakeItemRootData makeItemRootData, bool isNew = false)
    {
        foreach (var (name, offset, isSimple) in GearOfGroup)
        {
            var recipe = Recipe(makeItemRootData, name, level % 5 == 0 ? level : level + offset);
            if (isSimple)
                // removes the metal plate
                recipe.key_5 = Noted.None;
            WorkbenchRecipes.Add(recipe);
            if (isNew)
                Announce.To(() => Registry.ShelterWindows?.addMakePrefabToGrid(recipe));
        }
    }

    /// <summary>Adds the recipes for a group of weapons.</summary>
    public void createWeaponGroupMakeRule(int level, GDEMakeItemRootData makeItemRootData, bool isNew)
    {
        foreach (var (name, offset) in WeaponsOfGroup)
        {
            var recipe = Recipe(makeItemRootData, name, level % 10 == 0 ? level : level + offset);
            CraftsmanRecipes.Insert(Math.Min(FixedNpcRecipes, CraftsmanRecipes.Count), recipe);
            if (isNew)
                Announce.To(() => Registry.ShelterWindows?.addNpcMakerPrefabToGrid(recipe));
        }
    }

    private static GDEMakeItemRootData Recipe(GDEMakeItemRootData group, string name, int level)
    {
        var recipe = group.DeepClone();
        recipe.item_key = GradedKey.OfLevel(name, level, Rarity.Gold);
        return recipe;
    }
}
