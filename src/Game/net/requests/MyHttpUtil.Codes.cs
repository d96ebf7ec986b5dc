using System.Text.Json;

namespace EmberWilds;

public static partial class MyHttpUtil
{
    /// <remarks>
    /// The save notes which codes have brought their rewards. If it lacks them, since the answer was lost or the player has
    /// gone back to an older save, the same code still brings them.
    /// </remarks>
    public static void getCodeReward(string code)
    {
        string asked = code.Trim().ToUpperInvariant();
        ServerService
            .request("user.useVerifyCode", Fields(("keys", "code"), ("code", code)))
            .Then(
                data =>
                {
                    if (!Guard(FailurePrefix("user.useVerifyCode"), () => UseCode(data, asked)))
                        Registry.Hud?.showErrTxt(CodeProblem(reason: ""), seconds: 4);
                    HideSpinner();
                },
                ShowNetworkError
            )
            .Unreached(() => ShowNetworkError(NobodyAnswered));
    }

    private static void UseCode(JsonElement reply, string code)
    {
        string paid = "code_" + code;
        bool isPaid = checkMailHasGet(paid, SaveUtil.SettledNotes());
        if (isPaid || !reply.Has("rewards"))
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
