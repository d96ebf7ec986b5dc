namespace EmberWilds;

/// <summary>The buffs picked during a run, and the offers of new ones.</summary>
public partial class MapBuffListObj
{
    public List<MapBuffObj> mapBuffList = [];
    public List<GDEJiXianBuffRootData> allBuffList = [];
    public int arrow_more_front, arrow_more_slash, arrow_more_side, arrow_more_back, double_fire, hand_shot;
    public GDEJiXianBuffRootData? hand_shot_root;
    public bool wall_flip, ice_arrow, posion_arrow, enemy_bullet_slow, my_hp_low_atk_up, dis_near_atk_up, dis_far_atk_up, tar_hp_high_atk_up;
    public GDEJiXianBuffRootData? tar_hp_high_atk_up_root;
    public bool tar_hp_low_atk_up;
    public GDEJiXianBuffRootData? tar_hp_low_atk_up_root;
    public bool suck_blood;
    public GDEJiXianBuffRootData? suck_blood_root;
    public List<GDEJiXianBuffRootData> buffListTmp = [];

    public void addBuff(MapBuffObj obj) => NotBuilt.Yet();
    public void updateAllVer() => NotBuilt.Yet();
    public void resetVer() => NotBuilt.Yet();
    public void clearAllBuff() => NotBuilt.Yet();
    public MapBuffObj? getBuffByType(int type_) => NotBuilt.Yet<MapBuffObj?>();
    public List<GDEJiXianBuffRootData> genJiXianChooseBuff() => NotBuilt.Yet<List<GDEJiXianBuffRootData>>();
}
