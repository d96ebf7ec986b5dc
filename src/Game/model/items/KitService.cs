namespace EmberWilds;

/// <summary>The three kits that are worn; the first gives the kit skill.</summary>
public partial class KitService
{
    public CollectObj?[] kitArr = new CollectObj?[3];

    public KitService(string[] keyArr)
    {
        var bag = MyGameGolbal.playerObj!.itemListObj.itemList;
        for (int i = 0; i < kitArr.Length; i++)
        {
            kitArr[i] = SlotText.Find(bag, ItemKind.Kit, keyArr, i);
            if (kitArr[i] is { } kit) kit.myKitHasByUse = true;
        }
        updateKitP();
    }

    public bool changeOneKit(CollectObj item, int idx, UI_BagItem? lastBagItemJs)
    {
        if (idx < 0 || idx >= kitArr.Length) return false;
        var hud = MyGameGolbal.vGameingUIRoot;
        if (kitArr.Where((k, i) => i != idx && k?.baseData.subType == item.baseData.subType).Any())
        {
            Announce.To(() => hud?.showErrTxt(LangUtil.getStr("不能同时使用两个类型相同的套件"), 3));
            return false;
        }
        if (kitArr[idx] is { } outgoing)
        {
            outgoing.myKitHasByUse = false;
            Announce.To(() => hud?.addItemPrefabToGrid(outgoing, true, lastBagItemJs, false));
            Announce.To(() => hud?.updateBagCount(true));
        }
        kitArr[idx] = item;
        item.myKitHasByUse = true;
        Changed(idx);
        return true;
    }

    public void unUseKit(CollectObj item)
    {
        int idx = Array.IndexOf(kitArr, item);
        if (idx < 0) return;
        var hud = MyGameGolbal.vGameingUIRoot;
        item.myKitHasByUse = false;
        Announce.To(() => hud?.addItemPrefabToGrid(item, true, null, true));
        Announce.To(() => hud?.updateBagCount(true));
        kitArr[idx] = null;
        Changed(idx);
        Announce.To(() => hud?.updatePlayerInfo());
        Announce.To(() => hud?.showAlertTxt(LangUtil.getStr("套件已卸下"), 2, false));
    }

    private void Changed(int idx)
    {
        if (idx == 0) initView();
        updateKitP();
        MyGameGolbal.playerObj!.updateAllCur();
        saveToLocal();
        ShowFieldEvent();
    }

    /// <summary>In the rescue mode the line of the field event tells how far a kit protects.</summary>
    private static void ShowFieldEvent()
    {
        int field = MyGameGolbal.curYingJiuAreaType;
        if (!MyGameGolbal.isInYingJiu || field == 0 || MyGameGolbal.vGameingUIRoot is not { } hud) return;
        Announce.To(() => hud.map_event_label[0].Text = LangUtil.getYingJiuEventTxt(field, MyGameGolbal.yingJiuEventRoot!));
    }

    public void initView() => Announce.To(() => MyGameGolbal.vGameingUIRoot?.updateKitSkillShow());

    public void saveToLocal() => SaveUtil.saveLocalNow("cur_kit_eq_key", string.Join('|', kitArr.Select(SlotText.Of)), false);

    public CollectObj? getKitBySubType(int subType_) => Array.Find(kitArr, k => k?.baseData.subType == subType_);

    /// <summary>Does nothing by itself: scripts hook in here.</summary>
    public void updateKitP() { }
}
