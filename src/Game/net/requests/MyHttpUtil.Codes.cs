using System.Text.Json;

namespace EmberWilds;

public static partial class MyHttpUtil
{
    /// <remarks>
    /// The server gives out a code's rewards only once. If its answer gets lost, entering the same code
    /// again still brings them.
    /// </remarks>
    public static void getCodeReward(string code)
    {
        string asked = code.Trim().ToUpperInvariant();
        bool isAskedAgain = SaveUtil.loadAskedCode() == asked;
        SaveUtil.saveAskedCode(asked);
        ServerService
            .request("user.useVerifyCode", Fields(("keys", "code"), ("code", code)))
            .Then(
                data =>
                {
                    SaveUtil.saveAskedCode("");
                    if (!Guard(FailurePrefix("user.useVerifyCode"), () => UseCode(data, asked, isAskedAgain)))
                        Registry.Hud?.showErrTxt(CodeProblem(reason: ""), seconds: 4);
                    HideSpinner();
                },
                ShowNetworkError
            )
            .Unreached(() => ShowNetworkError(NobodyAnswered));
    }

    private static void UseCode(JsonElement reply, string code, bool isAskedAgain)
    {
        string paid = "code_" + code;
        bool isGivenOut = isAskedAgain && reply.Text("msg") == "used" && reply.Has("rewards");
        bool isPaid = checkMailHasGet(paid, SaveUtil.SettledNotes());
        if (isPaid || !(reply.IsOn("ok") || isGivenOut))
        {
            Registry.Hud?.showErrTxt(CodeProblem(isPaid ? "used" : reply.Text("msg")), seconds: 4);
            return;
        }
        SaveUtil.NoteSettled(paid);
        foreach (var reward in reply.GetProperty("rewards").EnumerateArray())
        {
            var item = new CollectObj(reward.Text("name"), (int)reward.Number("count"));
            Registry.Player.Bag.Gain(item, sourceInServerLog: "激活码领取");
        }
        Registry.Hud?.showAlertTxt("激活成功，获得奖励！", seconds: 6);
        Registry.Hud?.uiPauseCodeCloseBtnClick();
    }

    private static string CodeProblem(string reason) =>
        reason switch
        {
            "used" => "该激活码已被使用，领取失败",
            "type_invalid" => "已使用过该类型的激活码，领取失败",
            _ => "该激活码不存在或者已失效，领取失败",
        };
}
