/*
 * Chooses the action for facilities that neither UseInShelter nor UseInCamp has claimed.
 * UseElsewhere returns null for an unknown facility, and UseOfFacility turns that into Nothing.
 * The arcade games go through Arcade, which checks a switch first and the player's level second.
 */
using static EmberWilds.System_Name_All;

namespace EmberWilds;

public partial class M_Can_Talk
{
    private static Action Arcade(bool isSwitchedOn, int level, Action open)
    {
        // Returns Nothing rather than null, so a game that is switched off counts as handled and
        // stays silent.
        if (!isSwitchedOn)
            return Nothing;
        return PlayerLevel >= level ? open : Saying($"等级达到{level}级开启", seconds: 2);
    }

    /// <summary>
    /// The order of the arms matters. During a rescue the first ying_jiu arm catches both that
    /// facility and its shop, so neither window opens. The two quest arms match by property instead
    /// of by name and stand near the end, so a facility with an arm of its own never reaches them.
    /// </summary>
    private Action? UseElsewhere() =>
        Facility switch
        {
            kuang_zuan_jing_ji or fa_mu_ji => () => Registry.ShelterWindows?.OpenWorks(Facility),
            kuang_dong_1000 => () => Registry.Hud.WorldMap?.OpenMine(),
            ying_jiu or ying_jiu_shop when Registry.IsInRescue => Saying(
                "尽快将幸存者带回医疗帐篷！",
                seconds: 2
            ),
            ying_jiu => () => Registry.Hud.RescueWindow.readyOpenYingJiu(),
            ying_jiu_shop => () => Registry.Hud.RescueWindow.openYingJiuShop(),
            guild_mine_buff_add => () => Registry.GuildWindows?.BuffWindow?.openBuffChoose(BuffType.Add),
            guild_mine_buff_sub => () => Registry.GuildWindows?.BuffWindow?.openBuffChoose(BuffType.Sub),
            game_clear_three => Arcade(
                Registry.IsMechUpdateOut,
                Consts.JewelGameOpensAt,
                () => Registry.JewelGameWindow?.OpenGame()
            ),
            game_2048 => Arcade(
                Registry.IsCoreUpdateOut,
                Consts.NumberGameOpensAt,
                () => Registry.NumberGameWindow?.OpenGame()
            ),
            game_airPlane => Arcade(
                Registry.IsWingUpdateOut,
                Consts.SpaceGameOpensAt,
                () => Registry.Hud.SpaceGameEntry?.openSpace()
            ),
            game_jump => FeatureJump.OpenAdventure,
            live_chapter => () => UIManager.ShowUI(PopUp_Live_Chapter_UI.UIInfo()),
            live_chapter_help => () => Registry.RewardWindows?.ShowHelp(HelpTopic.Survival),
            live_daily_reward => () => Registry.Hud.SurvivalGiftWindow.open_live_daily_reward(),
            _ when NpcQuests is { } quests => () => Registry.MilestonesWindow?.OnOpenNpcQuest(quests),
            _ when NewYearQuests is { } quests => () => Registry.NewYearWindow?.OnOpenNpcQuest(quests),
            _ => null,
        };
}
