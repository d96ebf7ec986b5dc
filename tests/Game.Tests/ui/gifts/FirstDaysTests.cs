/*
 * Follows a new player through the window of daily gifts, first in the camp and then in the
 * shelter, where he receives a pet. The window pauses the game while it is open, and it cannot be
 * closed until the gift for the camp has been taken. The tests in the shelter share
 * BeingShownTheShelter, which brings the player to the start of the tour; from there a test plays
 * on, restarts or marks the tour as seen.
 */
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public sealed class FirstDaysTests
{
    private const string CampGift = "stone17_0_3",
        FirstPet = "pet1_0_3";
    private static V_New_Day_Reward Window => Registry.Hud.NewcomerGifts;

    [Fact]
    public void Each_day_brings_a_gift_and_the_window_stays_open_until_the_gift_for_the_camp_is_taken()
    {
        using var session = new Session(Account.Camp);
        session.Tap("new_day_reward_btn");
        session.Run(0.5f);
        session.Tap("new_day_reward_close_btn");
        // The close button was refused: the window still stands and the game's clock is still
        // stopped.
        Assert.Equal((true, 0f), (Window.new_day_reward_main.Active, session.World.Clock.Scale));

        session.Tap("camp_reward_get_btn");
        Assert.False(Window.camp_reward_get_btn.Object.Active);
        Assert.Equal(2, Held(CampGift));

        session.Tap("day_item_rarity_arr[0]");
        // The second tap on the first day's gift must not give another, and the second day's gift
        // is not due yet. Hence one box and none below.
        session.TapAtOnce(session.Find("day_item_rarity_arr[0]"));
        session.Tap("day_item_rarity_arr[1]");
        session.Back();
        Assert.Equal((1, 0), (Held(ItemKey.BlueGearBox), Held(ItemKey.OrangeWeaponBox)));
        session.Tap("new_day_reward_close_btn");
        Assert.Equal(
            (false, 1f, false),
            (
                Window.new_day_reward_main.Active,
                session.World.Clock.Scale,
                Window.new_day_reward_alert_point.Active
            )
        );

        session.Restart(away: TimeSpan.FromDays(1));
        session.Run(3);
        Assert.True(Window.new_day_reward_alert_point.Active);
        session.Tap("new_day_reward_btn");
        session.Run(0.5f);
        session.Tap("day_item_rarity_arr[0]");
        session.Tap("day_item_rarity_arr[1]");
        // The first day's gift is tapped again but stays at one; just the second day's box is new.
        Assert.Equal((1, 1, 2), (Held(ItemKey.BlueGearBox), Held(ItemKey.OrangeWeaponBox), Held(CampGift)));
    }

    [Fact]
    public void In_the_camp_the_button_for_the_shelters_gift_leads_to_the_way_out()
    {
        using var session = new Session(Account.Camp);
        session.Tap("new_day_reward_btn");
        session.Run(0.5f);
        var place = Registry.Hero.Position;
        session.Tap("baseCity_reward_get_btn");
        // While the camp gift is untaken, this button neither closes the window nor moves the
        // hero.
        Assert.Equal((true, place), (Window.new_day_reward_main.Active, Registry.Hero.Position));

        session.Tap("camp_reward_get_btn");
        Assert.Equal("前往", Window.baseCity_reward_get_btn_txt.Text);
        session.Tap("baseCity_reward_get_btn");
        session.Run(0.5f);
        var wayOut = session.TalkPoint(System_Name_All.camp_exit).Position;
        Assert.InRange((Registry.Hero.Position - wayOut).Length(), 0, 3);
        // The button only shows the way; the shelter's gift itself is not marked as taken.
        Assert.Equal((false, 0), (Window.new_day_reward_main.Active, Registry.Account.ShelterGiftTaken));
    }

    [Fact]
    public void A_player_who_sees_the_shelter_for_the_first_time_is_handed_his_pet()
    {
        using var session = BeingShownTheShelter();
        new TestPlayer(session) { WalksOn = false }.PlayUntil(() => Window.new_day_reward_main.Active);
        session.Run(0.5f);
        // Counted after the tour but before the tap, so that the difference is the gift alone.
        int pets = Held(FirstPet);
        session.Tap("baseCity_reward_get_btn");
        session.Tap("new_day_reward_close_btn");
        Assert.Equal(
            (pets + 1, false, 1f),
            (Held(FirstPet), Window.new_day_reward_main.Active, session.World.Clock.Scale)
        );
    }

    [Fact]
    public void A_player_who_quits_during_his_first_look_at_the_shelter_is_shown_round_again()
    {
        using var session = BeingShownTheShelter();
        Assert.Equal(Guide.Scene, Registry.InControl);

        session.Restart();
        // S is pressed for as long as W was in the set-up, before the tour has to play again up to
        // its window.
        session.Press(Key.S, seconds: 1.5f);
        new TestPlayer(session) { WalksOn = false }.PlayUntil(() => Window.new_day_reward_main.Active);
    }

    [Fact]
    public void A_player_who_was_shown_round_but_not_handed_his_pet_gets_it_by_a_button()
    {
        using var session = BeingShownTheShelter();
        Util.MarkAsHappened("m999_shown_round"); // older versions noted this before the player had his pet
        session.Restart();
        int pets = Held(FirstPet);
        session.Tap("new_day_reward_btn");
        session.Run(0.5f);
        session.Tap("baseCity_reward_get_btn");
        Assert.Equal(pets + 1, Held(FirstPet));
    }

    /// <summary>
    /// The caller owns the session and has to dispose of it. The camp gift is marked as taken and
    /// saved, because the window would otherwise refuse to close, also after a restart. Walking
    /// ahead after the arrival sets off the tour.
    /// </summary>
    private static Session BeingShownTheShelter()
    {
        var session = new Session(new SessionSetup { Account = Account.Camp with { Chapter = 4 }, Day = 12 });
        Registry.Account.CampGiftTaken = 1;
        SaveUtil.saveNewDayRewardInfo();
        Registry.Hud.goToMap(MapId.Shelter, Player_in_area_id.area0);
        session.RunUntil(
            () => session.Player.getCurMapId() == MapId.Shelter && Entrance.HasArrived,
            mostSeconds: 60
        );
        session.Press(Key.W, seconds: 1.5f);
        return session;
    }

    /// <summary>
    /// Adds up the stacks of this key, and gives 0 when there are none.
    /// </summary>
    private static int Held(string key) =>
        Registry.Player.Bag.Items.Where(item => item.Key == key).Sum(item => item.count);
}
