/*
 * Builds the coloured lines that warn of a map's hazard or fog and, in a second part, tell how far
 * the player's tools or kit lessen it. Both builders pick a sentence by kind, put in percentages
 * made by Percent, and return "" for a kind they don't know. Danger and Help open a colour, and
 * "[-]" closes it.
 */
namespace EmberWilds;

public static partial class LangUtil
{
    private const string Danger = "[FF5B2B]",
        Help = "[54FF80]（";

    /// <param name="toolKind">The <see cref="BodyToolKind"/> that helps against the hazard.</param>
    public static string getMapEventTxt(int toolKind, GDEBodyToolRootData hazard)
    {
        string strength = Percent(hazard.value2, decimals: 0);
        string line = toolKind switch
        {
            BodyToolKind.Saw => getStr(
                "事件:敌人暴击率+{0}%，暴击伤害+{1}%",
                strength,
                Percent(hazard.value2_ps, decimals: 0)
            ),
            BodyToolKind.FloorFire => getStr("事件:敌人闪避率+{0}%", strength),
            BodyToolKind.Turret => getStr("事件:敌人腐烂伤害+{0}%", strength),
            BodyToolKind.Trap => getStr("事件:混乱几率+{0}%", strength),
            _ => "",
        };
        // Other kinds leave here, so the default arm of the next switch stands for Trap alone.
        if (line.Length == 0)
            return "";
        var tools = Registry.Player.BodyTools;
        var (device, protection) = toolKind switch
        {
            BodyToolKind.Saw => ("电锯装置", tools.de_Crtical_Rate),
            BodyToolKind.FloorFire => ("火焰装置", tools.Ming_Zhong_Rate),
            BodyToolKind.Turret => ("炮台装置", tools.de_Other_Damage_Rate),
            _ => ("陷阱装置", tools.de_Control_Rate),
        };
        // Saw has two reductions. With shares of 0.1 and 0.2 the help reads "电锯装置:-10%，-20%）"; the
        // last "%" is added below, so this piece ends without one.
        string second =
            toolKind == BodyToolKind.Saw ? $"%，-{Percent(tools.de_Crtical_Damage_Rate, decimals: 0)}" : "";
        return $"{Danger}{line}[-]"
            + (protection == 0 ? "" : $"{Help}{device}:-{Percent(protection, decimals: 0)}{second}%）[-]");
    }

    /// <param name="kitKind">The <see cref="KitKind"/> that helps against the fog.</param>
    public static string RescueText(int kitKind, GDEBodyToolRootData fog) => getYingJiuEventTxt(kitKind, fog);

    public static string getYingJiuEventTxt(int kitKind, GDEBodyToolRootData fog)
    {
        var (line, kit) = kitKind switch
        {
            KitKind.Giant => ("毒气领域：每3秒受到{0}%伤害", "巨力套件"),
            KitKind.Defence => ("寒气领域：每3秒{0}%几率被冰冻", "护卫套件"),
            KitKind.Lightning => ("沙尘领域：每3秒{0}%几率减速", "闪电套件"),
            _ => ("", ""),
        };
        if (line.Length == 0)
            return "";
        string text = $"{Danger}{getStr(line, Percent(fog.value1_ps, decimals: 2))}[-]";
        // The help part needs a kit of this kind that has a record; otherwise the warning stands
        // alone.
        var worn = Registry.Player.Kits.getKitBySubType(kitKind);
        return worn?.KitRecord == null
            ? text
            : $"{text}{Help}{kit}-{Percent(worn.KitRecord.value2_ps, decimals: 2)}%）[-]";
    }

    /// <summary>
    /// Takes a share, not a percentage: 0.25 becomes 25, and the caller adds the "%".
    /// </summary>
    private static string Percent(float share, int decimals) => ClacUtil.Rounded(share * 100, decimals);
}
