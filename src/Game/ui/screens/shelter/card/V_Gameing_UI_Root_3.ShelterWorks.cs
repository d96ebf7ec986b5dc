/*
 * Holds whether the shelter is being raised and until when, and draws that state on the card.
 * initMyBaseCityInfo restores both from the save, and the half-second beat then compares the end
 * with the clock. A passed end only prompts a question to the server, whose time decides.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    public bool is_baseCity_levelUp_ing;

    public ref bool IsShelterBeingRaised => ref is_baseCity_levelUp_ing;

    public DateTime curBaseCityLevelUpOverTime;

    public SceneObject baseCityInfoUpBtnGuideShine,
        baseCityInfoUpingBg;

    public SceneObject baseCityInfoScaffold;
    public SceneObject baseCityInfoLevelFull;

    public void initMyBaseCityInfo()
    {
        string end = SaveUtil.getBaseCityLevelUpEndTime();
        IsShelterBeingRaised = end != "";
        if (IsShelterBeingRaised)
            curBaseCityLevelUpOverTime = ClacUtil.strToTime(end);
    }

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

    /// <summary>
    /// Scaffold, full-level sign and upgrade button exclude one another, so one of the three states
    /// is shown.
    /// </summary>
    private void ShowShelterWorks()
    {
        baseCityInfoUpingBg.Active = baseCityInfoScaffold.Active = IsShelterBeingRaised;
        baseCityInfoLevelFull.Active = !IsShelterBeingRaised && ShelterUpgrade.IsAtTop;
        baseCityInfoUpBtn.Active = !IsShelterBeingRaised && !ShelterUpgrade.IsAtTop;
        baseCityInfoUpBtnGuideShine.Active = ShelterUpgrade.IsGuided;
        updateBaseCityAdShow();
        // Draws the countdown at once, without waiting for the next beat.
        checkBaseCityLevelUpOver();
    }
}
