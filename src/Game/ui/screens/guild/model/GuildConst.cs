/*
 * Holds the daily limits at the ore vein and turns the server's refusal codes into messages for
 * the player. A code arrives as text, is parsed by ReasonOf and looked up in Refusals, and
 * showErrorCodeMessage puts the result on the HUD.
 */
using System.Globalization;

namespace EmberWilds;

/// <summary>Constants and texts of the guild.</summary>
public static partial class GuildConst
{
    public const string LeaderMustHandOver = "领袖不能直接退出，需要先转让领袖";
    /// <summary>
    /// Stands in both for a code that is no number and for a number that Refusals doesn't list.
    /// </summary>
    private const string NoReason = "通信失败，请确保网络通畅";

    /// <summary>How often a day a member can dig in the ore vein, give his guild a buff, and give another guild a debuff.</summary>
    public static int dailyMineChallengeTime = 2,
        dailyMineBuffTime = 3,
        dailyMineDebuffTime = 3;

    /// <inheritdoc cref="dailyMineDebuffTime"/>
    public static ref int VeinHindrancesADay => ref dailyMineDebuffTime;

    /// <inheritdoc cref="dailyMineBuffTime"/>
    public static ref int VeinBuffsADay => ref dailyMineBuffTime;

    /// <inheritdoc cref="dailyMineChallengeTime"/>
    public static ref int VeinEntriesADay => ref dailyMineChallengeTime;

    /// <summary>
    /// The numbers have gaps, such as -10004, and different codes may share a text, as -10017 and
    /// -10018 do.
    /// </summary>
    private static readonly Dictionary<int, string> Refusals = new()
    {
        [-10000] = "未达到联盟创建等级",
        [-10001] = "联盟名称长度无效",
        [-10002] = "联盟名称已存在",
        [-10003] = "名称重复或者含有特殊字符！请重新输入",
        [-10005] = "联盟信息无效",
        [-10006] = "联盟已满员",
        [-10007] = "无权限操作",
        [-10008] = "未找到可以快速加入的联盟",
        [-10009] = "系统错误，请稍后再试",
        [-10010] = "申请联盟已达到最大数",
        [-10011] = LeaderMustHandOver,
        [-10012] = "没有加入任何联盟",
        [-10013] = "领袖弹劾错误",
        [-10014] = "今日硬币已签到",
        [-10015] = "今日金币已签到",
        [-10016] = "今日已捐献该物资",
        [-10017] = "今日次数已用完",
        [-10018] = "今日次数已用完",
        [-10019] = "首领已被击败",
        [-10020] = "今日挑战次数已用完",
        [-10021] = "该首领挑战次数已用完",
        [-10022] = "首领信息无效",
        [-10023] = "首领已逃离",
        [-10025] = "该联盟今日加入人数已达上限",
        [-10026] = "联盟今日加入人数已达上限",
        [-11000] = "今日活动未开启",
        [-11004] = "不能给所属联盟提交减益BUFF",
    };

    /// <summary>
    /// "-10006" gives "联盟已满员", while "-10004" and "abc" both give NoReason, so the caller gets a
    /// text in each case.
    /// </summary>
    public static string ReasonOf(string serverCode) =>
        int.TryParse(serverCode, CultureInfo.InvariantCulture, out int code)
            ? Refusals.GetValueOrDefault(code, NoReason)
            : NoReason;

    /// <summary>
    /// Shows nothing while there is no HUD.
    /// </summary>
    public static void showErrorCodeMessage(string serverCode) =>
        Registry.Hud?.showAlertTxt(ReasonOf(serverCode));
}
