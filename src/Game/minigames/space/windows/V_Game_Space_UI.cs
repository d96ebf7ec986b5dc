/*
 * Sets up a run and keeps its score, lives, stage name and boss bar on the screen. Start wires the
 * buttons, resets the state and then starts the timeline, the main controller and the weapons.
 * During the run, outside code reaches this window through Registry.SpaceGameWindow, as
 * PlaneUtil.addScore does. GoToNextMap moves the display to the next stage, and clearEnemy empties
 * the field and resets score and lives.
 */
using EmberWilds.SpaceShooter;

namespace EmberWilds;

/// <summary>The display of a run of the space shooter: score, lives, stage and boss.</summary>
public sealed partial class V_Game_Space_UI : Component
{
    /// <summary>
    /// Also the length of playLives, whose entries are used from the last to the first.
    /// </summary>
    private const int SpareLives = 5;
    private const string ScoreText = "得分:{0}";

    /// <summary>Above this height the ship flies behind the displays at the upper edge of the screen.</summary>
    private const float EdgeBegins = 3.4f;
    private const float SeenThrough = 0.35f,
        FadeSeconds = 0.12f;

    public Button game_pause_btn;
    public Label game_score_lbl,
        game_map_lbl;

    [Count(SpareLives)]
    public Lives[] playLives;
    public Widget upper_edge;
    public SceneObject game_boss_hp;
    public Bar game_boss_hp_bar;
    public TimeLineController timeLine;
    public MPlayer_Controller? controller;

    /// <summary>How many ships the player still has besides the present one.</summary>
    public int curHaveLife;

    public int curScore;

    private static PlaneGameManager Field => PlaneGameManager.Instance!;

    public void Init()
    {
        Registry.Hud.hideLoadingUi();
        OpenWindows.Add(PauseOrGoOn);
    }

    protected override void Start()
    {
        // Done before the check for a run, so that the buttons are wired even when a tool shows
        // the window.
        WirePause();
        if (PlaneGameManager.Instance == null)
            return; // a tool only shows the window: there is no run
        controller = Field.mPlayerController;
        Field.isPause = true;
        Field.isGameOver = false;
        (curHaveLife, curScore) = (SpareLives, 0);
        Registry.SpaceGameWindow = this;
        // Adds nothing, but writes the label, which would otherwise not show the reset score.
        AddScore(0);
        timeLine.Init();
        Audio_Util.PlayMusic("space_flight");
        Field.PlayAudio(ShooterSound.RunBegins);
        Field.mainController.GameStart();
        Field.weaponSystem.StartGame();
        if (Registry.HasTestBuffsInSpace) // a tester begins in the last stage, with every buff
        {
            Field.mainController.GameTest();
            Field.weaponSystem.GameTest();
        }
        Field.mainController.CreateBuff(PickupKind.Weapon);
        UpdateMapName();
        SetBossState(isActive: false);
    }

    protected override void Update()
    {
        if (PlaneGameManager.Instance is not { } field)
            return;
        float wanted = field.Player.Position.Y > EdgeBegins ? SeenThrough : 1;
        // Closes a share of the gap that depends on the time passed, so the fade looks alike at
        // any frame rate. After 0.12 seconds that share is 1 - 1/e, about 0.63: from 1 towards
        // 0.35 the alpha reaches about 0.59.
        upper_edge.Alpha += (wanted - upper_edge.Alpha) * (1 - MathF.Exp(-Clock.Delta / FadeSeconds));
    }

    /// <summary>
    /// The stage index begins at 0, so index 0 is shown as 1/5.
    /// </summary>
    public void UpdateMapName() =>
        game_map_lbl.Text = LangUtil.getStr("第{0}/5关", $"{Field.mainController.GetStageIndex() + 1}");

    public void AddScore(int score)
    {
        curScore += score;
        game_score_lbl.Text = LangUtil.getStr(ScoreText, $"{curScore}");
    }

    public void SetBossState(bool isActive)
    {
        // Turning the boss display off also records the score, so GamePass and GoToNextMap need no
        // call of their own.
        if (!isActive)
            KeepBestScore();
        game_boss_hp.Active = isActive;
        // The timeline and the boss bar take turns; the timeline only becomes invisible and its
        // object stays active.
        timeLine.Object.Get<Widget>().Alpha = isActive ? 0 : 1;
    }

    public void UpdateBossHp(float curHp, float maxHp) => game_boss_hp_bar.Value = curHp / maxHp;

    public void GoToNextMap()
    {
        timeLine.NewCreate();
        SetBossState(isActive: false);
        UpdateMapName();
        // Replaces the letter of the stage before with one for the bosses beaten and the score so
        // far.
        sendMail();
    }

    public void clearEnemy()
    {
        // The copy keeps the loop valid if Destroy changes the lists of children during it.
        foreach (var thing in Field.FoesAndPickups.Children.Concat(Field.Environment.Children).ToArray())
            thing.Destroy();
        // Pooled shots are given back rather than destroyed, so that they can be used again.
        AdvancedObjectPooler.GiveAllBack();
        Field.Player.Position = new(2, 0);
        Field.isGameOver = false;
        timeLine.ReStart();
        (curHaveLife, curScore) = (SpareLives, 0);
        AddScore(0);
        foreach (var life in playLives)
            life.ReStart();
    }

    /// <summary>
    /// Without an account or its record nothing is stored.
    /// </summary>
    private void KeepBestScore() => Registry.Account?.SpaceGame?.UpdateScore(curScore);
}
