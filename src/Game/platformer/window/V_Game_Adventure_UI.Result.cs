/*
 * Rates a finished run, stores what it improved and offers the next level, another try or the way
 * home. onOpenResultPanel works on Registry.AdventureLevel and the bolt counts, and keeps the
 * outcome in isWinThisGame for the buttons. The next level and another try both continue through
 * onCallBackOnSelectFinish, so a scene follows only if onFinishSelected was set. Going home uses
 * GoHome instead, which drops that callback.
 */
using EmberWilds.KorruEngine;

namespace EmberWilds;

// The result after a run through an adventure level, and what the player can do next
public sealed partial class V_Game_Adventure_UI
{
    private const string AdventureStep = "jump";
    private const float StarDelay = 0.2f,
        StarSeconds = 0.2f,
        StarFrom = 4,
        StarDip = 0.8f;

    public SceneObject result_main;
    public Label result_title,
        result_desc,
        result_pay;
    public Puppet result_duzu;

    [Count(3)]
    public SceneObject[] starLight;

    /// <summary>
    /// Indexed together with starLight, so it needs a sound for each star.
    /// </summary>
    public string[] audioLight = ["adventure_star_1", "adventure_star_2", "adventure_star_3"];
    public Button next_chapter_btn,
        re_start_btn,
        go_home_btn;

    public bool isWinThisGame;

    /// <summary>
    /// Null until WireResult has run in Awake; SuggestNextStep relies on it.
    /// </summary>
    private AnswerKeys? _answers;

    private void WireResult()
    {
        next_chapter_btn.OnClick(nextChapterBtnClick);
        re_start_btn.OnClick(reStartBtnClick);
        go_home_btn.OnClick(goHomeClick);
        _answers = new(next_chapter_btn, re_start_btn, go_home_btn);
    }

    public void onOpenResultPanel(bool isWon)
    {
        isWinThisGame = isWon;
        result_main.Active = true;
        Util.PopUp(result_main);
        // Each button disables itself when it is used, so all of them are enabled again for the
        // new result. The one for the next level is then disabled after a loss.
        next_chapter_btn.Usable = re_start_btn.Usable = go_home_btn.Usable = true;
        SuggestNextStep();
        next_chapter_btn.Usable = isWon;
        OpenWindows.Add(onCloseResultPanel);
        var level = Registry.AdventureLevel!;
        result_duzu.RestState = isWon ? "idle" : "lost";
        result_title.Text = isWon ? $"恭喜通过第{level.Number}关" : $"第{level.Number}关挑战结束";
        int got = Registry.BoltsTaken,
            all = Registry.BoltsInLevel;
        result_desc.Text =
            (IsDifficult ? "困难模式\n" : "")
            + LangUtil.getStr("已收集{0}颗螺钉\n剩余{1}颗", $"{got}", $"{all - got}");
        // With 8 of 10 bolts the share is 0.8, which gives 2 stars for a won run and 1 for a lost
        // one.
        int stars = AdventureStars.Of(got, all, isWon);
        if (Note(level, stars, isWon))
            SaveUtil.saveGameAdventureData();
        // Stands after Note, so that the quests are built from a level that already holds this
        // result.
        result_pay.Text = PayOf(level);
        ShowStars(stars);
        // Only won runs are reported. With a LevelCount of 45, level 3 counts as 3 when simple and
        // as 48 when difficult.
        if (isWon)
            MyHttpUtil.ReportStep(
                AdventureStep,
                // The difficult levels are numbered after the simple ones
                $"{level.Number + (IsDifficult ? adventureObj!.LevelCount : 0)}"
            );
        // Sent after a lost run too, since such a run can still raise a level's stars.
        MyHttpUtil.updateAdventureScoreForRank(adventureObj!.getStarByType(GameAdventureObj.AllStars));
    }

    private void SuggestNextStep() =>
        _answers!.Suggest(
            !isWinThisGame ? re_start_btn
            : IsNextOpen ? next_chapter_btn
            : go_home_btn
        );

    /// <summary>Notes the result of a run.</summary>
    private static bool Note(AdventureObj level, int stars, bool isPassed)
    {
        // References into the level itself, so the assignments below change the fields of the
        // chosen difficulty and leave the other's alone.
        ref int best = ref IsDifficult ? ref level.difficultStar : ref level.simpleStar;
        ref int pass = ref IsDifficult ? ref level.DifficultPassClaim : ref level.SimplePassClaim;
        // A pass claim is set only while it is 0, so winning the level again never puts an
        // existing claim back to waiting. Stars count separately: going from 1 to 2 is better,
        // while a second run with 2 changes nothing.
        bool isFirstPass = isPassed && pass == 0,
            isBetter = stars > best;
        if (isFirstPass)
            pass = AdventureObj.PassWaits;
        if (isBetter)
            best = stars;
        return isFirstPass || isBetter;
    }

    private void ShowStars(int stars)
    {
        foreach (var star in starLight)
            star.Active = false;
        for (int i = 0; i < stars; i++)
        {
            // A copy for the callback. The loop variable is shared by all the callbacks and would
            // already equal stars when they run.
            int number = i;
            After(StarDelay * (i + 1), () => ShowStar(starLight[number], audioLight[number]));
        }
    }

    private void ShowStar(SceneObject star, string sound)
    {
        // The player may have closed the panel during the delay; the star and its sound are then
        // skipped.
        if (!result_main.Active)
            return;
        star.Active = true;
        // Starts at four times its size, shrinks to 0.8 and then settles at 1.
        star.LocalScale = new(StarFrom);
        Audio_Util.Play(sound);
        World
            .Tweens.Scale(star, new(StarDip), StarSeconds)
            .Then(() => World.Tweens.Scale(star, Vector2.One, StarSeconds));
    }

    // ---- what follows the result

    private void CloseResult()
    {
        result_main.Active = false;
        OpenWindows.Remove(onCloseResultPanel);
    }

    /// <summary>
    /// Leads home from the result of a level. On the way the last checkpoint is forgotten, so a player who could still
    /// begin there is asked first.
    /// </summary>
    public void onCloseResultPanel(SceneObject? btn)
    {
        if (!result_main.Active)
            return;
        // The question is needed only after a loss whose last checkpoint lies in this very level.
        // A win, or a checkpoint in another scene, leaves at once.
        if (isWinThisGame || LivesManager.Instance.lastSavedScene != SceneOf(Registry.AdventureLevel!))
            LeaveResult();
        else
            V_Gameing_Message.Show(
                LangUtil.getStr("返回后，下次要从起点开始。\n现在返回吗？"),
                LeaveResult,
                onCancel: null,
                okCaption: "返回",
                cancelCaption: "取消",
                QuestionSubject.Journey
            );
    }

    private void LeaveResult()
    {
        CloseResult();
        Clock.Scale = 1;
        // Outside the state between two levels, closing the panel and restoring the clock is all
        // that happens.
        if (IsBetweenLevels)
            GoHome();
    }

    public void nextChapterBtnClick(SceneObject? btn)
    {
        // The first obstacle found is the one the player is told about. curSelectObj already moves
        // to the next level in the test for closed, whereas Registry.AdventureLevel changes only
        // when all tests are passed.
        if (!isWinThisGame)
            Say(LangUtil.getStr("尚未通过关卡"));
        else if (NextLevel is not { } next)
            Say(LangUtil.getStr("所有关卡已通关"));
        else if (IsClosed(curSelectObj = next))
            Say(LangUtil.getStr("明天开启下一关"));
        else if (!IsThere(curSelectObj))
            Say(LangUtil.getStr("暂未开放"));
        else
        {
            // Blocks a second press while the next level is being started.
            next_chapter_btn.Usable = false;
            CloseResult();
            Registry.AdventureLevel = curSelectObj;
            Registry.Player.NewServerEvent.CountDeed(EventQuestKind.PlayAdventureOrSpace);
            GameManager.Instance.canPlayBgMusic = true;
            onCallBackOnSelectFinish(SceneOf(Registry.AdventureLevel));
        }
    }

    /// <summary>The level after this one; null after the last.</summary>
    private AdventureObj? NextLevel =>
        adventureObj!.Levels.ElementAtOrDefault(Registry.AdventureLevel!.Number);

    /// <summary>
    /// Makes the same tests as nextChapterBtnClick, so the button isn't suggested when it would
    /// only show a refusal. NextLevel uses the number, counted from 1, as an index counted from 0:
    /// level 5 leads to Levels[5], the sixth.
    /// </summary>
    private bool IsNextOpen => NextLevel is { } next && !IsClosed(next) && IsThere(next);

    private static bool IsClosed(AdventureObj level) =>
        (IsDifficult ? level.difficultState : level.simpleState) == AdventureObj.Closed;

    public void reStartBtnClick(SceneObject? btn)
    {
        re_start_btn.Usable = false;
        Registry.Hud.showLoadingUi(V_Gameing_UI_Root.MiniGamePicture);
        CloseResult();
        ScoreManager.Instance.ForgetBolts();
        GameManager.Instance.canPlayBgMusic = false;
        // Registry.AdventureLevel is unchanged, so the same scene is requested again. The call
        // also sets the clock back to 1.
        onCallBackOnSelectFinish(SceneOf(Registry.AdventureLevel!));
    }

    /// <summary>
    /// Goes home without the question that onCloseResultPanel may ask.
    /// </summary>
    public void goHomeClick(SceneObject? btn)
    {
        go_home_btn.Usable = false;
        CloseResult();
        GoHome();
    }
}
