/*
 * Plays the friends window against the rehearsal's server: making friends, giving gifts, answering
 * requests, searching and switching tabs. AmongFriends opens the window for each test, and
 * Ways.MakeFriends fills the list where friends are needed. Most actions send a request whose
 * answer changes the window only while the session runs, hence the Run after a tap. The tests hold
 * back or lose answers to catch double payments and late results, and compare the purse with the
 * gifts noted in Registry.Account.
 */
using System.Text.Json;
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public sealed class FriendTests
{
    /// <summary>
    /// Coins for a single gift, and for each friend reached by the button that gives to all of
    /// them.
    /// </summary>
    private const int Thanks = 100,
        ThanksForEachOfAll = 50;

    private static V_Friend_Sys_UI Window => Registry.Hud.FriendsWindow;
    private static int Coins => Purse.Held(Currency.Coins);

    private static Session AmongFriends()
    {
        var session = new Session(new SessionSetup { Account = Account.Mid });
        // The friends button sits in a bar that has to be opened first.
        session.Tap("btnBarOpen");
        session.Tap("btnFriend");
        session.Run(1);
        return session;
    }

    /// <summary>The friends are residents, whom the server plays.</summary>
    [Fact]
    public void A_lone_player_finds_friends_and_can_give_each_of_them_one_gift()
    {
        using var session = AmongFriends();
        Ways.MakeFriends(session);
        session.Run(1);
        Assert.Equal(4, Window.uiFriendItemJsList.Count);
        Assert.Contains("4/40", Window.friendCountLbl.Text);
        Assert.All(
            Window.uiFriendItemJsList,
            row => Assert.Contains(row.figure[..4], piece => piece.Art != "")
        );

        int before = Coins;
        session.Tap("UI_FriendItem[0]/giftBtn");
        // A second click on the same friend, called directly and before the answer, must not pay
        // again.
        Window.uiFriendItemJsList[0].giftBtnClick();
        session.Run(1);
        Assert.Equal(before + Thanks, Coins);
        // With the answer held back, the second tap falls while the first request is still under
        // way.
        session.Server.HoldBack("user.batchLikeFriend");
        session.Tap("oneKeySendBtn");
        session.Tap("oneKeySendBtn");
        session.Server.Resume();
        session.Run(1);
        // One friend already has a gift, so the button reaches only the other three: 100 + 3 * 50
        // = 250 coins above the start.
        int withAll = before + Thanks + 3 * ThanksForEachOfAll;
        Assert.Equal(withAll, Coins);
        // Nobody is left to receive a gift, so this tap must bring nothing. The restart then shows
        // that coins and given gifts were both saved.
        session.Tap("oneKeySendBtn");
        session.Run(1);
        session.Restart();
        Assert.Equal((withAll, 4), (Coins, Registry.Account.FriendsGivenGift.Count));

        session.Tap("btnBarOpen");
        session.Tap("btnFriend");
        Ways.AwaitFriendRequest(session);
        // Counted only once the request is there and before it is accepted, so that the list must
        // grow by exactly one.
        int friends = Registry.Account.Friends.Count;
        session.Run(1);
        session.Tap("UI_FriendItem[0]/agreeBtn");
        session.Run(1);
        session.Tap("friendTab1");
        session.Run(1);
        Assert.Equal(friends + 1, Window.uiFriendItemJsList.Count);
    }

    [Fact]
    public void A_gift_whose_answer_was_lost_brings_nothing_and_can_be_given_again()
    {
        using var session = AmongFriends();
        Ways.MakeFriends(session);
        session.Run(1);
        int before = Coins;
        // The request is sent but its answer never comes. Neither the coins nor the note of the
        // gift may be booked then, or the friend could not be given one later.
        session.Server.LoseAnswers("user.likeFriend");
        session.Tap("UI_FriendItem[0]/giftBtn");
        session.Run(1);
        Assert.Equal((before, 0), (Coins, Registry.Account.FriendsGivenGift.Count));
        session.Server.Resume();
        session.Tap("UI_FriendItem[0]/giftBtn");
        session.Run(1);
        Assert.Equal((before + Thanks, 1), (Coins, Registry.Account.FriendsGivenGift.Count));
    }

    [Fact]
    public void A_player_at_home_hears_of_gifts_and_of_new_requests()
    {
        using var session = AmongFriends();
        Ways.MakeFriends(session);
        // Each of the four friends sends a gift in return, which arrives as a local mail; the list
        // may be null while no mail is stored, and the condition then simply stays false.
        session.RunUntil(
            () => SaveUtil.loadAllMail()?.Count(mail => mail.title.Contains("的赠送")) == 4,
            mostSeconds: 60
        );
        Ways.AwaitFriendRequest(session);
        session.RunUntil(() => Window.friendTab2NewIcon.Active, mostSeconds: 60);
    }

    [Fact]
    public void Gifts_can_be_given_again_after_midnight_in_the_open_window()
    {
        using var session = AmongFriends();
        Ways.MakeFriends(session);
        session.Run(1);
        session.Tap("oneKeySendBtn");
        session.Run(1);
        // After giving to all, no gift button may be usable; this is the state that midnight has
        // to undo.
        Assert.DoesNotContain(Window.uiFriendItemJsList, row => row.giftBtn.Usable);
        session.Skip(TimeSpan.FromDays(1));
        // The window stays open and nothing is tapped, so the game itself must notice the new day
        // and clear the list of given gifts.
        session.RunUntil(() => Registry.Account.FriendsGivenGift.Count == 0, mostSeconds: 70);
        session.Run(1);
        int before = Coins;
        session.Tap("UI_FriendItem[0]/giftBtn");
        session.Run(1);
        Assert.Equal(before + Thanks, Coins);
    }

    [Fact]
    public void Enter_and_the_search_button_each_search_once()
    {
        using var session = AmongFriends();
        int Searches() => session.Server.Requests.Count(request => request == "user.search");
        session.Tap("friendTab3");
        session.Type("idInput", "123");
        session.Run(0.2f);
        session.Type("\n");
        session.Run(1);
        // Typing Enter may both submit the field and reach the window, so the count of requests,
        // not the result, shows whether the search ran twice.
        Assert.Equal(1, Searches());
        session.Type("idInput", "4");
        session.Tap("searchBtn");
        session.Run(1);
        Assert.Equal(2, Searches());
    }

    [Fact]
    public void A_damaged_entry_in_the_list_of_friends_loses_only_its_own_row()
    {
        using var session = AmongFriends();
        // Five entries, of which two must vanish: the bare number 7, which is no object, and the
        // name of 5000 characters. Unknown titles, steps and gear in the others must not cost them
        // their rows.
        string[] rows =
        [
            Row(id: "1", "[FF0000]红[-]"),
            "7",
            Row(id: "2", new string('长', 5000)),
            Row(id: "3", "WWWWWWWWWWWWWWWW", flag: "2,5,12,13,14,15", seen: "0"),
            Row(id: "4", PlayerName.None, step: "999", gear: "near1_95_1*x|thing_of_tomorrow"),
        ];
        Window.getFriendListSucc(
            JsonDocument.Parse($$"""{"list":[{{string.Join(',', rows)}}]}""").RootElement
        );
        session.Run(1);
        // The markup in the first name appears as plain characters, so a player's name cannot
        // colour the window; the entry without a name gets the general one.
        Assert.Equal(
            ["[FF0000]红[-]", "WWWWWWWWWWWWWWWW", "神秘组织"],
            Window.uiFriendItemJsList.Select(row => Markup.Plain(row.name_txt.Text))
        );
        // Row 1 is the one last seen at "0", and its text must still give a number of days
        // offline.
        Assert.Contains("天未上线", Window.uiFriendItemJsList[1].time_txt.Text);
        // Names may contain markup, which the inspection reports as "raw"
        Assert.DoesNotContain(Inspection.Of(session, Window.uiFriendListMain), flaw => flaw.Rule != "raw");
    }

    [Fact]
    public void A_late_answer_for_one_tab_does_not_fill_another()
    {
        using var session = AmongFriends();
        session.Server.HoldBack("user.getRecommendFriends");
        // Tab 4 asks for recommended friends, but the player moves on to tab 2 before the answer
        // is released. The answer must be dropped, since the list of rows is shared by the tabs.
        Window.friendTab4Click();
        Window.friendTab2Click();
        session.Run(1);
        session.Server.Resume();
        session.Run(1);
        Assert.Empty(Window.uiFriendItemJsList);
    }

    /// <param name="flag">A mark (2 for a glowing name), followed by the numbers of the worn titles.</param>
    private static string Row(
        string id,
        string name,
        string flag = "0",
        string step = "3",
        string gear = "",
        string seen = ""
    ) =>
        JsonSerializer.Serialize(
            new
            {
                userid = id,
                displayName = name,
                level = "80",
                lastLoginTime = seen,
                flag,
                playerStep = step,
                equip_list = gear,
            }
        );
}
