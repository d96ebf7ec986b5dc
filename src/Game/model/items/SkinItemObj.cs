namespace EmberWilds;

/// <summary>One of the skins that the player can choose for a facility of the shelter, such as the letter box.</summary>
public partial class SkinItemObj
{
    public const int OpensByPlayerLevel = 1,
        OpensByShelterLevel = 2;

    public const int OwnedInSuperForm = 2;

    /// <summary>Whether the player owns the skin: 0 = no, 1 = yes, 2 = in its super form.</summary>
    public int hasGet;

    /// <inheritdoc cref="hasGet"/>
    public ref int OwnedStage => ref hasGet;

    public bool isCurUse;

    public ref bool IsWorn => ref isCurUse;
    public GDESkinRootData baseData;

    public ref GDESkinRootData Record => ref baseData;

    /// <summary>A <see cref="SkinGroup"/>.</summary>
    public int group;

    /// <summary>The bonuses of the super form; null for a skin without such a form.</summary>
    public List<GDESkinRootData>? superBaseList;

    public bool isUnLock;

    public ref bool IsUnlocked => ref isUnLock;

    public SkinItemObj(GDESkinRootData baseData, int owned, bool isWorn, List<GDESkinRootData>? superForms)
    {
        (this.Record, group, this.IsWorn, superBaseList) = (baseData, baseData.group, isWorn, superForms);
        this.OwnedStage = Math.Min(owned, superForms == null ? 1 : OwnedInSuperForm);
    }

    public List<GDESkinRootData> Bonuses =>
        OwnedStage == OwnedInSuperForm && superBaseList != null ? superBaseList : [Record];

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
