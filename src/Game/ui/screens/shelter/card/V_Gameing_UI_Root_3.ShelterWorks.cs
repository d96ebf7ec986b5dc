namespace EmberWilds;

// The shelter's level-up while it is being built: the wait, the ways to shorten it, and its end
public partial class V_Gameing_UI_Root_3
{
    /// <summary>Up to it each new level tells the server his name once more, in case it has gone back to an older database.</summary>
    private const int LastLevelThatResendsName = 8;
    private const float ShelterBannerSeconds = 10.5f,
        ResendNameAfterSeconds = 3;

    /// <summary>The shelter is being raised; its plain name is <see cref="IsShelterBeingRaised"/>.</summary>
    public bool is_baseCity_levelUp_ing;

    /// <summary>When that is done.</summary>
    public DateTime curBaseCityLevelUpOverTime;

    public SceneObject baseCityInfoUpBtnGuideShine,
        baseCityInfoUpingBg;

    /// <summary>Stands before the shelter while it is being raised.</summary>
    public SceneObject baseCityInfoScaffold;
    public SceneObject baseCityInfoLevelFull;

    /// <summary>Shortens the shelter's works.</summary>
    public SceneObject baseCityInfoSpeedUpKey;
    public SceneObject baseCityInfoSpeedUpBtnGuideShine;
    public Banner baseCityLevelUpBg;
    public Label baseCityInfoCdLabel,
        baseCityInfoSpeedUpBtn,
        baseCityLevelUpTxt;
    public Bar baseCityInfoUpPro;

    private readonly ServerJob _shelterEnd = new();

    /// <summary>Reads from the save whether the shelter is being raised, and until when.</summary>
    public void initMyBaseCityInfo()
    {
        string end = SaveUtil.getBaseCityLevelUpEndTime();
        IsShelterBeingRaised = end != "";
        if (IsShelterBeingRaised)
            curBaseCityLevelUpOverTime = ClacUtil.strToTime(end);
    }

    /// <summary>Counts down on the card, and ends the works when their time has come.</summary>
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

    public void baseCityLevelUpOver()
    {
        if (!IsShelterBeingRaised)
            return;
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
        if (Registry.Account.ShelterLevel <= LastLevelThatResendsName)
            Timeline.Plan(ResendNameAfterSeconds, ResendName);
    }

    private static void ResendName()
    {
        string name = Registry.Player.playerName;
        if (!PlayerName.IsMissing(name))
            MyHttpUtil.updateDisplayName(name, opensShelterCard: false);
    }

    /// <summary>Ends the works when little is left of them, else shows what shortens them.</summary>
    public void basecity_spped_up_btn_click(SceneObject? button)
    {
        var wait = Wait.Of(Wait.Shelter);
        if (!IsShelterBeingRaised || wait.SecondsLeft <= 0)
            Announce.Toast("已无需使用", seconds: 1);
        else if (wait.SecondsLeft >= wait.FreeSeconds)
            Registry.Hud.OpenSpeedUps(Wait.Shelter, baseCityInfoCdLabel.Text);
        else
            wait.Shorten(wait.FreeSeconds);
    }

    private void JudgeShelterEnd(DateTime serverTime)
    {
        if (!IsShelterBeingRaised)
            return;
        if (serverTime < curBaseCityLevelUpOverTime)
        {
            curBaseCityLevelUpOverTime += ServerJob.Postponement;
            return;
        }
        ErrorLine.Clear();
        Registry.Hud.CloseSpeedUps(Wait.Shelter);
        baseCityLevelUpOver();
    }

    private void TellShelterCantEnd()
    {
        if (ShelterCard.Active)
            ErrorLine.NoConnection();
    }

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

    /// <summary>The bar measures against the full duration, so what science has saved shows as done.</summary>
    private void ShowShelterWait()
    {
        var wait = Wait.Of(Wait.Shelter);
        double left = Math.Max(0, wait.SecondsLeft);
        bool isFree = left < wait.FreeSeconds;
        baseCityInfoCdLabel.Text = left > 0 ? ClacUtil.DurationText(left) : "00:00:00";
        baseCityInfoUpPro.Value = (float)(1 - left / ShelterUpgrade.FullSeconds);
        baseCityInfoSpeedUpBtn.Text = LangUtil.getStr(isFree ? "小于8分钟，免费加速>>" : "升级中，点击加速>>");
        baseCityInfoSpeedUpBtnGuideShine.Active = isFree;
        updateBaseCityAdShow(); // midnight brings new adverts
        Registry.Hud.ShowWaitLeft(baseCityInfoCdLabel.Text);
    }
}
