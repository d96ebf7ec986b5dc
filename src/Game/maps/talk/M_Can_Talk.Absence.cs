using static EmberWilds.System_Name_All;

namespace EmberWilds;

// Why a talk point can be missing
public partial class M_Can_Talk
{
    private const int PartsMachineLevel = 15,
        FinestPiggyBankLook = 4;

    private bool IsOpenToVisitors =>
        // Visitors can open the piggy bank only if its owner has given it the finest skin
        Facility is shop or other_baseCity_tv_ad
        || (Facility == piggy_bag && Look == FinestPiggyBankLook);

    private bool IsOwnersAlone =>
        Facility
            is chapter_select
                or supply_group_1
                or supply_group_2
                or deep_hole_1000
                or quest
                or monster_wave
                or survior_quest
                or active_quest
                or store_room
                or pet_gacha
                or stone_gacha
                or npc_go_live_base
                or m12_build;

    /// <summary>Whether the point is for an open facility and the facility is closed, or the other way round.</summary>
    private bool IsWrongVersion =>
        Facility is science or motor or quest or survior_quest or login_reward or cai_hong
        && SaveUtil.IsFacilityOpen(Facility) != (talkType == m_can_talk_type.system_use);

    private bool IsStillToCome =>
        Facility switch
        {
            _ when talkType == m_can_talk_type.get_diary_book => !Registry.AreDiariesOpen,
            camp_go_to_basecity => !Registry.Player.OwnsShelter,
            new_year_npc_1 => Registry.NewYearTitle is not { } feast
                || !(feast.Contains("春节") || feast.Contains("元宵节")),
            npc_go_live_base => PlayerLevel < Consts.live_enter_open_level,
            m12_build => PlayerLevel < PartsMachineLevel,
            _ => false,
        };
}
