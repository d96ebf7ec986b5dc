/*
 * Plays the opening film after the first fight and then hands the game to the player. movieStart
 * shows the title and plans the film by the clock: StartFilm after 2 seconds, then subtitles and
 * voices, and moviePlayEnd at 36. skipBtnClick calls moviePlayEnd early and sets isSkip, which
 * silences the film steps still waiting. moviePlayEnd restores the display and plans HandOverAll
 * and PointTheWay. SetUpFilm fills nullable fields that the others use without a null check, so it
 * has to come first.
 */
namespace EmberWilds;

public partial class GuideFirst
{
    private const float VoiceVolume = 1.3f,
        HealthLeft = 0.8f;

    public SceneObject? firstMovieMain;

    /// <summary>The black that covers the film until its first words.</summary>
    public SceneObject? firstMovieBlackUp;
    public Film? videoPlayer;

    public SceneObject? gameName;

    public SceneObject? skipBtn;
    public ScreenCover blackMain;
    public bool isSkip;

    private bool _isOver;

    public void movieStart()
    {
        MyHttpUtil.ReportStep(TutorialStep.FilmBegins);
        blackMain.Object.Active = gameName!.Active = true;
        Registry.Hud.hud_main.Alpha = 0;
        Registry.Hud.LevelUpBanner.Object.Active = false; // otherwise the level of the first fight is news again after the film
        Registry.IsAttackHeld = false;
        clearGuide();
        // The steps planned with At need no check for a skip, as the button appears only at 2.8
        // seconds.
        At(2, StartFilm);
        At(2.3f, () => firstMovieBlackUp!.Active = false, () => Subtitle("2035年，地外生物出现"));
        At(2.8f, () => skipBtn!.Active = true);
        InFilm(7, () => Narrate("数天之内，怪物剧增，街道已经完全被吞没！", "m1152"));
        InFilm(12.1f, () => Subtitle(""));
        InFilm(13.2f, () => Narrate("人们逃离了家园，为了所谓的希望，苟且存活", "m1155"));
        InFilm(21.2f, () => Narrate("我是一名工人，也是前海军陆战队员", "m1153"));
        InFilm(27.2f, () => Narrate("我正在寻找我的妻儿，我不会放弃希望！", "m1154"));
        // The button goes 3 seconds before the end, so a late click can't call moviePlayEnd just
        // ahead of its own turn at 36.
        InFilm(33, () => skipBtn!.Active = false);
        InFilm(33.8f, () => Subtitle(""));
        InFilm(36, moviePlayEnd);
    }

    public void clearGuide()
    {
        // the way arrow to the noise, the barrier before the hall, and what the camera has shown there
        txtArea1.Active = guideOb2.Active = moveSeeCamera.Active = false;
        guideFog?.Active = false;
        Stand(Facing.DownRight);
    }

    public void skipBtnClick(SceneObject? button)
    {
        isSkip = true;
        skipBtn!.Active = false;
        moviePlayEnd();
    }

    public void moviePlayEnd()
    {
        const int AllRage = 100;
        firstMovieMain!.Active = Registry.Hud.filmBars.Active = false;
        Registry.Hud.hud_main.Alpha = 1;
        Subtitle("");
        // Health becomes 0.8 of maxHp whatever the fight has left, so this can raise it as well as
        // lower it.
        Registry.Player.Health = RoundUp.Share(HealthLeft, Registry.Player.maxHp);
        Registry.Player.ChangeRage(-AllRage);
        Registry.Hud.updateBar();
        Registry.Hud.hideWayArrow();
        EventSounds.LoadBank("game_bg_1");
        Audio_Util.PlayMusic("game_bg_1");
        Registry.TimedRunSince = Clock.Now;
        At(1, () => World.Tweens.Fade(blackMain, toAlpha: 0, seconds: 2).Ease(Ease.Linear));
        // The fade runs from second 1 to second 3, so the black is clear when HandOverAll switches
        // it off.
        At(3, HandOverAll);
        At(3.5f, PointTheWay);
        At(7.5f, () => Registry.Hud.showMapNameTxt(V_Gameing_UI_Root.NameOfPlace));
    }

    private static void Subtitle(string text) => Registry.Hud.FilmText.Text = LangUtil.getStr(text);

    private static void Narrate(string text, [SoundName] string voice)
    {
        Subtitle(text);
        Audio_Util.Play(voice, VoiceVolume);
    }

    private void InFilm(float seconds, Action step) =>
        After(
            seconds,
            () =>
            {
                // The check comes when the step is due, not when it is planned, so a skip also
                // stops steps planned long before. Among them is the moviePlayEnd at 36, which
                // would otherwise run a second time.
                if (!isSkip)
                    step();
            }
        );

    private void SetUpFilm()
    {
        firstMovieMain = Registry.mainCamera!.Mount!.Child("GuideFirstMovie")!;
        firstMovieBlackUp = firstMovieMain.Child("black_up");
        videoPlayer = World.Templates.Make("LoadPrefab/Guide/movie", firstMovieMain)!.Get<Film>();
        (gameName, skipBtn) = (Registry.Hud.TitleCard, Registry.Hud.SkipFilmKey.Object);
        skipBtn.OnClick(skipBtnClick);
    }

    private void StartFilm()
    {
        gameName!.Active = false;
        firstMovieMain!.Active = Registry.Hud.filmBars.Active = true;
        videoPlayer!.Play();
        Audio_Util.PlayMusic("first_film");
    }

    private void HandOverAll()
    {
        _isOver = true;
        blackMain.Object.Active = false;
        Registry.Hud.EndFirstControls();
        Registry.RewardWindows.ShowMapQuests();
        // Closes the cutscene that Mourn began before the film.
        Cutscene.End();
        firstMovieMain!.Destroy();
        eatPeople.Destroy();
        // the way arrow that leads out of the hall
        end_open.Active = true;
        Registry.Hud.showWayArrow();
        MyHttpUtil.ReportStep(TutorialStep.FilmIsOver);
    }

    private static void PointTheWay()
    {
        Say("我要尽快离开这里！（箭头指引行进方向）", seconds: 6);
        EventSounds.playStoryAudio("我要尽快离开这里！");
        Hint(Registry.Hud.WayArrowHint, seconds: 6);
    }
}
