namespace EmberWilds;

// Code says these for fields whose given names don't tell what they hold
public partial class PlayerObj
{
    /// <summary>His rank, and what the next one asks for.</summary>
    public ref PlayerStepListObj Ranks => ref playerStepListObj;

    /// <summary>The buffs that he has chosen for the run.</summary>
    public ref MapBuffListObj RunBuffs => ref mapBuffListObj;

    /// <summary>Which pets, accessories and cores he has had, and what of it is lit.</summary>
    public ref HonorListObj CollectionBook => ref honorListObj;

    /// <summary>How far the places for weapons and gear are broken through.</summary>
    public ref EqBreakListObj GearBreaks => ref eqBreakListObj;

    /// <summary>How far the places of his two followers are broken through.</summary>
    public ref FFight_Break_Service FollowerBreaks => ref curFFight_Break_Service;
}
