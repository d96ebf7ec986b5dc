namespace EmberWilds;

/// <summary>The monsters of a mine floor, which are red, blue or green.</summary>
public class Map_Kuang_Dong_Monster : Component
{
    public SceneObject[] monster_group_arr_1 = [],
        monster_group_arr_2 = [],
        monster_group_arr_3 = [],
        little_boss_group_arr_1 = [],
        little_boss_group_arr_2 = [],
        little_boss_group_arr_3 = [];

    /// <summary>Gives the map the monsters of an <see cref="OrePair"/>.</summary>
    public void Choose(int set)
    {
        var map = Object.Get<V_MapService_Main>();
        (map.monsterPbArr, map.monsterLittleBossPbArr) = set switch
        {
            OrePair.RedAndBlue => (monster_group_arr_1, little_boss_group_arr_1),
            OrePair.RedAndGreen => (monster_group_arr_2, little_boss_group_arr_2),
            OrePair.BlueAndGreen => (monster_group_arr_3, little_boss_group_arr_3),
            _ => (map.monsterPbArr, map.monsterLittleBossPbArr),
        };
    }
}
