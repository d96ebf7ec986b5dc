/*
 * Checks that buttons which a newcomer cannot use yet are shown as refusing, and that a tap on
 * them still answers with the reason. A case closes what is open, goes to a facility or taps an
 * opener to bring the button into view, and then compares the toast with the beginning of the
 * expected text.
 */
using EmberWilds.Rehearsal;
using Engine;
using static EmberWilds.System_Name_All;

namespace EmberWilds.Tests;

public sealed class NewcomerKeyTests
{
    /// <param name="place">The facility that the player uses first; null if he only taps <paramref name="opener"/>.</param>
    [Theory]
    [InlineData("road", null, "new_day_reward_btn", "camp_reward_get_btn", "请先抵达营地")]
    [InlineData("road", null, "new_day_reward_btn", "baseCity_reward_get_btn", "请先抵达避难所")]
    [InlineData("settler", monster_wave, null, "monsterWaveRewardBtn", "暂未抵御过怪物进攻潮")]
    [InlineData("settler", map, "speedBattleBtn", "speed_battle_rush_btn", "通关难度1后")]
    [InlineData("settler", active_quest, null, "UI_ActiveQuestItem[0]/goBtn", "14级开启特殊任务")]
    public void A_button_that_would_refuse_a_newcomer_is_off_and_says_why(
        string account,
        System_Name_All? place,
        string? opener,
        string key,
        string reason
    )
    {
        using var session = new Session(Account.Named(account));
        // Windows left open at the start could cover the buttons that are tapped next.
        new WayBack(session).CloseEverything();
        if (place is { } system)
            session.Talk(system);
        if (opener != null)
            session.Tap(opener);
        session.Run(0.5f);
        // Checked before the tap, so the look of the button is tested apart from its answer.
        Assert.True(session.Find(key).Get<Button>().Refuses);
        session.Tap(key);
        Assert.StartsWith(reason, Registry.Hud.ToastText.Text);
    }
}
