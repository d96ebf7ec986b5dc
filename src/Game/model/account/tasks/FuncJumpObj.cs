namespace EmberWilds;

/// <summary>A daily task: use one feature so many times.</summary>
public partial class FuncJumpObj
{
    /// <summary>Also the number that takes the player to the feature.</summary>
    public int type;
    public CollectObj showItem;
    public bool isOver;
    public int curProgress,
        tarCount;

    /// <summary>1 once today's reward was taken.</summary>
    public int hasGet;

    /// <summary>Player level that opens the feature.</summary>
    public int unLocakLevel;

    public FuncJumpObj(int type, string show_key, int tarCount, int curProgress, int hasGet)
    {
        (this.type, this.tarCount, this.curProgress, this.hasGet) = (type, tarCount, curProgress, hasGet);
        showItem = new CollectObj(show_key, 1);
        unLocakLevel = OpenLevel(type);
        checkHasOver();
    }

    public bool checkHasOver()
    {
        if (curProgress >= tarCount)
            isOver = true;
        return isOver;
    }

    public bool canGetReward() => hasGet == 0 && isOver;

    private static int OpenLevel(int type) =>
        type switch
        {
            2 => Consts.active_quest_open_level,
            3 => Consts.mi_jing_open_level,
            4 => Consts.deep_hole_open_level,
            5 => Consts.visit_other_player_open_level,
            6 => Consts.const_ji_xian_sys_open_level,
            7 => Consts.const_mu_di_open_level,
            8 => Consts.const_world_boss_open_level,
            9 => Consts.rock_open_level,
            10 => Consts.fa_mu_open_level,
            11 => Consts.const_kit_open_level,
            12 => Consts.const_core_open_level,
            13 => Consts.const_ji_jia_open_level,
            14 => Consts.const_wing_open_level,
            _ => 0,
        };
}
