namespace EmberWilds;

/// <summary>The buffs of one fighter; at most one of each kind.</summary>
public partial class BuffListObj(bool isOfPlayer)
{
    public bool isByPlayer = isOfPlayer;

    public List<BuffObj> buffList = [];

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

    /// <summary>Saves the buffs that outlast a restart, so that they go on with the time that they had left.</summary>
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
    /// If the new buff is stronger, it takes over, and the old one waits below it. Otherwise it adds to the stack until
    /// that is full.
    /// </summary>
    private static void Merge(BuffObj existing, BuffObj incoming)
    {
        int difference = incoming.Record.type_sub_level - existing.Record.type_sub_level;
        if (difference > 0)
        {
            existing.WeakerOneBelow = existing.Copy();
            existing.Record = incoming.Record;
            existing.reset();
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

    public void delBuff(BuffObj buff)
    {
        if (!buffList.Remove(buff))
            return;
        if (isByPlayer && buff.Record.is_show_icon)
            Registry.Hud?.delBuffFromView(buff.Icon);
        SaveIfLasting(buff);
    }

    /// <summary>Ends the buff of this kind.</summary>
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

    public BuffObj? getOneBuff(int buffKind)
    {
        foreach (var buff in buffList)
        {
            if (buff.Record.sub_type == buffKind)
                return buff;
        }
        return null;
    }

    public bool checkUseBuffItem(GDEBuffRootData buffSetData) =>
        getOneBuff(buffSetData.sub_type) is not { } existing
        || buffSetData.type_sub_level >= existing.Record.type_sub_level;
}
