namespace EmberWilds;

/// <summary>The buffs picked during a run, and the offers of new ones.</summary>
public partial class MapBuffListObj
{
    private const string Stem = "buff_choose_";
    private const int MostKinds = 50;

    /// <summary>The type that heals at once.</summary>
    public const int Heals = 8;
    private const int MoreHealth = 3,
        LastStatKind = 10;

    /// <summary>In the order in which they were picked.</summary>
    public List<MapBuffObj> mapBuffList = [];

    /// <summary>All that can be offered: entry i is "buff_choose_" and i + 1.</summary>
    public List<GDEJiXianBuffRootData> allBuffList = [];

    // What the picked ones do to shots and hits
    public int arrow_more_front,
        arrow_more_slash,
        arrow_more_side,
        arrow_more_back,
        double_fire,
        hand_shot;
    public GDEJiXianBuffRootData? hand_shot_root = Row(19);
    public bool wall_flip,
        ice_arrow,
        posion_arrow,
        enemy_bullet_slow,
        my_hp_low_atk_up,
        dis_near_atk_up,
        dis_far_atk_up,
        tar_hp_high_atk_up;
    public GDEJiXianBuffRootData? tar_hp_high_atk_up_root = Row(20);
    public bool tar_hp_low_atk_up;
    public GDEJiXianBuffRootData? tar_hp_low_atk_up_root = Row(21);
    public bool suck_blood;
    public GDEJiXianBuffRootData? suck_blood_root = Row(25);
    public List<GDEJiXianBuffRootData> buffListTmp = [];

    public MapBuffListObj()
    {
        for (int i = 1; i <= MostKinds && Row(i) is { } row; i++)
            allBuffList.Add(row);
    }

    private static GDEJiXianBuffRootData? Row(int number) =>
        GdeRootUtil.getRootData<GDEJiXianBuffRootData>(Stem + number);

    public void addBuff(MapBuffObj obj)
    {
        var row = obj.baseData;
        var player = MyGameGolbal.playerObj!;
        if (row.type == Heals)
        {
            Audio_Util.Play("player_heal");
            player.castBaseAndEffect(1, row.value_float * 100, true);
            return;
        }
        if (mapBuffList.Find(b => b.baseData.type == row.type && b.baseData.rarity == row.rarity) is not { } picked)
            mapBuffList.Add(obj);
        else if (picked.curFloor < row.max_floor)
            picked.curFloor++;

        long before = player.maxHp;
        if (row.type <= LastStatKind)
            player.addOneJiXianBuffRoot(row);
        else
            updateAllVer();
        // The health that has just been added is there at once
        if (row.type == MoreHealth)
            player.castBaseAndEffect(1, (float)(player.maxHp - before) / player.maxHp * 100, true);
    }

    public void updateAllVer()
    {
        resetVer();
        foreach (var buff in mapBuffList)
            Switch(buff.baseData.type, buff.curFloor);
    }

    private void Switch(int type, int stack)
    {
        switch (type)
        {
            case 11:
                arrow_more_front = stack;
                break;
            case 12:
                arrow_more_slash = stack;
                break;
            case 13:
                arrow_more_side = stack;
                break;
            case 14:
                arrow_more_back = stack;
                break;
            case 15:
                double_fire = stack;
                break;
            case 16:
                hand_shot = stack;
                break;
            case 17:
                tar_hp_high_atk_up = true;
                break;
            case 18:
                tar_hp_low_atk_up = true;
                break;
            case 19:
                dis_near_atk_up = true;
                break;
            case 20:
                dis_far_atk_up = true;
                break;
            case 21:
                my_hp_low_atk_up = true;
                break;
            case 22:
                suck_blood = true;
                break;
            case 23:
                enemy_bullet_slow = true;
                break;
            case 24:
                wall_flip = true;
                break;
            case 25:
                posion_arrow = true;
                break;
            case 26:
                ice_arrow = true;
                break;
        }
    }

    public void resetVer()
    {
        arrow_more_front = arrow_more_slash = arrow_more_side = arrow_more_back = double_fire = hand_shot = 0;
        wall_flip =
            ice_arrow =
            posion_arrow =
            enemy_bullet_slow =
            my_hp_low_atk_up =
            dis_near_atk_up =
            dis_far_atk_up =
                false;
        tar_hp_high_atk_up = tar_hp_low_atk_up = suck_blood = false;
    }

    public void clearAllBuff()
    {
        mapBuffList.Clear();
        resetVer();
    }

    public MapBuffObj? getBuffByType(int type_) => mapBuffList.Find(b => b.baseData.type == type_);
}
