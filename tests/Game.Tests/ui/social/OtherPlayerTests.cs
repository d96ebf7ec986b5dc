/*
 * Covers what the player can do with another player's profile: view his card and gear, visit his
 * shelter, and send or end a friendship. Most tests open the ranking, pick a row with Stranger and
 * either tap its buttons or fetch the profile with ProfileOf, change it and hand it to
 * openOtherPlayerBaseCityInfo. Snapshots from Owned and Looks, taken before and after, show that
 * nothing of the stranger's reaches the player's own bag or shelter. The state lies in the global
 * Registry, so a visit or an open card has to clean up after itself.
 */
using System.Numerics;
using System.Text.Json;
using System.Text.Json.Nodes;
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

/// <summary>The other player's own game has written his profile, so it may be damaged.</summary>
public sealed class OtherPlayerTests : IDisposable
{
    /// <summary>
    /// Starts with a colour code, which must appear as plain characters and not take effect.
    /// </summary>
    private const string LongestName = "[FF0000]末班乘客末班乘客";

    private readonly Session _session = new(new SessionSetup { Account = Account.Late });

    public void Dispose() => _session.Dispose();

    private void OpenRanking()
    {
        _session.Talk(System_Name_All.rank);
        _session.Tap("uiRankTabBtn1");
        // The rows come with the server's answer, and Stranger would find none before that.
        _session.RunUntil(() => Registry.Hud.uiRankItemJsList.Count > 0);
    }

    /// <summary>
    /// Looks at the current rows at each call and skips the player's own; number counts the
    /// strangers in the order of the ranking and throws if there are too few.
    /// </summary>
    private static UI_RankItem Stranger(int number = 0) =>
        Registry.Hud.uiRankItemJsList.Where(row => row.player_id != Registry.UserId).ElementAt(number);

    private JsonElement ProfileOf(string player) =>
        _session.AwaitReply(tell => MyHttpUtil.getPlayerData(player, tell));

    [Fact]
    public void Looking_at_another_players_gear_from_a_ranking_changes_nothing_that_the_player_owns()
    {
        OpenRanking();
        string before = Owned();
        // Taps address a row by its position in the whole list, which includes the player's own
        // row, so the stranger's number alone would not do.
        int row = Registry.Hud.uiRankItemJsList.IndexOf(Stranger());
        _session.Tap($"UI_RankItem[{row}]/viewBtn");
        _session.RunUntil(() => Registry.ShelterWindows.ShelterCard.Active);
        _session.Tap("otherPlayerInfoBtn");
        string[] things =
        [
            "other_player_equip_slots[3]",
            "other_player_weapon_slots[0]",
            "other_player_tool_slots[0]",
            "other_player_kit_slots[0]",
            "other_player_pens[0]",
        ];
        foreach (string thing in things)
            LookAt(thing);
        // The mech and wing slots are on another page, which this button opens.
        _session.Tap("other_player_ji_jia_btn");
        LookAt("other_player_ji_jia_slots[5]");
        LookAt("other_player_wing_slots[2]");
        Assert.Equal(before, Owned());

        // LookAt has closed each item it opened, so these steps back only leave the windows
        // beneath.
        for (int windows = 0; windows < 3; windows++)
            _session.Back();
        _session.Run(1);
        Assert.False(Registry.Hud.IsAsideForWindow);
        // References to the stranger's data and items must be dropped, or later code could take
        // them for the player's own.
        Assert.Null(Registry.ShelterWindows.curOtherPlayerData);
        Assert.Null(Registry.ItemOnCard);
    }

    [Fact]
    public void A_part_of_another_players_mech_gains_nothing_from_the_players_own_mech()
    {
        var mech = Registry.Player.Mech;
        var part = mech.Parts[0]!.Item;
        int attack = Attack();
        // Only the player's own mech gets stronger here; a part rebuilt as a stranger's must keep
        // the same attack.
        mech.PartsAttackBonus++;
        Assert.Equal(attack, Attack());

        // Rebuilds the part from its text and its bag record at each call, so a bonus that leaked
        // in would show in the second value.
        int Attack() =>
            OtherPlayersItem.Rebuild($"{part.Key}*{part.OwnKey}", [ItemRecord.InBag(part)])!.Attack;
    }

    [Fact]
    public void After_a_visit_the_players_own_shelter_is_as_it_was()
    {
        string[] before = Looks();
        OpenRanking();
        int row = Registry.Hud.uiRankItemJsList.IndexOf(Stranger());
        // The name is read while the ranking is still open, for comparison with the status line
        // during the visit.
        string host = Stranger().playerName;
        _session.Tap($"UI_RankItem[{row}]/visitBtn");
        // Visiting begins before the map is ready, so both conditions are needed.
        _session.RunUntil(() => Registry.IsVisiting && Entrance.HasArrived, mostSeconds: 20);
        Assert.Contains(host, Registry.Hud.StatusLine.Text);
        // During a visit the current map is the host's, so sending the profile now must be
        // declined, which the method reports as false.
        Assert.False(
            MyHttpUtil.SendWholeProfile(),
            "other players must not see the host's shelter as the visitor's own"
        );
        // A monster beside the hero starts a fight in the host's shelter. The visit then ends in
        // the middle of it, which is how the hidden buttons could be carried home.
        var intruder = UltimatePool
            .spawn(Util.getMonsterPb(Monster_All_Pb.normal), asker: "test", isNewCopy: true)!
            .Get<V_Monster>();
        intruder.setMonsterObj(MonsterType.Spawned, V_Monster.LevelOfArea);
        intruder.Position = Registry.Hero.Position + new Vector2(1, 0);
        _session.Run(1);
        _session.Tap("btnPause");
        // The pause window must not offer to restart a chapter here, only the way home, which asks
        // for confirmation.
        Assert.False(_session.IsShown("uiPauseRestartChapterBtn"), "a shelter is no chapter");
        _session.Tap("uiPauseGoToBaseCityBtn");
        _session.Tap("twiceOkBtn");
        _session.RunUntil(() => !Registry.IsVisiting && Entrance.HasArrived, mostSeconds: 20);
        // Arriving and finishing the journey are separate states; the buttons are checked only
        // after both and a short wait.
        _session.RunUntil(() => !Entrance.IsOnTheWay);
        _session.Run(0.6f);
        Assert.True(
            _session.IsShown("btnTopBarGrid"),
            "the fight in the host's shelter still hides the buttons"
        );
        _session.Run(1);
        // Neither the host's name in the status line nor the hidden key of the directory may
        // outlast the visit.
        Assert.False(Registry.Hud.StatusLine.Object.Active && Registry.Hud.StatusLine.Text != "");
        Assert.True(Registry.Hud.FeatureDirectoryKey.Active);
        Assert.Equal(before, Looks());
    }

    [Fact]
    public void A_host_with_looks_and_pets_that_this_game_lacks_can_be_visited()
    {
        // One look has a negative number and one lies far too high; arriving at all shows that
        // neither stops the map from loading.
        var looks = Registry.HostsSkins;
        (looks[SkinGroup.Science], looks[SkinGroup.Shop]) = (-5, 999);
        // An unknown pet, two items that are no pets and an empty key, followed by the only valid
        // entry, the player's current pet. Exactly one pet may therefore be on show.
        Registry.HostsPets = ["pet99_0_8", ItemKey.Gold, "near1_5_99", "", .. HostsPet()];
        // The visit is set up by hand, without a ranking or a profile from the server, so that the
        // looks and pets above are the ones used.
        Registry.IsVisiting = true;
        Registry.Hud.GoHome(HomeKind.Shelter, entersAnew: true);
        _session.Run(1);
        _session.RunUntil(() => Entrance.HasArrived, mostSeconds: 20);
        Assert.Single(Registry.CurrentMap.Object.AllBelow<V_Pet>(), pet => pet.IsOnShow);

        static string[] HostsPet() => [Registry.Player.curPet!.Key];
    }

    [Fact]
    public void A_visitor_who_sets_out_from_his_hosts_shelter_comes_home_to_his_own()
    {
        Registry.IsVisiting = true;
        // The first shelter is the host's, as the visit is already set. After the game room, going
        // to the same map has to lead to the player's own shelter and end the visit.
        foreach (int map in (int[])[MapId.Shelter, MapId.GameRoom, MapId.Shelter])
        {
            Registry.Hud.goToMap(map, Player_in_area_id.area0);
            _session.Run(1);
            _session.RunUntil(() => Entrance.HasArrived, mostSeconds: 20);
        }
        Assert.Equal((false, true), (Registry.IsVisiting, Registry.Hud.FeatureDirectoryKey.Active));
    }

    /// <summary>
    /// Describes the things in the current map that can be talked to by name and skin number, so a
    /// host's look left behind changes the result.
    /// </summary>
    private static string[] Looks() =>
        [
            .. Registry
                .CurrentMap.Object.AllBelow<M_Can_Talk>()
                .Select(point => $"{point.Object.Name} {point.skin_no}"),
        ];

    private void LookAt(string thing)
    {
        _session.Tap(thing);
        // Some things open a preview and others the item card; either will do, but a tap without
        // an answer fails.
        Assert.True(
            Registry.Hud.PreviewWindow.Active || Registry.Hud.ItemCardWindow.Active,
            $"{thing} tells nothing"
        );
        // The close button and the veil are the only keys allowed on the card. Any other would act
        // on an item that the player does not own.
        Assert.DoesNotContain(
            Registry.Hud.ItemCardWindow.AllBelow<Button>(),
            key =>
                key.Object.ActiveInHierarchy
                && key.Object != Registry.Hud.itemInfoClose
                && key.Object != Registry.Hud.itemInfoVeil
        );
        // One step back must close whichever window the tap has opened, so that the next item
        // starts from the same place.
        _session.Back();
        Assert.False(Registry.Hud.PreviewWindow.Active || Registry.Hud.ItemCardWindow.Active);
    }

    /// <summary>
    /// One record for each item in the bag, in the bag's order, so a changed, added or moved item
    /// makes the text differ.
    /// </summary>
    private static string Owned() => string.Join('\n', Registry.Player.Bag.Items.Select(ItemRecord.InBag));

    /// <summary>Each row has the kind of damage, the column of the profile (see <see cref="PublicProfile"/>) and its text.</summary>
    public static TheoryData<string, string, string> Damage =>
        new()
        {
            { "cut off", "item_about_list", "near1_95_6*1" },
            { "without records", "item_about_list", "" },
            { "huge", "item_about_list", new string('9', 2_000_000) },
            { "huge", "equip_list", new string('|', 2_000_000) },
            { "newer", "weapon_list", "plasma9_995_9*7|null|null|plasma9_995_9*8" },
            { "newer", "core_info", "core99_0_9_99,core1_0_99_1,core1_0_4_2,_,," },
            { "newer", "follower_info", "Robot*0*99999999999999*x" },
            { "newer", "player_skin", "1234" },
            { "wrong things", "equip_list", $"{ItemKey.Gold}*1|pet_1_8*2|near1_95_6*3|null" },
            { "wrong things", "pet_info", $"{ItemKey.Coins}*1*9*9*9#|||#" },
            { "no numbers", "prop_info", "a|b|c|[FF0000]|NaN|1e999|-|∞|99999999999999999999" },
            { "no numbers", "eq_break_info", "x|y#-5|-5#999|999" },
            { "no numbers", "base_info", "x|x|x|x|x,x|x|x|x|x|x|x|x|x|x|x|x|x" },
            { "out of range", "wing_info", "null|null|null|77" },
            { "out of range", "base_info", "x|99999|99999|0|999,999|0|0|0|99999|0|0|0|0|0|0|0|9" },
        };

    [Theory, MemberData(nameof(Damage))]
    public void A_damaged_field_of_a_profile_hides_only_what_it_describes(
        string what,
        string column,
        string text
    )
    {
        OpenRanking();
        // A valid profile from the server is the basis and a single column is replaced, so a
        // failure points to that column.
        var profile = JsonNode.Parse(ProfileOf(Stranger().player_id).GetRawText())!;
        profile[column] = text;
        string before = Owned();
        int gold = Purse.Held(Currency.Gold);
        var data = JsonSerializer.SerializeToElement(profile);
        // The data goes straight to the window, past the server and any profile kept from earlier.
        Registry.ShelterWindows.openOtherPlayerBaseCityInfo(
            data,
            toldValue: 31,
            ShownName.Of(LongestName, otherwise: ""),
            isAboveOtherWindows: false
        );
        _session.Run(1);
        Assert.True(Registry.ShelterWindows.ShelterCard.Active, what);
        // Both windows are inspected, since the card and the page with the gear read different
        // columns.
        ExpectOrder(Registry.ShelterWindows.ShelterCard);
        _session.Tap("otherPlayerInfoBtn");
        _session.Run(1);
        Assert.Equal(LongestName, Markup.Plain(Registry.ShelterWindows.other_player_name.Text));
        // At least one part of the mech must still be shown: damage in one column may not empty
        // the rest of the window.
        Assert.Contains(Registry.ShelterWindows.other_player_six_ji_jia_obj_arr, part => part != null);
        ExpectOrder(Registry.ShelterWindows.other_player_main);
        // Some rows name gold or coins where gear or a pet belongs; showing them must not pay them
        // out or put them into the bag.
        Assert.Equal((before, gold), (Owned(), Purse.Held(Currency.Gold)));
    }

    /// <summary>The name contains markup, which the inspection reports as "raw".</summary>
    private void ExpectOrder(SceneObject window) =>
        Assert.DoesNotContain(Inspection.Of(_session, window), flaw => flaw.Rule != "raw");

    /// <summary>A profile holds the number of the next floor in the abyss, so a newcomer has passed none.</summary>
    [Theory]
    [InlineData(1, 1, 0, 0)]
    [InlineData(31, Consts.EndOfAbyss, 30, 500)]
    public void The_card_counts_the_floors_that_the_player_has_passed(
        int floor,
        int nightmare,
        int passed,
        int passedInNightmare
    )
    {
        OpenRanking();
        var profile = JsonNode.Parse(ProfileOf(Stranger().player_id).GetRawText())!;
        // Fields are counted between the upright bars only: number 7 holds the next floor and
        // number 11 the next one in the nightmare. A next floor of 31 means 30 passed, and 1 means
        // none.
        string[] shelter = ((string)profile["base_info"]!).Split('|');
        (shelter[7], shelter[11]) = ($"{floor}", $"{nightmare}");
        profile["base_info"] = string.Join('|', shelter);
        Registry.ShelterWindows.openOtherPlayerBaseCityInfo(
            JsonSerializer.SerializeToElement(profile),
            RankedRow.NoValue,
            "x",
            isAboveOtherWindows: false
        );
        Assert.Equal(
            $"无尽深渊层级: {passed}",
            Markup.Plain(Registry.ShelterWindows.baseCityInfoLiveTimeLabel.Text)
        );
        // The end of the abyss has to read as 500 floors passed.
        Assert.Equal(
            $"无尽深渊-噩梦:{passedInNightmare}",
            Registry.ShelterWindows.baseCityInfoOtherLabelArr[4].Text
        );
    }

    [Fact]
    public void The_card_shows_the_player_who_was_asked_for_last_and_none_after_closing()
    {
        OpenRanking();
        // Both rows are taken now, as the two requests must be under way together.
        var (first, second) = (Stranger(), Stranger(number: 1));
        _session.Server.HoldBack("game.getOtherPlayerData");
        first.clickViewBtn();
        second.clickViewBtn();
        _session.Run(1);
        _session.Server.Resume();
        _session.RunUntil(() => Registry.ShelterWindows.ShelterCard.Active);
        _session.Run(1);
        // Both answers are released at once, and the name must be that of the second player,
        // whichever answer is handled last.
        Assert.Equal(second.playerName, Registry.ShelterWindows.other_player_name.Text);
        Registry.ShelterWindows.closeMyBaseCityInfo();

        _session.Server.HoldBack("game.getOtherPlayerData");
        first.clickViewBtn();
        _session.Run(1);
        // The ranking is closed while the profile is still on its way. The answer must then open
        // no card, and neither the spinner nor the state of standing aside for a window may
        // remain.
        Registry.Hud.rankCloseBtnClick();
        _session.Server.Resume();
        _session.Run(1);
        Assert.False(
            Registry.ShelterWindows.ShelterCard.Active
                || Registry.Hud.IsAsideForWindow
                || Registry.Hud.Spinner.Active
        );
    }

    [Fact]
    public void If_a_profile_does_not_arrive_the_player_is_told_and_can_ask_again()
    {
        OpenRanking();
        int row = Registry.Hud.uiRankItemJsList.IndexOf(Stranger());
        _session.Server.LoseAnswers("game.getOtherPlayerData");
        _session.Tap($"UI_RankItem[{row}]/viewBtn");
        // The lost answer has to end in a visible message instead of an endless wait.
        _session.RunUntil(() => Registry.Hud.ErrorText.Object.ActiveInHierarchy);
        _session.Server.Resume();
        // The same button must work again without the ranking being reopened, so the failed
        // request may not leave it blocked.
        _session.Tap($"UI_RankItem[{row}]/viewBtn");
        _session.RunUntil(() => Registry.ShelterWindows.ShelterCard.Active);
    }

    [Fact]
    public void A_friend_request_can_be_sent_again_only_if_it_has_failed()
    {
        OpenRanking();
        int row = Registry.Hud.uiRankItemJsList.IndexOf(Stranger());
        string id = Stranger().player_id;
        _session.Tap($"UI_RankItem[{row}]/viewBtn");
        _session.RunUntil(() => Registry.ShelterWindows.ShelterCard.Active);
        _session.Server.Refuse("user.sendFriendRequest");
        _session.Tap("baseCityInfoAddFriendBtn");
        _session.Run(1);
        // After a refusal the toast must not claim success, and the next tap shows that the button
        // has stayed usable.
        Assert.NotEqual("申请成功，请等待对方同意", Registry.Hud.ToastText.Text);
        _session.Server.Resume();
        _session.Tap("baseCityInfoAddFriendBtn");
        _session.Run(0.5f);
        Assert.Equal("申请成功，请等待对方同意", Registry.Hud.ToastText.Text);
        // Once the request has gone through, the button is blocked, which prevents a second one.
        Assert.False(Registry.ShelterWindows.baseCityInfoAddFriendBtn.Usable);

        var profile = ProfileOf(id);
        // The friendship is entered both in memory and in the saved record, because ending it has
        // to clear both.
        Registry.Account.Friends.Add(id);
        SaveUtil.WriteRecord("My_Friend_info", id);
        Registry.ShelterWindows.openOtherPlayerBaseCityInfo(
            profile,
            RankedRow.NoValue,
            "x",
            isAboveOtherWindows: false
        );
        _session.Server.Refuse("user.deleteFriend");
        _session.Tap("baseCityInfoDelFriendBtn");
        _session.Tap("btn_ok");
        _session.Run(0.5f);
        // The card closes even when the server refuses, but the friend must stay in the list.
        Assert.False(Registry.ShelterWindows.ShelterCard.Active);
        Assert.Contains(id, Registry.Account.Friends);
        _session.Server.Resume();
        // The refused attempt has closed the card, so it is opened again with the same profile for
        // the second try.
        Registry.ShelterWindows.openOtherPlayerBaseCityInfo(
            profile,
            RankedRow.NoValue,
            "x",
            isAboveOtherWindows: false
        );
        _session.Tap("baseCityInfoDelFriendBtn");
        _session.Tap("btn_ok");
        _session.Run(0.5f);
        Assert.DoesNotContain(id, Registry.Account.Friends);
        // The saved record is checked too, or the friend could return after a restart.
        Assert.DoesNotContain(id, SaveUtil.LoadFriendInfo());
    }

    [Theory]
    [InlineData(false, "", true)]
    [InlineData(false, "（7区）", false)]
    [InlineData(true, "", false)]
    public void Friendship_is_offered_to_strangers_of_this_zone(bool isOwn, string zone, bool isOffered)
    {
        OpenRanking();
        var profile = ProfileOf(isOwn ? Registry.UserId : Stranger().player_id);
        // The zone is recognised by the ending of the shown name: "x（7区）" belongs to another zone
        // and gets no offer, and neither does the player's own profile.
        Registry.ShelterWindows.openOtherPlayerBaseCityInfo(
            profile,
            RankedRow.NoValue,
            "x" + zone,
            isAboveOtherWindows: true
        );
        Assert.Equal(isOffered, Registry.ShelterWindows.baseCityInfoAddFriendBtn.Usable);
    }
}
