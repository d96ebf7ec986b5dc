namespace EmberWilds.SpaceShooter;

/// <summary>The buffs of one run: levels of weapons, which last, and two gifts that the ship uses at once.</summary>
public sealed partial class SpaceBuffListObj
{
    /// <summary>The highest levels of the kinds 1 to 9.</summary>
    private static readonly int[] TopLevels = [2, 3, 2, 3, 3, 3, 1, 1, 1];

    public readonly List<MapBuffObj> mapBuffList = [];

    public readonly List<GDEJiXianBuffRootData> allBuffList = [];

    public int arrow_more_front;

    /// <summary>How many pairs of shots fly ahead at an angle.</summary>
    public int arrow_more_slash_front;
    public int arrow_more_side;

    /// <summary>How many pairs of shots fly back at an angle.</summary>
    public int arrow_more_slash_back;

    public int arrow_more_back;

    public int have_skill_count_1,
        have_skill_count_2;

    public bool is_create_invincible_buff,
        is_create_rotate_buff;

    public SpaceBuffListObj()
    {
        // any row would do: a buff of the ship has only a kind and a top level, which are set below
        var pattern = GdeRootUtil.Needed<GDEJiXianBuffRootData>("buff_choose_1");
        for (int i = 0; i < TopLevels.Length; i++)
        {
            var kind = pattern.DeepClone();
            (kind.type, kind.max_floor) = (i + 1, TopLevels[i]);
            allBuffList.Add(kind);
        }
    }

    /// <summary>Gives the ship a buff.</summary>
    public void addBuff(MapBuffObj buff)
    {
        var held = mapBuffList.Find(b =>
            b.Record.type == buff.Record.type && b.Record.rarity == buff.Record.rarity
        );
        if (held == null)
            mapBuffList.Add(buff);
        else if (held.StackCount < held.Record.max_floor)
            held.StackCount++;
        updateAllVer();
    }

    /// <summary><paramref name="buffKind"/> is a <see cref="SpaceBuff"/>.</summary>
    public void delBuffByType(int buffKind)
    {
        if (getBuffByType(buffKind) is { } held)
            mapBuffList.Remove(held);
    }

    public MapBuffObj? getBuffByType(int buffKind) => mapBuffList.Find(buff => buff.Record.type == buffKind);

    public void clearAllBuff()
    {
        mapBuffList.Clear();
        resetVer();
    }

    public void GameTest() => mapBuffList.AddRange(allBuffList.Select(kind => new MapBuffObj(kind)));

    public void resetVer()
    {
        arrow_more_front =
            arrow_more_slash_front =
            arrow_more_side =
            arrow_more_slash_back =
            arrow_more_back =
                0;
        have_skill_count_1 = have_skill_count_2 = 0;
        is_create_invincible_buff = is_create_rotate_buff = false;
    }
}
