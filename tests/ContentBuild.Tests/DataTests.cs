/*
 * Checks how the content build turns schemas, curves, tables and overrides into records, and which
 * faults it reports. Each test writes its input as files through TestContent, runs the reading
 * step and looks at the records or at the lines in Build.Faults. xUnit makes a new instance for
 * each case, so the constructor's schema and curves are there at the start, and a test may
 * overwrite them without touching another.
 */
using ContentBuild.Data;

namespace ContentBuild.Tests;

public sealed class DataTests : IDisposable
{
    private readonly TestContent _content = new();

    /// <summary>The first line of a schema names the table and the number of its records.</summary>
    public DataTests()
    {
        _content.Write(
            "data/schemas.txt",
            "Item 3  a thing\n  int   rarity  -- 1 to 8\n  text  name  -- shown\n  text  made_of  = 0  key Item  -- its stuff\n"
        );
        // price rises in a straight line by 10 a step, so price(6) is 10 + 5 * 10 = 60, and beyond
        // the last point it stays at 110. grown multiplies instead: halfway from 2 to 8 it is 4,
        // not 5. tier holds "iron" until 5. endless calls itself, for the test of faults.
        _content.Write(
            "data/curves.csv",
            "curve,x,value,then\nprice,1,10,line\nprice,11,110,\ngrown,1,2,grow\ngrown,3,8,\ntier,1,iron,hold\ntier,5,steel,\ntwice,a b,=2*a+b,\nendless,x,=endless(x+1),\n"
        );
    }

    public void Dispose() => _content.Dispose();

    /// <summary>Every formula is computed for level 7.</summary>
    [Theory]
    [InlineData("2+3*4-6/2", "11")]
    [InlineData("-(1+2)^2", "-9")]
    [InlineData("0.1+0.2", "0.3")]
    [InlineData("if(level>=7,'late','early')", "late")]
    [InlineData("pick(9,1,2,3)", "3")] // asks for the ninth of three values, and gets the last
    [InlineData("nice(1234)", "1250")]
    [InlineData("price(6)", "60")]
    [InlineData("price(99)", "110")]
    [InlineData("grown(2)", "4")]
    [InlineData("tier(4)", "iron")]
    [InlineData("twice(level,1)", "15")]
    [InlineData("sum('price',1,3)", "60")]
    [InlineData("where('price',60)", "6")]
    public void Each_formula_gives_its_result(string formula, string result)
    {
        // With level 7, twice(level,1) is 2 * 7 + 1 = 15. sum adds price at 1, 2 and 3, so 10 + 20
        // + 30 = 60, and where goes backwards from the value 60 to 6.
        var scope = new Scope(Curves.Read(_content.Build), new Dictionary<string, Value> { ["level"] = 7 });
        // The comparison is of texts, so 0.1+0.2 must give exactly "0.3", without the rounding
        // error of binary fractions.
        Assert.Equal(result, Formula.Of(formula).Result(scope).ToString());
    }

    [Fact]
    public void One_row_can_make_several_records_and_overrides_come_last()
    {
        // {n} becomes 1, 10 and 20
        _content.Write(
            "data/tables/Item.csv",
            "key,rarity,name\n\"gun_{n:1,10..20/10}\",=n/5,{n}号枪，弹夹{0}发\n"
        );
        // The override changes only the name of gun_10; its rarity still comes from the row's
        // formula, 10 / 5 = 2.
        _content.Write("data/overrides.csv", "key,field,value\ngun_10,name,老枪\n");
        var item = TableOf("Item");
        Assert.Equal(["gun_1", "gun_10", "gun_20"], item.Records.Select(r => r.Key));
        Assert.Equal(["1号枪，弹夹{0}发", "老枪", "20号枪，弹夹{0}发"], item.Records.Select(r => r["name"]));
        Assert.Equal(["0", "2", "4"], item.Records.Select(r => r["rarity"])); // whole numbers: 1 / 5 becomes 0
    }

    [Theory]
    [InlineData("key,rarty\ngun,1\n", "Item.csv(1)", "did you mean \"rarity\"?")]
    [InlineData("key,rarity\ngun,=prise(1)\n", "Item.csv(2)", "did you mean \"price\"?")]
    [InlineData("key,rarity\n# note\ngun,x\n", "Item.csv(3)", "\"x\", which is no int")]
    [InlineData("key,made_of\nwood,\nbow,wod\n", "Item.csv(3)", "did you mean \"wood\"?")]
    [InlineData("key,name\ngun,a, b\n", "Item.csv(2)", "needs quotes")]
    [InlineData("key\ngun\ngun\n", "Item.csv(3)", "already taken in line 2")]
    [InlineData("key,name,name\ngun,a,b\n", "Item.csv(1)", "'name' found 2 times")]
    [InlineData("key,rarity\ngun,=endless(1)\n", "Item.csv(2)", "calls itself without end")]
    [InlineData("key\n\"gun_{n:1..999999999}\"\n", "Item.csv(2)", "1..999999999")]
    [InlineData("key\ngun\n", "schemas.txt(1)", "Item has 1 records instead of 3")]
    public void Faults_name_the_line_and_what_would_be_right(string rows, string place, string what)
    {
        _content.Write("data/tables/Item.csv", rows);
        // Called for the faults it leaves in Build.Faults. It also needs the table Item to be
        // returned in spite of the fault, or Single would throw.
        TableOf("Item");
        Assert.Contains(_content.Build.Faults.Lines, l => l.Contains(place) && l.Contains(what));
    }

    [Theory]
    [InlineData("六发，数着打。留了一发，说是压枕头的。", null)]
    [InlineData("三发一组，个个性急。", "三发")]
    [InlineData("不卡壳，装得快。", null)]
    [InlineData("不卡壳，就是装得慢。", "装得慢")]
    [InlineData("箭还能捡回来。", "捡回来")]
    public void A_text_about_a_gun_must_agree_with_the_guns_values(string card, string? lie)
    {
        _content.Write(
            "data/schemas.txt",
            "Item 2  a thing\n  text  desc  -- card\n\nEquip 2  its stats\n  int  type  -- hand\n  int  danjia  -- clip\n  float  reloadSpeed  -- seconds\n  text  item_key  -- whose\n"
        );
        _content.Write("data/tables/Item.csv", $"key,desc\nusp2,{card}\nusp6,\n");
        // usp2 holds 6 rounds and reloads in 1.5 seconds, against 2.1 for usp6. So a card with
        // "六发" or "装得快" agrees with it, while "三发" and "装得慢" contradict it.
        _content.Write(
            "data/tables/Equip.csv",
            "key,type,danjia,reloadSpeed,item_key\neq_usp2,1,6,1.5,usp2\neq_usp6,1,16,2.1,usp6\n"
        );
        TableOf("Item");
        Assert.Equal(
            lie == null ? 0 : 1,
            _content.Build.Faults.Lines.Count(line => line.Contains($"its card says \"{lie}\""))
        );
    }

    [Fact]
    public void Things_that_nobody_can_get_are_faults()
    {
        _content.Write(
            "data/schemas.txt",
            "Item 3  a thing\n  int   type  -- kind\n\nDrop 1  what falls\n  text  loot  -- gives\n  text  key_1  -- takes\n"
        );
        _content.Write("data/needed.csv", "table,keys,why\nItem,coin,wages\n");
        _content.Write("data/tables/Item.csv", "key,type\ncoin,9\nlamp,9\nwick,9\n"); // items of type 9 don't belong to families, so each needs a source of its own
        _content.Write("data/tables/Drop.csv", "key,loot,key_1\ncrate,60|lamp,wick\n"); // the crate gives a lamp (loot) and takes a wick (key_1)
        TableOf("Drop");
        // Single also proves that coin and lamp pass: the crate gives the lamp, and coin, which
        // nothing drops, is listed in needed.csv.
        Assert.Contains("wick: nobody can get this", Assert.Single(_content.Build.Faults.Lines));
    }

    [Fact]
    public void A_schema_field_without_a_description_is_a_fault()
    {
        _content.Write(
            "data/schemas.txt",
            "Item 1  a thing\n  int   rarity  -- 1 to 8\n  text  made_of  = 0  key Item\n"
        );
        SchemaFile.Read(_content.Build);
        string fault = Assert.Single(_content.Build.Faults.Lines);
        Assert.Contains("schemas.txt(3)", fault);
        Assert.Contains("made_of doesn't say what it means", fault);
    }

    [Fact]
    public void A_family_of_weapons_that_nothing_drops_is_a_fault()
    {
        _content.Write(
            "data/schemas.txt",
            "Item 4  a thing\n  int   type  -- its kind\n\nDrop 1  what falls\n  text  loot  -- an item\n"
                + "\nEquip 1  its values\n  text  item_key  -- whose they are\n"
        );
        _content.Write("data/tables/Equip.csv", "key,item_key\neq_ak9_10_1,ak9_10_1\n");
        _content.Write("data/tables/Item.csv", "key,type\nak1_10_1,4\nbow_10_1,4\nak9_10_1,4\nak9_20_1,4\n"); // type 4 is weapons
        _content.Write("data/tables/Drop.csv", "key,loot\ncrate,bow_x_3\n"); // x stands for the player's level
        TableOf("Drop");
        Assert.EndsWith(
            "Item.csv(4): error : ak9_10_1: nothing drops or gives the family \"ak9\"; did you mean \"ak1\"?",
            Assert.Single(_content.Build.Faults.Lines, line => line.Contains("the family"))
        );
    }

    /// <summary>
    /// Reads all tables, not just the named one, so a test can ask for Drop and find faults about
    /// Item.
    /// </summary>
    private Table TableOf(string name) =>
        DataStep.ReadTables(_content.Build).Single(t => t.Schema.Name == name);
}
