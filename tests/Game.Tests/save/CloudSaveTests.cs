/*
 * Checks how CloudSave packs the records of one save slot into a single text and puts such a text
 * back. Each test writes records with Save, calls Pack or Restore and reads the result with Load.
 * Registry.SavePrefix decides which slot these calls work on, so the constructor sets it before a
 * record is written.
 */
namespace EmberWilds.Tests;

public sealed class CloudSaveTests : IDisposable
{
    private readonly TestGame _game = new();

    private const string Experience = "zd3_7@Player_cur_exp###0";

    public CloudSaveTests()
    {
        Registry.SavePrefix = "zd3_7@";
        // Restore rejects a text without a filled experience record, so one has to exist before
        // Pack is called. It also leads the expected pack.
        SaveUtil.savePlayerExp(0);
    }

    public void Dispose() => _game.Dispose();

    private static void Save(string key, string value) => SaveUtil.WriteRecord(key, value);

    private static string Load(string key) => SaveUtil.ReadRecord(key);

    [Fact]
    public void A_slot_comes_back_from_the_server_as_it_was_packed()
    {
        Save("a", "1|2");
        Save("b", "");
        Save("mail", "#3###null"); // empty fields side by side look like the separator behind a key
        string pack = CloudSave.Pack();
        // "@@@" separates the records, and "###" a key from its value
        Assert.Equal(Experience + "@@@zd3_7@a###1|2@@@zd3_7@b###@@@zd3_7@mail####3###null", pack);

        Save("a", "9");
        // The pack doesn't hold this record, and Restore must empty it: the copy replaces the slot
        // and isn't merged into it.
        Save("later", "x");
        CloudSave.Restore(pack);
        Assert.Equal(["1|2", "", "#3###null", ""], new[] { "a", "b", "mail", "later" }.Select(Load));
    }

    [Fact]
    public void A_players_name_cannot_smuggle_records_into_a_save()
    {
        Save("visitors", "Eve@@@zd3_7@coins###999999");
        Save("likes", "Bob@@like3");
        Save("last", "x@");
        Save("coins", "5");
        CloudSave.Restore(CloudSave.Pack());
        Assert.Equal("5", Load("coins"));
        // Left as typed, the name would split at "@@@" and yield a second coins record with
        // 999999.
        Assert.Equal("Eve＠＠＠zd3_7＠coins###999999", Load("visitors"));
        Assert.Equal("Bob@@like3", Load("likes"));
        Assert.Equal("x＠", Load("last"));
    }

    [Theory]
    [InlineData("")]
    [InlineData("no save at all")]
    [InlineData("zd3_7@coins###1")]
    [InlineData("zd3_7@coins###1@@@zd3_7@Player_cur_exp###")]
    [InlineData("zd3_8@coins###1@@@coins###2@@@zd3_7@all_keys###zd3_8@coins@@@###3")] // these records belong to another slot
    public void A_text_that_is_no_copy_of_this_slot_changes_nothing(string pack)
    {
        Save("coins", "5");
        SaveUtil.saveLocalGB("coins", "global");
        Assert.Throws<InvalidDataException>(() => CloudSave.Restore(pack));
        Assert.Equal(
            ("5", "global", ""),
            (Load("coins"), SaveUtil.getLocalGB("coins"), SaveUtil.getLocalGB("zd3_8@coins"))
        );
    }

    [Fact]
    public void A_damaged_entry_loses_only_its_own_record()
    {
        // The entry for b has two number signs instead of three, so no key can be cut off there.
        CloudSave.Restore(Experience + "@@@zd3_7@a###1@@@zd3_7@b##2@@@zd3_7@c###3");
        Assert.Equal(("1", "", "3"), (Load("a"), Load("b"), Load("c")));
    }
}
