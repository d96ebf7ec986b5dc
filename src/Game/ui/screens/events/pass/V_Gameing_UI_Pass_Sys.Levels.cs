namespace EmberWilds;

// The player's level in the season, and the rewards of the next level
public partial class V_Gameing_UI_Pass_Sys
{
    private const float FlashSeconds = 6.5f;

    /// <summary>
    /// The part of the window that shows how far the player is from the next level of the season, and the rewards of
    /// that level.
    /// </summary>
    public SceneObject level_pro_main;

    public SceneObject seasonLevelUpBg;

    public Bar level_pro;
    public Label level_txt,
        seasonLevelUpTxt;
    public AttachedTween seasonLevelUpAlpha,
        seasonLevelUpScale;

    /// <summary>
    /// The picture of a bus that drives from the player's present level to the next. It shows how far he has come on
    /// this way.
    /// </summary>
    public Widget roadBus;

    /// <summary>The road on which the bus drives.</summary>
    public Widget road;

    [Count(PassRewardObj.Prizes)]
    public Image[] nextFrames,
        nextIcons;

    [Count(PassRewardObj.Prizes)]
    public Label[] nextCounts;
    public Label nextStopTxt;

    private float _flashEnds;

    /// <summary>Adds experience of the season. The bag calls this for each gain; a negative amount takes experience away.</summary>
    public void getExp(int exp)
    {
        var before = Registry.Account.SeasonLevel;
        if (before.IsLast)
            return;
        var now = Registry.Account.SeasonLevel = before.Gain(exp, out bool tellsEveryone);
        SaveUtil.saveSeasonInfo();
        updateLevelInfo();
        if (exp < 0)
            updateRewardInfo();
        else if (now.Level > before.Level)
            TellLevelUp(tellsEveryone);
    }

    /// <summary>Shows the season's level, and the rewards of the next level.</summary>
    public void updateLevelInfo()
    {
        var season = Registry.Account.SeasonLevel;
        level_pro.Value = season.ShareOfLevel;
        level_txt.Text = $"等级{season.Level}/{SeasonLevel.Last}";
        DriveTo(season.ShareOfLevel);
        ShowNextStop(season);
    }

    public void levelUpShine()
    {
        Audio_Util.Play("get_achieve");
        seasonLevelUpTxt.Text = $"{Registry.Account.SeasonLevelReached}";
        seasonLevelUpBg.Active = true;
        foreach (var tween in (ReadOnlySpan<AttachedTween>)[seasonLevelUpAlpha, seasonLevelUpScale])
        {
            tween.Rewind();
            tween.PlayForward();
        }
        _flashEnds = Clock.RealNow + FlashSeconds;
        Registry.Player.Titles.NoteChange(TitleKind.SeasonLevel);
        checkPassRewardTabNewIconShow();
    }

    private void DriveTo(float share)
    {
        var place = roadBus.Object.LocalPosition with { X = road.Size.X * (share - 0.5f) };
        roadBus.Object.LocalPosition = place;
        roadBus.SetRestingPlace(place);
    }

    /// <summary>Hides the news of a new level when its time is up.</summary>
    private void EndFlash()
    {
        if (_flashEnds == 0 || Clock.RealNow < _flashEnds)
            return;
        _flashEnds = 0;
        seasonLevelUpBg.Active = false;
    }

    /// <summary>Tells everybody on the server what the player has done.</summary>
    private static void TellAll(string feat) => MyHttpUtil.TellEveryone(thing: null, NoticeKind.Feat, feat);

    /// <summary>Celebrates a new level of the season.</summary>
    private void TellLevelUp(bool tellsEveryone)
    {
        if (tellsEveryone)
            TellAll("赛季等级达到80级");
        levelUpShine();
        MyHttpUtil.updateSeasonLevelForRank(withProfile: true);
        updateRewardInfo();
    }

    /// <summary>Shows the rewards of the next level, so that they are in sight from every tab.</summary>
    private void ShowNextStop(SeasonLevel season)
    {
        var next = Registry.Account.SeasonRewards.passRewardList[Math.Min(season.Level, SeasonLevel.Last - 1)];
        nextStopTxt.Text = season.IsLast ? "终点站" : $"下一站 {next.Record.level}";
        new RewardSlots(nextFrames, nextIcons, nextCounts).Show([
            .. Enumerable.Range(0, PassRewardObj.Prizes).Select(next.ItemOf).OfType<CollectObj>(),
        ]);
    }
}
