/*
 * Tests the list from which the player picks a partner, from its opening to the partner's first
 * words, and the marks that come with a player's name. OpenPartners asks the server, so the tests
 * wait until uiOtherPlayerItemJsList has rows before they read or tap one. Most work on the
 * session in the field. Those that need another account dispose it first, because sessions share
 * the static Registry.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class PartnerTests : IDisposable
{
    private readonly Session _session = new(Account.Mid);

    /// <summary>
    /// Read anew at each use, so it also fits a session that a test starts later.
    /// </summary>
    private static V_Gameing_UI_MAP Map => Registry.Hud.WorldMap;

    /// <summary>
    /// Some tests have already disposed this session themselves, so a second call of Dispose has to
    /// do no harm.
    /// </summary>
    public void Dispose() => _session.Dispose();

    [Fact]
    public void The_helper_of_the_foundry_comes_along_and_counts_as_one_survivor()
    {
        int survivors = Registry.Account.Survivors;
        Map.OpenPartners(PartnerFor.Foundry);
        _session.RunUntil(() => Map.uiOtherPlayerItemJsList.Count > 0);
        // Nothing happens, since in the foundry the player has to choose somebody
        OpenWindows.CloseTop();
        // Kept before the choice, because the list closes after it and the name is compared later.
        string name = Map.uiOtherPlayerItemJsList[0].playerName;
        _session.Tap("UI_OtherPlayerItem[0]/chooseBtn");
        _session.RunUntil(() => !Map.uiOtherPlayerListMain.Active);
        Assert.Equal(name, Registry.OtherPlayer!.playerName);
        const int NoFight = 0;
        // The helper raises the number of survivors by one, but the type of fight stays 0, as he
        // was not chosen for a fight.
        Assert.Equal((survivors + 1, NoFight), (Registry.Account.Survivors, Map.curOhterPlayerTypeForSys));
        Assert.False(Registry.Hud.IsAsideForWindow);
        _session.RunUntil(() => Registry.Hud.SpeechText.Text.Contains(name), mostSeconds: 2);
    }

    [Fact]
    public void A_partner_tells_his_name_when_the_fight_begins()
    {
        Map.OpenPartners(PartnerFor.Mine);
        _session.RunUntil(() => Map.uiOtherPlayerItemJsList.Count > 0);
        string name = Map.uiOtherPlayerItemJsList[0].playerName;
        _session.Tap("UI_OtherPlayerItem[0]/chooseBtn");
        // For the mine, the choice itself starts the journey, so the test waits for the arrival
        // before it expects the greeting.
        _session.RunUntil(() => Registry.IsInMine && Entrance.HasArrived);
        _session.RunUntil(() => Registry.Hud.SpeechText.Text.Contains(name), mostSeconds: 5);
    }

    [Fact]
    public void A_newcomer_whom_the_server_does_not_know_yet_gets_his_helper_too()
    {
        _session.Dispose();
        using var first = new Session(Account.New);
        Map.OpenPartners(PartnerFor.Foundry);
        first.RunUntil(() => Map.uiOtherPlayerItemJsList.Count > 0);
        first.Tap("UI_OtherPlayerItem[0]/chooseBtn");
        first.RunUntil(() => Registry.OtherPlayerObject is { Exists: true });
        // The helper is given the newcomer's own level.
        Assert.Equal(first.Player.curLevel, Registry.OtherPlayer!.curLevel);
    }

    [Fact]
    public void A_late_answer_fills_neither_another_tab_nor_a_closed_list()
    {
        _session.Server.HoldBack("user.getClosePlayers");
        Map.OpenPartners(PartnerFor.MechBattle);
        _session.Run(0.5f);
        Map.otherPlayerTab2Click();
        _session.Run(1);
        // Counted while the first tab's answer is still held back, so these are the rows of the
        // second tab alone. The late answer must not change their number.
        int friends = Map.uiOtherPlayerItemJsList.Count;
        _session.Server.Resume();
        _session.Run(1);
        Assert.Equal(friends, Map.uiOtherPlayerItemJsList.Count);

        // Here the server is no longer held back. The list closes before time has run on, so the
        // answer arrives when nobody is looking at it.
        Map.otherPlayerTab1Click();
        Map.closeOtherPlayerListBtnClick();
        _session.Run(1);
        Assert.Empty(Map.uiOtherPlayerItemJsList);
    }

    [Fact]
    public void A_player_without_friends_is_led_to_where_he_meets_some()
    {
        _session.Dispose();
        var way = Ways.Find("mech_battle.normal")!; // here the list of partners opens above the map and the battle's window, which have to close as well
        using var session = new Session(way.Setup);
        way.Walk(session);
        session.Tap("enter_battle_btn");
        session.Tap("otherPlayerTab2");
        // The button shows up once the tab has turned out to hold no friends.
        session.RunUntil(() => Map.meetFriendsBtn.Object.ActiveInHierarchy);
        session.Tap("meetFriendsBtn");
        var friends = Registry.Hud.FriendsWindow;
        session.RunUntil(() => friends.uiFriendItemJsList.Count > 0);
        Assert.Equal(FriendList.Recommended, friends.curFriendListType);
        session.Back();
        session.RunUntil(() => !Registry.Hud.IsAsideForWindow);
        // CloseTop returns false when there is nothing to close, so one step back from the friends
        // must have left no window behind.
        Assert.False(OpenWindows.CloseTop());
    }

    [Theory]
    [InlineData(ShownName.NoMark, false, "")]
    [InlineData("", false, "")]
    [InlineData(ShownName.RedMark, true, "")]
    [InlineData($"{ShownName.GlowingMark},1", true, "title_1")]
    public void The_mark_sent_with_a_players_name_tells_its_colour_and_his_titles(
        string text,
        bool isRed,
        string title
    )
    {
        var flag = ShownName.Read(text);
        // In rows without a title the name is empty, and the last check then holds for whatever
        // text. Only the row with title_1 looks up a name in the game's data.
        string name = title == "" ? "" : GdeRootUtil.Needed<GDETitleRootData>(title).name;
        Assert.Equal((isRed, title != ""), (flag.IsRed, flag.Titles.StartsWith("[i]")));
        Assert.Contains(name, flag.Titles);
    }
}
