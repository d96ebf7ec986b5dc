/*
 * Drives the start as a state machine. Begin asks the platform to initialise, and once
 * StartCheckFile has set the first step, Update runs the step of cur_state once and then idles
 * until a callback jumps to another state. The usual path is CheckExtractResource,
 * UpdateResourceFromNet, InitAssetBundle, StartLogin, StartGame, with progress shown as 5, 10, 16,
 * 20 and 100 percent. An installed patch leads back to CheckExtractResource. Meanwhile a
 * background task reads the tables, and steps that need them wait for it.
 */
using System.Globalization;

namespace EmberWilds.XLuaFramework;

/// <summary>Runs the start of the game, step by step: login at the platform, files, update, scripts, title scene.</summary>
[NoScripts]
public partial class Main : Component
{
    public enum State
    {
        None,
        CheckOBBResource,
        CheckExtractResource,
        UpdateResourceFromNet,

        /// <summary>Opens the files of the patch, or the installed ones.</summary>
        InitAssetBundle,
        InitSDK,
        InitBaseCode,
        StartLogin,

        StartGame,
        Playing,
    }

    /// <summary>
    /// Enter means that the step of cur_state is still to be started; Runs means that it has been,
    /// and that Update leaves it alone.
    /// </summary>
    public enum SubState
    {
        Enter,
        Runs,
    }

    private const string TitleScene = "1_StartScene",
        Wait = "通信中，请稍候…";
    private const float AskAgainSeconds = 3;

    /// <summary>
    /// Compared with the platform's ChannelNo in checkCorrectHttpServer: a number listed here gets
    /// SpecialServer, another gets GeneralServer.
    /// </summary>
    private static readonly string[] SpecialChannels =
    [
        "110001",
        "910001",
        "910002",
        "910003",
        "910004",
        "910005",
        "910006",
        "910007",
        "910008",
        "910009",
        "910010",
    ];

    /// <summary>The window that tells players of some channels to move their data.</summary>
    public SceneObject brenmar_check_bg;
    public Label brenmar_check_txt;
    public Button brenmar_ok_btn,
        brenmar_no_btn;

    public State cur_state;
    public SubState cur_sub_state;

    /// <summary>
    /// Wait on this before using or replacing the tables. If the reading failed, Wait throws, and
    /// within a step that reaches Try, which ends the program.
    /// </summary>
    private Task _masterData;

    private static V_CheckResourceUpdate? Screen => V_CheckResourceUpdate.Instance;

    protected override void Awake()
    {
        Registry.GameStart = this;
        _masterData = Task.Run(GdeRootUtil.InitUnlessRead);
        // the servers and shops know only phones, so the game says that it runs on one
        Registry.DeviceType = Device_Type.android;
    }

    /// <summary>
    /// Keeps the background reading from outliving this component.
    /// </summary>
    protected override void OnDestroy() => _masterData.Wait();

    protected override void Start() => Try(Begin);

    private void Begin()
    {
        brenmar_ok_btn.OnClick(brenmar_data_move_btn_click);
        brenmar_no_btn.OnClick(brenmar_no_btn_click);
        World.Scenes.Keep(Object);
        Constant.Init();
        // Without the update manager InitSDK isn't asked for here, so no login or step follows.
        if (AssetsHotFixManager.Instance is not { Exists: true })
            return; // the scene was opened alone, only to look at its window
        VornSdk.Instance.ExecuteSDK("InitSDK");
    }

    // ---- the steps

    public void JumpToState(State s) => (cur_state, cur_sub_state) = (s, SubState.Enter);

    /// <summary>
    /// Progress belongs to the step about to start: GoOn(State.StartLogin, 16) shows 16% before the
    /// scripts begin.
    /// </summary>
    private void GoOn(State next, int percent)
    {
        JumpToState(next);
        ShowProgress(percent.ToString(CultureInfo.InvariantCulture));
    }

    private static void ShowProgress(string percent) =>
        Screen?.ShowLoadAddInfo(V_CheckResourceUpdate.CheckResourceLang, "{0}%", percent);

    protected override void Update()
    {
        if (cur_sub_state != SubState.Enter)
            return;
        switch (cur_state)
        {
            case State.CheckExtractResource:
                Run(CheckFiles);
                break;
            case State.UpdateResourceFromNet:
                Run(FetchUpdate);
                break;
            case State.InitAssetBundle:
                Run(OpenFiles);
                break;
            case State.StartLogin:
                Run(StartScripts);
                break;
            case State.StartGame:
                // The routine spreads over frames, so the lines below don't wait for the title
                // scene. Playing has no case in this switch, which leaves Update with nothing more
                // to do.
                Run(() => World.Routines.Run(this, LoadScene()));
                Registry.GameStart = null;
                JumpToState(State.Playing);
                break;
        }
    }

    private void Run(Action step)
    {
        // Set before the step, not after: a step such as OpenFiles jumps on before it returns, and
        // setting Runs afterwards would overwrite its Enter, so the next step would never start.
        cur_sub_state = SubState.Runs;
        Try(step);
    }

    /// <summary>Runs a step. When it throws, the program ends and says why.</summary>
    private void Try(Action step)
    {
        try
        {
            step();
        }
        catch (Exception error)
        {
            World.Fail(error);
        }
    }

    private void CheckFiles() =>
        AssetsHotFixManager.Instance!.CheckExtractResource(isAnswered =>
        {
            if (isAnswered)
                GoOn(State.UpdateResourceFromNet, percent: 5);
            else
                Ask(WhyNoAnswer, State.CheckExtractResource);
        });

    /// <summary>
    /// Without a server address no request can explain the failure, so the reason comes from
    /// Deployment: a save from a newer game first, then the server's own fault.
    /// </summary>
    private static string WhyNoAnswer =>
        Build_Set.ServerInPlay.Length > 0 ? AssetsHotFixManager.Instance!.Trouble
        : Deployment.NeedsNewerGame ? V_CheckResourceUpdate.SaveIsNewer
        : Deployment.ServerFault;

    /// <summary>
    /// The sub-state stays at Runs while the message is open, so nothing is retried until the
    /// player answers it.
    /// </summary>
    private void Ask(string trouble, State next) => Screen?.ShowErrorInfo(trouble, () => JumpToState(next));

    private IEnumerator<float> LoadScene()
    {
        var scene = World.Scenes.BeginLoading(TitleScene, endsOthers: true);
        // Entering is held back for a frame, so that 100% can appear before the scene changes.
        scene.MayEnter = false;
        ShowProgress("100");
        yield return Routines.NextFrame;
        scene.MayEnter = true;
        World.FrameCap = (int)Clock.UsualFramesASecond;
    }
}
