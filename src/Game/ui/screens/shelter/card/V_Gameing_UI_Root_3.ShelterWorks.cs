namespace EmberWilds;

// The shelter while it is being raised to its next level
public partial class V_Gameing_UI_Root_3
{
    /// <summary>True while the shelter is on its way to its next level.</summary>
    public bool is_baseCity_levelUp_ing;

    /// <inheritdoc cref="is_baseCity_levelUp_ing"/>
    public ref bool IsShelterBeingRaised => ref is_baseCity_levelUp_ing;

    /// <summary>When the shelter's level-up ends, on the server's clock.</summary>
    public DateTime curBaseCityLevelUpOverTime;

    public SceneObject baseCityInfoUpBtnGuideShine,
        baseCityInfoUpingBg;

    /// <summary>The scaffold in front of the shelter, shown while the shelter is being raised.</summary>
    public SceneObject baseCityInfoScaffold;
    public SceneObject baseCityInfoLevelFull;

    /// <summary>Reads from the save whether the shelter is being raised, and until when.</summary>
    public void initMyBaseCityInfo()
    {
        string end = SaveUtil.getBaseCityLevelUpEndTime();
        IsShelterBeingRaised = end != "";
        if (IsShelterBeingRaised)
            curBaseCityLevelUpOverTime = ClacUtil.strToTime(end);
    }

    /// <summary>Counts down on the card, and ends the shelter's level-up when its time has come.</summary>
    public void checkBaseCityLevelUpOver()
    {
        if (!IsShelterBeingRaised)
            return;
        if (Registry.ServerNow >= curBaseCityLevelUpOverTime)
            checkBaseCityLvUpOverServerTime();
        if (ShelterCard.Active)
            ShowShelterWait();
    }

    public void checkBaseCityLvUpOverServerTime() => _shelterEnd.Ask(JudgeShelterEnd, TellShelterCantEnd);

    /// <summary>Shows on the card whether the shelter can be raised, or is being raised.</summary>
    private void ShowShelterWorks()
    {
        baseCityInfoUpingBg.Active = baseCityInfoScaffold.Active = IsShelterBeingRaised;
        baseCityInfoLevelFull.Active = !IsShelterBeingRaised && ShelterUpgrade.IsAtTop;
        baseCityInfoUpBtn.Active = !IsShelterBeingRaised && !ShelterUpgrade.IsAtTop;
        baseCityInfoUpBtnGuideShine.Active = ShelterUpgrade.IsGuided;
        updateBaseCityAdShow();
        checkBaseCityLevelUpOver();
    }
}
