/*
 * Raises the season level and shows it as a bus on a road to the next stop. getExp replaces the
 * level in Registry.Account, saves it and then redraws from there, so the account stays the one
 * source of the level. A rise goes on to TellLevelUp, which starts the flash, sends the level to
 * the ranking and redraws the rewards. _flashEnds links levelUpShine, which starts the flash, with
 * EndFlash, which has to be called repeatedly to end it.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Pass_Sys
{
    private const float FlashSeconds = 6.5f;

    public SceneObject level_pro_main;
    public SceneObject seasonLevelUpBg;

    public Bar level_pro;
    public Label level_txt,
        seasonLevelUpTxt;
    public AttachedTween seasonLevelUpAlpha,
        seasonLevelUpScale;

    /// <summary>A bus on its way from the player's present level to the next.</summary>
    public Widget roadBus;

    public Widget road;

    [Count(PassRewardObj.Prizes)]
    public Image[] nextFrames,
        nextIcons;

    [Count(PassRewardObj.Prizes)]
    public Label[] nextCounts;
    public Label nextStopTxt;

    /// <summary>
    /// The time at which the flash ends, or 0 when none is running.
    /// </summary>
    private float _flashEnds;

    /// <summary>A negative amount takes experience away.</summary>
    public void getExp(int exp)
    {
        // The old level is kept to tell afterwards whether a level was gained. At the last level
        // the amount is ignored, even a negative one.
        var before = Registry.Account.SeasonLevel;
        if (before.IsLast)
            return;
        var now = Registry.Account.SeasonLevel = before.Gain(exp, out bool tellsEveryone);
        SaveUtil.saveSeasonInfo();
        updateLevelInfo();
        // A loss can put stops out of reach, so the rewards are redrawn. A gain within the same
        // level changes no stop, and after a rise TellLevelUp does the redraw.
        if (exp < 0)
            updateRewardInfo();
        else if (now.Level > before.Level)
            TellLevelUp(tellsEveryone);
    }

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
        // Rewinding first lets a second rise during the flash start the animation over. The end
        // time below is then moved on as well.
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
        // Half is taken off because 0 is the middle of the road: at a width of 400, a share of
        // 0.25 gives -100 and a share of 0.5 gives 0.
        var place = roadBus.Object.LocalPosition with { X = road.Size.X * (share - 0.5f) };
        roadBus.Object.LocalPosition = place;
        roadBus.SetRestingPlace(place);
    }

    private void EndFlash()
    {
        if (_flashEnds == 0 || Clock.RealNow < _flashEnds)
            return;
        _flashEnds = 0;
        seasonLevelUpBg.Active = false;
    }

    private static void TellAll(string feat) => MyHttpUtil.TellEveryone(thing: null, NoticeKind.Feat, feat);

    private void TellLevelUp(bool tellsEveryone)
    {
        if (tellsEveryone)
            TellAll("赛季等级达到80级");
        levelUpShine();
        MyHttpUtil.updateSeasonLevelForRank(withProfile: true);
        updateRewardInfo();
    }

    private void ShowNextStop(SeasonLevel season)
    {
        // The list counts from 0 and levels from 1, so the present level is the index of the next
        // stop: at level 5, index 5 holds stop 6. At the last level the index is held at the final
        // stop. This needs the list to be in order of level, with an entry for each.
        var next = Registry.Account.SeasonRewards.passRewardList[Math.Min(season.Level, SeasonLevel.Last - 1)];
        nextStopTxt.Text = season.IsLast ? "终点站" : $"下一站 {next.Record.level}";
        // Lanes without an item are left out, so the items that remain move up and leave no gap
        // between them.
        new RewardSlots(nextFrames, nextIcons, nextCounts).Show([
            .. Enumerable.Range(0, PassRewardObj.Prizes).Select(next.ItemOf).OfType<CollectObj>(),
        ]);
    }
}
