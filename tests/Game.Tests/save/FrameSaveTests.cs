/*
 * Checks that the changes of one frame reach the store in a single commit, and that requests which
 * depend on them wait for it. InOneFrame runs an action inside a frame, Pick and Save make changes
 * in it, and RefuseText lets the store reject a chosen value as if the disk were full.
 */
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public sealed class FrameSaveTests : AccountGame
{
    private Preferences Store => Game.World.Preferences;
    private PlayerItemListObj Bag => Player.Bag;

    private void InOneFrame(Action action)
    {
        // A delay of 0 lets the action run within the frame started below, so that the saving of
        // that frame covers it.
        Game.World.Delays.Plan(0, action);
        Game.World.Frame(Clock.StepSeconds);
    }

    private void Pick(string key, int count = 1) =>
        Bag.Gain(new CollectObj(key, count), PlayerItemListObj.NotInServerLog, goesToFrontOfBag: true);

    private static void TellOfOrder() => ServerService.request("user.pay", new() { ["status"] = "2" }); // status 2: the goods were handed out

    [Fact]
    public void Thirty_changes_in_a_frame_are_saved_together_and_a_quiet_frame_saves_nothing()
    {
        int before = Store.CommitCount;
        InOneFrame(() =>
        {
            // Even numbers pick wood, which stacks to 15 pieces; odd numbers pick the 15 clothes.
            for (int i = 0; i < 30; i++)
                Pick(i % 2 == 0 ? ItemKey.Wood : "clothes_x_6"); // clothes don't stack; x stands for the player's level
        });
        Game.Run(1);
        Assert.Equal(before + 1, Store.CommitCount);
        Assert.Contains($"{ItemKey.Wood}*15", Saved("p_c_itemList"));
    }

    [Fact]
    public void Other_players_see_a_new_item_complete_even_before_the_bag_is_saved()
    {
        using var server = new FakeServer(Game);
        Player.playerName = "阿烬";
        var coat = new CollectObj("clothes_x_6", 1);
        InOneFrame(() =>
        {
            Bag.addItem(coat);
            MyHttpUtil.TellEveryone(coat, NoticeKind.ItemGained, whatHappened: "");
        });
        server.Answer();
        Assert.Contains($"|{ItemRecord.InBag(coat)}|", server.Sent("user.pushRollingNotification"));
    }

    [Fact]
    public void A_copy_for_the_server_never_holds_half_an_action()
    {
        using var server = new FakeServer(Game);
        InOneFrame(() =>
        {
            Save("price", "paid");
            // Asked for between two changes, the copy must still hold the wood picked afterwards,
            // so it can be packed only when the action has ended.
            MyHttpUtil.UploadSave();
            Pick(ItemKey.Wood, 7);
        });
        server.Answer();
        Assert.Contains($"{ItemKey.Wood}*7", server.Sent("user.savePlayerBigData"));
    }

    [Fact]
    public void On_a_full_disk_the_server_is_not_told_that_an_order_was_handed_out()
    {
        RefuseText("too much");
        using var server = new FakeServer(Game);
        InOneFrame(() =>
        {
            TellOfOrder();
            Pick(ItemKey.Gold, 60);
            Save("diary", "too much");
        });
        Game.ExpectError("wait for a disk");
        InOneFrame(() =>
        {
            ServerService.request("game.getServerTime");
            MyHttpUtil.UploadSave();
        });
        Game.Run(3);
        // user.pay is missing because the frame that asked for it couldn't be saved. Told too
        // early, the server would count goods as handed out that a crash could still lose.
        Assert.Equal(
            ["game.getServerTime", "user.savePlayerBigData"],
            server.Calls.Select(call => call.Name).Order()
        );

        InOneFrame(() => Save("diary", "fits"));
        // Once the diary fits, the changes can be saved, and the waiting user.pay goes out a
        // single time.
        Game.Run(1.1f);
        Assert.Equal(1, server.Count("user.pay"));
    }

    [Theory]
    [InlineData("fits", "paid")]
    [InlineData("too much", "")]
    public void Unsaved_changes_are_saved_all_together_or_not_at_all_when_the_game_closes(
        string diary,
        string price
    )
    {
        RefuseText("too much");
        InOneFrame(() =>
        {
            Save("price", "paid");
            Save("diary", "too much");
        });
        Game.ExpectError("wait for a disk");
        // The price is still unsaved from the frame before. If the new diary fits, both are
        // stored; if not, neither is.
        InOneFrame(() => Save("diary", diary));
        Restart();
        Assert.Equal(price, Saved("price"));
    }

    private void RefuseText(string text) => FullDisk.Refuse(Store, $"new.value = '{text}'");
}
