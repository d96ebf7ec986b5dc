using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

/// <summary>A key that would do nothing looks so, and says why.</summary>
public sealed class HonestKeyTests
{
    [Theory]
    [InlineData("gift_code", "uiPauseCodeOkBtn", "uiPauseCodeInput")]
    [InlineData("guild_founding", "btn_create_create_guild", "input_create_guild_name")]
    [InlineData("friends.search", "searchBtn", "idInput")]
    [InlineData("renaming", "renameOkBtn", "renameInput")]
    public void A_key_beside_a_field_is_off_until_something_is_typed(string window, string name, string field)
    {
        using var session = In(window);
        var (key, input) = (session.Find(name).Get<Button>(), session.Find(field).Get<InputField>());
        input.Value = " ";
        session.Run(0.5f);
        Assert.True(key.Refuses);
        session.Type(input, "7777");
        session.Run(0.5f);
        Assert.False(key.Refuses);
    }

    [Theory]
    [InlineData("kit_level_up.fed", "kit_level_up_one_key_btn", "没有可放的材料")]
    [InlineData("wing_level_up.fed", "wing_level_up_one_key_btn", "没有可放的材料")]
    [InlineData("pet_merge.filled", "Pet_level_up_one_key_btn", "没有可放的宠物")]
    [InlineData("core_merge.filled", "Core_level_up_one_key_btn", "没有可放的核心")]
    public void A_key_that_fills_slots_says_when_there_is_nothing_to_put_in(string window, string name, string reason)
    {
        using var session = In(window);
        var key = session.Find(name).Get<Button>();
        Assert.Equal((false, "一键放入"), (key.Refuses, key.Text));
        session.Player.Bag.Items.ForEach(item => item.IsLocked = true);
        session.Player.Bag.Items.RemoveAll(item => item != Registry.ItemOnCard);
        session.Run(0.5f);
        Assert.Equal((true, reason), (key.Refuses, key.Text));
    }

    [Fact]
    public void A_mech_part_at_its_cap_takes_nothing_before_its_break()
    {
        using var session = In("mech_level_up.capped");
        session.Tap("ji_jia_level_up_one_key_btn");
        Assert.All(Registry.Hud!.MechPartWindows.ji_jia_level_up_m_list, Assert.Null);
        Assert.Equal("先突破，再升级", session.Find("ji_jia_level_up_one_key_btn").Get<Button>().Text);
    }

    [Fact]
    public void An_advert_is_offered_for_what_is_left_and_not_when_the_tries_are_used_up()
    {
        using var session = In("shelter_card.building");
        var (key, text) = (
            session.Find("baseCityInfoAdBtn").Get<Button>(),
            session.Find("baseCityInfoAdTxt").Get<Label>()
        );
        Assert.Equal((false, "立即完成"), (key.Refuses, text.Text));
        Registry.ShelterWindows!.curBaseCityLevelUpOverTime += TimeSpan.FromHours(9);
        session.Run(1.5f);
        Assert.Equal((false, "加速9小时"), (key.Refuses, text.Text));
        Registry.Account!.BuildingAdvertsLeft = 0;
        session.Run(1.5f);
        Assert.Equal((true, "今天用完了"), (key.Refuses, text.Text));
    }

    [Fact]
    public void A_reward_glows_fully_only_where_its_card_is_bought()
    {
        using var session = In("week_cards.stone_week_btn");
        var day = session.Find("UI_WeekBonusReward[0]").Get<UI_WeekBonusReward>();
        var glow = day.reward_light_2.Get<Widget>();
        float unbought = glow.Alpha;
        Assert.False(day.alert_point_2.Active);
        Registry.Account!.WeekCards.curOneWeekBonus!.AdvancedCard = Noted.Yes;
        day.updateInfo();
        Assert.True(day.alert_point_2.Active && glow.Alpha > unbought);
    }

    private static Session In(string window)
    {
        var way = Ways.Find(window)!;
        var session = new Session(way.Setup);
        way.ComeToItsBeginning(session);
        way.Walk(session);
        return session;
    }
}
