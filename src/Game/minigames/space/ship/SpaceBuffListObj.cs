namespace EmberWilds.SpaceShooter;

/// <summary>The buffs of one run: levels of weapons that last, and two gifts that the ship uses up at once.</summary>
public sealed class SpaceBuffListObj
{
    /// <summary>Most levels of the kinds 1 to 9.</summary>
    private static readonly int[] TopLevels = [2, 3, 2, 3, 3, 3, 1, 1, 1];
    private static readonly int[] Gifts = [SpaceBuff.Shield, SpaceBuff.Crusher];

    public readonly List<MapBuffObj> mapBuffList = [];

    /// <summary>All buffs that pickups can hold.</summary>
    public readonly List<GDEJiXianBuffRootData> allBuffList = [];

    /// <summary>How many shots more fly straight ahead.</summary>
    public int arrow_more_front;

    /// <summary>How many pairs of shots fly ahead and aslant.</summary>
    public int arrow_more_slash_front;

    /// <summary>How many shots fly to each side.</summary>
    public int arrow_more_side;

    /// <summary>How many pairs of shots fly back and aslant.</summary>
    public int arrow_more_slash_back;

    /// <summary>How many shots fly back.</summary>
    public int arrow_more_back;

    /// <summary>Levels of rockets and laser.</summary>
    public int have_skill_count_1,
        have_skill_count_2;

    /// <summary>A gift waits to be used.</summary>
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

    /// <summary>One more of a kind raises its level; at the top nothing changes.</summary>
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

    /// <summary>Takes the buff of this <see cref="SpaceBuff"/> away, if he has it.</summary>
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

    /// <summary>What a pickup of any kind, of weapons, or of gifts holds; null when there is nothing left to gain.</summary>
    public GDEJiXianBuffRootData? getOneBuff() => Draw(getBuffListByLimit());

    /// <summary>A buff for the ship's weapons; null when all are as high as they go.</summary>
    public GDEJiXianBuffRootData? DrawWeapon() => getStaticBuff();

    public GDEJiXianBuffRootData? getStaticBuff() => Draw(getBuffListByLimit(Gifts));

    /// <summary>A shield or a crusher, which the ship uses up at once.</summary>
    public GDEJiXianBuffRootData? DrawGift() => getDelayBuff();

    public GDEJiXianBuffRootData? getDelayBuff() =>
        Draw(allBuffList.FindAll(kind => Gifts.Contains(kind.type)));

    /// <summary>The kinds that can still rise, without those of the list.</summary>
    public List<GDEJiXianBuffRootData> getBuffListByLimit(IReadOnlyList<int>? except = null) =>
        allBuffList.FindAll(kind => except?.Contains(kind.type) != true && !IsAtTop(kind));

    /// <summary>One of each kind, for testers.</summary>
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

    /// <summary>Works out anew what the collected buffs give together.</summary>
    public void updateAllVer()
    {
        resetVer();
        foreach (var buff in mapBuffList)
        {
            if (Registry.HasTestBuffsInSpace)
            {
                buff.StackCount = buff.Record.max_floor;
                is_create_invincible_buff = true;
            }
            Count(buff);
        }
    }

    private void Count(MapBuffObj buff)
    {
        int level = buff.StackCount;
        switch (buff.Record.type)
        {
            case SpaceBuff.Front:
                arrow_more_front = level;
                break;
            case SpaceBuff.FrontSlant:
                arrow_more_slash_front = level;
                break;
            case SpaceBuff.Sides:
                arrow_more_side = level;
                break;
            case SpaceBuff.BackSlant:
                arrow_more_slash_back = level;
                break;
            case SpaceBuff.Back:
                arrow_more_back = level;
                break;
            case SpaceBuff.Rockets:
                have_skill_count_1 = level;
                break;
            case SpaceBuff.Laser:
                have_skill_count_2 = level;
                break;
            case SpaceBuff.Shield:
                is_create_invincible_buff = true;
                break;
            case SpaceBuff.Crusher:
                is_create_rotate_buff = true;
                break;
        }
    }

    private bool IsAtTop(GDEJiXianBuffRootData kind) =>
        mapBuffList.Exists(held => held.Record.type == kind.type && held.StackCount >= kind.max_floor);

    private static GDEJiXianBuffRootData? Draw(List<GDEJiXianBuffRootData> kinds) =>
        kinds.Count == 0 ? null : kinds[Util.rndInt(0, kinds.Count)];
}
