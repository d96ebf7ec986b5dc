/*
 * Builds the recipe lists of the workbench and the craftsman from the player's level. The two init
 * methods clear a list and rebuild it, while the createOneLevel methods handle what one given
 * level opens. Both ways use the same steps within a group of ten levels: 8 opens the next ten, 1
 * opens recipes of the present ten, and 5 does so for equipment alone. A change to these steps has
 * to be made in both places.
 */
using System.Globalization;

namespace EmberWilds;

// Recipes follow from the player's level, so nothing is saved
public partial class PlayerObj
{
    /// <summary>
    /// These number the rows in the data and aren't tens of levels: a row's tens come from its
    /// group_key.
    /// </summary>
    private const int FirstGroup = 2,
        LastGroup = 21;
    private const int FirstWeaponLevel = 11;

    private const int GroupRecipesLevel = 18;
    private const int FixedNpcRecipes = 6;

    /// <summary>The recipes of this level come from the cook.</summary>
    private const int LevelTaughtByCook = 3;

    public List<GDEMakeItemRootData> makeRuleList = [],
        npcMakerRuleList = [];

    public ref List<GDEMakeItemRootData> WorkbenchRecipes => ref makeRuleList;

    public ref List<GDEMakeItemRootData> CraftsmanRecipes => ref npcMakerRuleList;

    public void initMakeList()
    {
        // Also drops what LearnRecipes has added; such a recipe comes back here only if the steps
        // below yield it again.
        WorkbenchRecipes.Clear();
        AddRecipes("make1|make2|make3");
        foreach (var level in GdeRootUtil.getRootDataAll<GDEPlayerRootData>())
        {
            // Relies on rows in ascending order of level, since the first one above the player's
            // level ends the loop.
            if (level.level > curLevel)
                break;
            if (level.open_make_rule == Noted.None)
                continue;
            if (level.level == LevelTaughtByCook && !SaveUtil.IsFacilityOpen(System_Name_All.login_reward))
                continue;
            AddRecipes(level.open_make_rule);
        }
        foreach (var (row, tens) in Groups("make_equip_group_"))
        {
            int level = 10 * tens;
            // At level 18 the group of tens 1 fails here, as 18 < 18 is false, but gives the
            // recipes of levels 11 and 15 below, while tens 2 already gives level 20. At level 23,
            // tens 1 is left with level 11, and tens 2 gives 20 and 21.
            if (tens >= curLevel / 10 && curLevel < level + 8)
                createEquipGroupMakeRule(level, row);
            if (curLevel >= level + 1)
                createEquipGroupMakeRule(level + 1, row);
            // Unlike the step for level + 1, this one holds only within the player's present ten,
            // so the recipes of level 15 are left out from level 20 on.
            if (tens == curLevel / 10 && curLevel >= level + 5)
                createEquipGroupMakeRule(level + 5, row);
        }
    }

    /// <summary>Adds recipes to the workbench, which shows them as new.</summary>
    public void LearnRecipes(string keys)
    {
        // The count before adding marks where the new recipes start, so that those already known
        // aren't announced again.
        int known = WorkbenchRecipes.Count;
        AddRecipes(keys);
        foreach (var recipe in WorkbenchRecipes[known..])
            Announce.To(() => Registry.ShelterWindows?.addMakePrefabToGrid(recipe));
    }

    private void AddRecipes(string keys)
    {
        foreach (string key in keys.Split('|'))
        {
            // An unknown key is logged and skipped, and the keys after it still count. Duplicates
            // aren't filtered out.
            if (GdeRootUtil.getRootData<GDEMakeItemRootData>(key) is { } recipe)
                WorkbenchRecipes.Add(recipe);
            else
                Log.Error($"no recipe {key}");
        }
    }

    /// <summary>Returns the groups of recipes that the player's level has opened.</summary>
    private IEnumerable<(GDEMakeItemRootData Row, int Tens)> Groups(string stem)
    {
        for (int i = FirstGroup; i <= LastGroup; i++)
        {
            // A missing row is passed over without a log entry, so the numbering may have gaps.
            if (
                GdeRootUtil.getRootData<GDEMakeItemRootData>(stem + i) is { } row
                && curLevel >= row.open_level
            )
                yield return (row, int.Parse(row.group_key, CultureInfo.InvariantCulture));
        }
    }

    public void initNpcMakerList()
    {
        CraftsmanRecipes.Clear();
        for (int i = 1; i <= FixedNpcRecipes; i++)
        {
            if (GdeRootUtil.getRootData<GDEMakeItemRootData>("npcMake90" + i) is { } recipe)
                CraftsmanRecipes.Add(recipe);
        }
        // Added whatever the player's level is, even below 11.
        if (GdeRootUtil.getRootData<GDEMakeItemRootData>("make_weapon_group_1") is { } first)
            createWeaponGroupMakeRule(FirstWeaponLevel, first, isNew: false);
        if (curLevel >= GroupRecipesLevel)
            AddWeaponGroups();
    }

    private void AddWeaponGroups()
    {
        // Follows the rules of initMakeList without the step for level + 5.
        foreach (var (row, tens) in Groups("make_weapon_group_"))
        {
            int level = 10 * tens;
            if (tens >= curLevel / 10 && curLevel < level + 8)
                createWeaponGroupMakeRule(level, row, isNew: false);
            if (curLevel >= level + 1)
                createWeaponGroupMakeRule(level + 1, row, isNew: false);
        }
    }

    /// <summary>
    /// Level 18 gives group 2 and past 0, so recipes of level 20; level 25 gives those of 25, and
    /// level 21 those of 21. Returns false if there is no row for the group.
    /// </summary>
    public bool createOneLevelMakeRule(int level)
    {
        (int group, int past) = (level % 10) switch
        {
            8 => ((level + 10) / 10, 0),
            5 => (level / 10, 5),
            1 => (level / 10, 1),
            _ => (0, 0),
        };
        if (GroupRow("make_equip_group_", group) is not { } row)
            return false;
        createEquipGroupMakeRule(10 * group + past, row, isNew: true);
        return true;
    }

    /// <summary>
    /// Works like createOneLevelMakeRule, but a level ending in 5 has no step of its own here.
    /// </summary>
    public void createOneLevelNpcMakerRule(int level)
    {
        (int group, int past) = (level % 10) switch
        {
            8 => ((level + 10) / 10, 0),
            1 => (level / 10, 1),
            _ => (0, 0),
        };
        if (GroupRow("make_weapon_group_", group) is { } row)
            createWeaponGroupMakeRule(10 * group + past, row, isNew: true);
    }
}
