/*
 * Checks how GdeRootUtil reads the tables, using two small CSV files in a temporary folder instead
 * of the real data. The constructor writes the files, points MasterData at them and loads them,
 * while Hear collects the errors that are logged. The tables are static and shared, so Dispose has
 * to load the real ones again.
 */
using Engine;

namespace EmberWilds.Tests;

public sealed class GdeRootUtilTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("data-").FullName;
    private readonly List<string> _errors = [];

    public GdeRootUtilTests()
    {
        // Listens before the tables are loaded, because the errors about missing files come up
        // during init.
        Log.Written += Hear;
        Directory.CreateDirectory(Path.Combine(_folder, MasterData.FolderName));
        // The first row has quotes and a comma inside a quoted cell. The second has a word where a
        // number belongs, an empty cell and no last cell.
        Write("Item", "key,type,value1,name,desc\nfood1,2,0.5,饼干,\"硬, \"\"很硬\"\"\"\nfood2,two,,豆子\n");
        // Level 2 stands first, so that the order of the file differs from a sorted one.
        Write("Player", "key,level,exp\nlevel2,2,9999999999\nlevel1,1,0\n");
        MasterData.Files = new(_folder);
        GdeRootUtil.init();
    }

    private void Write(string table, string rows) =>
        File.WriteAllText(Path.Combine(_folder, MasterData.FolderName, table + ".csv"), rows);

    private void Hear(Log.Level level, string text)
    {
        if (level == Log.Level.Error)
            _errors.Add(text);
    }

    public void Dispose()
    {
        // The event is static, so a handler left on it would go on hearing the tests that follow.
        Log.Written -= Hear;
        Build_Set.is_qa_test_version = false;
        Directory.Delete(_folder, recursive: true);
        new TestGame().Dispose(); // loads the real tables again, which all tests share
    }

    [Fact]
    public void A_key_gives_the_one_record_of_its_own_table()
    {
        var food = GdeRootUtil.getRootData<GDEItemRootData>(ItemKey.Biscuit)!;
        Assert.Equivalent(
            new
            {
                Key = ItemKey.Biscuit,
                type = ItemKind.Food,
                value1 = 0.5f,
                col_name = "饼干",
                col_desc = "硬, \"很硬\"",
            },
            food
        );
        Assert.Same(food, GdeRootUtil.getRootData<GDEItemRootData>(ItemKey.Biscuit));
        // The key exists, but in the table of players. A record is looked up only in the table of
        // the type asked for.
        Assert.Null(GdeRootUtil.getRootData<GDEItemRootData>("level1"));

        // Records are shared, as the check for the same object shows, so a change belongs on a
        // copy. The copy keeps the key.
        var copy = food.DeepClone();
        copy.name = "煎饼";
        Assert.Equal(("饼干", ItemKey.Biscuit), (food.name, copy.Key));
    }

    [Fact]
    public void Damaged_and_missing_values_read_as_nothing_and_missing_tables_are_empty()
    {
        // "two" and the empty cell read as 0, the missing last cell as an empty text, and rarity,
        // which has no column at all, as 0.
        var beans = GdeRootUtil.getRootData<GDEItemRootData>("food2")!;
        Assert.Equivalent(
            new
            {
                type = 0,
                value1 = 0f,
                name = "豆子",
                desc = "",
                rarity = 0,
            },
            beans
        );
        // There is no file for this table. It is empty rather than null, and the error names the
        // path that was tried.
        Assert.Empty(GdeRootUtil.BuffRoot);
        Assert.Contains(_errors, e => e.Contains(Path.Combine(_folder, MasterData.FolderName, "Buff.csv")));
        // A record finds the values of its key only while the tables are being loaded
        Assert.Null(new GDEItemRootData(ItemKey.Biscuit).Key);
    }

    [Fact]
    public void Some_tables_have_a_list_which_keeps_the_order_of_the_file()
    {
        Assert.Equal(
            ["level2", "level1"],
            GdeRootUtil.getRootDataAll<GDEPlayerRootData>().ConvertAll(p => p.Key)
        );
        // Items have no ordered list, so this is empty although two of them are loaded, as the
        // count below shows. A type without a table gives null instead.
        Assert.Empty(GdeRootUtil.getRootDataAll<GDEItemRootData>());
        Assert.Equal(2, GdeRootUtil.GetAllGDEData(typeof(GDEItemRootData))!.Count);
        Assert.Null(GdeRootUtil.GetAllGDEData(typeof(string)));
    }

    [Theory]
    [InlineData("food99", true, true)]
    [InlineData("pet99_0_1", true, false)] // not every key of a pet has a record, so a missing one is no error
    [InlineData("food99", false, false)]
    public void Only_test_builds_report_missing_records(string key, bool isTestBuild, bool reports)
    {
        Build_Set.is_qa_test_version = isTestBuild;
        // Drops the errors about missing tables from the constructor, so that only those of the
        // lookup are compared.
        _errors.Clear();
        Assert.Null(GdeRootUtil.getRootData<GDEItemRootData>(key));
        Assert.Equal(reports ? ["error key = " + key] : [], _errors);
    }
}
