namespace EmberWilds;

/// <summary>One look for one place of the shelter.</summary>
public partial class SkinItemObj
{
    /// <summary>The rules by which a look opens.</summary>
    public const int OpensByPlayerLevel = 1,
        OpensByShelterLevel = 2;

    public const int OwnedInSuperForm = 2;

    /// <summary>0 not owned, 1 owned, 2 owned in its super form.</summary>
    public int hasGet;

    /// <summary>Worn.</summary>
    public bool isCurUse;
    public GDESkinRootData baseData;
    public int group;

    /// <summary>What the super form brings; only one skin of a group has one.</summary>
    public List<GDESkinRootData>? superBaseList;

    /// <summary>It can be made or bought.</summary>
    public bool isUnLock;

    public SkinItemObj(GDESkinRootData baseData, int owned, bool isWorn, List<GDESkinRootData>? superForms)
    {
        (this.baseData, group, this.isCurUse, superBaseList) = (baseData, baseData.group, isWorn, superForms);
        this.hasGet = Math.Min(owned, superForms == null ? 1 : OwnedInSuperForm);
    }

    /// <summary>The records whose bonuses count while the skin is worn.</summary>
    public List<GDESkinRootData> Bonuses =>
        hasGet == OwnedInSuperForm && superBaseList != null ? superBaseList : [baseData];

    /// <summary>A skin can be had when its rule is met, and by whoever has it already.</summary>
    public void checkUnLock()
    {
        if (hasGet != 0)
            isUnLock = true;
        else if (baseData.open_rule == OpensByPlayerLevel)
            isUnLock = Registry.Player!.curLevel >= baseData.open_rule_val;
        else if (baseData.open_rule == OpensByShelterLevel)
            isUnLock = Registry.Account!.ShelterLevel >= baseData.open_rule_val;
    }
}
