namespace EmberWilds;

/// <summary>One look for one place of the shelter.</summary>
public partial class SkinItemObj
{
    /// <summary>The rules by which a look opens.</summary>
    public const int OpensByPlayerLevel = 1,
        OpensByShelterLevel = 2;

    /// <summary>A value of <see cref="OwnedStage"/>.</summary>
    public const int OwnedInSuperForm = 2;

    /// <summary>0 not owned, 1 owned, 2 owned in its super form.</summary>
    public int hasGet;

    /// <summary>1 once it is; 2 in its super form.</summary>
    public ref int OwnedStage => ref hasGet;

    /// <summary>Worn.</summary>
    public bool isCurUse;

    /// <inheritdoc cref="isCurUse"/>
    public ref bool IsWorn => ref isCurUse;
    public GDESkinRootData baseData;

    public ref GDESkinRootData Record => ref baseData;

    /// <summary>The place: a <see cref="SkinGroup"/>.</summary>
    public int group;

    /// <summary>What the super form brings; only one skin of a group has one.</summary>
    public List<GDESkinRootData>? superBaseList;

    /// <summary>Its rule is met, or he has it already. Until then only tickets make it.</summary>
    public bool isUnLock;

    /// <inheritdoc cref="isUnLock"/>
    public ref bool IsUnlocked => ref isUnLock;

    public SkinItemObj(GDESkinRootData baseData, int owned, bool isWorn, List<GDESkinRootData>? superForms)
    {
        (this.Record, group, this.IsWorn, superBaseList) = (baseData, baseData.group, isWorn, superForms);
        this.OwnedStage = Math.Min(owned, superForms == null ? 1 : OwnedInSuperForm);
    }

    /// <summary>The records whose bonuses count while the skin is worn.</summary>
    public List<GDESkinRootData> Bonuses =>
        OwnedStage == OwnedInSuperForm && superBaseList != null ? superBaseList : [Record];

    /// <summary>A skin can be had when its rule is met, and by whoever has it already.</summary>
    public void checkUnLock()
    {
        if (OwnedStage != 0)
            IsUnlocked = true;
        else if (Record.open_rule == OpensByPlayerLevel)
            IsUnlocked = Registry.Player.curLevel >= Record.open_rule_val;
        else if (Record.open_rule == OpensByShelterLevel)
            IsUnlocked = Registry.Account.ShelterLevel >= Record.open_rule_val;
    }
}
