/*
 * Ends the shelter's level-up once the server's clock confirms that its time is over. The
 * half-second check asks through _shelterEnd, JudgeShelterEnd weighs the answer, and
 * baseCityLevelUpOver saves the new level and shows the banner.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    /// <summary>Up to this level of the shelter, each new level sends the player's name to the server again.</summary>
    private const int LastLevelThatResendsName = 8;
    private const float ShelterBannerSeconds = 10.5f,
        ResendNameAfterSeconds = 3;

    public Banner baseCityLevelUpBg;

    private readonly ServerJob _shelterEnd = new();

    public void baseCityLevelUpOver()
    {
        if (!IsShelterBeingRaised)
            return;
        // Cleared before the other steps, so a repeated call returns at the check above and can't
        // raise the shelter twice.
        IsShelterBeingRaised = false;
        Audio_Util.Play("get_achieve");
        supplyCloseBtnClick();
        closeMyBaseCityInfo();
        SaveUtil.AllOrNothing(() =>
        {
            SaveUtil.clearBaseCityLevelUpEndTime();
            SaveUtil.clearSupplyGroupPro();
            Registry.Account.RaiseShelter();
            Registry.Player.Achievements.check_baseCity_level_up();
            Registry.Player.Titles.NoteChange(TitleKind.ShelterLevel);
        });
        refreshSupplyList();
        baseCityLevelUpTxt.Text = $"{Registry.Account.ShelterLevel}";
        baseCityLevelUpBg.Show(ShelterBannerSeconds);
        // The level is already the new one here: reaching level 8 still sends the name, reaching 9
        // does not.
        if (Registry.Account.ShelterLevel <= LastLevelThatResendsName)
            Timeline.Plan(ResendNameAfterSeconds, ResendName);
    }

    private static void ResendName()
    {
        string name = Registry.Player.playerName;
        if (!PlayerName.IsMissing(name))
            MyHttpUtil.updateDisplayName(name, opensShelterCard: false);
    }

    private void JudgeShelterEnd(DateTime serverTime)
    {
        if (!IsShelterBeingRaised)
            return;
        // The server finds it too early. Moving the end held in memory keeps the next beats from
        // asking again until the postponement has passed.
        if (serverTime < curBaseCityLevelUpOverTime)
        {
            curBaseCityLevelUpOverTime += ServerJob.Postponement;
            return;
        }
        ErrorLine.Clear();
        Registry.Hud.CloseSpeedUps(Wait.Shelter);
        baseCityLevelUpOver();
    }

    /// <summary>
    /// The question is asked in the background, so a failure is told only to a player who has a
    /// shelter card open.
    /// </summary>
    private void TellShelterCantEnd()
    {
        if (ShelterCard.Active)
            ErrorLine.NoConnection();
    }
}
