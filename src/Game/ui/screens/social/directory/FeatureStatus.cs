/*
 * Builds the coloured status lines for the directory from counts, times and tasks. A six-digit
 * code in brackets starts a colour and [-] ends it.
 */
namespace EmberWilds;

/// <summary>Writes the lines of the directory that tell the present state of a feature.</summary>
public static class FeatureStatus
{
    public static string Works(bool isRising) =>
        isRising ? "[3FFF26]正在升级中[-]" : "[40DFFF]未升级，空闲中[-]";

    /// <summary>
    /// A count below 1 reads as 0, so a negative remainder never shows.
    /// </summary>
    public static string Left(string title, int count) =>
        $"[40DFFF]{title}[-]{(count < 1 ? "[40DFFF]0" : $"[3FFF26]{count}")}次[-]";

    public static string FreeDraw(string nextFree, [ItemKey] string ticket)
    {
        // A free draw goes before tickets: they are counted only while its time hasn't come.
        if (Registry.LastServerTime >= ClacUtil.strToTime(nextFree))
            return "[40DFFF]剩余免费次数:[-] [3FFF26]1次[-]";
        int tickets = Registry.Player.Bag.getItemCount(ticket);
        return tickets < 1 ? "[40DFFF]剩余免费次数: 0次[-]" : $"[40DFFF]剩余抽奖券:[-] [3FFF26]{tickets}张[-]";
    }

    /// <summary>
    /// Runs to the next midnight of the server's clock, so at 22:30 it spans 1 hour 30 minutes.
    /// </summary>
    public static string UntilTomorrow() =>
        ClacUtil.HoursAndMinutes(Registry.ServerNow.Date.AddDays(1), Registry.ServerNow);

    /// <summary>
    /// The opening words depend on the kind of task and the player's level; the progress turns from
    /// red to green once the task is reached.
    /// </summary>
    public static string Task(FuncJumpObj task) =>
        (
            task.type == FeatureKind.ShelterRaid ? $"[40DFFF]查阅{task.tarCount}次入侵战报，进度: [-]"
            : Registry.Player.IsAtTopLevel ? $"[40DFFF]今日参与{task.tarCount}次，进度: [-]"
            : $"[40DFFF]参与{task.tarCount}次可领取奖励，进度: [-]"
        ) + $"{(task.IsReached ? "[3FFF26]" : "[FD5757]")}{task.curProgress}/{task.tarCount}[-]";
}
