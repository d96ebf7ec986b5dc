namespace EmberWilds;

// Where the player could grow stronger right now
public partial class PowerUpListObj
{
    /// <summary>Whether a tab from 1 to 6, or any of them for 0, has something to raise. Mech and wings never call.</summary>
    public bool checkAlerPoint(int tab)
    {
        int level = Registry.playerObj!.curLevel;
        return Calls(1, tab_1_list)
            || (level >= Consts.const_ji_xian_sys_open_level && Calls(2, tab_2_list))
            || Calls(3, tab_3_list)
            || (level >= Consts.mi_jing_open_level && Calls(4, tab_4_list))
            || Calls(5, tab_5_list)
            || (Registry.dlc_1_open_status && level >= Consts.const_core_open_level && Calls(6, tab_6_list));

        bool Calls(int number, List<PowerUpObj> entries) =>
            (tab == 0 || tab == number)
            && entries.Exists(e => checkAlertOne(e.baseDate.main_type, e.baseDate.sub_type));
    }

    /// <summary>Whether the player could raise this at once: the things for it are there, or the workers are free.</summary>
    public bool checkAlertOne(int mainType, int subType)
    {
        var player = Registry.playerObj!;
        var account = Registry.sysObj!;
        var shelter = Registry.vGameingUIRoot3;
        int level = player.curLevel;
        return (mainType, subType) switch
        {
            (1, 1) => Has(ItemKey.PetTicket, 1) || IsDue(SaveUtil.loadDailyFreePetRefreshTime()),
            (1, 2) => Has(ItemKey.PetFood, 50),
            (1, 3) => Has(ItemKey.PetAdvance, 50)
                && player.petListObj.petArr.Any(p =>
                    p != null && player.petListObj.getPetBreakByItem(p) is { isMustBreak: false }
                ),
            (2, 3) => level >= Consts.const_ji_xian_sys_open_level
                && Has(ItemKey.GearAdvance, 50)
                && player.normalEquipListObj.equipArr.Any(e =>
                    e != null && player.eqBreakListObj.getEqBreakByItem(e.itemObj) is { isMustBreak: false }
                ),
            (3, 1) => Has(ItemKey.StoneTicket, 1) || IsDue(SaveUtil.loadDailyFreeStoneRefreshTime()),
            (4, 2) => level >= Consts.mi_jing_open_level && Has(ItemKey.BodyToolFood, 25),
            (6, 1) => level >= Consts.const_core_open_level
                && (IsDue(SaveUtil.loadDailyFreeCoreRefreshTime()) || Has(ItemKey.CoreTicket, 1)),
            (10, 3) => level >= Consts.f_fight_break_open_level
                && Has(ItemKey.FollowerAdvance, 10)
                && player.curFFight_Break_Service.curFFBreakObjList.Exists(b => !b.isMustBreak),
            (101, _) => shelter is not { is_baseCity_levelUp_ing: true },
            (102, _) => shelter is not { is_science_working: true },
            (103, _) => account.curBaseCityLevel >= SaveUtil.GetOneSysLevel(System_Name_All.motor),
            (104, _) => level >= Consts.rock_open_level
                && shelter is not { is_zuan_jing_levelUp_ing: true }
                && account.IsNextDrillOpen,
            (105, _) => level >= Consts.fa_mu_open_level && shelter is not { is_fa_mu_ji_levelUp_ing: true },
            _ => false,
        };

        bool Has(string key, int count) => player.itemListObj.getItemCount(key) >= count;
    }

    private static bool IsDue(string time) =>
        ClacUtil.twoTimeSkipSecond(Registry.gb_server_time, ClacUtil.strToTime(time)) >= 0;
}
