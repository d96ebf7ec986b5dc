/*
 * Handles the platform's part of the start: the result of InitSDK, the choice of server and the
 * question about moving data. A good result leads to Login at once or after the window is
 * declined, and StartCheckFile then sets off the steps that Update runs.
 */
namespace EmberWilds.XLuaFramework;

public partial class Main
{
    public void SdkInitCallBack(string data)
    {
        // Text that isn't a boolean counts as not ready, and InitSDK is asked again after 3
        // seconds, even while game time stands still.
        if (!bool.TryParse(data, out bool isReady) || !isReady)
        {
            Screen?.ShowLoadInfo(Wait);
            Timeline.Plan(
                AskAgainSeconds,
                () => VornSdk.Instance.ExecuteSDK("InitSDK"),
                ignoreTimeScale: true
            );
            return;
        }
        // Must come before the next statement, because AsksPlayersToMove looks at the ServerInPlay
        // that is chosen here.
        checkCorrectHttpServer();
        brenmar_check_bg.Active =
            Deployment.AsksPlayersToMove && SaveUtil.getLocalGB(SaveUtil.EnteredBeforeKey) != "true";
        // While the window is open, Login waits for brenmar_no_btn_click.
        if (!brenmar_check_bg.Active)
            VornSdk.Instance.ExecuteSDK("Login");
    }

    public void checkCorrectHttpServer()
    {
        Registry.ChannelNumber = VornSdk.Instance.GetSDKData("ChannelNo");
        // The length is checked first, since Contains is true for an empty text.
        bool isTest =
            Deployment.TestServer.Length > 0 && Build_Set.ServerInPlay.Contains(Deployment.TestServer);
        if (isTest || Constant._platform != "Android")
            return;
        // only scripts read sdk_about_server
        Build_Set.ServerInPlay = Build_Set.sdk_about_server = SpecialChannels.Contains(Registry.ChannelNumber)
            ? Deployment.SpecialServer
            : Deployment.GeneralServer;
    }

    public void StartCheckFile()
    {
        Screen?.ShowEnter(asksForLogin: false);
        JumpToState(State.CheckExtractResource);
    }

    public void ReLogin() => Screen?.ShowEnter(asksForLogin: true);

    public void brenmar_data_move_btn_click(SceneObject? button) => WebPage.Open(Deployment.DataMovePage);

    public void brenmar_no_btn_click(SceneObject? button)
    {
        brenmar_check_bg.Active = false;
        VornSdk.Instance.ExecuteSDK("Login");
    }
}
