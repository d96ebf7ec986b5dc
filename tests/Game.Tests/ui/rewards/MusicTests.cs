/*
 * Follows one visit to the music player from start to end: new records are refused, then accepted,
 * one is played, the sound is switched off and on, and the window is closed and reopened. Records
 * and Playing read the window's rows at each check, in the same order, so their positions match.
 * The steps build on one another and cannot be reordered.
 */
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public sealed class MusicTests
{
    private static IEnumerable<string> Records =>
        Registry.RewardWindows.uiMp3ItemList.Select(row => row.mp3_base.Key);
    private static IEnumerable<bool> Playing =>
        Registry.RewardWindows.uiMp3ItemList.Select(row => row.tipTxt.Active);

    [Fact]
    public void The_music_player_takes_new_records_and_plays_on_when_its_window_closes()
    {
        using var session = new Session(new SessionSetup { Account = Account.Mid });
        var bag = Registry.Player.Bag;
        // Clears out the account's own records, so that only the ones set here can appear.
        bag.Items.RemoveAll(item => item.Record.type == ItemKind.MusicRecord);
        SaveUtil.addMp3Info("mp3_7");
        // The bag holds two new records beside the one already in the player. They are listed
        // after the old one, mp3_1 before mp3_2, although they are named the other way round here.
        Ways.HoldExactly(1, "mp3_2", "mp3_1");

        session.Talk(System_Name_All.mp3_player);
        // Refusing leaves the records in the bag, so the next visit asks again.
        session.Tap("twiceCancelBtn");
        Assert.Equal(["mp3_7"], Records);
        Assert.True(bag.checkHasItemByType(ItemKind.MusicRecord));
        session.Back();
        session.Talk(System_Name_All.mp3_player);
        session.Tap("twiceOkBtn");
        session.Run(0.5f);
        Assert.Equal(["mp3_7", "mp3_1", "mp3_2"], Records);
        Assert.False(bag.checkHasItemByType(ItemKind.MusicRecord));

        session.Tap("UI_Mp3_Item[0]/okBtn");
        // Starting the second record must stop the first, so only one row is marked.
        session.Tap("UI_Mp3_Item[1]/okBtn");
        Assert.Equal([false, true, false], Playing);

        // The first row is not playing, so its key offers to play, or says that music is off.
        var key = Registry.RewardWindows.uiMp3ItemList[0].okBtn.Get<Button>();
        // Ends with the music on, which the checks after closing need.
        foreach (bool isOn in new[] { false, true })
        {
            Registry.Hud.isOpenMusic = isOn;
            session.Run(0.5f);
            Assert.Equal((isOn, isOn ? "播放" : "音乐已关"), (key.IsLit, key.Text));
        }
        session.Tap("mp3_close_btn");
        session.Run(2);
        // The chosen record is still heard two seconds after the window closes, and the reopened
        // window marks the same row.
        Assert.True(Audio_Util.IsPlaying("music_1"));
        session.Talk(System_Name_All.mp3_player);
        session.Run(0.5f);
        Assert.Equal([false, true, false], Playing);
    }
}
