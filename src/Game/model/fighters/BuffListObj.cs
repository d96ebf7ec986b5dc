namespace EmberWilds;

/// <summary>The buffs of one fighter; at most one of each kind.</summary>
public partial class BuffListObj(bool isOfPlayer)
{
    /// <summary>The player's list, which the HUD mirrors.</summary>
    public bool isByPlayer = isOfPlayer;

    /// <summary>In the order in which they landed.</summary>
    public List<BuffObj> buffList = [];

    /// <summary>True when the buff itself has joined the list, false when an existing one took it in.</summary>
    public bool addBuff(BuffObj buff)
    {
        if (getOneBuff(buff.Record.sub_type) is { } existing)
        {
            Merge(existing, buff);
            return false;
        }
        buff.LengthenIfHarmful();
        buffList.Add(buff);
        if (isByPlayer)
            Registry.Hud?.addBuffPbToView(buff);
        SaveIfLasting(buff);
        return true;
    }

    /// <summary>Buffs that outlast a restart go on with the time that they had left.</summary>
    public void SaveLasting()
    {
        if (buffList.Find(static buff => buff.Record.is_save_local) is { } lasting)
            SaveIfLasting(lasting);
    }

    private void SaveIfLasting(BuffObj changed)
    {
        if (isByPlayer && changed.Record.is_save_local)
            SaveUtil.SavePlayerBuffList(buffList);
    }

    /// <summary>
    /// A stronger one takes over; any other adds to the stack; an equal one at least starts the time anew. Weaker ones wait below.
    /// Help lasts as long as the longer of the two, or a short gift would cut the sprint that follows.
    /// </summary>
    private static void Merge(BuffObj existing, BuffObj incoming)
    {
        int difference = incoming.Record.type_sub_level - existing.Record.type_sub_level;
        if (difference > 0)
        {
            existing.WeakerOneBelow = existing.Copy();
            existing.Record = incoming.Record;
            existing.reset(); // one stack, and the record's time instead of the newcomer's own
        }
        else if (existing.StackCount < existing.Record.max_floor)
        {
            existing.StackCount++;
            existing.Restart();
        }
        else if (difference == 0)
        {
            existing.ValueFromSource = incoming.ValueFromSource;
            existing.Restart();
        }
        else if (existing.WeakerOneBelow is { } weaker)
            Merge(weaker, incoming);
        else
            existing.WeakerOneBelow = incoming;
        if (difference >= 0 && incoming.Record.main_type == BuffNature.Gain)
            existing.Seconds = Math.Max(existing.Seconds, incoming.Seconds);
    }

    /// <summary>Takes a buff off, and its icon from the HUD.</summary>
    public void delBuff(BuffObj buff)
    {
        if (!buffList.Remove(buff))
            return;
        if (isByPlayer && buff.Record.is_show_icon)
            Registry.Hud?.delBuffFromView(buff.Icon);
        SaveIfLasting(buff);
    }

    /// <summary>Ends them; whoever ticks the buffs finds them ended and removes them with their visuals.</summary>
    public void delBuffByType(int buffKind)
    {
        foreach (var buff in buffList)
        {
            if (buff.Record.sub_type == buffKind)
                buff.End();
        }
    }

    public void clearAllBuff()
    {
        while (buffList.Count > 0)
            delBuff(buffList[0]);
    }

    /// <summary>The first buff of a kind (<see cref="BuffKind"/>); null when there is none.</summary>
    public BuffObj? getOneBuff(int buffKind)
    {
        foreach (var buff in buffList)
        {
            if (buff.Record.sub_type == buffKind)
                return buff;
        }
        return null;
    }

    /// <summary>For scripts: whether a thing that gives this buff would do more than the one that is on. The game itself doesn't ask.</summary>
    public bool checkUseBuffItem(GDEBuffRootData buffSetData) =>
        getOneBuff(buffSetData.sub_type) is not { } existing
        || buffSetData.type_sub_level >= existing.Record.type_sub_level;
}
