/*
 * Checks how SaveUtil keeps the records of one player apart from others in a shared store, lists
 * them in an index and packs them for the server. Login sets the static Registry.SavePrefix and
 * then lists that slot's keys, in this order because the list depends on the prefix. A restart
 * empties the list in memory, so the tests log in again after it.
 */
namespace EmberWilds.Tests;

public sealed class SaveStoreTests : IDisposable
{
    private readonly TestGame _game = new(keepsSave: true);

    public SaveStoreTests() => Login(user: 7);

    public void Dispose() => _game.Dispose();

    private static void Login(int user)
    {
        Registry.SavePrefix = $"zd3_{user}@";
        SaveUtil.ListKeysOfSlot();
    }

    private static void Save(string key, string value) => SaveUtil.WriteRecord(key, value);

    private static string Load(string key) => SaveUtil.ReadRecord(key);

    [Fact]
    public void The_index_lists_each_key_once_and_outlasts_a_restart()
    {
        Save("a", "1");
        Save("a", "2");
        Save("b", "3");
        // A key that merely contains all_keys stays out of the index, like the index itself.
        Save("my_all_keys_too", "never listed");
        Assert.Equal("zd3_7@a|zd3_7@b", Load("all_keys"));
        _game.Restart();
        Assert.Empty(SaveUtil.localDataKeyList);
        Login(user: 7);
        Assert.Equal(["zd3_7@a", "zd3_7@b"], SaveUtil.localDataKeyList);
        Assert.Equal(
            ("2", "2", ""),
            (
                Load("a"),
                SaveUtil.ReadRecord("zd3_7@a", addsSlotPrefix: false),
                SaveUtil.ReadRecord("a", addsSlotPrefix: false)
            )
        );
    }

    [Fact]
    public void A_copy_holds_all_records_after_the_index_was_lost()
    {
        Save("looks", "1,2");
        // The slot of user 70 starts with zd3_7 as well; only the @ keeps its record out of the
        // copy of user 7.
        SaveUtil.saveLocalGB("zd3_70@looks", "somebody else's");
        _game.World.Preferences.Delete("zd3_7@all_keys");
        _game.Restart();
        Login(user: 7);
        Save("coins", "5");
        Assert.Equal("zd3_7@looks###1,2@@@zd3_7@coins###5", CloudSave.Pack());
    }

    [Fact]
    public void Another_account_on_the_device_keeps_its_save()
    {
        Save("coins", "7");
        Login(user: 8);
        Save("coins", "8");
        Assert.Equal("zd3_8@coins###8", CloudSave.Pack());
        SaveUtil.clearAllLocalNow();
        Assert.Equal("", Load("coins"));
        Login(user: 7);
        Assert.Equal("7", Load("coins"));
    }

    [Fact]
    public void A_record_whose_first_saving_was_undone_still_gets_into_the_index()
    {
        Assert.Throws<TimeoutException>(() =>
            SaveUtil.AllOrNothing(() =>
            {
                Save("a", "1");
                throw new TimeoutException();
            })
        );
        // The undoing must also take the key off the list in memory, or this save would take it
        // for listed and leave the index empty.
        Save("a", "2");
        Assert.Equal("zd3_7@a", Load("all_keys"));
    }

    [Fact]
    public void A_record_with_an_unreadable_item_is_set_aside()
    {
        Save("p_c_live_itemList", $"{ItemKey.Biscuit}*3|food2*many|{ItemKey.MineralWater}*1");
        Assert.Equal(
            [(ItemKey.Biscuit, 3), (ItemKey.MineralWater, 1)],
            SaveUtil.LoadLivePlayerItemList().Select(i => (i.Key, i.count))
        );
        _game.ExpectError("itemInfoArr[0] =  food2 itemInfoArr[1] =  many");
        // Loading has skipped food2*many, so saving the list would lose it. The raw text is
        // therefore kept under the aside_ name.
        SaveUtil.SaveLivePlayerItemList();
        Assert.Equal(
            $"{ItemKey.Biscuit}*3|food2*many|{ItemKey.MineralWater}*1",
            SaveUtil.getLocalGB("aside_zd3_7@p_c_live_itemList")
        );
    }

    [Fact]
    public void A_record_that_grows_without_end_is_set_aside()
    {
        Save("diary", "101");
        // A value of this length is refused: the record keeps 101 and the long text goes to the
        // aside_ name.
        Save("diary", new string('x', 5_000_000));
        _game.ExpectError("zd3_7@diary has grown to 5000000 characters");
        Assert.Equal(("101", 5_000_000), (Load("diary"), SaveUtil.getLocalGB("aside_zd3_7@diary").Length));
    }
}
